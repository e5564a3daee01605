/*
 * Checks when a world's title and notes differ from the saved ones, and when both are blank.
 */
import { researchIdentityNeedsPersist } from './researchIdentity';

/**
 * Spread as the last two arguments, so the order must stay title, then notes.
 */
const saved = ['Mist', 'After the old novel'] as const;

// Clearing both texts is also a change, so the last case needs saving although it is empty.
test.each([
  ['the saved texts need no saving', ['Mist', 'After the old novel'], false, false],
  ['blanks around a text are no change', [' Mist ', 'After the old novel '], false, false],
  ['a changed title has to be saved', ['Fog', 'After the old novel'], false, true],
  ['notes alone are enough', ['', 'After the old novel'], false, true],
  ['no title and no notes say nothing', [' ', undefined], true, true],
])('source research: %s', (_promise, [title, notes], isEmpty, needsPersist) => {
  expect(researchIdentityNeedsPersist(title, notes, ...saved)).toEqual({
    title: title?.trim() ?? '',
    description: notes?.trim() ?? '',
    isEmpty,
    needsPersist,
  });
});
