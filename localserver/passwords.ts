import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const HASH_BYTES = 32;

/** Salt and hash in one text. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('base64url');
  return `${salt}.${hash(password, salt).toString('base64url')}`;
}

/** An account without a password lets nobody in. */
export function passwordFits(password: string, stored = ''): boolean {
  const [salt = '', expected = ''] = stored.split('.');
  const bytes = Buffer.from(expected, 'base64url');
  return bytes.length === HASH_BYTES && timingSafeEqual(hash(password, salt), bytes);
}

const hash = (password: string, salt: string) => scryptSync(password, salt, HASH_BYTES);
