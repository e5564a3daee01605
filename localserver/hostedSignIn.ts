import { createHash, randomBytes } from 'node:crypto';

import { sign, verify } from 'hono/jwt';

import { textOf } from '../src/model/unknown';
import { newAccount, welcome } from './accounts';
import { Refusal } from './refusal';
import { bodyOf, localeOf, type LocalApp, type LocalContext } from './request';
import { bearerOf, checkTerms, readInviter, signInAnswer } from './signIn';
import type { ServerState } from './state';
import type { Store } from './store';

/** The one person who has an account at the hosted sign-in. */
const HOSTED_USER = {
  id: '5b0c6c2e-7f0e-4b4e-9a53-1f0f7f4f7a11',
  aud: 'authenticated',
  role: 'authenticated',
  email: 'robin@example.com',
  app_metadata: { provider: 'google' },
  user_metadata: { name: 'Robin' },
};

const TOKEN_SECONDS = 3600;

/**
 * The hosted sign-in as its client library calls it, and the door through which its users come into
 * the app's own server. Instead of asking for a Google account it signs Robin in at once.
 */
export function addHostedSignIn(app: LocalApp, store: Store): void {
  const { hosted } = store.state;

  app.get('/auth/v1/authorize', (c) => {
    const { redirect_to = '', code_challenge = '', code_challenge_method = '' } = c.req.query();
    if (!URL.canParse(redirect_to)) return hostedError(c, 'bad_request', 'No redirect_to');
    const code = randomBytes(16).toString('hex');
    hosted.codes[code] = { challenge: code_challenge, method: code_challenge_method };
    const target = new URL(redirect_to);
    target.searchParams.set('code', code);
    return c.redirect(target.toString());
  });

  app.post('/auth/v1/token', async (c) => {
    const body = await bodyOf(c);
    const allowed =
      c.req.query('grant_type') === 'pkce'
        ? redeemHostedCode(store, textOf(body.auth_code), textOf(body.code_verifier))
        : hosted.refresh_tokens.includes(textOf(body.refresh_token));
    if (!allowed) return hostedError(c, 'refresh_token_not_found', 'Invalid code or refresh token');

    // The old token stays good: its owner may never have received this answer.
    const refresh_token = randomBytes(16).toString('hex');
    hosted.refresh_tokens.push(refresh_token);
    const expires_at = Math.floor(Date.now() / 1000) + TOKEN_SECONDS;
    const claims = {
      iss: new URL('/auth/v1', c.req.url).toString(),
      sub: HOSTED_USER.id,
      email: HOSTED_USER.email,
      exp: expires_at,
      // Two tokens of the same second must still differ.
      jti: refresh_token,
    };
    return c.json({
      access_token: await sign(claims, hosted.secret),
      refresh_token,
      expires_in: TOKEN_SECONDS,
      expires_at,
      token_type: 'bearer',
      user: HOSTED_USER,
    });
  });

  app.get('/auth/v1/user', async (c) =>
    (await hostedUserId(store.state, bearerOf(c)))
      ? c.json(HOSTED_USER)
      : hostedError(c, 'bad_jwt', 'Invalid access token', 401),
  );

  app.post('/auth/v1/logout', (c) => {
    hosted.refresh_tokens = [];
    return c.body(null, 204);
  });

  app.post('/auth/session', async (c) => {
    const { state } = store;
    const hostedId = await hostedUserId(state, bearerOf(c));
    if (!hostedId) throw new Refusal(401, '登录已过期。', 'This sign-in has expired.');
    const body = await bodyOf(c);
    checkTerms(body);
    const { email, user_metadata } = HOSTED_USER;
    const account =
      state.accounts.find((known) => known.hosted_id === hostedId || known.email === email) ??
      newAccount(state, {
        nickname: user_metadata.name,
        email,
        invited_by: readInviter(store, body),
      });
    account.hosted_id = hostedId;
    welcome(state, account, localeOf(c));
    return signInAnswer(c, store, account);
  });
}

/** The hosted user whose valid access token this is. */
export async function hostedUserId(state: ServerState, token: string): Promise<string | undefined> {
  if (token.split('.').length !== 3) return undefined;
  const claims = await verify(token, state.hosted.secret, 'HS256').catch(() => undefined);
  return textOf(claims?.sub) || undefined;
}

/** Only the app that began the sign-in knows the secret behind the challenge. */
function redeemHostedCode({ state }: Store, code: string, verifier: string): boolean {
  const begun = state.hosted.codes[code];
  delete state.hosted.codes[code];
  if (!begun) return false;
  const isHashed = begun.method.toLowerCase() === 's256';
  const answer = isHashed ? createHash('sha256').update(verifier).digest('base64url') : verifier;
  return answer === begun.challenge;
}

/** The client library reads its own form of refusal. */
const hostedError = (c: LocalContext, error_code: string, msg: string, status: 400 | 401 = 400) =>
  c.json({ error_code, msg }, status);
