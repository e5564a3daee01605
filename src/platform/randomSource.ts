import { digest, getRandomValues } from 'expo-crypto';

/**
 * The phone's JavaScript has no `crypto`. The hosted sign-in client would then make its secret with
 * `Math.random` and send it in the clear, so the platform's random source and digest are put in
 * place before that client is made.
 */
export function installRandomSource(): void {
  if (globalThis.crypto) return;
  Object.defineProperty(globalThis, 'crypto', {
    value: { getRandomValues, subtle: { digest } },
    configurable: true,
  });
}
