/*
 * Wraps `AppRoot` in the providers for safe area, language and theme, since it reads the language
 * and theme through their hooks.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppLocaleProvider } from '../locale/AppLocaleProvider';
import { AppThemeProvider } from '../theme/AppThemeProvider';
import { AppRoot } from './AppRoot';

export function App() {
  return (
    <SafeAreaProvider>
      <AppLocaleProvider>
        <AppThemeProvider>
          <AppRoot />
        </AppThemeProvider>
      </AppLocaleProvider>
    </SafeAreaProvider>
  );
}
