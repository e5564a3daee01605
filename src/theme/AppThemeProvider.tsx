/*
 * Holds the player's theme choice and hands it to the views through a context. The state starts
 * with the defaults and takes over the stored choice after mounting. Mode and palette give a set
 * of colours, which a layout effect installs in the shared tokens; that rebuilds the live sheets
 * and raises the revision, and the new revision draws the context's readers again. A setter
 * changes the state at once and stores the value without waiting for it.
 */
import {
  createContext,
  useCallback,
  useContext,
  useLayoutEffect,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';

import { keyValueStore } from '../platform/keyValueStore';
import type { AppPalette, AppThemeMode } from './palettes';
import {
  DEFAULT_APP_PALETTE,
  DEFAULT_APP_THEME_PREFERENCE,
  normalizeAppPalette,
  normalizeAppThemePreference,
  resolveAppTheme,
  resolveThemeColors,
  type ThemeColors,
} from './themeColors';
import { registerThemeListener, setActiveThemeColors, themeRevision } from './tokens';

export const APP_THEME_STORAGE_KEY = 'sorbix.app_theme';
export const APP_PALETTE_STORAGE_KEY = 'sorbix.app_palette';
export const APP_THEME_CUTOVER_STORAGE_KEY = 'sorbix.theme_cutover_2026_08';

interface AppTheme {
  preference: AppThemeMode;
  palette: AppPalette;
  resolved: AppThemeMode;
  colors: ThemeColors;
  /** Changes with every installed theme: give it to memoised rows and long lists. */
  revision: number;
  /**
   * False until the store has been read, also when reading fails; until then the defaults are
   * shown.
   */
  ready: boolean;
  /**
   * Takes any value: what is not "dark" becomes "light".
   */
  setPreference: (value: unknown) => void;
  setPalette: (value: unknown) => void;
}

const AppThemeContext = createContext<AppTheme | null>(null);

export function useAppTheme(): AppTheme {
  const theme = useContext(AppThemeContext);
  if (!theme) throw new Error('useAppTheme must be used within AppThemeProvider');
  return theme;
}

export function AppThemeProvider({ children }: { children: ReactNode }) {
  const [preference, choosePreference] = useState(DEFAULT_APP_THEME_PREFERENCE);
  const [palette, choosePalette] = useState(DEFAULT_APP_PALETTE);
  // When a choice changes, the first pass still draws with the old tokens. Installing the colours
  // raises this number, which starts a second pass with the rebuilt sheets.
  const revision = useSyncExternalStore(registerThemeListener, themeRevision);
  const [ready, setReady] = useState(false);
  const resolved = resolveAppTheme(preference);
  // The memo is needed, not just quicker: the layout effect depends on this object. A new one on
  // each render would install the theme, raise the revision and render again without end.
  const colors = useMemo(() => resolveThemeColors(resolved, palette), [resolved, palette]);

  useEffect(() => {
    let mounted = true;
    void readStoredTheme()
      .then((stored) => {
        if (!mounted) return;
        if (stored.preference) choosePreference(stored.preference);
        if (stored.palette) choosePalette(stored.palette);
      })
      .catch(() => undefined) // Without a store the defaults hold for this run.
      .finally(() => mounted && setReady(true));
    return () => {
      mounted = false;
    };
  }, []);

  // Before the browser paints: no frame shows old sheets under the new choice.
  useLayoutEffect(() => setActiveThemeColors(colors), [colors]);

  const setPreference = useCallback((value: unknown) => {
    const next = normalizeAppThemePreference(value);
    choosePreference(next);
    keepForNextStart(APP_THEME_STORAGE_KEY, next);
  }, []);

  const setPalette = useCallback((value: unknown) => {
    const next = normalizeAppPalette(value);
    choosePalette(next);
    keepForNextStart(APP_PALETTE_STORAGE_KEY, next);
  }, []);

  const theme = useMemo(
    () => ({
      preference,
      palette,
      resolved,
      colors,
      revision,
      ready,
      setPreference,
      setPalette,
    }),
    [preference, palette, resolved, colors, revision, ready, setPreference, setPalette],
  );
  return <AppThemeContext.Provider value={theme}>{children}</AppThemeContext.Provider>;
}

/**
 * The stored choice. Installs from before the present look are put back to light and warm once;
 * whatever the player chooses after that stays.
 */
async function readStoredTheme(): Promise<{ preference?: AppThemeMode; palette?: AppPalette }> {
  const [theme, palette, cutover] = await keyValueStore.getItems([
    APP_THEME_STORAGE_KEY,
    APP_PALETTE_STORAGE_KEY,
    APP_THEME_CUTOVER_STORAGE_KEY,
  ]);
  // A missing entry stays undefined, so the provider keeps its default for that half of the
  // choice.
  if (cutover === '1') {
    return {
      preference: theme ? normalizeAppThemePreference(theme) : undefined,
      palette: palette ? normalizeAppPalette(palette) : undefined,
    };
  }
  // The mark is written together with the defaults. If this write fails, the error reaches the
  // provider, which stays on the defaults, and the next start tries again.
  await keyValueStore.setItems({
    [APP_THEME_STORAGE_KEY]: DEFAULT_APP_THEME_PREFERENCE,
    [APP_PALETTE_STORAGE_KEY]: DEFAULT_APP_PALETTE,
    [APP_THEME_CUTOVER_STORAGE_KEY]: '1',
  });
  return { preference: DEFAULT_APP_THEME_PREFERENCE, palette: DEFAULT_APP_PALETTE };
}

/** A choice that cannot be stored still holds until the app is closed. */
function keepForNextStart(key: string, value: string): void {
  keyValueStore.setItem(key, value).catch(() => undefined);
}
