import { servedOrigin } from './servedOrigin';

/**
 * What a build is told from outside. Metro writes the values into the bundle where it sees
 * `process.env.EXPO_PUBLIC_…` spelled out, so each name stands here once, in full.
 */
const given = {
  apiBases: process.env.EXPO_PUBLIC_API_BASES,
  apiBase: process.env.EXPO_PUBLIC_API_BASE,
  productionApiBase: process.env.EXPO_PUBLIC_PRODUCTION_API_BASE,
  productionApiFallbackBase: process.env.EXPO_PUBLIC_PRODUCTION_API_FALLBACK_BASE,
  siteOrigin: process.env.EXPO_PUBLIC_SITE_ORIGIN,
  downloadOrigin: process.env.EXPO_PUBLIC_DOWNLOAD_ORIGIN,
  openingPageOrigin: process.env.EXPO_PUBLIC_OPENING_PAGE_ORIGIN,
  supabaseUrl: process.env.EXPO_PUBLIC_SUPABASE_URL,
  supabaseAnonKey: process.env.EXPO_PUBLIC_SUPABASE_ANON_KEY,
  forcedLocale: process.env.EXPO_PUBLIC_FORCED_LOCALE,
};

const text = (value: string | undefined) => (value ?? '').trim();
const origin = (value: string | undefined) => text(value).replace(/\/+$/, '');

/** The same address one port further: the local server's second host. */
export function nextPort(address: string): string {
  const url = new URL(address);
  const port = Number(url.port || (url.protocol === 'https:' ? 443 : 80));
  return `${url.protocol}//${url.hostname}:${port + 1}`;
}

const served = servedOrigin();
const productionApiBase = origin(given.productionApiBase) || served;
/** Nobody named a server: the app plays against the local one, which also plays its neighbours. */
const isLocal = productionApiBase === served;

export const buildSettings = {
  /** Hosts tried before the two below, in this order. */
  apiBases: text(given.apiBases)
    .split(/[\s,]+/)
    .filter((base) => base !== ''),
  apiBase: text(given.apiBase),
  productionApiBase,
  productionApiFallbackBase:
    origin(given.productionApiFallbackBase) || (isLocal ? nextPort(served) : ''),
  /** Public web site: static pictures, share links, handbook, release manifest. */
  siteOrigin: origin(given.siteOrigin) || served,
  /** Second place to look for the release manifest. */
  downloadOrigin: origin(given.downloadOrigin) || served,
  /** Second place to look for a creator's opening page. */
  openingPageOrigin: origin(given.openingPageOrigin) || served,
  /** Hosted sign-in; without an address Google sign-in is not offered. */
  supabaseUrl: origin(given.supabaseUrl) || (isLocal ? served : ''),
  supabaseAnonKey: text(given.supabaseAnonKey) || (isLocal ? 'local' : ''),
  forcedLocale: text(given.forcedLocale).toLowerCase(),
};
