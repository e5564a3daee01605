/*
 * Checks which picture reference a view gets from a record: whether a cover counts as moving,
 * which one a list shows, the full order of candidates, and the choice of a portrait. The two
 * cover records are shared by several tests and are spread into new objects where a case needs
 * other fields.
 */
import {
  coverRawCandidates,
  isExploreDynamicCover,
  pickExploreCoverRaw,
  portraitDisplayRaw,
  type PicturedRecord,
} from './coverSource';

/**
 * The spaces around the thumbnail show that references are trimmed.
 */
const still = { cover_image_url: 'c.png', cover_thumbnail_url: ' t.png ' };
/**
 * The query after the name must not hide the ".gif" ending.
 */
const moving = { cover_image_url: 'c.gif?v=2', cover_thumbnail_url: 't.png' };

test.each<[PicturedRecord | string | null, boolean]>([
  [still, false],
  [moving, true],
  [{ cover_image_url: 'c.WEBP' }, true],
  [{ ...moving, cover_animated: false }, false],
  [{ ...still, cover_animated: true }, true],
  ['c.png?as=.gif', false],
  [null, false],
])('%j moves: %s', (cover, moves) => {
  // A stated cover_animated wins over the file name in both directions; the name decides where the
  // field is missing.
  expect(isExploreDynamicCover(cover)).toBe(moves);
});

test('a list shows the small cover, unless the large one moves and may', () => {
  expect(pickExploreCoverRaw(still)).toBe('t.png');
  expect(pickExploreCoverRaw(moving)).toBe('c.gif?v=2');
  expect(pickExploreCoverRaw(moving, { preferAnimated: false })).toBe('t.png');
  expect(pickExploreCoverRaw({ cover_image_url: 'c.png' })).toBe('c.png');
});

test('every picture of a record is a candidate, once, in its order', () => {
  const record = {
    portrait_storage_key: 'key',
    url: 'c.gif?v=2',
    avatar_url: 'a.png',
    portrait_url: 7,
    image_url: null,
    ...moving,
  };
  // The order comes from the code and not from the record's keys. "url" repeats the cover and
  // keeps its first place, null drops out, and the number 7 becomes text.
  expect(coverRawCandidates(record)).toEqual(['t.png', 'c.gif?v=2', 'a.png', '7', 'key']);
  const animated = coverRawCandidates(record, { preferAnimatedCover: true });
  expect(animated.slice(0, 3)).toEqual(['c.gif?v=2', 't.png', 'a.png']);
  // This cover does not move, so the wish for a moving one leaves the small one first.
  expect(coverRawCandidates(still, { preferAnimatedCover: true })).toEqual(['t.png', 'c.png']);
  expect(coverRawCandidates(still, { preferFullCover: true })).toEqual(['c.png', 't.png']);
  // A bare number is a picture that ships with the app and has no reference to try.
  expect([' x ', ' ', null, 12].map((cover) => coverRawCandidates(cover))).toEqual([
    ['x'],
    [],
    [],
    [],
  ]);
});

test('a portrait is small, unless the large one is wanted or moves', () => {
  const portrait = { portrait_url: 'p.png', portrait_thumbnail_url: 't.png' };
  const movingPortrait = { ...portrait, portrait_url: 'p.gif' };
  expect(portraitDisplayRaw(portrait)).toBe('t.png');
  expect(portraitDisplayRaw(portrait, { preferFull: true })).toBe('p.png');
  // Without a large portrait, even the wish for it gives the small one.
  expect(portraitDisplayRaw({ portrait_thumbnail_url: 't.png' }, { preferFull: true })).toBe(
    't.png',
  );
  expect(portraitDisplayRaw(movingPortrait)).toBe('p.gif');
  expect(portraitDisplayRaw(movingPortrait, { preferAnimated: false })).toBe('t.png');
});
