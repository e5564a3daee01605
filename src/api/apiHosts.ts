import { getAppLocale } from '../locale/text';
import { recordOf } from '../model/unknown';
import { buildSettings } from '../platform/buildSettings';
import { keyValueStore } from '../platform/keyValueStore';
import { fetchAttempt } from './fetchAttempt';
import { firstHealthy } from './hostRace';

/**
 * The app's server answers on several hosts. One is active: the last one used when it is healthy,
 * else the quickest healthy one; a failed request moves the app to another. A base is a host's
 * address without a slash at its end; request paths are appended to it.
 */
const ACTIVE_BASE_KEY = 'sorbix.activeApiBase.v1';
/** After every host has failed, the app stays where it is for this long. */
const HOLD_OFF_MS = 30000;

let activeBase = '';
let writtenBase = '';
/** The one search for a host that runs now; everybody who asks meanwhile waits for it. */
let search: Promise<string> | undefined;
let holdOffUntil = 0;

/** The active host as known right now, for picture addresses; empty until one was chosen. */
export const activeApiBase = (): string => activeBase;

/** The host to ask next. Never fails; the first call of the process chooses one. */
export async function getApiBase(): Promise<string> {
  if (search) return search;
  return activeBase || runSearch(findFirstBase);
}

/** Reports an answer that was no host failure. */
export function markApiBaseSuccessful(base: string): void {
  if (normalizeBase(base) !== activeBase) return;
  holdOffUntil = 0;
  activate(activeBase);
}

/**
 * Gives the host for the next attempt after one has failed. `triedBases` are those that the same
 * request has used up; `verifyFailedBase` lets the failed host show that it is well, since a request
 * that timed out may only have been slow. Never fails.
 */
export async function switchApiBaseAfterFailure(
  failedBase: string,
  triedBases: Iterable<string> = [],
  { verifyFailedBase = false } = {},
): Promise<string> {
  const current = await getApiBase();
  const failed = normalizeBase(failedBase) || current;
  if (current !== failed) return current;
  return search ?? runSearch(() => findNextBase(failed, [...triedBases], verifyFailedBase));
}

function runSearch(find: () => Promise<string>): Promise<string> {
  const running = find().then((base) => {
    activate(base);
    search = undefined;
    return base;
  });
  search = running;
  return running;
}

async function findFirstBase(): Promise<string> {
  const candidates = candidateBases();
  const stored = normalizeBase(
    (await keyValueStore.getItem(ACTIVE_BASE_KEY).catch(() => '')) ?? '',
  );
  const preferred = candidates.includes(stored) ? [stored] : [];
  const ordered = [...new Set([...preferred, ...candidates])];
  return (await firstHealthy(ordered, probeApiBase)) ?? ordered[0] ?? '';
}

async function findNextBase(failed: string, tried: string[], verify: boolean): Promise<string> {
  if (Date.now() < holdOffUntil) return failed;

  const usedUp = [failed, ...tried.map(normalizeBase)];
  const others = candidateBases().filter((base) => !usedUp.includes(base));
  // All are asked at once: a silent host would use up the time that its request has left.
  const asked = verify ? [failed, ...others] : others;
  const next = (await firstHealthy(asked, probeApiBase)) ?? others[0];
  holdOffUntil = next === undefined ? Date.now() + HOLD_OFF_MS : 0;
  return next ?? failed;
}

function activate(base: string): void {
  activeBase = base;
  if (base === writtenBase) return;
  keyValueStore.setItem(ACTIVE_BASE_KEY, base).then(
    () => (writtenBase = base),
    // The next success tries again.
    () => undefined,
  );
}

async function probeApiBase(base: string, timeoutMs: number): Promise<boolean> {
  const headers = { Accept: 'application/json', 'X-Qx-Locale': getAppLocale() };
  const { answer } = await fetchAttempt(`${base}/health`, { headers }, timeoutMs);
  return answer?.ok === true && recordOf(answer.body).status === 'ok';
}

/** Every host that the build names, in its order of preference. */
export function candidateBases(): string[] {
  const { apiBases, apiBase, productionApiBase, productionApiFallbackBase } = buildSettings;
  const named = [...apiBases, apiBase, productionApiBase, productionApiFallbackBase];
  return [...new Set(named.map(normalizeBase).filter((base) => /^https?:\/\//i.test(base)))];
}

/** Drops slashes at the end and mends a forgotten colon ("https//host"). */
export function normalizeBase(base: string): string {
  return base
    .trim()
    .replace(/\/+$/, '')
    .replace(/^(https?)\/\//i, (_, scheme: string) => `${scheme.toLowerCase()}://`);
}
