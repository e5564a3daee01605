/*
 * Holds the form of the signed-out page and offers each way to sign in or register as an action on
 * it. Actions that end with a user pass through enter, which announces the start, makes the
 * request, stores the token and only then reports the user. Registration stops halfway instead: it
 * stores the id of a pending account or challenge, which makes the panel ask for a code, and a
 * verify action finishes through enter. All requests, those of the password reset included, share
 * one run and one busy flag.
 */
import { useCallback, useState } from 'react';

import { setToken } from '../api/authSession';
import type { AuthTokenSource } from '../api/authTokenSource';
import { signInWithGoogle } from '../api/googleSignIn';
import {
  authLogin,
  authPhoneLogin,
  authPhoneRegister,
  authPhoneRegisterVerify,
  authRegister,
  authVerifyOtp,
  EmailNotVerifiedError,
} from '../api/signInCalls';
import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { showAlert } from '../ui/showAlert';
import { useUserAction } from '../ui/useUserAction';
import { checkEmail } from './checkEmail';
import { emptySignInForm, type SignInForm } from './signInForm';
import { usePasswordReset } from './usePasswordReset';

export interface SignInEvents {
  /** Before every request that may end with a new account on the device. */
  onAuthenticationStarted: () => void;
  /** The token is stored. */
  onAuthenticated: (user: AccountUser) => void;
}

/** The signed-out page: what the visitor has typed, and every way in. One request at a time. */
export function useSignIn({ onAuthenticationStarted, onAuthenticated }: SignInEvents) {
  const [form, setForm] = useState(emptySignInForm);
  // Merges into the newest state, not the one of the render that started a request, so an answer
  // arriving late does not undo what was typed meanwhile. The empty dependency list keeps the
  // function the same across renders.
  const update = useCallback(
    (changes: Partial<SignInForm>) => setForm((old) => ({ ...old, ...changes })),
    [],
  );
  const { busy, run } = useUserAction();
  const passwordReset = usePasswordReset(form, update, run);
  const { email, phone, password, inviteCode } = form;

  // If the request or the storing of the token fails, onAuthenticated is not called and the error
  // goes on to the caller.
  async function enter(signIn: () => Promise<AccountUser>, source: AuthTokenSource = 'local') {
    onAuthenticationStarted();
    const user = await signIn();
    // Awaited because onAuthenticated promises that the token is already stored.
    await setToken(user.token, source);
    onAuthenticated(user);
  }

  const login = () =>
    run([t('登录失败', 'Login failed'), t('无法登录。', 'Could not sign in.')], async () => {
      try {
        await enter(() => authLogin(email, password));
      } catch (failure) {
        // An unverified address is not treated as a failed login: the user id from the error opens
        // the code box. Any other error is thrown on, so that run sees it.
        if (!(failure instanceof EmailNotVerifiedError)) throw failure;
        // The old code is cleared because it belonged to an earlier request.
        update({ verificationUserId: failure.userId, emailCode: '' });
        void showAlert(
          t('验证邮箱', 'Verify email'),
          t('请输入邮件中的验证码。', 'Enter the code sent to your email.'),
        );
      }
    });

  const phoneLogin = () =>
    run(
      [t('登录失败', 'Login failed'), t('无法使用手机号登录。', 'Could not sign in with phone.')],
      () => enter(() => authPhoneLogin(phone, password)),
    );

  async function register() {
    if (!checkEmail(email)) return;
    await run(
      [t('注册失败', 'Registration failed'), t('无法注册。', 'Could not register.')],
      async () => {
        // Called directly because registering by e-mail yields only a user id here, with no token
        // to store. The later verification announces a start again through enter.
        onAuthenticationStarted();
        const { user_id } = await authRegister(email, password, inviteCode);
        update({ verificationUserId: user_id, emailCode: '' });
        void showAlert(
          t('查收邮件', 'Check email'),
          t('输入验证码完成注册。', 'Enter the verification code to finish registration.'),
        );
      },
    );
  }

  const phoneRegister = () =>
    run(
      [
        t('注册失败', 'Registration failed'),
        t('无法使用手机号注册。', 'Could not register with phone.'),
      ],
      async () => {
        onAuthenticationStarted();
        const sent = await authPhoneRegister(phone, password, inviteCode);
        // A non-empty challenge id is what makes the SMS code box appear.
        update({ registrationChallengeId: sent.challenge_id, smsCode: '' });
        const number = sent.phone || phone;
        void showAlert(
          t('验证码已发送', 'Code sent'),
          t(`验证码已发送至 ${number}。`, `A verification code was sent to ${number}.`),
        );
      },
    );

  // Both kinds of code end in a user with a token, so they share the failure texts and differ only
  // in the request.
  const verifyWith = (signIn: () => Promise<AccountUser>) =>
    run(
      [t('验证失败', 'Verification failed'), t('验证码错误或已过期。', 'Invalid or expired code.')],
      () => enter(signIn),
    );

  // The invite code goes along although its field shows only on the register page: a code typed
  // there stays in the form after switching back. The token is stored with the source 'supabase'
  // instead of the default 'local'.
  const googleLogin = () =>
    run(
      [
        t('Google 登录失败', 'Google sign-in failed'),
        t('无法使用 Google 登录。', 'Could not sign in with Google.'),
      ],
      () => enter(() => signInWithGoogle(inviteCode), 'supabase'),
    );

  // Picks the action by mode, then by method: 'register' with 'phone' gives phoneRegister.
  // Resetting plays no part, as the button is absent on that page.
  const submitAuth = {
    login: { email: login, phone: phoneLogin },
    register: { email: register, phone: phoneRegister },
  }[form.mode][form.method];

  return {
    form,
    update,
    busy,
    submitAuth,
    googleLogin,
    verify: () => verifyWith(() => authVerifyOtp(form.verificationUserId, form.emailCode)),
    verifyPhoneRegistration: () =>
      verifyWith(() => authPhoneRegisterVerify(form.registrationChallengeId, form.smsCode)),
    ...passwordReset,
  };
}

/**
 * Derived from the hook, so a new action reaches the components without a second declaration.
 */
export type SignIn = ReturnType<typeof useSignIn>;
