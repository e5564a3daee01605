import { keyboardContentPad, nextRestWindowState } from './keyboardMetrics';

test.each([
  ['a window that keeps its size', 300, 800, 300],
  ['a window that has made all the room', 300, 500, 0],
  ['a window that has made some of it', 300, 600, 100],
  ['a height in fractions', 299.6, 800, 300],
  ['no keyboard', 0, 500, 0],
  ['a missing height', NaN, 800, 0],
])('the bar is lifted in %s', (_case, keyboard, window, pad) => {
  expect(keyboardContentPad(keyboard, window, 800)).toBe(pad);
});

test.each([
  ['stays while the keyboard is up', { keyboardHeight: 300, windowHeight: 500 }, 800],
  ['stays when the window is still small after it', { windowHeight: 500 }, 800],
  ['grows with the window', { windowHeight: 820 }, 820],
  ['starts anew when the display is turned', { windowHeight: 360, screenHeight: 400 }, 360],
])('the height at rest %s', (_case, change, rest) => {
  const before = { rest: 800, lastScreenHeight: 860, screenHeight: 860, keyboardHeight: 0 };
  expect(nextRestWindowState({ ...before, ...change }).rest).toBe(rest);
});
