/*
 * Drives the whole Profile screen through its visible texts, with a fake network and recorded
 * alerts in place of the real ones. A test fills answers by path, calls open, acts as the player,
 * and then checks the screen, the alert titles and the bodies that were sent. The tests share the
 * answers, the sent requests, the alerts and the root callbacks, all renewed or cleared before
 * each test.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { fakeNetwork, type FakeReaction, type SentRequest } from '../api/fakeNetwork';
import { AppLocaleProvider } from '../locale/AppLocaleProvider';
import { normalizeAccountUser } from '../model/accountUser';
import { AppThemeProvider } from '../theme/AppThemeProvider';
import { ProfileScreen, type ProfileScreenProps } from './ProfileScreen';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockAlerts: string[] = [];
jest.mock('../ui/showAlert', () => ({
  showAlert: async (title: string) => void mockAlerts.push(title),
}));

const mira = normalizeAccountUser({ user_id: 'u1', nickname: 'Mira', total_spendable: 500 });

/**
 * The defaults describe a signed-out visitor with no account check running. A test overrides just
 * what it needs.
 */
const root = {
  authLoading: false,
  user: null,
  onAuthenticationStarted: jest.fn(),
  onAuthenticated: jest.fn(),
  onLogout: jest.fn(async () => undefined),
  onRefreshUser: jest.fn(async () => undefined),
};

/** By path; each answer is used once, the last one again and again. */
let answers: Record<string, FakeReaction[]>;
let sent: SentRequest[];
/**
 * Reads the last request to the path. With none sent, the fallback 'null' parses to null, so
 * toBeNull proves that nothing went out with a body.
 */
const bodyOf = (path: string) =>
  JSON.parse(String(sent.findLast((request) => request.path === path)?.body ?? 'null'));

const withProps = (props: Partial<ProfileScreenProps>) => (
  <AppLocaleProvider>
    <AppThemeProvider>
      <ProfileScreen {...root} {...props} />
    </AppThemeProvider>
  </AppLocaleProvider>
);

/** Stored preferences, icons and answers come a moment after the first drawing. */
const settle = (ms = 0) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/**
 * Returns a function that redraws the same tree with new props. These are laid over root and not
 * over the earlier ones, so change({}) goes back to the signed-out defaults, while the component's
 * state is kept.
 */
async function open(props: Partial<ProfileScreenProps> = {}) {
  const { rerender } = await render(withProps(props));
  await settle();
  return async (next: Partial<ProfileScreenProps>) => {
    await rerender(withProps(next));
    await settle();
  };
}

const player = userEvent.setup();
const press = (name: string) => player.press(screen.getByRole('button', { name }));
const field = (placeholder: string) => screen.getByPlaceholderText(placeholder);
const fill = (placeholder: string, text: string) => player.paste(field(placeholder), text);

beforeEach(() => {
  jest.clearAllMocks();
  // Emptied in place, since the mocked showAlert goes on pushing to this very array.
  mockAlerts.length = 0;
  answers = {};
  sent = fakeNetwork(({ path }) => {
    // With two answers, the first call takes one and leaves the other, which then stays. A path
    // that the test does not name gets an empty body.
    const [next, ...later] = answers[path] ?? [];
    if (later.length > 0) answers[path] = later;
    return next ?? { body: {} };
  });
});

test('the step for the e-mail code outlasts an account check, and goes when no id comes', async () => {
  const unverified = { status: 403, body: {} };
  // Both sign-ins are refused with 403, but only the first answer names a user id. That id is what
  // brings up the field for the code.
  answers['/auth/login'] = [{ ...unverified, headers: { 'X-User-Id': 'u9' } }, unverified];
  const change = await open();
  await fill('Email', 'new@example.com');
  await fill('Password', '  ');
  await press('Sign in');
  await fill('Code', '12');

  await change({ authLoading: true, authRecoveryError: true });
  expect(screen.getByText('Restoring your account…')).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Email')).toBeNull();
  // The sign-in page was gone during the check and is mounted anew here. The code is still "12"
  // because ProfileScreen holds the form.
  await change({});
  expect(field('Code')).toHaveDisplayValue('12');

  await press('Sign in');
  expect(screen.queryByPlaceholderText('Code')).toBeNull();
  expect(mockAlerts).toEqual(['Verify email', 'Verify email']);
  expect(root.onAuthenticated).not.toHaveBeenCalled();
});

