/*
 * Runs single scene rules against one shared save and checks which CSS classes come back, then
 * feeds in malformed rules and saves.
 */
import { resolveMobileSceneClasses } from './sceneClasses';

/**
 * The scene and the opening disagree on the location on purpose: the scene wins, so "Palace" no
 * longer matches.
 */
const save = {
  player_ui: { scene: { location_label: 'Old harbour', situation_one_liner: 'A quiet night' } },
  opening_scene: { location: 'Palace' },
  story_time: 'Day 3',
  world_bible: { geography: 'Islands' },
};

// The opening has no situation, so that fact is empty. An empty fact ends the rule early;
// otherwise it would equal the empty condition and add the class.
test.each([
  ['a word of the location', { field: 'location', contains: 'harbour' }, ['x']],
  ['a place that the story has left', { field: 'location', contains: 'Palace' }, []],
  ['the whole text', { field: 'story_time', equals: 'Day 3' }, ['x']],
  ['only part of the whole text', { field: 'story_time', equals: 'Day' }, []],
  ['the second source of a fact', { field: 'geography', contains: 'Island' }, ['x']],
  ['the situation of now', { field: 'current_situation', contains: 'night' }, ['x']],
  ['an unknown field', { field: 'constructor', contains: 'a' }, []],
  ['no condition', { field: 'location' }, []],
  ['an empty fact', { field: 'situation', equals: '' }, []],
])('a scene rule on %s (%j) adds %j', (_case, when, classes) => {
  expect(resolveMobileSceneClasses([{ when, addClass: ' x ' }], save)).toEqual(classes);
});

test('malformed rules and saves add nothing', () => {
  const when = { field: 'location', contains: 'harbour' };
  // In turn: no record, no class to add, and no field to look up.
  expect(resolveMobileSceneClasses([null, { when }, { addClass: 'x' }], save)).toEqual([]);
  expect(resolveMobileSceneClasses([{ when, addClass: 'x' }], null)).toEqual([]);
  expect(resolveMobileSceneClasses('x', save)).toEqual([]);
});
