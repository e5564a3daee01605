import { getLocales } from 'expo-localization';

import { buildSettings } from '../platform/buildSettings';
import { getAppLocale, setRuntimeAppLocale, t, type AppLocale } from './text';

export type LocalePreference = 'system' | AppLocale;

export interface DeviceLocale {
  languageTag?: string | null;
  languageCode?: string | null;
}

const isAppLocale = (value: string): value is AppLocale => value === 'zh' || value === 'en';

/** The first language of the device that the app speaks, else English. */
export function localeFromDeviceLocales(locales: DeviceLocale[] = getLocales()): AppLocale {
  for (const { languageTag, languageCode } of locales) {
    const tag = (languageTag?.trim() || languageCode?.trim() || '').toLowerCase();
    if (tag.startsWith('zh')) return 'zh';
    if (tag.startsWith('en')) return 'en';
  }
  return 'en';
}

export function resolveEffectiveLocale(
  preference: LocalePreference,
  locales?: DeviceLocale[],
  forced = buildSettings.forcedLocale,
): AppLocale {
  if (isAppLocale(forced)) return forced;
  return isAppLocale(preference) ? preference : localeFromDeviceLocales(locales);
}

export function normalizeLocalePreference(value: string | null | undefined): LocalePreference {
  const text = (value ?? '').trim().toLowerCase();
  return isAppLocale(text) ? text : 'system';
}

/** A language in its own words, the same in every language. */
export const localeLabel = (locale: string = getAppLocale()): string =>
  locale === 'zh' ? '中文' : 'English';

export function localePreferenceLabel(
  preference: LocalePreference,
  locale: AppLocale = getAppLocale(),
): string {
  if (preference !== 'system') return localeLabel(preference);
  const label = localeLabel(locale);
  return t(`跟随系统（${label}）`, `Follow system (${label})`);
}

// Texts produced before the provider has drawn anything already answer in the device's language.
setRuntimeAppLocale(resolveEffectiveLocale('system'));
