import { serialQueue } from '../model/serialQueue';
import { keyValueStore } from '../platform/keyValueStore';
import { sessionSecrets } from '../platform/secureStore';
import { inferAuthTokenSource, type AuthTokenSource } from './authTokenSource';

/** The signed-in user's bearer token as kept on the device. Its token is never blank. */
export interface StoredAuthSession {
  token: string;
  source: AuthTokenSource;
}

const TOKEN_KEY = 'sorbix.authToken';
const SOURCE_KEY = 'sorbix.authTokenSource';

/**
 * A start-up check, a sign-in, a sign-out and the hosted client's token change can all run at once.
 * So every write waits its turn here, and a writer that acts on what it read before names it: the
 * write happens only while that still stands. Reads never wait.
 */
const inWriteLine = serialQueue();

export async function getStoredAuthSession(): Promise<StoredAuthSession | null> {
  await oldTokenMoved();
  const [stored, source] = await Promise.all([
    sessionSecrets.getItem(TOKEN_KEY),
    sessionSecrets.getItem(SOURCE_KEY),
  ]);
  const token = stored?.trim();
  if (!token) return null;
  const known = source === 'local' || source === 'supabase';
  return { token, source: known ? source : inferAuthTokenSource(token) };
}

export const getToken = async (): Promise<string | null> =>
  (await getStoredAuthSession())?.token ?? null;

export async function setToken(token: string, source?: AuthTokenSource): Promise<void> {
  const session = sessionOf(token, source);
  if (session) await inWriteLine(() => write(session));
}

/** Replaces exactly the expected session. False: it had changed, or the caller is overtaken. */
export async function setTokenIfCurrent(
  expected: StoredAuthSession,
  token: string,
  source: AuthTokenSource,
  isCurrent: () => boolean,
): Promise<boolean> {
  const session = sessionOf(token, source);
  if (!session) return false;
  return inWriteLine(async () => {
    const holds = isSameSession(await getStoredAuthSession(), expected) && isCurrent();
    if (holds) await write(session);
    return holds;
  });
}

export async function setTokenIfAbsent(
  token: string,
  source: AuthTokenSource,
  isCurrent: () => boolean,
): Promise<boolean> {
  const session = sessionOf(token, source);
  if (!session) return false;
  return inWriteLine(async () => {
    const free = isCurrent() && (await getStoredAuthSession()) === null && isCurrent();
    if (free) await write(session);
    return free;
  });
}

export const clearTokenIfCurrent = (
  expected: StoredAuthSession,
  isCurrent: () => boolean,
): Promise<boolean> =>
  inWriteLine(async () => {
    const holds = isSameSession(await getStoredAuthSession(), expected) && isCurrent();
    if (holds) await erase();
    return holds;
  });

export const clearToken = (): Promise<void> => inWriteLine(erase);

const isSameSession = (one: StoredAuthSession | null, other: StoredAuthSession | null): boolean =>
  one?.token === other?.token && one?.source === other?.source;

function sessionOf(text: string, source?: AuthTokenSource): StoredAuthSession | null {
  const token = text.trim();
  return token === '' ? null : { token, source: source ?? inferAuthTokenSource(token) };
}

/** Whatever moment the app ends at, a token never stands beside another token's source. */
async function write({ token, source }: StoredAuthSession): Promise<void> {
  await oldTokenMoved();
  await sessionSecrets.removeItem(SOURCE_KEY);
  await sessionSecrets.setItem(TOKEN_KEY, token);
  await sessionSecrets.setItem(SOURCE_KEY, source);
}

async function erase(): Promise<void> {
  await oldTokenMoved();
  await sessionSecrets.removeItem(TOKEN_KEY);
  await sessionSecrets.removeItem(SOURCE_KEY);
}

let move: Promise<void> | undefined;

/**
 * Older installs kept the token in the plain store. Everything here waits for its one move, so the
 * old token can neither replace a newer one nor come back after a sign-out.
 */
function oldTokenMoved(): Promise<void> {
  move ??= moveOldToken().catch((failure: unknown) => {
    move = undefined;
    throw failure;
  });
  return move;
}

async function moveOldToken(): Promise<void> {
  const [token, source] = await keyValueStore.getItems([TOKEN_KEY, SOURCE_KEY]);
  if (token === null && source === null) return;
  if (token && !(await sessionSecrets.getItem(TOKEN_KEY))) {
    await sessionSecrets.setItem(TOKEN_KEY, token);
    if (source) await sessionSecrets.setItem(SOURCE_KEY, source);
  }
  await keyValueStore.removeItems([TOKEN_KEY, SOURCE_KEY]);
}
