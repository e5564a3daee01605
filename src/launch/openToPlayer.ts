import type { AbilityCategory } from '../model/abilityCatalog';
import type { PlayerVariables } from '../model/playerConfig';
import { catalogRuntimeEnabled, pickCategories } from '../model/startingChoices';
import { recordOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { worldAbilityCatalog } from '../model/worldFields';

/** What a world's creator can leave to the player, or not. */
export type ProtagonistField =
  | 'name'
  | 'gender'
  | 'appearance'
  | 'abilities'
  | 'special_ability'
  | 'goal'
  | 'personality'
  | 'starting_items'
  | 'advanced'
  | 'portrait';

export function mayEditField(world: AdventureWorld, field: ProtagonistField): boolean {
  const allowed = recordOf(world.player_customization).allowed_fields;
  return !Array.isArray(allowed) || allowed.includes(field);
}

export const genderCategoryOf = (world: AdventureWorld): AbilityCategory | undefined =>
  pickCategories(worldAbilityCatalog(world)).find(({ kind }) => kind === 'gender');

/** The question for the gender is asked even where the other choices are not the player's. */
export const offersStartingChoices = (world: AdventureWorld): boolean =>
  catalogRuntimeEnabled(worldAbilityCatalog(world)) &&
  (mayEditField(world, 'abilities') || genderCategoryOf(world) !== undefined);

/** In the order in which the creator has put them. */
export const openingVariables = (world: AdventureWorld): PlayerVariables =>
  Object.fromEntries(
    Object.entries(recordOf(recordOf(world.initial_player_variables).vars)).map(([id, spec]) => [
      id,
      recordOf(spec),
    ]),
  );
