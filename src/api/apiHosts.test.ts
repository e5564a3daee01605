/*
 * Checks how the app chooses its host, moves away from a failed one and remembers the choice for
 * the next start. `healthyHosts` scripts the network and can be called again in mid-test to change
 * which hosts are well, while `hosts` is loaded afresh for each test because its state lives in
 * the module.
 */
import { keyValueStore } from '../platform/keyValueStore';
import { fakeNetwork } from './fakeNetwork';

// What a build without settings asks on the phone.
const A = 'http://10.0.2.2:8080';
const B = 'http://10.0.2.2:8081';
const STORED = 'sorbix.activeApiBase.v1';

let hosts: typeof import('./apiHosts');

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetModules();
  hosts = jest.requireActual('./apiHosts');
});

/** Sets which hosts answer health checks, and counts the checks. */
function healthyHosts(...healthy: string[]) {
  const asked: string[] = [];
  fakeNetwork(({ base }) => {
    asked.push(base);
    return healthy.includes(base) ? undefined : 'silence';
  });
  return asked;
}

/**
 * A silent host's check ends only by its timeout, so the clock must move before the work is
 * awaited, or it would hang.
 */
async function settled<Result>(work: Promise<Result>): Promise<Result> {
  await jest.advanceTimersByTimeAsync(30000);
  return work;
}

test.each([
  { stored: null, chosen: A },
  { stored: `${B}//`, chosen: B },
  { stored: 'https://an-old-host.test', chosen: A },
])('with $stored stored the app begins with $chosen', async ({ stored, chosen }) => {
  if (stored) await keyValueStore.setItem(STORED, stored);
  const asked = healthyHosts(A, B);
  // The second call joins the search that the first began, hence two checks below, one for each
  // host, and not four.
  expect(await Promise.all([hosts.getApiBase(), hosts.getApiBase()])).toEqual([chosen, chosen]);
  expect(hosts.activeApiBase()).toBe(chosen);
  expect(asked).toHaveLength(2);
  expect(await keyValueStore.getItem(STORED)).toBe(chosen);
});

test('with no healthy host the app begins with the one it knows', async () => {
  await keyValueStore.setItem(STORED, B);
  healthyHosts();
  expect(await settled(hosts.getApiBase())).toBe(B);
});

test('after a failure everybody moves to the other host, which the next start prefers', async () => {
  healthyHosts(A, B);
  await hosts.getApiBase();
  const asked = healthyHosts(B);
  const moves = [hosts.switchApiBaseAfterFailure(A), hosts.switchApiBaseAfterFailure(A)];
  expect(await Promise.all(moves)).toEqual([B, B]);
  expect(asked).toEqual([B]);
  // The app has already left A, so this late report gets B without a new search.
  expect(await hosts.switchApiBaseAfterFailure(A)).toBe(B);
  expect(await keyValueStore.getItem(STORED)).toBe(B);
});

test('a host that was only slow stays', async () => {
  healthyHosts(A, B);
  await hosts.getApiBase();
  expect(await hosts.switchApiBaseAfterFailure(A, [A], { verifyFailedBase: true })).toBe(A);
});

test('when every host has failed the app stays put for half a minute, or until a success', async () => {
  healthyHosts(A, B);
  await hosts.getApiBase();
  expect(await hosts.switchApiBaseAfterFailure(A, [A])).toBe(B);
  // With A and B both used up no host is left, which starts the hold-off. The next call names no
  // tried hosts and could go to A, yet it stays on B.
  expect(await hosts.switchApiBaseAfterFailure(B, [A, B])).toBe(B);
  expect(await hosts.switchApiBaseAfterFailure(B)).toBe(B);

  // A is not the active host, so its success does not end the hold-off; B's does.
  hosts.markApiBaseSuccessful(A);
  expect(await hosts.switchApiBaseAfterFailure(B)).toBe(B);
  hosts.markApiBaseSuccessful(B);
  expect(await hosts.switchApiBaseAfterFailure(B)).toBe(A);

  await hosts.switchApiBaseAfterFailure(A, [A, B]);
  // At exactly 30000 ms the hold-off is over, since it lasts only while the time is below its end.
  await jest.advanceTimersByTimeAsync(30000);
  expect(await hosts.switchApiBaseAfterFailure(A)).toBe(B);
});

test('a host written without its colon or with slashes is the same host', () => {
  expect(hosts.normalizeBase(' HTTPS//api.test/v1// ')).toBe('https://api.test/v1');
});
