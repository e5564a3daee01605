/*
 * Asks for the code and the new password twice, and starts the reset. The texts live in
 * signIn.form and not here, so this box holds only the refs that move the focus. Enter leads from
 * the code to the new password, then to its repetition, and from there to resetPassword.
 */
import { useRef } from 'react';
import { Text, View, type TextInput } from 'react-native';

import { t } from '../locale/text';
import { PrimaryButton, SecondaryButton } from '../ui/buttons';
import { styles } from '../ui/styles';
import { AccountField } from './AccountField';
import { resetClosed } from './signInForm';
import type { SignIn } from './useSignIn';

/** The code that was sent, and the new password twice. */
export function PasswordResetBox({ signIn }: { signIn: SignIn }) {
  const { form, update, busy, resetPassword } = signIn;
  const newPasswordField = useRef<TextInput>(null);
  const againField = useRef<TextInput>(null);
  // Looks only for a code and a new password, not at length or equality. With the code "123456",
  // the password "short" and no repetition the button is enabled, and resetPassword has to judge
  // the rest. Spaces alone are no code, but they do count as a password.
  const ready = !busy && form.resetCode.trim() !== '' && form.newPassword !== '';
  // Shared so that both password fields are masked and filled alike. Without as const,
  // 'new-password' would widen to string, which the autoComplete prop's type does not accept.
  const newPasswordProps = {
    secureTextEntry: true,
    autoComplete: 'new-password',
  } as const;
  return (
    <View style={styles.otpBox}>
      <Text style={styles.fieldLabel}>{t('重置密码', 'Reset password')}</Text>
      <AccountField
        placeholder={
          form.method === 'phone'
            ? t('短信中的 6 位验证码', '6-digit code from SMS')
            : t('邮件中的 6 位验证码', '6-digit code from email')
        }
        value={form.resetCode}
        onChangeText={(resetCode) => update({ resetCode })}
        onEnter={() => newPasswordField.current?.focus()}
        inputMode="numeric"
        autoComplete="one-time-code"
        returnKeyType="next"
        autoFocus
      />
      <AccountField
        {...newPasswordProps}
        ref={newPasswordField}
        placeholder={t('新密码（至少 8 位）', 'New password (min 8 chars)')}
        value={form.newPassword}
        onChangeText={(newPassword) => update({ newPassword })}
        onEnter={() => againField.current?.focus()}
        returnKeyType="next"
      />
      <AccountField
        {...newPasswordProps}
        ref={againField}
        placeholder={t('确认新密码', 'Confirm new password')}
        value={form.newPasswordAgain}
        onChangeText={(newPasswordAgain) => update({ newPasswordAgain })}
        onEnter={() => ready && void resetPassword()}
        returnKeyType="go"
      />
      <PrimaryButton
        label={t('重置密码', 'Reset password')}
        disabled={!ready}
        onPress={resetPassword}
      />
      <SecondaryButton
        label={t('返回登录', 'Back to sign in')}
        disabled={busy}
        onPress={() => update(resetClosed)}
      />
    </View>
  );
}
