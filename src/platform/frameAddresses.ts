/**
 * Scheme, host and port of a web address. Anything else has no origin: two addresses without one
 * are not from the same place.
 */
export function webOrigin(address: string): string | undefined {
  try {
    const { protocol, origin } = new URL(address);
    return protocol === 'https:' || protocol === 'http:' ? origin : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a foreign page may go there: nowhere but to these origins. */
export function isAllowedNavigation(address: string, origins: readonly string[]): boolean {
  if (address === '' || address === 'about:blank') return true;
  const origin = webOrigin(address);
  return origin !== undefined && origins.includes(origin);
}
