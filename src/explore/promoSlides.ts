/*
 * Turns worlds into the short texts that a carousel slide shows. Repeated worlds and those without
 * an id are dropped first and the limit is applied afterwards, so they do not use up slides. Each
 * remaining world is kept whole beside its texts, for opening it later.
 */
import { getAppLocale, t } from '../locale/text';
import { cutText } from '../model/cutText';
import { finiteNumber } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import {
  adventureCategoryLabel,
  mapGenresToCategoryIds,
  normalizeCategoryIds,
} from '../model/worldCategories';
import { worldBlurb, worldTitle } from '../model/worldFields';
import { formatExploreCompactCount } from '../model/worldStats';
import { dedupeExploreWorldsById } from './exploreFeeds';

/** A world from the player's recommendations, as the carousel advertises it. */
export interface PromoSlide {
  world: AdventureWorld;
  title: string;
  subtitle: string;
  tags: string[];
  /** How often it was played; empty when nobody counted. */
  meta: string;
}

/**
 * Counts the ellipsis too: a title of 19 is cut to 17 plus "…".
 */
const TITLE_LIMIT = 18;
const TAG_LIMIT = 3;

export const buildForYouExplorePromoSlides = (worlds: AdventureWorld[], limit = 5): PromoSlide[] =>
  dedupeExploreWorldsById(worlds)
    .slice(0, limit)
    .map((world) => ({
      world,
      title: shortTitle(worldTitle(world)),
      subtitle: onOneLine(worldBlurb(world)),
      tags: categoryLabels(world),
      meta: playsText(finiteNumber(world.play_count)),
    }));

/**
 * Line breaks and wide spaces count as whitespace too. A space at either end is reduced to one,
 * not removed.
 */
const onOneLine = (text: string) => text.replace(/\s+/g, ' ');

function shortTitle(title: string): string {
  const text = onOneLine(title);
  return text.length > TITLE_LIMIT ? `${cutText(text, TITLE_LIMIT - 1)}…` : text;
}

/**
 * Genres are consulted when no category id survives normalising; the two sources are not mixed.
 */
function categoryLabels({ category_ids, genres }: AdventureWorld): string[] {
  const ids = normalizeCategoryIds(category_ids);
  return (ids.length > 0 ? ids : mapGenresToCategoryIds(genres))
    .slice(0, TAG_LIMIT)
    .map((id) => adventureCategoryLabel(id, getAppLocale() === 'en'));
}

/**
 * An unknown count gives an empty text, which hides the row, while 0 is shown as "0 plays". A
 * negative count is raised to 0.
 */
function playsText(plays: number | undefined): string {
  if (plays === undefined) return '';
  const count = formatExploreCompactCount(Math.max(0, plays));
  return t(`${count} 次游玩`, `${count} plays`);
}
