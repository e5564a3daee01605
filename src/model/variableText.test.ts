/*
 * Checks how play-state values and variable names are turned into text, including what stands in
 * when there is none.
 */
import type { AppLocale } from '../locale/text';
import { displayPlayerText, variableLabel } from './variableText';

// Zero and false are real values and must not give way to the fallback; Infinity must, though it
// could be written out as text.
test.each([
  [' Mist ', 'Mist'],
  [0, '0'],
  [false, 'false'],
  [' ', '?'],
  [null, '?'],
  [Infinity, '?'],
  [['a'], '?'],
])('the value %p reads %p', (value, text) => {
  expect(displayPlayerText(value, '?')).toBe(text);
});

const cases: [string, string, AppLocale | undefined, string][] = [
  ['in the language asked for', 'hp', 'en', 'Health'],
  ['in Chinese when none is asked for', 'hp', undefined, '生命'],
  ['in the other language when one is missing', 'mp', 'zh', 'Mana'],
  ['by its id when it has no name', 'xp', 'en', 'xp'],
];

test.each(cases)('a variable is named %s', (_, id, locale, label) => {
  const vars = { hp: { label: '生命', labelEn: 'Health' }, mp: { labelEn: 'Mana' } };
  expect(variableLabel(id, { variable_schema: { vars } }, locale)).toBe(label);
});
