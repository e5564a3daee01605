/*
 * Checks which source names the shown page as the scene's details fall away, from its label
 * through time and place to the page's title.
 */
import type { AdventureSession } from '../model/adventureSession';
import { normalizeOpenSave } from '../model/openSave';
import { exampleSave } from './fakeStory';
import { locationLabel } from './storyPage';

const [first, second] = exampleSave().turns!;
/**
 * Only the first turn has a logged place, so the newest page can fall through to its title.
 */
const turns = [
  { ...first, log_entry: { location: 'Old Customs' } },
  { ...second, title: 'The Knock' },
];
const scene = { story_time: 'Night', location_short: 'Pier' };

// Equal time and place collapse into one 'Pier'. In the last row page 0 is shown, so the scene is
// ignored although it is there.
test.each<[string, AdventureSession, string]>([
  [
    'the label of the scene',
    { player_ui: { scene: { ...scene, location_label: 'Dock' } } },
    'Dock',
  ],
  ['its time and place', { player_ui: { scene } }, 'Night · Pier'],
  [
    'a time that is also the place once',
    { story_time: 'Pier', player_ui: { scene: { location_short: 'Pier' } } },
    'Pier',
  ],
  ['else the title of the page', {}, 'The Knock'],
  ['on an earlier page its own place', { current_page: 0, player_ui: { scene } }, 'Old Customs'],
])('the page names %s', (_what, save, label) => {
  expect(locationLabel(normalizeOpenSave(exampleSave({ turns, ...save })))).toBe(label);
});
