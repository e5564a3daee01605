/*
 * Plays what the player does for a person: handing over a thing or seeking their company. Each act
 * finds the person, changes the state through changeItem or changeBond, and returns paragraphs
 * that tellAction passes on to leaveOpen.
 */
import { characterKey, entityName } from '../../src/model/rosterRules';
import { tellAside } from './asides';
import { changeBond, changeItem } from './changes';
import { personOf, type Game } from './game';
import { retell } from './retell';
import { countOf, heldItem, nothingThere } from './trade';

export function giveItem(
  game: Game,
  { character_id = '', item_id, quantity }: Record<string, string>,
): string[] {
  const person = personOf(game, character_id);
  const item = heldItem(game, item_id);
  // Checked before any change, so a gift never leaves the bag without somebody to take it.
  if (!person || !item) return [nothingThere(game)];
  const given = countOf(item, quantity);
  changeItem(game, item, -given);
  // One thing given adds 5 to the bond; from eight on it stays at 12.
  changeBond(game, characterKey(person), Math.min(12, 4 + given));
  const name = entityName(person);
  return [
    game.t(
      `你把${item.name}递了过去，没说为什么。${name}也没问，只是接的时候，用了两只手。`,
      `You hold it out without saying why. ${name} does not ask. But it is taken with both hands. ${item.name}: it looks different over there.`,
    ),
    tellAside(game, ['care'], [characterKey(person)]),
  ];
}

export function careForPerson(
  game: Game,
  { character_id = '', intent = '' }: Record<string, string>,
): string[] {
  const person = personOf(game, character_id);
  if (!person) return [nothingThere(game)];
  const key = characterKey(person);
  const { text, deed } = retell(intent, game.locale);
  const name = entityName(person);
  changeBond(game, key, deed === 'fight' ? -6 : 4);
  return [
    game.t(
      `你找到${name}的时候，周围没有别人。`,
      `You find ${name} at a moment when nobody else is near.`,
    ),
    text,
    tellAside(game, [deed], [key]),
  ];
}
