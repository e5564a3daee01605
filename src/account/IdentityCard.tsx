/*
 * Shows who the player is: avatar, nickname, id and the balances of the wallet. The balances come
 * from creditsStatus when there is one and from the user record otherwise. Both editable parts,
 * the avatar and the nickname, report a change through the same onRefreshUser.
 */
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import type { CreditsStatus } from '../model/echoAccount';
import { FREE_CREDITS_CAP, formatEchoAmount } from '../model/echoCosts';
import { EchoIcon, FreeEchoIcon } from '../ui/echoIcons';
import { GlassCard } from '../ui/GlassCard';
import { styles } from '../ui/styles';
import { AvatarButton } from './AvatarButton';
import { NicknameRow } from './NicknameRow';

interface IdentityCardProps {
  user: AccountUser;
  creditsStatus: CreditsStatus | null;
  onRefreshUser: () => Promise<void>;
}

/**
 * The id line is left out unless public_id is above 0.
 */
export function IdentityCard({ user, creditsStatus, onRefreshUser }: IdentityCardProps) {
  // An empty nickname counts as missing too, which is why this is || and not ??.
  const shownName = user.nickname || t('未设置昵称', 'No nickname');
  // Destructuring takes the first whole code point, so an emoji outside the basic range is not cut
  // in half. "mira" gives "M"; the default only matters for an empty string.
  const [initial = ''] = shownName.toUpperCase();
  const wallet = creditsStatus ?? user;
  // The user record is not asked for a cap, so without a status the constant stands in. A cap of 0
  // from the status is kept.
  const freeCap = creditsStatus?.free_credits_cap ?? FREE_CREDITS_CAP;
  return (
    <GlassCard style={styles.profileIdentityCard}>
      <AvatarButton avatarUrl={user.avatar_url} initial={initial} onChanged={onRefreshUser} />
      <View style={styles.profileHeader}>
        <NicknameRow nickname={user.nickname} shownName={shownName} onSaved={onRefreshUser} />
        {user.public_id > 0 && (
          <Text style={styles.profileUserId}>
            {t('用户 ID', 'User ID')} {user.public_id}
          </Text>
        )}
        <View style={styles.profileWalletRow}>
          <EchoIcon size={15} />
          <Text style={styles.profileWalletText}>{formatEchoAmount(wallet.total_spendable)}</Text>
        </View>
        <View style={styles.profileBalanceBreakdown}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
            <FreeEchoIcon />
            <Text style={styles.profileFreeBalanceText}>
              {t('免费', 'Free')} {formatEchoAmount(wallet.free_credits)}/
              {formatEchoAmount(freeCap)}
            </Text>
          </View>
          <Text style={styles.profilePaidBalanceText}>
            {t('付费', 'Paid')} {formatEchoAmount(wallet.credits)}
          </Text>
        </View>
      </View>
    </GlassCard>
  );
}
