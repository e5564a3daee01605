/*
 * Pins the rounding of counts and ratings as shown to readers.
 */
import { formatExploreCompactCount, formatRating, worldStats } from './worldStats';

// 1.15 is stored slightly below its decimal value and rounds down; 1.25 is exact and rounds up.
// 999950 becomes 1000k for want of a larger unit.
test.each([
  [0, '0'],
  [999, '999'],
  [1049, '1k'],
  [1050, '1.1k'],
  [1150, '1.1k'],
  [1250, '1.3k'],
  [12345, '12.3k'],
  [999950, '1000k'],
])('a count of %s reads "%s"', (count, text) => {
  expect(formatExploreCompactCount(count)).toBe(text);
});

test('a rating has one decimal, and is 0.0 before anybody has rated', () => {
  const ratings = [{ avg_rating: 4.56 }, { avg_rating: 4 }, {}].map(worldStats);
  expect(ratings.map((stats) => formatRating(stats.avg_rating))).toEqual(['4.6', '4.0', '0.0']);
});
