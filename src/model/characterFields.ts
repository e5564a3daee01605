import type { RosterEntity } from './rosterEntity';
import { firstText, recordOf, textOf, trimmedText } from './unknown';

/** Lengths count UTF-16 units, as text inputs do. */
export const MAX_CHARACTER_APPEARANCE_LEN = 200;
export const MAX_CHARACTER_NOTES_LEN = 500;
export const MAX_CHARACTER_PERSONALITY_LEN = 1000;

/** The long fields of a profile, in the order in which forms show them. */
export const CHARACTER_SUPPLEMENTAL_FIELDS = [
  { key: 'behavior_profile', zh: '性格与行为', en: 'Personality & behavior', limit: 1500 },
  { key: 'background_history', zh: '背景与经历', en: 'Background & history', limit: 3000 },
  { key: 'goal', zh: '目标与动机', en: 'Goals & motives', limit: 800 },
] as const;

/** The fields whose edits the server is told of. A name is not among them. */
export const ADVENTURE_PROFILE_EDITABLE_FIELDS = [
  'identity',
  'role',
  'species',
  'gender',
  'age',
  'power_level',
  'appearance',
  'personality',
  'behavior_profile',
  'background_history',
  'description',
  'goal',
  'notes',
  'portrait_url',
  'portrait_thumbnail_url',
  'portrait_storage_key',
  'portrait_thumbnail_storage_key',
  'selected_portrait_asset_id',
  'portrait_ref',
] as const;

/** By character; an unchanged one has an empty list. */
export type EditedProfileFields = Record<
  string,
  (typeof ADVENTURE_PROFILE_EDITABLE_FIELDS)[number][]
>;

/** A stored text above the limit stays whole; it can only get shorter. */
export const characterFieldMaxLength = (value: unknown, limit: number): number =>
  Math.max(limit, textOf(value).length);

/** How long a text field of a profile may get; nothing limits the short ones. */
export function characterFieldLimit(field: string, value: unknown): number | undefined {
  if (field === 'appearance') return MAX_CHARACTER_APPEARANCE_LEN;
  const limit = RAISED_LIMITS.get(field);
  return limit === undefined ? undefined : characterFieldMaxLength(value, limit);
}

const RAISED_LIMITS = new Map<string, number>([
  ['notes', MAX_CHARACTER_NOTES_LEN],
  ['personality', MAX_CHARACTER_PERSONALITY_LEN],
  ...CHARACTER_SUPPLEMENTAL_FIELDS.map(({ key, limit }) => [key, limit] as const),
]);

/** An entity with an id is looked up by that alone: another of the same name is another one. */
export function findBaselineAdventureEntity(
  baseline: RosterEntity[],
  entity: RosterEntity,
): RosterEntity | undefined {
  const id = firstText(entity.entity_id, entity.id);
  if (id !== '') return baseline.find((other) => firstText(other.entity_id, other.id) === id);
  const name = trimmedText(entity.name);
  return name === '' ? undefined : baseline.find((other) => trimmedText(other.name) === name);
}

/** What was edited since the baseline. Characters added or removed since then are not listed. */
export function buildAdventureEditedProfileFields(
  baseline: RosterEntity[],
  edited: RosterEntity[],
): EditedProfileFields {
  const fieldsByCharacter: EditedProfileFields = {};
  for (const entity of edited) {
    const before = findBaselineAdventureEntity(baseline, entity);
    if (!before) continue;
    const key = firstText(before.entity_id, before.name, entity.entity_id, entity.name);
    if (key === '') continue;
    fieldsByCharacter[key] = ADVENTURE_PROFILE_EDITABLE_FIELDS.filter(
      (field) => comparedText(before, field) !== comparedText(entity, field),
    );
  }
  return fieldsByCharacter;
}

function comparedText(entity: RosterEntity, field: string): string {
  if (field !== 'portrait_ref') return trimmedText(entity[field]);
  const { source, ref_id } = recordOf(entity.portrait_ref);
  return JSON.stringify([source || '', ref_id || '']);
}

const ABILITY_OR_ITEMS = /^(特殊能力|special ability|初始道具|starting items)\s*[:：]\s*.*$/i;

/**
 * The server writes a protagonist's special ability and starting items into the notes too. This is
 * what the player wrote.
 */
export const protagonistNotesFreeformText = (notes: unknown): string =>
  textOf(notes)
    .split(/[｜|]/)
    .map((part) => part.trim())
    .filter((part) => part !== '' && !ABILITY_OR_ITEMS.test(part))
    .join('｜');
