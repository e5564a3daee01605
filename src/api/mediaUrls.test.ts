/*
 * Pins down, mostly in tables, how a stored picture reference becomes an address, how an address
 * is turned back into a storage key, and which other addresses are tried when one fails. Covers
 * and the device's picture cache build on the same rules.
 */
import {
  coverUrls,
  extractMediaStorageKey,
  mediaUrlFallbacks,
  pictureSource,
  resolveCoverUrl,
  resolveMediaUrl,
} from './mediaUrls';

/**
 * `A` stands for the API host and `S` for the site that serves the app's own artwork.
 */
const A = 'https://api.test';
const S = 'https://site.test';

// The form of the reference decides the host: `bg-images` belongs to the site, stored media to the
// API. `uploads/thumbs` moves under `/v2/media`, other uploads keep their path. Half of a
// surrogate pair is dropped, since `encodeURIComponent` would throw on it.
test.each([
  ['  ', `${S}/bg-images/default-cover.webp`],
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
  ['blob:http://page/1', 'blob:http://page/1'],
  ['file:///photo.jpg', 'file:///photo.jpg'],
  ['/bg-images/a.webp', `${S}/bg-images/a.webp`],
  ['bg-images/a.webp', `${S}/bg-images/a.webp`],
  ['//cdn.test/x.png', 'https://cdn.test/x.png'],
  ['media/covers/x.png', `${A}/v2/media/covers/x.png`],
  ['/media/covers/x.png', `${A}/v2/media/covers/x.png`],
  ['/uploads/thumbs/x.png', `${A}/v2/media/thumbs/x.png`],
  ['uploads/x.png', `${A}/uploads/x.png`],
  ['/covers/x.png', `${A}/covers/x.png`],
  ['covers/a b.png', `${A}/v2/media/covers/a%20b.png`],
  ['covers/half \ud83d.png', `${A}/v2/media/covers/half%20.png`],
  ['photo.jpg', `${A}/uploads/photo.jpg`],
  ['HTTPS://cdn.test/x.png', 'HTTPS://cdn.test/x.png'],
  ['http://10.0.2.2:8000/x.png?v=1', `${A}/x.png?v=1`],
])('%s is found at %s', (reference, address) => {
  // The API host is given with a closing slash, which must not be doubled in the result.
  expect(resolveMediaUrl(reference, `${A}/`, S)).toBe(address);
});

test('without a site its artwork is asked of the API host, without both nothing', () => {
  expect(resolveMediaUrl('', A, '')).toBe(`${A}/bg-images/default-cover.webp`);
  expect(resolveMediaUrl('covers/x.png', '', '')).toBe('');
  expect(resolveCoverUrl('covers/x.png')).toBe('');
});

// Query and fragment are not part of a key. A key has at most 511 characters, and one with `..` or
// a percent sign is refused.
test.each([
  [`${A}/v2/media/covers/x.png?v=1#top`, 'covers/x.png'],
  ['https://elsewhere.test/media/covers/x.png', 'covers/x.png'],
  ['/uploads/thumbs/x.png', 'thumbs/x.png'],
  ['/uploads/x.png', 'uploads/x.png'],
  ['x'.repeat(511), 'x'.repeat(511)],
  ['x'.repeat(512), null],
  ['covers/../x.png', null],
  ['covers/a%20b.png', null],
  [`${S}/bg-images/a.webp`, null],
  ['blob:http://page/1', null],
  ['file:///x.png', null],
  ['http://', null],
  [undefined, null],
])('%s has the key %s', (address, key) => {
  expect(extractMediaStorageKey(address)).toBe(key);
});

// Site artwork is tried in other formats, keeping its query; stored media is tried at other
// places. An address with `%20` yields no key, so nothing else is left for it.
test.each([
  [`${S}/bg-images/a.webp`, [`${S}/bg-images/a.png`, `${S}/bg-images/a.jpg`]],
  [`${S}/bg-images/a.jpeg?v=1`, [`${S}/bg-images/a.webp?v=1`, `${S}/bg-images/a.png?v=1`]],
  [`${A}/covers/x.png`, [`${S}/media/covers/x.png`, `${A}/v2/media/covers/x.png`]],
  [`${A}/v2/media/covers/a%20b.png`, []],
  ['data:image/png;base64,AA', []],
])('when %s fails, %j are left', (address, others) => {
  expect(mediaUrlFallbacks(address, A, S)).toEqual([address, ...others]);
});

test('a cover is tried host by host, picture by picture, and ends with the placeholder', () => {
  // The build without settings, as in the other tests: the first host is also the site.
  const site = 'http://10.0.2.2:8080';
  const references = ['covers/w1_thumb.webp', 'covers/w1.gif'];
  // Both hosts are tried for the thumbnail before the full picture gets its turn.
  const pictures = [
    `${A}/v2/media/covers/w1_thumb.webp`,
    `${site}/media/covers/w1_thumb.webp`,
    `${A}/v2/media/covers/w1.gif`,
    `${site}/media/covers/w1.gif`,
  ];
  expect(coverUrls(references, A, true)).toEqual([
    ...pictures,
    `${site}/bg-images/default-cover.webp`,
  ]);
  // The last argument alone decides whether the placeholder closes the list.
  expect(coverUrls(references, A, false)).toEqual(pictures);
});

test.each([
  'http://10.0.2.2:8080/v2/media/covers/x.png',
  'http://10.0.2.2:8081/v2/media/covers/x.png',
])('the device keeps %s under one name, whichever host it came from', (uri) => {
  // The port differs but the cache key does not, so a change of host finds the same cached
  // picture. The `uri` itself stays as given.
  const cacheKey = 'http://10.0.2.2:8080/v2/media/covers/x.png';
  expect(pictureSource(uri)).toEqual({ uri, cacheKey });
});
