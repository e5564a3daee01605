/*
 * Checks how worlds become slides: the cut of the title, the choice of tags, the text about plays
 * and the number of slides. Most cases build a single slide through slideOf and look at one field
 * of it.
 */
import { setRuntimeAppLocale } from '../locale/text';
import { buildForYouExplorePromoSlides } from './promoSlides';

// The locale is shared by the whole module, so the test that switches to Chinese would otherwise
// change the labels in later ones.
afterEach(() => setRuntimeAppLocale('en'));

const slideOf = (world: object) => buildForYouExplorePromoSlides([{ id: 'a', ...world }])[0];

// The limit is 18 characters. The second title has 19, so 17 are kept, the last of them a space,
// and the ellipsis makes 18 again.
test.each([
  ['Eighteen letters !', 'Eighteen letters !'],
  ['Nineteen letters !!', 'Nineteen letters …'],
  ['  The\n Night\u3000 Ferry ', 'The Night Ferry'],
  ['', 'Untitled'],
])('the title %j is advertised as %j', (title, shown) => {
  expect(slideOf({ title })?.title).toBe(shown);
});

test('the tags come from the categories, else from the genre words, three at most', () => {
  // The unknown id is dropped before the cut to three, so romance still gets a place and mystery
  // does not.
  const category_ids = ['xianxia', 'unknown', 'urban', 'romance', 'mystery'];
  expect(slideOf({ category_ids })?.tags).toEqual(['Xianxia', 'Urban', 'Romance']);
  setRuntimeAppLocale('zh');
  expect(slideOf({ category_ids: ['unknown'], genres: ['Mystery'] })?.tags).toEqual(['悬疑']);
});

test('plays are told when they were counted', () => {
  const counts = [1500, -3, '1500', undefined].map((play_count) => slideOf({ play_count })?.meta);
  expect(counts).toEqual(['1.5k plays', '0 plays', '', '']);
});

test('the first five worlds that can be opened have a slide', () => {
  // The world with the empty id goes before the five are counted, so f moves up and g is left
  // over.
  const worlds = ['a', '', 'c', 'd', 'e', 'f', 'g'].map((id) => ({ id }));
  const slides = buildForYouExplorePromoSlides(worlds);
  expect(slides.map(({ world }) => world.id)).toEqual(['a', 'c', 'd', 'e', 'f']);
});
