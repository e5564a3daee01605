/*
 * Checks the rules for editing character profiles: how long a text may get, which earlier
 * character an edited one is compared with, which fields then count as changed, and which notes
 * are the player's own. The comparison builds on the lookup, so a character that is not found
 * again reports nothing.
 */
import {
  buildAdventureEditedProfileFields,
  characterFieldMaxLength,
  findBaselineAdventureEntity,
  protagonistNotesFreeformText,
} from './characterFields';
import type { RosterEntity } from './rosterEntity';

test('a stored text above the limit can stay, but not grow', () => {
  expect(characterFieldMaxLength('x'.repeat(1200), 1000)).toBe(1200);
  expect(characterFieldMaxLength('x'.repeat(900), 1000)).toBe(1000);
  expect(characterFieldMaxLength(undefined, 500)).toBe(500);
});

test.each<[string, RosterEntity, string | undefined]>([
  ['by its id, under either name', { entity_id: 'e1' }, 'Smith'],
  ['never by name once it has an id', { id: 'new', name: 'Smith' }, undefined],
  ['by name when it has no id', { name: ' Monk ' }, 'Monk'],
  ['not at all without both', {}, undefined],
])('a character is found again %s', (_way, entity, found) => {
  // The nameless entry is there for the last case: an entity without id and name must not match it
  // by two empty names.
  const baseline = [{ id: 'e1', name: 'Smith' }, { name: 'Monk' }, { name: '' }];
  expect(findBaselineAdventureEntity(baseline, entity)?.name).toBe(found);
});

test.each<[string, object, object, string[]]>([
  ['a changed goal', { goal: 'Rest' }, { goal: 'Revenge' }, ['goal']],
  ['a name is not reported', { name: 'Smith' }, { name: 'Smythe' }, []],
  ['a number and its text are equal', { age: 20 }, { age: '20' }, []],
  ['blanks around a text do not count', { goal: 'Rest' }, { goal: 'Rest ' }, []],
  ['no portrait choice equals an empty one', {}, { portrait_ref: {} }, []],
  [
    'the same id in another library',
    { portrait_ref: { source: 'creator', ref_id: '1' } },
    { portrait_ref: { source: 'system', ref_id: '1' } },
    ['portrait_ref'],
  ],
])('edited fields: %s', (_promise, before, after, fields) => {
  // The second character has no counterpart in the baseline, so its goal stays out of the result.
  // The first keeps its key even when nothing changed, with an empty list.
  const edited = [
    { entity_id: 'e1', ...after },
    { entity_id: 'new', goal: 'Gold' },
  ];
  expect(buildAdventureEditedProfileFields([{ entity_id: 'e1', ...before }], edited)).toEqual({
    e1: fields,
  });
});

// A part is dropped when a known label is followed by a colon, plain or full-width, and the rest
// fits on one line. The pattern's dot stops at a line break, so the debt on a second line keeps
// its whole part.
test.each([
  ['Kind｜特殊能力：飞行|初始道具: 剑|Quiet', 'Kind｜Quiet'],
  ['SPECIAL ABILITY : flight｜Kind', 'Kind'],
  ['Special ability unknown', 'Special ability unknown'],
  ['Starting items: sword\nand a debt', 'Starting items: sword\nand a debt'],
  [undefined, ''],
])('of the notes %j the player wrote %j', (notes, own) => {
  expect(protagonistNotesFreeformText(notes)).toBe(own);
});
