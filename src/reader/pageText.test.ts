/*
 * Drives the page text with fake timers and records each text its listener is told of, so the
 * tests check both content and pacing. The timer chain ends by itself once a tick finds nothing
 * new.
 */
import { createPageText } from './pageText';

beforeEach(() => {
  jest.useFakeTimers();
});

/**
 * Equal texts are not announced, so the list holds changes only, without the empty start.
 */
function follow() {
  const page = createPageText();
  const shown: string[] = [];
  page.subscribe(() => shown.push(page.read()));
  return { page, shown };
}

test('the first piece shows at once, the rest every 50 ms', () => {
  const { page, shown } = follow();
  ['The', ' ferry', ' leaves'].forEach(page.append);
  expect(shown).toEqual(['The']);
  jest.advanceTimersByTime(50);
  // This comes after the tick at 50 ms, so it waits for the one at 100 ms.
  page.append('.');
  expect(shown).toEqual(['The', 'The ferry leaves']);
  jest.advanceTimersByTime(50);
  expect(shown.at(-1)).toBe('The ferry leaves.');

  page.clear();
  page.append('Next');
  jest.advanceTimersByTime(1000);
  expect(shown.slice(-2)).toEqual(['', 'Next']);
  expect(jest.getTimerCount()).toBe(0);
});

test('2,000 pieces at once are two updates', () => {
  const { page, shown } = follow();
  for (let piece = 0; piece < 2000; piece += 1) page.append('渡船离岸');
  jest.advanceTimersByTime(1000);
  expect(shown.map(({ length }) => length)).toEqual([4, 8000]);
});

// The line break's tag is split over two pieces, so the whole text so far must be resolved each
// time.
test('what no player should read never shows, also while the page grows', () => {
  const { page, shown } = follow();
  ['Rain.<b', 'r>', 'Wind.', '<state_delta>', '{"coin":3}'].forEach((piece) => {
    page.append(piece);
    jest.advanceTimersByTime(50);
  });
  expect(shown.at(-1)).toBe('Rain.\nWind.');
});
