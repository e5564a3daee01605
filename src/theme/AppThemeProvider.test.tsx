/*
 * Mounts the provider over a filled key-value store and checks three things together: the theme it
 * reports, the colours of a text on screen, and what the store holds afterwards.
 */
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { keyValueStore } from '../platform/keyValueStore';
import {
  APP_PALETTE_STORAGE_KEY,
  APP_THEME_CUTOVER_STORAGE_KEY,
  APP_THEME_STORAGE_KEY,
  AppThemeProvider,
  useAppTheme,
} from './AppThemeProvider';
import { makeLiveStyles } from './makeLiveStyles';
import { colors } from './tokens';

/**
 * Built when the module loads, before any provider exists, so the tests prove that an existing
 * sheet is restyled.
 */
const sheet = makeLiveStyles(() => ({ label: { color: colors.text } }));

function Label() {
  // The result is not used; the call subscribes the label, so that it is drawn again when the
  // theme changes.
  useAppTheme();
  return <Text style={sheet.label}>label</Text>;
}

function App({ children }: { children: ReactNode }) {
  return (
    <AppThemeProvider>
      <Label />
      {children}
    </AppThemeProvider>
  );
}

async function start(stored: Record<string, string>) {
  // The store must be filled before rendering, since the provider reads it once, on mounting.
  await keyValueStore.setItems(stored);
  const { result } = await renderHook(useAppTheme, { wrapper: App });
  await waitFor(() => expect(result.current.ready).toBe(true));
  return result;
}

const storedTheme = () =>
  keyValueStore.getItems([
    APP_THEME_STORAGE_KEY,
    APP_PALETTE_STORAGE_KEY,
    APP_THEME_CUTOVER_STORAGE_KEY,
  ]);

test('a dark choice from before the present look is put back to light once', async () => {
  const theme = await start({
    [APP_THEME_STORAGE_KEY]: 'dark',
    [APP_PALETTE_STORAGE_KEY]: 'ocean',
  });
  expect([theme.current.resolved, theme.current.palette]).toEqual(['light', 'warm']);
  expect(await storedTheme()).toEqual(['light', 'warm', '1']);
});

test('a stored choice holds, and a new one restyles what is on screen and is kept', async () => {
  const theme = await start({
    [APP_THEME_STORAGE_KEY]: 'dark',
    [APP_THEME_CUTOVER_STORAGE_KEY]: '1',
  });
  // The dark text colour of warm, the default that holds when no palette is stored.
  expect(screen.getByText('label')).toHaveStyle({ color: '#f3ecdf' });
  await act(() => theme.current.setPreference('light'));
  await act(() => theme.current.setPalette('forest'));
  expect(screen.getByText('label')).toHaveStyle({ color: '#1c2a20' });
  expect(await storedTheme()).toEqual(['light', 'forest', '1']);
});
