import { GoTrueClient, type Session } from '@supabase/auth-js';
import { buildSettings } from '../platform/buildSettings';
import { installRandomSource } from '../platform/randomSource';
import { sessionSecrets } from '../platform/secureStore';
import { untilAborted } from './abortSignals';
import { clearTokenIfCurrent, getStoredAuthSession, setTokenIfCurrent } from './authSession';
import { withTimeout } from './withTimeout';

/**
 * Google accounts sign in through a hosted Supabase project. Its client keeps a session of its own
 * and renews the access token by itself. A build without a hosted project goes without all this.
 */
const { supabaseUrl, supabaseAnonKey } = buildSettings;
/** Without an end, one silent request would hold up every later question for the token. */
const REQUEST_MS = 10000;
const SIGN_OUT_MS = 3000;

/** The client, and the way to cut it off from the device's store. */
interface HostedClient {
  auth: GoTrueClient;
  retire: () => void;
}

let hosted: HostedClient | undefined;

export const isSupabaseAuthConfigured = (): boolean => supabaseUrl !== '' && supabaseAnonKey !== '';

/** The one client of the hosted project. Ask `isSupabaseAuthConfigured` first. */
export function getSupabaseClient(): GoTrueClient {
  hosted ??= createClient();
  return hosted.auth;
}

/** The hosted access token, renewed if need be; null when nobody is signed in there. */
export async function getSupabaseAccessToken(): Promise<string | null> {
  if (!isSupabaseAuthConfigured()) return null;
  const { data, error } = await getSupabaseClient().getSession();
  if (error) throw error;
  return data.session?.access_token ?? null;
}

/**
 * Ends the hosted session on this device. The service hears of it if it answers within three
 * seconds; whatever becomes of that, nothing of the session stays behind.
 */
export async function clearSupabaseSession(): Promise<void> {
  if (!isSupabaseAuthConfigured()) return;
  try {
    const { error } = await withTimeout(
      getSupabaseClient().signOut({ scope: 'local' }),
      SIGN_OUT_MS,
    );
    if (error) throw error;
  } catch {
    console.warn('[auth] reason=supabase_local_signout_failed recoverable=true');
    // The client may still be at it, and would touch the session of the next sign-in.
    hosted?.retire();
    hosted = undefined;
    await sessionSecrets.removeItem(storageKeyForUrl());
  }
}

/** Before a sign-in at the app's own server: no hosted session may outlive it. */
export async function prepareLocalAuthentication(): Promise<void> {
  const stored = await getStoredAuthSession();
  await clearSupabaseSession();
  if (stored?.source === 'supabase') await clearTokenIfCurrent(stored, () => true);
}

/** Where the client keeps its session in the secure store. */
function storageKeyForUrl(url = supabaseUrl): string {
  const [project] = new URL(url).hostname.split('.');
  return `sb-${project || 'sorbix'}-auth-token`;
}

function createClient(): HostedClient {
  installRandomSource();
  let retired = false;
  const auth = new GoTrueClient({
    url: `${supabaseUrl}/auth/v1`,
    headers: { apikey: supabaseAnonKey },
    storageKey: storageKeyForUrl(),
    storage: {
      getItem: async (key) => (retired ? null : sessionSecrets.getItem(key)),
      setItem: async (key, value) => (retired ? undefined : sessionSecrets.setItem(key, value)),
      removeItem: async (key) => (retired ? undefined : sessionSecrets.removeItem(key)),
    },
    persistSession: true,
    autoRefreshToken: true,
    detectSessionInUrl: false,
    flowType: 'pkce',
    fetch: fetchWithin,
  });
  auth.onAuthStateChange((_event, session) => keepNewToken(session));
  return {
    auth,
    retire: () => {
      retired = true;
      void auth.dispose();
    },
  };
}

/** On the phone the body of a broken answer never ends, so it is read here, against the clock. */
async function fetchWithin(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  const signal = AbortSignal.timeout(REQUEST_MS);
  const response = await fetch(input, { ...init, signal });
  const text = await untilAborted(response.text(), signal);
  return new Response(text || null, response);
}

/**
 * The app's server takes hosted tokens too, so a renewed one replaces the one that runs out. The
 * client waits for this: asking it anything here would wait for ever.
 */
async function keepNewToken(session: Session | null): Promise<void> {
  if (!session?.access_token) return;
  try {
    // Browser tabs hear of each other's sessions, but each keeps its own.
    const own = await sessionSecrets.getItem(storageKeyForUrl());
    const stored = await getStoredAuthSession();
    if (!own?.includes(session.access_token) || stored?.source !== 'supabase') return;
    await setTokenIfCurrent(stored, session.access_token, 'supabase', () => true);
  } catch {
    // The next account check puts the store right.
  }
}
