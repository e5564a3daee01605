/*
 * Turns the world seeds into stored worlds for one language. Each seed function is called with the
 * language function, its author key is resolved to an owner, and the result is wrapped with
 * publishing data and counts before withDerivedFields completes the record.
 */
import type { AppLocale } from '../../src/locale/text';
import { daysAgo } from '../clock';
import { thumbnailKey } from '../imageAsset';
import type { StoredWorld } from '../state';
import { withDerivedFields } from '../worldRecord';
import type { Say, WorldSeed } from './worldSeed';
import { bakerStreet } from './worlds/bakerStreet';
import { debtInn } from './worlds/debtInn';
import { dustRadio } from './worlds/dustRadio';
import { embroideredCourt } from './worlds/embroideredCourt';
import { foxNightSchool } from './worlds/foxNightSchool';
import { glassOrchard } from './worlds/glassOrchard';
import { harbourGazette } from './worlds/harbourGazette';
import { lastBus } from './worlds/lastBus';
import { lighthouseLetters } from './worlds/lighthouseLetters';
import { monkeyHoliday } from './worlds/monkeyHoliday';
import { nightFerry } from './worlds/nightFerry';
import { orbitalGreenhouse } from './worlds/orbitalGreenhouse';
import { outerGateLedger } from './worlds/outerGateLedger';
import { patchDay } from './worlds/patchDay';
import { rentDue } from './worlds/rentDue';
import { snowLinePost } from './worlds/snowLinePost';

/**
 * The returned list keeps this order.
 */
const worldSeeds = [
  nightFerry,
  outerGateLedger,
  rentDue,
  lighthouseLetters,
  orbitalGreenhouse,
  lastBus,
  embroideredCourt,
  dustRadio,
  debtInn,
  harbourGazette,
  monkeyHoliday,
  bakerStreet,
  foxNightSchool,
  patchDay,
  snowLinePost,
  glassOrchard,
];

/** All worlds in one language, as they stand in Explore. */
export const worldsOf = (
  locale: AppLocale,
  t: Say,
  personOf: (author: string) => string,
): StoredWorld[] =>
  worldSeeds.map((seedIn) => {
    // Seeds are functions, so each call builds fresh records and two languages share no objects.
    const seed = seedIn(t);
    // The author is a key, and personOf turns it into the owner that is stored.
    return storedWorld(seed, locale, personOf(seed.author));
  });

/**
 * Ids carry the language, while picture paths use the bare slug, so both language versions of a
 * world share their images.
 */
function storedWorld(seed: WorldSeed, locale: AppLocale, owner: string): StoredWorld {
  // For example, baker-street in locale en becomes baker-street-en.
  const id = `${seed.slug}-${locale}`;
  // The remaining seed fields are read directly below.
  const { publishedDaysAgo, plays, rating, record } = seed;
  // Order matters inside the record: visibility and review status come before the spread, so a
  // seed may override them, while ids, cover and counts come after it and win.
  return {
    owner,
    locale,
    version: 1,
    published_at: daysAgo(publishedDaysAgo),
    recent: { day: plays.day, week: plays.week },
    record: withDerivedFields(
      {
        is_public: true,
        visibility: 'public',
        review_status: 'approved',
        ...record,
        world_id: id,
        id,
        bible_id: `b-${id}`,
        cover_image_url: `covers/${seed.slug}.webp`,
        cover_thumbnail_url: thumbnailKey(`covers/${seed.slug}.webp`),
        play_count: plays.all,
        avg_rating: rating.average,
        rating_count: rating.count,
        favorite_count: seed.favorites,
        total_turn_count: seed.turns,
        initial_entities: record.initial_entities?.map((entity) => ({
          ...entity,
          id: entity.entity_id,
          portrait_url: `portraits/${seed.slug}/${entity.entity_id}.webp`,
          portrait_thumbnail_url: thumbnailKey(`portraits/${seed.slug}/${entity.entity_id}.webp`),
        })),
      },
      locale,
    ),
  };
}
