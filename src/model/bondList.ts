import { t } from '../locale/text';
import type { CharacterUiState } from './playState';
import type { CharacterRelation, RosterEntity } from './rosterEntity';
import {
  characterKey,
  characterStateOf,
  entityIds,
  entityName,
  entityRelations,
  findProtagonistEntity,
  isBondCharacterEntity,
  isUnlockedCharacter,
  lockedCharacterDisplayName,
  worldCastEntities,
} from './rosterRules';
import { looseText, numberFrom, trimmedText } from './unknown';

/** One character of the in-play bond list. */
export interface BondEntry {
  /** The name to show: a locked character goes by its locked name. */
  name: string;
  characterId: string;
  /** Missing for somebody whom only the play state knows. */
  entity?: RosterEntity;
  /** What the two are to each other, in the creator's words, else a relation type. */
  relation?: string;
  /** Missing while the character is locked. */
  level?: number;
}

/** A relation without a target is one with the player. */
const PLAYER_ALIASES = ['', '你', '您', '玩家', '主角', '我', 'player', 'you'];
const ENEMY = 'enemy';
const ENEMY_WORDS = ['敌人', '敌对', '仇敌', '宿敌'];

/** Both ends of a band belong to it; between two bands there is no label. */
const BOND_BANDS: [from: number, to: number, zh: string, en: string][] = [
  [-100, -81, '死敌', 'Arch-enemy'],
  [-80, -61, '仇敌', 'Foe'],
  [-60, -41, '敌视', 'Hostile'],
  [-40, -21, '反感', 'Dislike'],
  [-20, -1, '冷漠', 'Distant'],
  [0, 19, '路人', 'Stranger'],
  [20, 39, '熟悉', 'Acquainted'],
  [40, 59, '认可', 'Recognized'],
  [60, 79, '信任', 'Trusted'],
  [80, 100, '重视', 'Esteemed'],
];

export function bondLevelLabel(level: number): string {
  const band = BOND_BANDS.find(([from, to]) => level >= from && level <= to);
  return band ? t(band[2], band[3]) : '';
}

/**
 * Everybody the player has a bond with: first those tied to the protagonist by a relation, then
 * those the play state tells of, then the rest of the cast. The names to leave out are those of
 * carried items: the play state can hold them among the characters.
 */
export function collectBondEntries(
  entities: RosterEntity[],
  states: Record<string, CharacterUiState> = {},
  namesToLeaveOut: string[] = [],
): BondEntry[] {
  const protagonist = findProtagonistEntity(entities);
  const cast = worldCastEntities(entities);
  const isPlayer = (name: string) =>
    PLAYER_ALIASES.includes(name.toLowerCase()) ||
    (protagonist !== undefined && name === entityName(protagonist));

  const ties = tiesWithPlayer(protagonist, cast, isPlayer);
  const enemies = ties.filter(({ relation }) => relation === ENEMY);
  const others = ties.filter(({ relation }) => relation !== ENEMY);
  // Later ones win: any other word for the two says more than "enemy".
  const relations = new Map(
    [...enemies, ...others.filter(({ relation }) => relation !== '')].map((tie) => [
      tie.name,
      tie.relation,
    ]),
  );

  const nameById = new Map(
    entities.flatMap((entity) => entityIds(entity).map((id) => [id, entityName(entity)])),
  );
  const names = new Set([
    ...others.map(({ name }) => name),
    ...Object.keys(states).map((key) => nameById.get(key) ?? key),
    ...cast.map(entityName),
  ]);
  const characters = new Map(
    entities.filter(isBondCharacterEntity).map((entity) => [entityName(entity), entity]),
  );
  const leftOut = new Set([
    ...entities.filter((entity) => !isBondCharacterEntity(entity)).map(entityName),
    ...namesToLeaveOut.map(trimmedText),
  ]);
  return [...names]
    .filter((name) => !isPlayer(name) && !leftOut.has(name))
    .map((name): BondEntry => {
      const entity = characters.get(name);
      if (!entity) return { name, characterId: name, level: levelIn(states[name]) };
      const entry = { characterId: characterKey(entity), entity, relation: relations.get(name) };
      return isUnlockedCharacter(entity)
        ? { ...entry, name, level: levelIn(characterStateOf(entity, states)) ?? 0 }
        : { ...entry, name: lockedCharacterDisplayName(entity) };
    })
    .filter(({ entity, level }) => entity !== undefined || level !== undefined);
}

/** The relations of the protagonist, and those of the cast with the player, by the other's name. */
const tiesWithPlayer = (
  protagonist: RosterEntity | undefined,
  cast: RosterEntity[],
  isPlayer: (name: string) => boolean,
): { name: string; relation: string }[] => [
  ...(protagonist ? entityRelations(protagonist) : []).map((relation) => ({
    name: trimmedText(relation.target),
    relation: relationText(relation),
  })),
  ...cast.flatMap((entity) =>
    entityRelations(entity)
      .filter((relation) => isPlayer(trimmedText(relation.target)))
      .map((relation) => ({ name: entityName(entity), relation: relationText(relation) })),
  ),
];

/** The creator's word for a relation, else its type; an ally needs no word. */
function relationText(relation: CharacterRelation): string {
  const label = trimmedText(relation.label);
  const type = looseText(relation.type);
  if (type === ENEMY || ENEMY_WORDS.some((word) => label.includes(word))) return ENEMY;
  return label || (type === 'ally' ? '' : type);
}

const levelIn = (state: CharacterUiState | undefined) => numberFrom(state?.bond_level);
