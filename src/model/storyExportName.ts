import { getAppLocale } from '../locale/text';
import { cutText } from './cutText';

/** The name of the text file that a story is exported to. */
export function adventureExportFilename(title = ''): string {
  const name = cutText(title.trim().replace(/[\\/:*?"<>|]/g, '_'), 80) || 'adventure';
  return name + (getAppLocale() === 'en' ? '-full-text.txt' : '-全文.txt');
}
