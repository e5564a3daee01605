import { recordOf, textOf } from '../model/unknown';

/** Who issued a bearer token: the app's own server, or the hosted sign-in service. */
export type AuthTokenSource = 'local' | 'supabase';

/** Hosted tokens are signed and name their issuer; everything else is the server's own. */
export function inferAuthTokenSource(token: string): AuthTokenSource {
  const issuer = textOf(recordOf(tokenPayload(token)).iss).toLowerCase();
  return issuer.includes('supabase') || issuer.includes('/auth/v1') ? 'supabase' : 'local';
}

function tokenPayload(token: string): unknown {
  const [, part = ''] = token.split('.');
  const base64 = (part.split('=')[0] ?? '').replace(/-/g, '+').replace(/_/g, '/');
  try {
    const bytes = Uint8Array.from(atob(base64), (unit) => unit.charCodeAt(0));
    return JSON.parse(new TextDecoder().decode(bytes));
  } catch {
    return undefined;
  }
}
