import type { AccountUser } from '../model/accountUser';
import { openSignInPage } from '../platform/signInBrowser';
import { signInRedirect } from '../platform/signInRedirect';
import { apiFetch } from './apiFetch';
import { getSupabaseClient, isSupabaseAuthConfigured } from './hostedAuth';
import { signedInAccount } from './sessionCalls';

/**
 * Signs in with a Google account: the hosted service's page in the system browser first, then a
 * session at the app's server. The caller stores the user's token with the source "supabase". The
 * texts are shown as they are, whatever the app's language.
 */
export async function signInWithGoogle(inviteCode?: string): Promise<AccountUser> {
  if (!isSupabaseAuthConfigured()) {
    throw new Error('Google 登录尚未配置，请更新到最新版本后重试。');
  }
  const { data, error } = await getSupabaseClient().signInWithOAuth({
    provider: 'google',
    options: { redirectTo: signInRedirect, skipBrowserRedirect: true },
  });
  if (error) throw error;
  if (!data.url) throw new Error('无法打开 Google 登录页面。');

  const page = await openSignInPage(data.url);
  if (page.kind !== 'finished') {
    throw new Error(page.kind === 'closed' ? '已取消 Google 登录。' : 'Google 登录未完成。');
  }

  const accessToken = await accessTokenFrom(callbackParams(page.url));
  if (!accessToken) throw new Error('Google 登录没有返回有效会话。');

  const answer = await apiFetch('/auth/session', {
    method: 'POST',
    headers: { Authorization: `Bearer ${accessToken}` },
    body: JSON.stringify({ invite_code: inviteCode?.trim() || undefined, accept_terms: true }),
  });
  return signedInAccount(answer);
}

interface CallbackParams {
  code: string | null;
  accessToken: string | null;
  refreshToken: string | null;
  error: string | null;
}

/** What the sign-in page sent back, in the query or in the fragment of the final address. */
export function callbackParams(url: string): CallbackParams {
  const [address = '', fragment = ''] = url.split('#', 2);
  const query = new URLSearchParams(address.replace(/^[^?]*/, ''));
  const hash = new URLSearchParams(fragment);
  const read = (name: string) => query.get(name) || hash.get(name);
  return {
    code: read('code'),
    accessToken: read('access_token'),
    refreshToken: read('refresh_token'),
    error: read('error_description') || query.get('error'),
  };
}

async function accessTokenFrom(callback: CallbackParams): Promise<string | null> {
  const { code, accessToken, refreshToken } = callback;
  if (callback.error) throw new Error(callback.error);
  if (code) {
    const { data, error } = await getSupabaseClient().exchangeCodeForSession(code);
    if (error) throw error;
    return data.session.access_token;
  }
  if (!accessToken || !refreshToken) return accessToken;
  const { data, error } = await getSupabaseClient().setSession({
    access_token: accessToken,
    refresh_token: refreshToken,
  });
  if (error) throw error;
  return data.session?.access_token ?? accessToken;
}
