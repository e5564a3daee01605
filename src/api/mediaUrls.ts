import { pickCoverRaw, type CoverSource } from '../model/coverSource';
import { trimmedText } from '../model/unknown';
import { buildSettings } from '../platform/buildSettings';
import { activeApiBase, candidateBases, getApiBase } from './apiHosts';

/**
 * Records name their pictures in many ways: whole addresses, paths, storage keys, artwork of the
 * public web site, inline data. These rules turn each into an address, and know where else the same
 * picture may lie. `apiBase` is the active host, `siteBase` the web site; either may be empty.
 */
const SITE_FOLDERS = /^(bg-images|adventure-themes|adventure-comm)\//;
const STORED_FOLDERS = /^(thumbs|covers|portraits|maps|icons)\//;
const COVER_PLACEHOLDER = '/bg-images/default-cover.webp';

/** The web site's artwork was saved anew over the years: where else to look, by file ending. */
const OTHER_FORMATS: Record<string, string[]> = {
  webp: ['png', 'jpg'],
  png: ['webp'],
  jpg: ['webp', 'png'],
  jpeg: ['webp', 'png'],
};

/** Records made on a developer's machine name it by addresses that mean another one here. */
const LOOPBACK_HOSTS = ['localhost', '127.0.0.1', '0.0.0.0', '10.0.2.2'];

/** The address of a media reference; an empty one has the placeholder cover's. */
export function resolveMediaUrl(reference: string, apiBase: string, siteBase: string): string {
  const api = withoutEndSlash(apiBase);
  const site = withoutEndSlash(siteBase) || api;
  const given = reference.trim();
  const key = given.replace(/^\/+/, '');

  if (site === '') return '';
  if (given === '') return site + COVER_PLACEHOLDER;
  if (given.startsWith('data:image/')) return given;
  if (SITE_FOLDERS.test(key)) return `${site}/${key}`;
  if (given.startsWith('//')) return `https:${given}`;
  if (key.startsWith('media/')) return `${api}/v2/${key}`;
  if (key.startsWith('uploads/thumbs/')) return `${api}/v2/media/${key.slice('uploads/'.length)}`;
  if (given.startsWith('/')) return api && api + given;
  // A browser's picked pictures have blob addresses, the phone's are files.
  if (/^(https?:\/\/|data:image\/|file:|blob:)/i.test(given)) return rewriteLoopbackUrl(given, api);
  if (key.startsWith('uploads/')) return `${api}/${key}`;
  if (STORED_FOLDERS.test(key)) return `${api}/v2/media/${encodeMediaStorageKey(key)}`;
  return `${api}/uploads/${key}`;
}

export function rewriteLoopbackUrl(address: string, apiBase: string): string {
  const url = parsedUrl(address);
  const api = parsedUrl(`${apiBase}/`);
  if (!url || !api || !LOOPBACK_HOSTS.includes(url.hostname)) return address;
  url.protocol = api.protocol;
  url.hostname = api.hostname;
  url.port = api.port;
  return url.href;
}

/** The storage key that an address, path or key stands for; null when it is none. */
export function extractMediaStorageKey(reference: unknown): string | null {
  const given = trimmedText(reference);
  if (/^(data|blob|file):/i.test(given)) return null;
  const path = /^https?:\/\//i.test(given) ? (parsedUrl(given)?.pathname ?? '') : given;
  const key = path
    .replace(/[?#].*$/s, '')
    .replace(/^\/media\//i, '/')
    .replace(/^\/v2\/media\//i, '/')
    .replace(/^\/uploads\//i, 'uploads/')
    .replace(/^\/+/, '')
    .replace(/^uploads\/thumbs\//, 'thumbs/');
  const isKey = /^[A-Za-z0-9][A-Za-z0-9._\-/]{0,510}$/.test(key);
  return isKey && !key.includes('..') && !SITE_FOLDERS.test(key) ? key : null;
}

export const encodeMediaStorageKey = (key: string): string =>
  key
    .split('/')
    .filter((part) => part !== '')
    // Half an emoji cannot be encoded.
    .map((part) => encodeURIComponent(part.replace(/[\ud800-\udfff]/gu, '')))
    .join('/');

/** The address, followed by those that may have the same picture when it fails. */
export function mediaUrlFallbacks(address: string, apiBase = '', siteBase = ''): string[] {
  const urls = [address, ...otherArtworkFormats(address)];
  const key = extractMediaStorageKey(address);
  if (key !== null) {
    const encoded = encodeMediaStorageKey(key);
    if (siteBase) urls.push(`${withoutEndSlash(siteBase)}/media/${encoded}`);
    if (apiBase) urls.push(`${withoutEndSlash(apiBase)}/v2/media/${encoded}`);
  }
  return distinct(urls);
}

function otherArtworkFormats(address: string): string[] {
  const url = address.includes('/bg-images/') ? parsedUrl(address) : undefined;
  const [, name, ending = ''] = /^(.*\/bg-images\/.*)\.(\w+)$/.exec(url?.pathname ?? '') ?? [];
  return (OTHER_FORMATS[ending] ?? []).map((other) => {
    const sibling = new URL(address);
    sibling.pathname = `${name}.${other}`;
    return sibling.href;
  });
}

/** All addresses that a view tries for these references, the best first. */
export function coverUrls(
  references: string[],
  apiBase: string,
  withPlaceholder: boolean,
): string[] {
  const { siteOrigin } = buildSettings;
  const urls = references.flatMap((reference) =>
    mediaUrlFallbacks(resolveMediaUrl(reference, apiBase, siteOrigin), apiBase, siteOrigin),
  );
  const placeholder = withPlaceholder ? resolveMediaUrl('', apiBase, siteOrigin) : '';
  return distinct([...urls, placeholder]);
}

/**
 * An address for an image view, with the name under which the device keeps the picture: its address
 * on the first host. Without a network the app moves to another host, and must still find there what
 * came from the one before.
 */
export function pictureSource(uri: string): { uri: string; cacheKey: string } {
  const [first = '', ...others] = candidateBases();
  const host = others.find((base) => uri.startsWith(`${base}/`));
  return { uri, cacheKey: host === undefined ? uri : first + uri.slice(host.length) };
}

/** The first address of a cover, for places that cannot wait; empty before a host was chosen. */
export function resolveCoverUrl(cover: CoverSource): string {
  const apiBase = activeApiBase();
  return apiBase && resolveMediaUrl(pickCoverRaw(cover), apiBase, buildSettings.siteOrigin);
}

export const resolveMediaUrlAsync = async (reference: string): Promise<string> =>
  resolveMediaUrl(reference, await getApiBase(), buildSettings.siteOrigin);

function parsedUrl(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

const withoutEndSlash = (base: string) => base.replace(/\/+$/, '');

const distinct = (urls: string[]) => [...new Set(urls)].filter((url) => url !== '');
