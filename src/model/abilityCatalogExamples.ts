import type { AbilityCatalog, AbilityCategory, AbilityOption } from './abilityCatalog';

/** Records for tests: complete rows that carry their id as name, changed where a case needs it. */
export const exampleOption = (id: string, changes: Partial<AbilityOption> = {}): AbilityOption => ({
  id,
  name: id,
  description: '',
  ...changes,
});

export const exampleCategory = (
  id: string,
  changes: Partial<AbilityCategory> = {},
): AbilityCategory => ({
  id,
  label: id,
  kind: 'other',
  selection: { mode: 'pick', min: 0, max: 1 },
  allow_custom: false,
  options: [],
  ...changes,
});

export const exampleCatalog = (...categories: AbilityCategory[]): AbilityCatalog => ({
  enabled: true,
  categories,
  max_abilities: 40,
});
