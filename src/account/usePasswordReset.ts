/*
 * Runs the two steps of a password reset for both methods. forgotPassword checks the address or
 * number, requests a code and opens the reset page by storing the challenge id; resetPassword
 * sends that id with the code and the new password, then closes the page. The form belongs to the
 * caller and is changed only through update, and requests go through the caller's run.
 */
import {
  authPasswordForgot,
  authPasswordReset,
  authPhonePasswordReset,
  authPhonePasswordSendCode,
} from '../api/signInCalls';
import { t } from '../locale/text';
import { showAlert } from '../ui/showAlert';
import type { RunUserAction } from '../ui/useUserAction';
import { checkEmail } from './checkEmail';
import { resetClosed, type SignInForm, type UpdateSignInForm } from './signInForm';

/**
 * A lower bound, not an exact length: a number with +86 in front has 13 digits and passes as well.
 */
const PHONE_DIGITS = 11;
const PASSWORD_MIN = 8;

/** A forgotten password: first a code to the address or number, then the new password with it. */
export function usePasswordReset(form: SignInForm, update: UpdateSignInForm, run: RunUserAction) {
  const { method, email, phone, resetChallengeId, resetCode, newPassword } = form;

  async function forgotPassword() {
    // Checked outside run, so a bad entry shows its own alert and no request is sent.
    if (!(method === 'phone' ? checkPhone(phone) : checkEmail(email))) return;
    const failure = t('无法发送重置验证码。', 'Could not send a reset code.');
    await run([t('发送失败', 'Failed to send'), failure], async () => {
      const sent = await (method === 'phone'
        ? authPhonePasswordSendCode(phone)
        : authPasswordForgot(email));
      // The visitor may have looked at the other method meanwhile; the code belongs to this one.
      update({ ...resetClosed, method, resetting: true, resetChallengeId: sent.challenge_id });
      if (method === 'phone') {
        // The number as the server gives it is preferred; the typed one fills in when that is
        // empty.
        const number = sent.phone || phone;
        const text = t(`重置验证码已发送至 ${number}。`, `A reset code was sent to ${number}.`);
        void showAlert(t('验证码已发送', 'Code sent'), sent.message || text);
      } else {
        const text = t(
          '若该邮箱已注册，重置验证码已发送，请查收邮件（含垃圾箱）。',
          'If an account exists for this email, a reset code was sent (check spam too).',
        );
        void showAlert(t('查收邮件', 'Check email'), sent.message || text);
      }
    });
  }

  async function resetPassword() {
    // Compared before the length: 'abc' and 'abd' are reported as different, not as too short.
    if (newPassword !== form.newPasswordAgain) {
      void showAlert(t('密码不一致', "Passwords don't match"));
      return;
    }
    if (newPassword.length < PASSWORD_MIN) {
      void showAlert(
        t('密码太短', 'Password too short'),
        t('密码至少 8 位。', 'Password must be at least 8 characters.'),
      );
      return;
    }
    const failure = t('无法重置密码。', 'Could not reset password.');
    await run([t('重置失败', 'Reset failed'), failure], async () => {
      // Both calls take the same arguments, but the challenge id must come from the same method.
      // The tabs keep to this by clearing the id on a switch.
      const reset = method === 'phone' ? authPhonePasswordReset : authPasswordReset;
      const { message } = await reset(resetChallengeId, resetCode, newPassword);
      // Reached only on success; a failed request throws first, so the code and both passwords
      // stay typed for another try.
      update(resetClosed);
      void showAlert(
        t('重置成功', 'Password updated'),
        message || t('密码已重置，请重新登录。', 'Password updated. Please sign in.'),
      );
    });
  }

  return { forgotPassword, resetPassword };
}

/**
 * Counts digits only, so spaces, dashes and a plus sign do no harm. The typed text itself is left
 * as it is.
 */
function checkPhone(phone: string): boolean {
  const valid = phone.replace(/\D/g, '').length >= PHONE_DIGITS;
  if (!valid) {
    void showAlert(
      t('手机号无效', 'Invalid phone'),
      t('请输入中国大陆手机号。', 'Enter a Mainland China phone number.'),
    );
  }
  return valid;
}
