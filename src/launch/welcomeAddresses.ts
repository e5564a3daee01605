import { buildSettings } from '../platform/buildSettings';
import { webOrigin } from '../platform/frameAddresses';

/**
 * Where a creator's opening page can be loaded from. The proxy has the same files under an address
 * that more networks let through; it is tried second.
 */
const WELCOME_VERCEL_PROXY_PREFIX = '/welcome-ugc';
const LOOPBACK_HOSTS = ['localhost', '127.0.0.1', '0.0.0.0'];
/** Only there to read a bare path: the name can never be somebody's. */
const NO_HOST = 'http://page.invalid';

/** World, kind and revision, then a file. */
const PUBLISHED_FILE = /^\/w\/([\w-]+\/){3}./;

/** A page that was published on a developer's machine names it by an address of its own. */
export function normalizeDevEntryUrl(entryUrl: string, apiBase: string): string {
  const entry = parsed(entryUrl);
  const api = parsed(apiBase);
  if (!entry || !api || !LOOPBACK_HOSTS.includes(entry.hostname)) return entryUrl;
  return api.origin + entry.pathname + entry.search + entry.hash;
}

export function welcomeEntryUrlCandidates(
  entryUrl: string,
  proxyOrigin = buildSettings.openingPageOrigin,
  siteOrigin = buildSettings.siteOrigin,
): string[] {
  const entry = entryUrl.trim();
  if (entry === '') return [];
  const proxy = vercelWelcomeEntryUrl(entry, proxyOrigin);
  const others = [webOrigin(entry), webOrigin(siteOrigin)];
  const isElsewhere = proxy !== undefined && !others.includes(webOrigin(proxy));
  return isElsewhere && parsed(entry) ? [entry, proxy] : [entry];
}

/** The same page at the proxy, if it is a published one. */
export function vercelWelcomeEntryUrl(entryUrl: string, proxyOrigin: string): string | undefined {
  const entry = entryUrl.trim();
  const proxy = proxyOrigin.trim();
  const origin = webOrigin(/^https?:\/\//i.test(proxy) ? proxy : `https://${proxy}`);
  const path = parsed(entry, NO_HOST)?.pathname ?? '';
  const [, file = ''] = /(\/w\/.*)/.exec(path) ?? [];
  // Asked of the text as it was given: a parsed path has already gone up its steps.
  const climbs = /^[^?#]*(\.\.|\\)/.test(entry);
  if (!origin || climbs || !PUBLISHED_FILE.test(file)) return undefined;
  return origin + WELCOME_VERCEL_PROXY_PREFIX + file;
}

function parsed(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}
