/*
 * Holds the state of the whole app, namely the account and the current screen, and shows the one
 * screen that fits it. `useScreens` decides what is active, `useAuthBoot` supplies the user, and
 * both are handed down as props and callbacks. Until the fonts are settled a spinner takes the
 * place of everything else. A change of language rebuilds the screens, but the account and the
 * current screen survive, because their hooks run here, above the keyed view.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useFonts } from 'expo-font';
import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ProfileScreen } from '../account/ProfileScreen';
import { ExploreScreen } from '../explore/ExploreScreen';
import { StoryScreen } from '../launch/StoryScreen';
import { useAppLocale } from '../locale/AppLocaleProvider';
import type { AccountUser } from '../model/accountUser';
import { useAppTheme } from '../theme/AppThemeProvider';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { ImageCropHost } from '../ui/ImageCropHost';
import { AlertHost } from '../ui/showAlert';
import { styles } from '../ui/styles';
import { ReaderFrame } from './ReaderFrame';
import { readingFonts } from './readingFonts';
import { TabBar } from './TabBar';
import { useAuthBoot } from './useAuthBoot';
import { usePaymentReturn } from './usePaymentReturn';
import { useScreens } from './useScreens';
import { useUpdatePrompt } from './useUpdatePrompt';

export function AppRoot() {
  const { locale } = useAppLocale();
  const { resolved } = useAppTheme();
  // Either outcome ends the wait: if the fonts fail to load, the app starts without them instead
  // of showing the spinner forever.
  const [fontsLoaded, fontsFailed] = useFonts({ ...readingFonts, ...Ionicons.font });
  const screens = useScreens();
  const { active, openReader, showProfile } = screens;
  const auth = useAuthBoot();
  const { user, authLoading, runAuthBoot } = auth;
  // These hooks stand above the early return for the spinner, because React needs the same hooks
  // in the same order on every render.
  usePaymentReturn(showProfile, runAuthBoot);
  useUpdatePrompt(authLoading);

  // Stores the account first, then leaves the profile for the explore screen. The wrapper is for
  // signing in by hand; the check at start does not pass through it and so does not change the
  // screen here.
  const onAuthenticated = (account: AccountUser) => {
    auth.onAuthenticated(account);
    screens.setActive('explore');
  };

  // The style names the colour of the bar's text, so a dark theme needs `light`. The element is
  // shared by the spinner and the app.
  const statusBar = <StatusBar style={resolved === 'dark' ? 'light' : 'dark'} />;
  if (!fontsLoaded && !fontsFailed) {
    return (
      <SafeAreaView style={[styles.app, rootStyles.starting]}>
        {statusBar}
        <ActivityIndicator color={colors.primaryLight} />
      </SafeAreaView>
    );
  }
  // Each screen is mounted only while it is active, so switching tabs discards whatever state it
  // holds itself. What must outlast a switch belongs in the hooks above. `showProfile` also serves
  // as the way to sign in, as the profile screen takes the sign-in callbacks. The reader gets no
  // tab bar and is left through `leaveReader`.
  return (
    <>
      {statusBar}
      <SafeAreaView style={styles.app}>
        {/* A new language builds every screen anew, so that every text is produced again. */}
        <View key={locale} style={styles.shell}>
          <View style={styles.content}>
            {active === 'reader' && (
              <ReaderFrame target={screens.target} user={user} onBack={screens.leaveReader} />
            )}
            {active === 'explore' && (
              <ExploreScreen
                user={user}
                networkReady={!authLoading}
                onOpenReader={openReader}
                onNeedSignIn={showProfile}
              />
            )}
            {active === 'story' && (
              <StoryScreen user={user} onOpenReader={openReader} onSignIn={showProfile} />
            )}
            {active === 'profile' && (
              <ProfileScreen
                authLoading={authLoading}
                authRecoveryError={auth.authRecoveryError}
                user={user}
                onAuthenticationStarted={auth.onAuthenticationStarted}
                onAuthenticated={onAuthenticated}
                onLogout={auth.onLogout}
                onRefreshUser={runAuthBoot}
              />
            )}
          </View>
          {active !== 'reader' && (
            <TabBar
              active={active}
              loggedIn={user !== null}
              onChange={screens.setActive}
              onSignIn={showProfile}
            />
          )}
        </View>
      </SafeAreaView>
      {/* Outside the view above: a change of language leaves an open crop dialog alone. */}
      <ImageCropHost />
      <AlertHost />
    </>
  );
}

const rootStyles = makeLiveStyles(() => ({
  starting: { alignItems: 'center', justifyContent: 'center' },
}));
