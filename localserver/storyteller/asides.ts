import { entityIds, entityName } from '../../src/model/rosterRules';
import { seedFrom } from '../art/noise';
import { pickFragment, withNames } from './fragments';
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
  const { isEpisode, id } = openScene(game);
  game.memory.asides += 1;
  if ((isEpisode && game.memory.asides > 1) || openChoices(game).length === 0) {
    const otherwise = withNames(game.story.texts.episodes[id]?.otherwise ?? '', game);
    return after([...paragraphs, otherwise].filter(Boolean), tellEpisode(game));
  }
  const title = game.slices.player_ui.scene?.location_short ?? '';
  const page = [...paragraphs, tellAside(game)];
  const isShort = page.join('').length < SHORT[game.locale];
  return { title, paragraphs: isShort ? [...page, tellAside(game)] : page };
}

/** Below this a page would look like a note. */
const SHORT = { en: 360, zh: 130 };

/** A paragraph that fits what was done, best one that was written for these very people. */
export function tellAside(
  game: Game,
  deeds: string[] = [],
  people: string[] = game.memory.people,
): string {
  const now = [...deeds, ...people];
  const fitting = game.story.texts.asides.filter(([tags]) =>
    tagsIn(tags).every((tag) => now.includes(tag)),
  );
  const picked = pickFragment(game, fitting, keyOf, ([tags]) => tagsIn(tags).length);
  return picked ? withNames(picked[1], game, people[0]) : '';
}

const tagsIn = (tags: string): string[] => tags.split(' ').filter(Boolean);

const keyOf = ([, text]: Aside): string => seedFrom(text).toString(36);
