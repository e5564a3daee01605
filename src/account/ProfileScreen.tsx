/*
 * Chooses between the signed-in hub, a waiting view and the signed-out page. The sign-in form, the
 * phone offer and the credits are held here by hooks, above that choice, so they last while the
 * views below them change. The hooks have to stay ahead of the early returns, because React needs
 * them in the same order at each render.
 */
import { ActivityIndicator, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { styles } from '../ui/styles';
import { ProfileHub } from './ProfileHub';
import { SignedOutPage } from './SignedOutPage';
import { useCreditsStatus } from './useCreditsStatus';
import { usePhoneSignInOffered } from './usePhoneSignInOffered';
import { useSignIn, type SignInEvents } from './useSignIn';

export interface ProfileScreenProps extends SignInEvents {
  /** The root is finding out who is signed in. */
  authLoading: boolean;
  authRecoveryError?: boolean;
  user: AccountUser | null;
  onLogout: () => Promise<void>;
  onRefreshUser: () => Promise<void>;
}

export function ProfileScreen(props: ProfileScreenProps) {
  const { authLoading, authRecoveryError = false, user, onRefreshUser } = props;
  // Held here and not in the page: it must outlast the account check on the way back from a mail app.
  const signIn = useSignIn(props);
  const phoneOffered = usePhoneSignInOffered(user === null);
  const creditsStatus = useCreditsStatus(user);

  // A known user comes before authLoading, so a new account check does not take the hub away from
  // a signed-in player.
  if (user) return <ProfileHub {...props} user={user} creditsStatus={creditsStatus} />;
  // Loading also comes before a recovery error: with both set, the visitor sees the waiting view,
  // and the error reaches the page only afterwards.
  if (authLoading) return <Restoring />;
  return (
    <SignedOutPage
      signIn={signIn}
      phoneOffered={phoneOffered}
      recoveryError={authRecoveryError}
      onRetry={onRefreshUser}
    />
  );
}

function Restoring() {
  return (
    <View aria-live="polite" style={ownStyles.restoring}>
      <ActivityIndicator color={colors.primaryLight} />
      <Text style={styles.mutedText}>{t('正在恢复账号…', 'Restoring your account…')}</Text>
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  restoring: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md },
}));
