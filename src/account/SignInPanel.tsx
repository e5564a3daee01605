/*
 * Puts together the signed-out form for signing in, registering and resetting a password. All
 * typed values live in the form of the signIn object; inputs write to it through update, and
 * buttons call the actions of the same object. The page is derived from that form and decides
 * which parts are drawn, while the boxes for pending codes depend on the method and on a stored id
 * instead. Credentials holds only the references it needs to move the focus.
 */
import { useRef } from 'react';
import { View, type TextInput } from 'react-native';

import { isSupabaseAuthConfigured } from '../api/hostedAuth';
import { t } from '../locale/text';
import { PrimaryButton } from '../ui/buttons';
import { Segmented } from '../ui/Segmented';
import { TextLink } from '../ui/TextLink';
import { AccountField } from './AccountField';
import { CodeBox } from './CodeBox';
import { GoogleSignIn } from './GoogleSignIn';
import { IdentifierField } from './IdentifierField';
import { PasswordResetBox } from './PasswordResetBox';
import { hasIdentifier, pageOf } from './signInForm';
import { SignInHero } from './SignInHero';
import { SignInMethodTabs } from './SignInMethodTabs';
import type { SignIn } from './useSignIn';

/**
 * Serves both as the input limit and as the exact trimmed length that makes the button ready. The
 * placeholder states the 6 in its own text, so the two have to change together.
 */
const SMS_CODE_LENGTH = 6;

interface SignInPanelProps {
  signIn: SignIn;
  /**
   * Decides only whether the method tabs are drawn; the method held in the form is not changed by
   * it.
   */
  phoneOffered: boolean;
}

/** Sign-in, registration and password reset. A code that is on its way stays asked for on all three. */
export function SignInPanel({ signIn, phoneOffered }: SignInPanelProps) {
  const { form, update, busy } = signIn;
  // Resetting outranks the mode but does not overwrite it: with mode 'register' and resetting true
  // this is 'reset', and closing the reset page leads back to 'register'. The code boxes below do
  // not look at the page. Switching to the other method hides a box, and switching back shows it
  // again with the typed code, since the tabs clear only the reset fields.
  const page = pageOf(form);
  return (
    // In a browser this role makes a real form: password managers see what belongs together.
    <View role="form" aria-label={t('登录与注册', 'Sign in or sign up')} style={{ gap: 12 }}>
      <SignInHero page={page} method={form.method} />
      {page !== 'reset' && (
        <Segmented
          value={form.mode}
          options={[
            { value: 'login', label: t('登录', 'Sign in') },
            { value: 'register', label: t('注册', 'Sign up') },
          ]}
          onChange={(mode) => update({ mode })}
        />
      )}
      {page === 'login' && isSupabaseAuthConfigured() && (
        <GoogleSignIn disabled={busy} onPress={signIn.googleLogin} />
      )}
      {phoneOffered && <SignInMethodTabs method={form.method} update={update} />}
      <Credentials signIn={signIn} />
      {form.method === 'email' && form.verificationUserId !== '' && (
        <CodeBox
          label={t('邮箱验证码', 'Email verification code')}
          placeholder={t('验证码', 'Code')}
          code={form.emailCode}
          onChange={(emailCode) => update({ emailCode })}
          button={t('验证', 'Verify')}
          ready={!busy && form.emailCode.trim() !== ''}
          onSubmit={signIn.verify}
        />
      )}
      {form.method === 'phone' && form.registrationChallengeId !== '' && (
        <CodeBox
          label={t('手机验证码', 'Phone verification code')}
          placeholder={t('短信中的 6 位验证码', '6-digit code from SMS')}
          code={form.smsCode}
          onChange={(smsCode) => update({ smsCode })}
          maxLength={SMS_CODE_LENGTH}
          button={t('验证并完成注册', 'Verify and finish signup')}
          ready={!busy && form.smsCode.trim().length === SMS_CODE_LENGTH}
          onSubmit={signIn.verifyPhoneRegistration}
        />
      )}
      {page === 'reset' && <PasswordResetBox signIn={signIn} />}
    </View>
  );
}

