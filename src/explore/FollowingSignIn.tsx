/*
 * Tells a signed-out user what the following view would show and offers a button to sign in.
 * ExploreScreen puts it where the content heading would be; the sign-in itself is left to
 * onSignIn.
 */
import { Text } from 'react-native';

import { t } from '../locale/text';
import { PrimaryButton } from '../ui/buttons';
import { GlassCard } from '../ui/GlassCard';
import { styles } from '../ui/styles';

export function FollowingSignIn({ onSignIn }: { onSignIn: () => void }) {
  return (
    <GlassCard style={{ gap: 12, padding: 16, shadowOpacity: 0.08 }}>
      <Text role="heading" style={styles.sectionTitle}>
        {t('关注动态', 'Following updates')}
      </Text>
      <Text style={styles.cardCopy}>
        {t(
          '登录后即可查看关注作者最近公开或更新的作品。',
          'Sign in to see recently published or updated worlds from creators you follow.',
        )}
      </Text>
      <PrimaryButton label={t('登录', 'Sign in')} onPress={onSignIn} />
    </GlassCard>
  );
}
