/*
 * Renders the world page against a fake network and checks what the loaded world makes of the
 * form. `openForm` starts with the little that a list knew, lets the whole world load and presses
 * the start button. The cases then look for fields by their accessible names.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { fakeNetwork } from '../api/fakeNetwork';
import { setRuntimeAppLocale } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { StartWorldModal } from './StartWorldModal';

// The phone's web view does not load here.
jest.mock('../platform/webFrame', () => ({ WebFrame: () => null }));

/**
 * With given metrics the provider draws its children at once; otherwise it would wait for a native
 * measurement that does not come in a test.
 */
const screenMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Goes from the page of a world to its form: `known` is what the list said, `whole` what it is. */
async function openForm(known: AdventureWorld, whole: AdventureWorld) {
  // Has to come before the render, as the queries go by the English labels.
  setRuntimeAppLocale('en');
  fakeNetwork(({ path }) =>
    path.includes('/adventure/worlds/w1') ? { body: { world_id: 'w1', ...whole } } : undefined,
  );
  await render(
    <SafeAreaProvider initialMetrics={screenMetrics}>
      <StartWorldModal
        visible
        world={{ world_id: 'w1', ...known }}
        onClose={() => undefined}
        onStarted={() => undefined}
      />
    </SafeAreaProvider>,
  );
  // `findByRole` waits for this name. Until the setup is there the button is called `Loading story
  // setup…`, so the press cannot come too early.
  await userEvent.setup().press(await screen.findByRole('button', { name: 'Start a new save' }));
}

test('a world whose creator took the opening page away begins with the form', async () => {
  const entry_url = 'https://pages.example/w/a/b/c/index.html';
  const welcome_page = { enabled: true, entry_url, revision_id: 'r', ugc_origin: entry_url };
  // The list still names an opening page and the loaded world has none. Merging the two would keep
  // the old `welcome_page`, so the form comes up directly only if the page asks the loaded world
  // alone.
  await openForm({ welcome_page }, { title: 'Fog' });
  expect(screen.getByLabelText('Protagonist name (required)')).toBeTruthy();
});

test.each([
  [false, 1],
  [true, 0],
])('power locked: %s, fields for it: %i', async (lock_protagonist_power, count) => {
  // The two cases differ in nothing but the flag. The unlocked one shows that this world does
  // offer the field, so the 0 in the other comes from the lock.
  await openForm(
    {},
    {
      power_system_tiers: [{ name: 'Ember' }],
      player_customization: { lock_protagonist_power, show_advanced_by_default: true },
    },
  );
  // `queryAll` gives an empty list where `getAll` would throw, so one line can check for 1 and for
  // 0.
  expect(screen.queryAllByLabelText('Power level')).toHaveLength(count);
});
