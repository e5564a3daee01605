import { entityIds, entityName } from '../../src/model/rosterRules';
import { seedFrom } from '../art/noise';
import { pickFragment, standing, withNames } from './fragments';
import { peopleAround, type Game } from './game';
import { retell } from './retell';
import { after, openChoices, openScene, tellEpisode, type Told } from './scenes';
import type { Aside } from './storyFormat';

/** Answers what the player typed: their own words first, then what comes of them. */
export function tellTyped(game: Game, input: string): Told {
  const words = input.toLowerCase();
  const addressed = peopleAround(game).find((person) =>
    words.includes(entityName(person).toLowerCase()),
  );
  const { text, deed } = retell(input, game.locale);
  const people = [...(addressed ? entityIds(addressed) : []), ...game.memory.people];
  return leaveOpen(game, [text, tellAside(game, [deed], people)]);
}

/**
 * The scene waits; only an episode passes when it was left alone twice. So does a scene that the
 * story no longer has: stories are rewritten while people play them.
 */
export function leaveOpen(game: Game, paragraphs: string[]): Told {
  const { isEpisode } = openScene(game);
  game.memory.asides += 1;
  if ((isEpisode && game.memory.asides > 1) || openChoices(game).length === 0) {
    return after([...paragraphs, untoldEnd(game)].filter(Boolean), tellEpisode(game));
  }
  const title = game.slices.player_ui.scene?.location_short ?? '';
  const page = [...paragraphs, tellAside(game)];
  const isShort = page.join('').length < SHORT[game.locale];
  return { title, paragraphs: isShort ? [...page, tellAside(game)] : page };
}

/** What comes of an episode that the player leaves alone. */
export const untoldEnd = (game: Game): string =>
  withNames(game.story.texts.episodes[openScene(game).id]?.otherwise ?? '', game);

/** Below this a page would look like a note. */
const SHORT = { en: 360, zh: 130 };

/** A paragraph that fits what was done, best one that was written for these very people. */
export function tellAside(
  game: Game,
  deeds: string[] = [],
  people: string[] = game.memory.people,
): string {
  const now = [...deeds, ...people];
  const fitting = game.story.texts.asides.filter(
    ([tags, text]) =>
      tagsIn(tags).every((tag) => now.includes(tag)) && standing([text], game).length > 0,
  );
  const picked = pickFragment(game, fitting, keyOf, ([tags]) => tagsIn(tags).length);
  return picked ? withNames(standing([picked[1]], game).join(), game, people[0]) : '';
}

const tagsIn = (tags: string): string[] => tags.split(' ').filter(Boolean);

const keyOf = ([, text]: Aside): string => seedFrom(text).toString(36);
