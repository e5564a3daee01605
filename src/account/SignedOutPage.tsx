/*
 * Lays out the screen for somebody who is not signed in: a recovery banner when needed, the
 * sign-in panel, then the appearance settings, all in one scrolling column that makes room for the
 * keyboard. It holds no state of its own. What is typed and every sign-in action come in through
 * signIn, and a retry goes back to the parent through onRetry.
 */
import { KeyboardAvoidingView, ScrollView, Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { AppAppearanceSettings } from '../ui/AppAppearanceSettings';
import { styles } from '../ui/styles';
import { TextLink } from '../ui/TextLink';
import { SignInPanel } from './SignInPanel';
import type { SignIn } from './useSignIn';

interface SignedOutPageProps {
  signIn: SignIn;
  phoneOffered: boolean;
  /** The account could not be checked; what was stored for it still is. */
  recoveryError: boolean;
  /**
   * Reachable only through the banner, so it matters only while recoveryError is true.
   */
  onRetry: () => void;
}

export function SignedOutPage({
  signIn,
  phoneOffered,
  recoveryError,
  onRetry,
}: SignedOutPageProps) {
  // With taps set to "handled", a button in the panel reacts to the first press while the keyboard
  // is open; by default that press would only close the keyboard.
  return (
    // Current Android no longer makes room for the keyboard by itself.
    <KeyboardAvoidingView behavior="padding" style={styles.flex}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.scrollContent, styles.screenScroll, ownStyles.page]}
      >
        {recoveryError && <RecoveryBanner onRetry={onRetry} />}
        <SignInPanel signIn={signIn} phoneOffered={phoneOffered} />
        <View style={ownStyles.settings}>
          <AppAppearanceSettings />
          <Text style={styles.mutedText}>
            {t('语言跟随手机系统设置。', 'Language follows your device system settings.')}
          </Text>
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * Stands above the panel without replacing it, so the visitor can either retry or sign in again
 * below. The alert role lets screen readers announce the text when it appears.
 */
function RecoveryBanner({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={ownStyles.banner}>
      <Text role="alert" style={styles.cardCopy}>
        {t(
          '暂时无法恢复账号，本地登录信息仍保留。你可以重试，或在下方重新登录。',
          'Could not restore your account yet. Your saved sign-in is retained. Retry or sign in below.',
        )}
      </Text>
      <TextLink
        label={t('重试恢复', 'Retry recovery')}
        onPress={onRetry}
        style={{ minHeight: 44, alignSelf: 'flex-start' }}
      />
    </View>
  );
}

/**
 * The page fills a narrow screen and stops growing at 480: a window 360 wide is used in full,
 * while one 800 wide shows a centred column of 480.
 */
const ownStyles = makeLiveStyles(() => ({
  page: { width: '100%', maxWidth: 480, alignSelf: 'center' },
  banner: {
    marginBottom: spacing.md,
    paddingTop: spacing.md,
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderColor: colors.borderStrong,
    borderRadius: radii.lg,
    backgroundColor: colors.surfaceHighlight,
  },
  settings: {
    gap: spacing.md,
    marginTop: spacing.xl,
    paddingTop: spacing.xl,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
}));
