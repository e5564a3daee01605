/**
 * The language that the app speaks right now. This file knows nothing of React or the device, so
 * that rules and the local server can use it too; the locale provider feeds it.
 */
export type AppLocale = 'zh' | 'en';

let current: AppLocale = 'en';

export const getAppLocale = (): AppLocale => current;

export const setRuntimeAppLocale = (locale: AppLocale): void => {
  current = locale;
};

/** Picks the text of the current language. Call it where the text is shown, never at load time. */
export const t = (zh: string, en: string): string => (current === 'en' ? en : zh);
