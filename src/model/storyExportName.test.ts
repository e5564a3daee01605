/*
 * Checks the names of exported text files. A two-unit emoji straddling the limit of 80 is dropped
 * whole, and the locale returns to English after each test.
 */
import { setRuntimeAppLocale } from '../locale/text';
import { adventureExportFilename } from './storyExportName';

afterEach(() => setRuntimeAppLocale('en'));

test.each([
  ['  My/Story?  ', 'My_Story_-full-text.txt'],
  ['  ', 'adventure-full-text.txt'],
  [undefined, 'adventure-full-text.txt'],
  [`${'x'.repeat(79)}🛶`, `${'x'.repeat(79)}-full-text.txt`],
])('the title "%s" names the file %s', (title, name) => {
  expect(adventureExportFilename(title)).toBe(name);
});

test('the ending speaks the language of the app', () => {
  setRuntimeAppLocale('zh');
  expect(adventureExportFilename('夜渡')).toBe('夜渡-全文.txt');
});
