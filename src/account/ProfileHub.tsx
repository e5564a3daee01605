/*
 * Draws the identity card and, below it, either the menu row or the settings. A local section
 * switches between the two: the row opens the settings, and their back button returns to the menu.
 * The card stays in place through the switch.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { t } from '../locale/text';
import type { CreditsStatus } from '../model/echoAccount';
import { colors } from '../theme/tokens';
import { MenuRow } from '../ui/MenuRow';
import { styles } from '../ui/styles';
import { AccountSettings, type AccountSettingsProps } from './AccountSettings';
import { IdentityCard } from './IdentityCard';

/**
 * onBack is left out because the hub supplies it, as the step back to its own menu.
 */
interface ProfileHubProps extends Omit<AccountSettingsProps, 'onBack'> {
  creditsStatus: CreditsStatus | null;
}

/** The signed-in Profile: who the player is, above the menu or the section that it opened. */
export function ProfileHub(props: ProfileHubProps) {
  const { user, creditsStatus, onRefreshUser } = props;
  // Starts at the menu with each mount. ProfileScreen drops the hub when the user becomes null, so
  // the next sign-in does not land in the settings.
  const [section, setSection] = useState<'menu' | 'account'>('menu');
  // With "handled", a press on a link such as Save works while the keyboard is up; by default the
  // first tap would only close the keyboard.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.scrollContent, styles.screenScroll, styles.profileMenu]}
    >
      <IdentityCard user={user} creditsStatus={creditsStatus} onRefreshUser={onRefreshUser} />
      {section === 'menu' && (
        <MenuRow
          icon={<Ionicons name="settings-outline" size={20} color={colors.gold} />}
          title={t('设置', 'Settings')}
          description={t(
            '语言、外观、阅读偏好与账户',
            'Language, appearance, reading prefs & account',
          )}
          onPress={() => setSection('account')}
        />
      )}
      {section === 'account' && <AccountSettings {...props} onBack={() => setSection('menu')} />}
    </ScrollView>
  );
}
