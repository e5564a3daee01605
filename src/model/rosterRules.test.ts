/*
 * Checks how a loosely written roster is read: which entities count as characters, who can have
 * bonds, who leads, who is left as cast, who can get a gift and what a locked character shows.
 * Tables try the rules on single entities first; the roster-wide pickers then run over five shared
 * fixtures that differ in the marks they carry. The last test changes the runtime locale, so it
 * has to put English back when it is done.
 */
import { setRuntimeAppLocale } from '../locale/text';
import type { RosterEntity } from './rosterEntity';
import {
  bondRecipientEntities,
  characterUnlockCopy,
  findProtagonistEntity,
  isBondCharacterEntity,
  isProtagonistEntity,
  isRosterCharacter,
  lockedCharacterDisplayName,
  worldCastEntities,
} from './rosterRules';

const namesOf = (entities: RosterEntity[]) => entities.map(({ name }) => name);

// "role" is a listed type but neither the app's own "character" nor a bond type, so it is listed
// without bonds. In the minor row the tier is read before the importance, so "main" cannot rescue
// it.
test.each<[string, RosterEntity, { listed: boolean; hasBonds: boolean }]>([
  ['without type and tier', {}, { listed: true, hasBonds: true }],
  ['in Chinese words', { type: '人物', tier: '核心' }, { listed: true, hasBonds: true }],
  ['in capitals', { type: 'NPC', importance: 'Major' }, { listed: true, hasBonds: true }],
  ['called a role', { type: 'role' }, { listed: true, hasBonds: false }],
  ['of a minor tier', { tier: 'minor', importance: 'main' }, { listed: false, hasBonds: false }],
  ['that is a place', { type: 'location' }, { listed: false, hasBonds: false }],
])('an entity %s', (_kind, entity, { listed, hasBonds }) => {
  expect(isRosterCharacter(entity)).toBe(listed);
  expect(isBondCharacterEntity(entity)).toBe(hasBonds);
});

// The role pattern matches anywhere in the text, while the identity has to start with the word,
// after one bracketed tag at most. "protagonists" fails because the word must end there.
test.each<[RosterEntity, boolean]>([
  [{ is_protagonist: true }, true],
  [{ type: 'Protagonist' }, true],
  [{ role: '女主角' }, true],
  [{ role: 'Player character' }, true],
  [{ role: '玩家角色' }, false],
  [{ identity: '[穿越者] 主角' }, true],
  [{ identity: 'Protagonist, a smith' }, true],
  [{ identity: 'protagonists of the old war' }, false],
  [{ identity: 'a friend of the protagonist' }, false],
])('the marks %j make a protagonist: %s', (marks, isProtagonist) => {
  expect(isProtagonistEntity(marks)).toBe(isProtagonist);
});

/**
 * Flagged, yet a location: it is sifted out before the flag is looked at, so it never leads.
 */
const place = { name: 'Harbour', type: 'location', is_protagonist: true };
const smith = { name: 'Smith' };
const heroine = { name: 'Heroine', role: '女主角' };
/**
 * This type is not among the character types. Such an entity is let in as a possible lead only,
 * which is why Hero is missing from the cast even when Flagged leads.
 */
const hero = { name: 'Hero', type: 'protagonist' };
const flagged = { name: 'Flagged', is_protagonist: true };

// Without marks Smith is both lead and cast: the fallback belongs to the lookup of the
// protagonist, and the cast leaves out marked ones only.
test.each([
  ['the flag goes before words', [smith, heroine, hero, flagged], 'Flagged', 'Smith, Heroine'],
  ['words count where nobody has the flag', [smith, heroine], 'Heroine', 'Smith'],
  ['the type alone is enough', [place, smith, hero], 'Hero', 'Smith'],
  ['without any mark the first character leads', [place, smith], 'Smith', 'Smith'],
  ['places do not play', [place], undefined, ''],
])('protagonist and cast: %s', (_promise, entities, protagonist, cast) => {
  expect(findProtagonistEntity(entities)?.name).toBe(protagonist);
  expect(namesOf(worldCastEntities({ entities })).join(', ')).toBe(cast);
});

test('gifts go to named characters that are unlocked and have appeared', () => {
  // Each state is spread over the name "Other", so the blank name replaces it. Only the empty
  // state passes, since an absent flag counts as unlocked and appeared.
  const others = [{ is_unlocked: false }, { has_appeared: false }, { name: ' ' }, {}];
  const entities = [flagged, smith, ...others.map((state) => ({ name: 'Other', ...state }))];
  expect(namesOf(bondRecipientEntities(entities))).toEqual(['Smith', 'Other']);
});

test('a locked character shows its locked name, its hint and its conditions', () => {
  const locked = {
    name: 'The traitor',
    unlock_hint: ' Ask the smith. ',
    unlock_conditions: ['', 'Day 3'],
  };
  expect(characterUnlockCopy(locked)).toEqual({ hint: 'Ask the smith.', conditions: ['Day 3'] });
  expect(characterUnlockCopy({ locked_label: 'A hooded man' }).hint).toBe('A hooded man');
  expect(lockedCharacterDisplayName({ locked_label: 'A hooded man' })).toBe('A hooded man');
  // Without a locked label the generic text appears, so the real name stays hidden from the
  // player.
  expect(lockedCharacterDisplayName(locked)).toBe('Locked character');
  setRuntimeAppLocale('zh');
  expect(lockedCharacterDisplayName(locked)).toBe('未解锁角色');
  setRuntimeAppLocale('en');
});
