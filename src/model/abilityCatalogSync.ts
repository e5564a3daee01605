import type { AbilityCatalog } from './abilityCatalog';
import { emptyPlayerConfig, type PlayerConfig } from './playerConfig';
import { catalogRuntimeEnabled } from './startingChoices';
import { recordOf, textOf } from './unknown';

const defaultFields = [
  'name',
  'gender',
  'appearance',
  'personality',
  'goal',
  'special_ability',
  'starting_items',
];

/**
 * Stores the starting choices. Players then pick from them in place of writing a special ability,
 * so the fields open to them at the start name the one or the other.
 */
export function withSyncedAbilityCatalog(
  config: PlayerConfig | null | undefined,
  catalog: AbilityCatalog,
): PlayerConfig {
  const setup = recordOf(config?.player_customization);
  const stored = Array.isArray(setup.allowed_fields) ? setup.allowed_fields.map(textOf) : undefined;
  const fields = (stored ?? defaultFields).filter(
    (field) => field !== 'abilities' && field !== 'special_ability',
  );
  const ability = catalogRuntimeEnabled(catalog) ? 'abilities' : 'special_ability';
  return {
    ...(config ?? emptyPlayerConfig()),
    ability_catalog: catalog,
    player_customization: { ...setup, allowed_fields: [...fields, ability] },
  };
}
