import { maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import { signInRedirect } from './signInRedirect';

// In a browser the sign-in page ends in a window of its own, where the app starts a second time:
// this hands the result to the first window, which closes the second. The phone needs no such step.
maybeCompleteAuthSession();

/** "closed": the player left the page. "failed": there was no page to leave. */
export type SignInPageResult = { kind: 'finished'; url: string } | { kind: 'closed' | 'failed' };

/** Opens a sign-in page in the system browser and waits until that is over. */
export async function openSignInPage(url: string): Promise<SignInPageResult> {
  const result = await openAuthSessionAsync(url, signInRedirect);
  if (result.type === 'success') return { kind: 'finished', url: result.url };
  // Android and browsers say "dismiss" where the player closes the page.
  const closed = result.type === 'cancel' || result.type === 'dismiss';
  return { kind: closed ? 'closed' : 'failed' };
}
