/*
 * Works out the language on screen from the user's preference and the device's languages, and
 * hands it down through a React context. The same result goes into the runtime locale that `t`
 * reads, so code outside React answers in it too. Drawing starts with the preference `system`; a
 * stored preference arrives later from an asynchronous read, and `ready` turns true once that read
 * has ended, whether it succeeded or failed.
 */
import { useLocales } from 'expo-localization';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
  type ReactNode,
} from 'react';

import { keyValueStore } from '../platform/keyValueStore';
import {
  normalizeLocalePreference,
  resolveEffectiveLocale,
  type LocalePreference,
} from './effectiveLocale';
import { setRuntimeAppLocale, type AppLocale } from './text';

export const APP_LOCALE_PREFERENCE_KEY = 'sorbix.app_locale_preference';

interface AppLocaleValue {
  locale: AppLocale;
  preference: LocalePreference;
  ready: boolean;
  setPreference: (value: string) => void;
}

const AppLocaleContext = createContext<AppLocaleValue | null>(null);

export function useAppLocale(): AppLocaleValue {
  const value = useContext(AppLocaleContext);
  if (!value) throw new Error('useAppLocale must be used within AppLocaleProvider');
  return value;
}

export function AppLocaleProvider({ children }: { children: ReactNode }) {
  const [preference, choosePreference] = useState<LocalePreference>('system');
  const [ready, setReady] = useState(false);
  // A language forced by the build settings wins over both inputs, so `locale` can differ from
  // `preference`.
  const locale = resolveEffectiveLocale(preference, useLocales());

  // Before the children draw, so that every text of this pass is in the same language.
  setRuntimeAppLocale(locale);

  useEffect(() => {
    // Keeps a read that ends after unmounting from setting state.
    let mounted = true;
    void keyValueStore
      .getItem(APP_LOCALE_PREFERENCE_KEY)
      .then((stored) => {
        if (mounted && stored) choosePreference(normalizeLocalePreference(stored));
      })
      .catch(() => undefined) // Unreadable means "follow the device".
      .finally(() => mounted && setReady(true));
    return () => {
      mounted = false;
    };
  }, []);

  // Any text is accepted: " EN " becomes `en`, while `ja` becomes `system`. The normalized form is
  // what gets stored.
  const setPreference = useCallback((value: string) => {
    const next = normalizeLocalePreference(value);
    choosePreference(next);
    // A choice that cannot be stored still holds until the app is closed.
    keyValueStore.setItem(APP_LOCALE_PREFERENCE_KEY, next).catch(() => undefined);
  }, []);

  const value = useMemo(
    () => ({ locale, preference, ready, setPreference }),
    [locale, preference, ready, setPreference],
  );
  return <AppLocaleContext.Provider value={value}>{children}</AppLocaleContext.Provider>;
}
