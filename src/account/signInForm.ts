/** What a visitor has typed and chosen on the signed-out page, and the codes that are on their way. */
export interface SignInForm {
  method: 'email' | 'phone';
  mode: 'login' | 'register';
  email: string;
  phone: string;
  password: string;
  inviteCode: string;
  /** The new account that waits for its e-mail code; empty when none does. */
  verificationUserId: string;
  emailCode: string;
  /** The phone registration that waits for its SMS code; empty when none does. */
  registrationChallengeId: string;
  smsCode: string;
  resetting: boolean;
  resetChallengeId: string;
  resetCode: string;
  newPassword: string;
  newPasswordAgain: string;
}

export type UpdateSignInForm = (changes: Partial<SignInForm>) => void;

export const emptySignInForm: SignInForm = {
  method: 'email',
  mode: 'login',
  email: '',
  phone: '',
  password: '',
  inviteCode: '',
  verificationUserId: '',
  emailCode: '',
  registrationChallengeId: '',
  smsCode: '',
  resetting: false,
  resetChallengeId: '',
  resetCode: '',
  newPassword: '',
  newPasswordAgain: '',
};

/** Leaves the reset page; a code that is still on its way is of no more use. */
export const resetClosed = {
  resetting: false,
  resetChallengeId: '',
  resetCode: '',
  newPassword: '',
  newPasswordAgain: '',
} satisfies Partial<SignInForm>;

export type SignInPage = 'login' | 'register' | 'reset';

export const pageOf = ({ mode, resetting }: SignInForm): SignInPage => (resetting ? 'reset' : mode);

/** Spaces are a password, but no name of an account. */
export const hasIdentifier = ({ method, email, phone }: SignInForm): boolean =>
  (method === 'email' ? email : phone).trim() !== '';
