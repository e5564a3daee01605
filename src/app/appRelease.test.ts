/*
 * Checks how the app learns of a newer Android release: comparing versions, validating the
 * manifest and turning to a second host when the first one fails.
 */
import { fakeNetwork, type FakeReaction } from '../api/fakeNetwork';
import { isNewerAppRelease, latestAndroidRelease, parseManifest } from './appRelease';

// Parts compare as numbers, so 1.10.0 is above 1.3.9. The build decides only between equal
// versions: 40 beats 39, but 1.3.8 with build 99 loses. A version of two parts is not newer,
// whatever its build.
test.each([
  ['1.4.0', 1, true],
  ['1.10.0', 1, true],
  ['1.3.9', 40, true],
  ['1.3.9', 39, false],
  ['1.3.8', 99, false],
  ['1.3.9-rc1', 99, false],
  ['1.4', 99, false],
])('%s (%i) against 1.3.9 (39): newer is %s', (version, build, newer) => {
  expect(isNewerAppRelease(version, build, '1.3.9', 39)).toBe(newer);
});

const manifest = { version: '1.4.0', version_code: 41, apk_url: 'https://site.test/a.apk' };

// Each row changes one thing about a valid manifest. 2 ** 53 is the first whole number past the
// safe integers.
test.each([
  [{ ...manifest, version: ' 1.4.0-beta.1 ', version_code: '41' }, true],
  [{ ...manifest, version: '1.4' }, false],
  [{ ...manifest, version_code: 0 }, false],
  [{ ...manifest, version_code: 2 ** 53 }, false],
  [{ ...manifest, apk_url: 'http://site.test/a.apk' }, false],
  [{ ...manifest, apk_url: '/a.apk' }, false],
  [[manifest], false],
])('the manifest %j is valid: %s', (body, valid) => {
  expect(parseManifest(body) !== undefined).toBe(valid);
});

test.each<[string, FakeReaction, number]>([
  ['refuses', { status: 404, body: manifest }, 0],
  ['is silent', 'silence', 8000],
  ['sends nonsense', { body: '<html>' }, 0],
])('when the site %s, the download host is asked', async (_, reaction, ms) => {
  jest.useFakeTimers();
  // Paths with `/file/` get the bad reaction, others the good manifest.
  const sent = fakeNetwork(({ path }) => (path.includes('/file/') ? reaction : { body: manifest }));
  const start = Date.now();
  // Notes the faked time at which the answer arrived: a silent site costs 8000 ms, a refusal or
  // nonsense none.
  const found = latestAndroidRelease().then((release) => [release, Date.now() - start]);
  await jest.advanceTimersByTimeAsync(16000);
  expect(await found).toEqual([manifest, ms]);
  expect(sent.map(({ headers }) => Object.fromEntries(headers))).toEqual([
    { accept: 'application/json' },
    { accept: 'application/json' },
  ]);
});
