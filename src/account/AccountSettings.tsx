/*
 * Draws the settings section: appearance, language, a session refresh, logout and the account's
 * deletion, all in one card. Logging out runs through useUserAction here, while AccountDeletion
 * receives the whole props object and runs its own actions. The way back belongs to the caller,
 * through onBack.
 */
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { AppAppearanceSettings } from '../ui/AppAppearanceSettings';
import { AppLanguageSettings } from '../ui/AppLanguageSettings';
import { SecondaryButton } from '../ui/buttons';
import { GlassCard } from '../ui/GlassCard';
import { ScreenHeader } from '../ui/ScreenHeader';
import { styles } from '../ui/styles';
import { useUserAction } from '../ui/useUserAction';
import { AccountDeletion } from './AccountDeletion';
import type { UserEditEvents } from './useUserEdit';

/**
 * The user callbacks, onRefreshUser among them, come from UserEditEvents. They are needed here for
 * the refresh button and again in AccountDeletion, which edits the user.
 */
export interface AccountSettingsProps extends UserEditEvents {
  user: AccountUser;
  authLoading: boolean;
  onLogout: () => Promise<void>;
  onBack: () => void;
}

export function AccountSettings(props: AccountSettingsProps) {
  const { authLoading, onLogout, onRefreshUser, onBack } = props;
  const { busy: leaving, run } = useUserAction();

  // The pair holds the title and the text for a failure, and onLogout itself is the action. While
  // leaving is true, both the refresh and the logout button are disabled.
  const logout = () =>
    run([t('退出失败', 'Logout failed'), t('无法退出登录。', 'Could not log out.')], onLogout);

  return (
    <>
      <ScreenHeader title={t('设置', 'Settings')} onBack={onBack} />
      <GlassCard style={styles.profileCard}>
        <AppAppearanceSettings />
        <View style={ownStyles.line} />
        <AppLanguageSettings />
        <View style={ownStyles.line} />
        <Text style={styles.mutedText}>
          {t(
            '阅读主题与字号在游玩页调整；意见反馈请到网页端设置或联系社区。',
            'Reading theme and font size are in the player; feedback is available on web settings or via community.',
          )}
        </Text>
        <SecondaryButton
          label={t('刷新会话', 'Refresh session')}
          disabled={authLoading || leaving}
          onPress={onRefreshUser}
        />
        <SecondaryButton label={t('退出登录', 'Log out')} disabled={leaving} onPress={logout} />
        <AccountDeletion {...props} />
      </GlassCard>
    </>
  );
}

/**
 * An empty View has no height of its own, so without the height the divider would not be seen.
 */
const ownStyles = makeLiveStyles(() => ({
  line: { height: 1, marginVertical: spacing.xs, backgroundColor: colors.border },
}));
