/*
 * Checks which addresses an opening page is tried at: the entry as given, moved off a loopback
 * host where needed, and a proxy copy for published pages only.
 */
import { normalizeDevEntryUrl, welcomeEntryUrlCandidates } from './welcomeAddresses';

const ENTRY = 'https://ugc.example/w/night-ferry/opening/r_1/index.html';

test.each([
  ['http://localhost:3000/w/a?b=1#c', 'https://api.example', 'https://api.example/w/a?b=1#c'],
  ['http://10.0.2.2:3000/w/a', 'https://api.example', 'http://10.0.2.2:3000/w/a'],
  ['http://localhost:3000/w/a', '', 'http://localhost:3000/w/a'],
])('%s is looked for at the host %s as %s', (entry, apiBase, expected) => {
  expect(normalizeDevEntryUrl(entry, apiBase)).toBe(expected);
});

test('a published page can also be had from the proxy, without its query', () => {
  expect(
    welcomeEntryUrlCandidates(` ${ENTRY}?v=2 `, 'proxy.example/x', 'https://site.example'),
  ).toEqual([
    `${ENTRY}?v=2`,
    'https://proxy.example/welcome-ugc/w/night-ferry/opening/r_1/index.html',
  ]);
});

// In the climbing case the parsed path would be '/w/a/b/c/x.html', which looks published. Only the
// check on the raw text turns it down.
test.each([
  ['the proxy is the site itself', ENTRY, 'https://site.example'],
  ['the page is already there', ENTRY, 'https://ugc.example'],
  ['no proxy is named', ENTRY, ''],
  ['the address is relative', '/w/a/b/c/index.html', 'https://proxy.example'],
  [
    'the path is no published page',
    'https://ugc.example/w/a/b/index.html',
    'https://proxy.example',
  ],
  ['a part has a dot', 'https://ugc.example/w/a/b/c.d/index.html', 'https://proxy.example'],
  ['the path climbs', 'https://ugc.example/w/a/b/c/d/../x.html', 'https://proxy.example'],
])('there is one address when %s', (_reason, entry, proxy) => {
  expect(welcomeEntryUrlCandidates(entry, proxy, 'https://site.example')).toEqual([entry]);
});