test('a reset asks for a whole number, sends it as typed and checks the passwords in order', async () => {
  answers['/auth/phone/password/send-code'] = [{ body: { challenge_id: 'c1' } }];
  await open();
  await player.press(screen.getByRole('tab', { name: 'Phone' }));
  await fill('Phone number', '138-0000');
  await fill('Password', 'forgotten');
  await press('Forgot password?');
  await fill('Phone number', '138-0000-0000');
  await press('Forgot password?');
  expect(bodyOf('/auth/phone/password/send-code')).toEqual({ phone: '138-0000-0000' });
  // Enter in the phone field must not send a sign-in while the reset is open, although a password
  // was typed earlier.
  await fireEvent(field('Phone number'), 'submitEditing');
  expect(bodyOf('/auth/phone/login')).toBeNull();

  await fill('6-digit code from SMS', '123456');
  // The repetition is still empty, so "short" fails first for not matching. Once both fields say
  // "short", the length is what is refused.
  await fill('New password (min 8 chars)', 'short');
  await press('Reset password');
  await fill('Confirm new password', 'short');
  await press('Reset password');
  expect(mockAlerts).toEqual([
    'Invalid phone',
    'Code sent',
    "Passwords don't match",
    'Password too short',
  ]);
  // Neither refused attempt has reached the server.
  expect(bodyOf('/auth/phone/password/reset')).toBeNull();

  await fill('New password (min 8 chars)', 'long enough');
  await fill('Confirm new password', 'long enough');
  await press('Reset password');
  expect(bodyOf('/auth/phone/password/reset')).toEqual({
    challenge_id: 'c1',
    code: '123456',
    new_password: 'long enough',
  });
  expect(field('Phone number')).toHaveDisplayValue('138-0000-0000');
  expect(field('Password')).toBeOnTheScreen();
});

test('the invite code travels in capitals, and the phone tab goes only when the server says so', async () => {
  // Only an explicit false takes the tab away: in the reset test the same path answers with an
  // empty body, and the tab is there to be pressed.
  answers['/auth/public-config'] = [{ body: { phone_auth_enabled: false } }];
  answers['/auth/register'] = [{ body: { user_id: 'u2' } }];
  await open();
  await waitFor(() => expect(screen.queryByRole('tab', { name: 'Phone' })).toBeNull());
  await press('No account yet? Sign up free');
  await fill('Email', 'ana@example.com');
  await fill('Password', 'secret-pass');
  await fill('Invite code (optional)', 'ab1');
  await press('Sign up free');
  expect(bodyOf('/auth/register')).toMatchObject({ email: 'ana@example.com', invite_code: 'AB1' });
});

test('the wallet shows the newest balances, whatever an older request still answers', async () => {
  const status = (total_spendable: number, afterMs: number) => ({
    body: { total_spendable },
    afterMs,
  });
  // The first request answers 111 after 60 ms and the second 222 after 20 ms, so the older answer
  // arrives last. The third request fails.
  answers['/auth/credits/status'] = [status(111, 60), status(222, 20), { status: 400, body: {} }];
  const change = await open({ user: mira });
  expect(screen.getByText('500')).toBeOnTheScreen();
  // A copy with equal content is still a new object, and that is enough to ask for the balances
  // again.
  await change({ user: { ...mira } });
  expect(await screen.findByText('222')).toBeOnTheScreen();
  // By now the late 111 has come in as well, and it must not replace 222.
  await settle(60);
  expect(screen.getByText('222')).toBeOnTheScreen();
  await change({ user: { ...mira } });
  await settle(20);
  expect(screen.getByText('222')).toBeOnTheScreen();
});

test('a player who has left meanwhile is not signed in again by the answer to the deletion', async () => {
  answers['/auth/me/delete'] = [{ body: { deletion_scheduled_at: '2026-09-01' }, afterMs: 50 }];
  const change = await open({ user: mira });
  await press('Settings');
  await press('Delete account');
  await fill('注销账号', ' 注销账号 ');
  await press('Start cooling-off');
  // The player leaves within the 50 ms before the answer, so the dialog and the hub are already
  // gone when it comes.
  await change({ user: null });
  await waitFor(() => expect(mockAlerts).toEqual(['Cooling-off started']));
  expect(bodyOf('/auth/me/delete')).toEqual({ confirmation: '注销账号' });
  expect(root.onAuthenticated).not.toHaveBeenCalled();
  // The new date is not handed over as a signed-in user; the root is asked to look up the account
  // instead.
  expect(root.onRefreshUser).toHaveBeenCalled();
});
