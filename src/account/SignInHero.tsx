/*
 * Draws the top of the sign-in panel: the brand, a title, one line of copy and the tree drawing
 * beside them. It keeps no state and sends nothing back; the page alone picks the title, while the
 * method matters only on the reset page, where the copy says whether the code comes by SMS or by
 * e-mail.
 */
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { styles } from '../ui/styles';
import type { SignInForm, SignInPage } from './signInForm';
import { StoryTree } from './StoryTree';

interface SignInHeroProps {
  page: SignInPage;
  method: SignInForm['method'];
}

export function SignInHero({ page, method }: SignInHeroProps) {
  const title = {
    login: t('登录', 'Sign in'),
    register: t('注册', 'Sign up'),
    reset: t('重置密码', 'Reset password'),
  }[page];
  // Worked out on every render but shown only when the page is 'reset'. With page 'login' and
  // method 'phone' the welcome line appears instead.
  const resetText =
    method === 'phone'
      ? t('输入短信验证码并设置新密码。', 'Enter the SMS code and set a new password.')
      : t('输入邮件验证码并设置新密码。', 'Enter the email code and set a new password.');
  const welcome = t(
    '与网站同账号，支持邮箱、手机号或 Google。',
    'Same account as the website — email, phone, or Google.',
  );
  return (
    <View style={styles.authHero}>
      <View style={ownStyles.copy}>
        <Text style={styles.authBrand}>Sorbix</Text>
        <Text role="heading" style={ownStyles.title}>
          {title}
        </Text>
        <Text style={styles.cardCopy}>{page === 'reset' ? resetText : welcome}</Text>
      </View>
      <StoryTree />
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  copy: { flex: 1, gap: spacing.xs },
  title: { color: colors.text, fontSize: 28, lineHeight: 36, fontWeight: '900' },
}));