/** Who signs in or up. The reset page needs only the name of the account. */
function Credentials({ signIn }: { signIn: SignIn }) {
  const { form, update, busy } = signIn;
  const page = pageOf(form);
  // These let Enter move the visitor to the first field that is still empty.
  const identifierField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  // Not trimmed, unlike the identifier: two spaces count as a password here, but not as an e-mail
  // address or phone number.
  const hasPassword = form.password !== '';

  // Shared by the Enter key of all the fields here. With an address typed and no password, Enter
  // in the invite field moves to the password; once both are filled it submits. The invite code is
  // optional and never holds this up.
  function submitOrGoOn() {
    // The password of an earlier try is still held there.
    if (page === 'reset') return;
    // The identifier is checked first, so with both fields empty the focus goes to the upper one.
    if (!hasIdentifier(form)) identifierField.current?.focus();
    else if (!hasPassword) passwordField.current?.focus();
    else void signIn.submitAuth();
  }

  // The password field stays mounted between login and register, but leaves the tree on the reset
  // page. Coming back mounts it anew, which is what lets autoFocus act at that moment; on a first
  // visit the identifier is empty, so nothing is focused. The invite code is turned to capitals in
  // the change handler too, so 'ab12' is stored as 'AB12', because autoCapitalize is only a hint
  // to the keyboard.
  return (
    <>
      <IdentifierField ref={identifierField} form={form} update={update} onEnter={submitOrGoOn} />
      {page !== 'reset' && (
        <AccountField
          ref={passwordField}
          placeholder={t('密码', 'Password')}
          value={form.password}
          onChangeText={(password) => update({ password })}
          onEnter={submitOrGoOn}
          secureTextEntry
          autoComplete={page === 'login' ? 'current-password' : 'new-password'}
          returnKeyType="go"
          // Back from the reset page, the new password is typed next, in the old one's place.
          autoFocus={hasIdentifier(form)}
          selectTextOnFocus
        />
      )}
      {page === 'login' && (
        <TextLink
          label={t('忘记密码？', 'Forgot password?')}
          disabled={busy}
          onPress={signIn.forgotPassword}
          style={{ alignSelf: 'flex-end', marginVertical: -6 }}
        />
      )}
      {page === 'register' && (
        <AccountField
          placeholder={t('邀请码（选填）', 'Invite code (optional)')}
          value={form.inviteCode}
          onChangeText={(inviteCode) => update({ inviteCode: inviteCode.toUpperCase() })}
          onEnter={submitOrGoOn}
          autoCapitalize="characters"
          autoComplete="off"
          returnKeyType="go"
        />
      )}
      {page !== 'reset' && (
        <>
          <PrimaryButton
            label={submitLabel(signIn)}
            disabled={busy || !hasIdentifier(form) || !hasPassword}
            onPress={signIn.submitAuth}
          />
          <TextLink
            label={
              page === 'login'
                ? t('还没有账号？立即注册', 'No account yet? Sign up free')
                : t('已有账号？去登录', 'Already have an account? Sign in')
            }
            onPress={() => update({ mode: page === 'login' ? 'register' : 'login' })}
            style={{ alignSelf: 'center' }}
          />
        </>
      )}
    </>
  );
}

/**
 * Reads the mode and not the page, which is enough because the button is not drawn on the reset
 * page. Phone registration gets its own words, since there the press leads to an SMS code before
 * the account is finished.
 */
function submitLabel({ form: { mode, method }, busy }: SignIn): string {
  if (mode === 'login') return busy ? t('登录中…', 'Signing in...') : t('登录', 'Sign in');
  if (busy) return t('注册中…', 'Signing up...');
  return method === 'phone'
    ? t('注册并发送验证码', 'Sign up and send code')
    : t('立即注册', 'Sign up free');
}
