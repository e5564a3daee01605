import { cutText } from './cutText';
import { textOf } from './unknown';

export const SLUG_LIMIT = 48;

/** An id made from a text that people wrote. Latin letters, digits and Chinese characters survive. */
export function slugId(text: unknown): string {
  const slug = textOf(text)
    .trim()
    .toLowerCase()
    .replace(/\s+/g, '_')
    .replace(/[^a-z0-9_\-\u4e00-\u9fff]/g, '');
  return cutText(slug, SLUG_LIMIT) || 'ability';
}
