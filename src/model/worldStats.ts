import { numberFrom } from './unknown';
import type { AdventureWorld } from './world';

/** A world's public statistics; what was never counted is 0. */
export interface WorldStats {
  avg_rating: number;
  rating_count: number;
  favorite_count: number;
  play_count: number;
  total_turn_count: number;
  like_count: number;
}

export const worldStats = (world: AdventureWorld): WorldStats => ({
  avg_rating: numberFrom(world.avg_rating) ?? 0,
  rating_count: numberFrom(world.rating_count) ?? 0,
  favorite_count: numberFrom(world.favorite_count) ?? 0,
  play_count: numberFrom(world.play_count) ?? 0,
  total_turn_count: numberFrom(world.total_turn_count) ?? 0,
  like_count: numberFrom(world.like_count) ?? 0,
});

/** "4.6", and "4.0" for a whole one. */
export const formatRating = (rating: number): string => (Math.round(rating * 10) / 10).toFixed(1);

/** "999", "1k", "12.3k"; there is no unit above "k". */
export const formatExploreCompactCount = (count: number): string =>
  count < 1000 ? String(count) : `${Number((count / 1000).toFixed(1))}k`;
