import { fetchAttempt } from '../api/fetchAttempt';
import { getAppLocale, type AppLocale } from '../locale/text';
import { isRecord, numberFrom, trimmedText } from '../model/unknown';
import { buildSettings } from '../platform/buildSettings';

/** What the public site says of the newest Android release. */
export interface ReleaseManifest {
  version: string;
  version_code: number;
  apk_url: string;
}

export const ANDROID_RELEASE_MANIFEST_URLS = [
  `${buildSettings.siteOrigin}/download/android/file/latest.json`,
  `${buildSettings.downloadOrigin}/android/latest.json`,
];
const MANIFEST_MS = 8000;

/** The first address that has a valid manifest decides. */
export async function latestAndroidRelease(
  urls = ANDROID_RELEASE_MANIFEST_URLS,
  timeoutMs = MANIFEST_MS,
): Promise<ReleaseManifest | undefined> {
  const headers = { Accept: 'application/json' };
  for (const url of urls) {
    const { answer } = await fetchAttempt(url, { headers }, timeoutMs);
    const manifest = answer?.ok ? parseManifest(answer.body) : undefined;
    if (manifest) return manifest;
  }
  return undefined;
}

export function parseManifest(body: unknown): ReleaseManifest | undefined {
  if (!isRecord(body)) return undefined;
  const version = trimmedText(body.version);
  const version_code = buildNumberFrom(body.version_code);
  const apk_url = trimmedText(body.apk_url);
  if (!versionParts(version) || !version_code || !isSecureAddress(apk_url)) return undefined;
  return { version, version_code, apk_url };
}

/** A whole number from 1 on, or undefined. */
export function buildNumberFrom(value: unknown): number | undefined {
  const number = numberFrom(value);
  return number !== undefined && Number.isSafeInteger(number) && number >= 1 ? number : undefined;
}

function isSecureAddress(text: string): boolean {
  try {
    return new URL(text).protocol === 'https:';
  } catch {
    return false;
  }
}

/** Major, minor and patch; what follows "-" or "+" does not count. */
function versionParts(version: string): number[] | undefined {
  const match = /^(\d+)\.(\d+)\.(\d+)(?:[-+].*)?$/s.exec(version.trim());
  return match?.slice(1, 4).map(Number);
}

export function isNewerAppVersion(offered: string, installed: string): boolean {
  const ours = versionParts(installed);
  const theirs = versionParts(offered);
  if (!ours || !theirs) return false;
  const at = theirs.findIndex((part, index) => part !== ours[index]);
  return at >= 0 && theirs[at]! > ours[at]!;
}

/** A release of the same version is newer by its build number. */
export const isNewerAppRelease = (
  offeredVersion: string,
  offeredBuild: number,
  installedVersion: string,
  installedBuild: number,
): boolean =>
  isNewerAppVersion(offeredVersion, installedVersion) ||
  (offeredVersion === installedVersion && offeredBuild > installedBuild);

/** The page that tells how to install the release, in the player's language. */
export const androidDownloadPageUrl = (locale: AppLocale = getAppLocale()): string =>
  `${buildSettings.siteOrigin}/${locale}/download/android`;
