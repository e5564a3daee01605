/*
 * Checks how the app's language follows from the build's forced language, the user's choice and
 * the device's list, and how a choice is labelled. The label test sets the shared runtime locale
 * itself, because the labels read it when no locale is passed.
 */
import {
  localeFromDeviceLocales,
  localePreferenceLabel,
  normalizeLocalePreference,
  resolveEffectiveLocale,
} from './effectiveLocale';
import { setRuntimeAppLocale } from './text';

const device = (...tags: string[]) => tags.map((languageTag) => ({ languageTag }));

// A language the app doesn't speak is skipped, not answered with English at once: `fr-FR` before
// `zh-Hant-TW` gives `zh`. A blank tag falls back to the language code, in either letter case.
test.each([
  [device('fr-FR', 'zh-Hant-TW'), 'zh'],
  [device('fr-FR'), 'en'],
  [device('en-US', 'zh-CN'), 'en'],
  [[{ languageTag: ' ', languageCode: 'ZH' }], 'zh'],
  [[], 'en'],
])('a device set to %j speaks %s', (locales, expected) => {
  expect(localeFromDeviceLocales(locales)).toBe(expected);
});

test('a forced language goes before the choice, the choice before the device', () => {
  expect(resolveEffectiveLocale('zh', device('en-US'), 'en')).toBe('en');
  expect(resolveEffectiveLocale('zh', device('en-US'), '')).toBe('zh');
  // `ja` is no app language, so it forces nothing and the device decides.
  expect(resolveEffectiveLocale('system', device('zh-CN'), 'ja')).toBe('zh');
  expect([' EN ', 'ja', null].map(normalizeLocalePreference)).toEqual(['en', 'system', 'system']);
});

test('the choice names itself in the language on screen', () => {
  setRuntimeAppLocale('zh');
  expect(localePreferenceLabel('system')).toBe('跟随系统（中文）');
  expect(localePreferenceLabel('en')).toBe('English');
  setRuntimeAppLocale('en');
  expect(localePreferenceLabel('system')).toBe('Follow system (English)');
});
