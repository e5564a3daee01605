import { entityIds, entityName } from '../../src/model/rosterRules';
import { seedFrom } from '../art/noise';
import { peopleAround, type Game } from './game';

/** How the texts of a story become paragraphs of a page. */

export const paragraphsOf = (text: string): string[] =>
  text
    .trim()
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim());

const CONDITION = /^\[(not )?([\w.]+)\]\s*/;

/** Leaves out what belongs to another past than the player's. */
export const standing = (paragraphs: string[], { memory }: Game): string[] =>
  paragraphs.flatMap((paragraph) => {
    const [mark = '', not, past = ''] = CONDITION.exec(paragraph) ?? [];
    const stands = mark === '' || memory.past.includes(past) === (not === undefined);
    return stands ? paragraph.slice(mark.length) : [];
  });

/** Somebody has to be there even in a world without a cast. */
const STRANGER = { zh: '阿青', en: 'Robin' };

/** Puts a name for {person}: the first of the people at hand, unless another one is meant. */
export function withNames(
  text: string,
  game: Game,
  personId = game.memory.people[0] ?? '',
): string {
  const around = peopleAround(game);
  const entity = around.find((person) => entityIds(person).includes(personId)) ?? around[0];
  const name = entity ? entityName(entity) : STRANGER[game.locale];
  return text.replace(/\{person\}/g, (_mark, position: number) => {
    const opensSentence = /(^|[.!?:“\n]|\.”)\s*$/.test(text.slice(0, position));
    return opensSentence ? name : name.replace(/^The /, 'the ');
  });
}

/**
 * Every fragment is told once before any comes again; among the untold the better fitting go first,
 * and chance decides the rest.
 */
export function pickFragment<Fragment>(
  { memory, seed }: Game,
  fragments: readonly Fragment[],
  keyOf: (fragment: Fragment) => string,
  fitOf: (fragment: Fragment) => number,
): Fragment | undefined {
  const age = (fragment: Fragment) => memory.told.indexOf(keyOf(fragment));
  const luck = (fragment: Fragment) => seedFrom(seed + keyOf(fragment));
  const [picked] = [...fragments].sort(
    (a, b) => age(a) - age(b) || fitOf(b) - fitOf(a) || luck(a) - luck(b),
  );
  if (picked === undefined) return undefined;
  const key = keyOf(picked);
  memory.told = [...memory.told.filter((told) => told !== key), key];
  return picked;
}
