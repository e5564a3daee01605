import { t } from '../locale/text';
import type { CharacterUiState } from './playState';
import type { CharacterRelation, RosterEntity } from './rosterEntity';
import {
  firstText,
  isRecord,
  listOf,
  looseText,
  recordOf,
  recordsOf,
  trimmedText,
} from './unknown';
import type { AdventureWorld } from './world';
import { worldEntitiesFromApi } from './worldFields';

/** A roster mixes characters with places and factions, in words of its creator or of a model. */
const CHARACTER_TYPES = ['', 'character', 'npc', 'person', 'role', '人物', '角色'];
const CHARACTER_TIERS = ['', 'core', 'secondary', 'main', 'major', '主要', '次要', '核心', '重要'];
const BOND_TYPES = ['npc', 'person', '人物', '角色'];

const PROTAGONIST_ROLE = /主角|protagonist|player/i;
/** At the start or right after one tag: "[穿越者] 主角". */
const PROTAGONIST_IDENTITY = /^(\[[^\]]+\]\s*)?(主角|protagonist\b)/i;

export const entityName = (entity: RosterEntity): string => trimmedText(entity.name);

/** Creators name a species in words of their own: it is shown as written, in either language. */
export const speciesDisplayLabel = (species: unknown): string => trimmedText(species);

/** All ids that an entity goes by. The first is its own: it is what other records store. */
export const entityIds = ({ entity_id, id, bible_entity_id }: RosterEntity): string[] =>
  [entity_id, id, bible_entity_id].map(trimmedText).filter((text) => text !== '');

/** What play actions and messages call a character. */
export const characterKey = ({ entity_id, id, name }: RosterEntity): string =>
  firstText(entity_id, id, name);

/** A save files the states of its characters under their ids or their names. */
export const characterStateOf = (
  entity: RosterEntity,
  states: Record<string, CharacterUiState> | undefined,
): CharacterUiState | undefined =>
  [...entityIds(entity), entityName(entity)].map((key) => states?.[key]).find(isRecord);

export const entityRelations = ({ relations }: RosterEntity): CharacterRelation[] =>
  recordsOf(Array.isArray(relations) ? relations : Object.values(recordOf(relations)));

export function isRosterCharacter(entity: RosterEntity | null | undefined): boolean {
  if (!entity) return false;
  return (
    CHARACTER_TYPES.includes(looseText(entity.type)) &&
    CHARACTER_TIERS.includes(looseText(firstText(entity.tier, entity.importance)))
  );
}

/** The type as the app itself writes it. */
export const isCharacterEntity = ({ type }: RosterEntity): boolean => !type || type === 'character';

/** Whether the player can have a relationship with this entity. */
export const isBondCharacterEntity = (entity: RosterEntity): boolean =>
  isRosterCharacter(entity) &&
  (isCharacterEntity(entity) || BOND_TYPES.includes(looseText(entity.type)));

/** Whether the entity's own marks make it a protagonist. Several of a roster can have such marks. */
export function isProtagonistEntity(entity: RosterEntity | null | undefined): boolean {
  if (!entity) return false;
  return (
    entity.is_protagonist === true ||
    PROTAGONIST_ROLE.test(trimmedText(entity.role)) ||
    PROTAGONIST_IDENTITY.test(trimmedText(entity.identity)) ||
    hasProtagonistType(entity)
  );
}

/** In a roster without any mark the first character plays the lead. */
export const findProtagonistEntity = (entities: RosterEntity[]): RosterEntity | undefined =>
  protagonistsAmong(entities)[0] ?? entities.find(isBondCharacterEntity);

/** The named characters around the protagonist, of a roster or of a world. */
export function worldCastEntities(source: RosterEntity[] | AdventureWorld): RosterEntity[] {
  const entities = Array.isArray(source) ? source : worldEntitiesFromApi(source);
  const protagonists = protagonistsAmong(entities);
  return entities.filter(
    (entity) =>
      isBondCharacterEntity(entity) && !protagonists.includes(entity) && entityName(entity) !== '',
  );
}

/** Who can be given a gift or be interacted with right now. */
export const bondRecipientEntities = (entities: RosterEntity[]): RosterEntity[] =>
  worldCastEntities(entities).filter(
    (entity) => isUnlockedCharacter(entity) && hasCharacterAppeared(entity),
  );

export const isUnlockedCharacter = (entity: RosterEntity): boolean => entity.is_unlocked !== false;

export const hasCharacterAppeared = (entity: RosterEntity): boolean =>
  entity.has_appeared !== false;

/** What the player is told about the way to a locked character. */
export const characterUnlockCopy = (
  entity: RosterEntity,
): { hint: string; conditions: string[] } => ({
  hint: firstText(entity.unlock_hint, entity.locked_label),
  conditions: listOf(entity.unlock_conditions)
    .map(trimmedText)
    .filter((condition) => condition !== ''),
});

export const lockedCharacterDisplayName = (entity: RosterEntity): string =>
  trimmedText(entity.locked_label) || t('未解锁角色', 'Locked character');

/**
 * Who plays the lead by their marks. Words mark too many: the heroine is a 女主角, and "rival of the
 * player" names the player. So they count only in a roster where nobody has the flag.
 */
export function markedProtagonists(entities: RosterEntity[]): RosterEntity[] {
  const flagged = entities.filter((entity) => entity.is_protagonist === true);
  return flagged.length > 0 ? flagged : entities.filter(isProtagonistEntity);
}

const protagonistsAmong = (entities: RosterEntity[]): RosterEntity[] =>
  markedProtagonists(
    entities.filter((entity) => isBondCharacterEntity(entity) || hasProtagonistType(entity)),
  );

const hasProtagonistType = (entity: RosterEntity) => looseText(entity.type) === 'protagonist';
