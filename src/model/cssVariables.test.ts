/*
 * Checks that creator variables are gathered by scanning the text, whatever selector or media
 * query surrounds them, and that the classes of a scene then lay their own values on top.
 */
import { extractCustomProperties } from './cssVariables';

test.each([
  ['an empty sheet declares none', '', {}],
  ['the last declaration wins', '.a{--qx-a:1} .b{--qx-a: 2 ;}', { '--qx-a': '2' }],
  [
    'the last one of a block needs no semicolon',
    '.a{--qx-a:1;--qx-b:2}',
    { '--qx-a': '1', '--qx-b': '2' },
  ],
  ['media queries and states do not matter', '@media x{.a:hover{--qx-a:1}}', { '--qx-a': '1' }],
  ['one in a comment is none', '/* --qx-a:1; \n */ .a{--qx-b/**/:2}', { '--qx-b': '2' }],
  ['a mere use is none', '.a{color:var(--qx-a);--other:1}', {}],
])('creator variables: %s', (_promise, css, declared) => {
  expect(Object.fromEntries(extractCustomProperties(css))).toEqual(declared);
});

test.each([
  ['without its class the plain one stands', [], 'plain'],
  ['with its class it wins, wherever it stands', ['rain'], 'wet'],
  ['of two classes the later one wins', ['rain', 'night'], 'dark'],
  ['in the order of the scene, not of the sheet', ['night', 'rain'], 'wet'],
])('a variable of a scene: %s', (_promise, sceneClasses, accent) => {
  // The plain value stands last, so a scan without classes ends on it. With rain and night, wet is
  // laid over plain and then dark over wet; with the classes swapped, wet is laid last.
  const css = '.rain .a{--qx-accent:wet} .night{--qx-accent:dark} :root{--qx-accent:plain}';
  expect(extractCustomProperties(css, sceneClasses).get('--qx-accent')).toBe(accent);
});
