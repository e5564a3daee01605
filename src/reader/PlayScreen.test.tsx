/*
 * Plays whole scenes on `PlayScreen` against a fake story server and checks what the player sees
 * and what is sent. `openSave` puts a save on the server and renders the screen, `press` works its
 * buttons, and `stagePage` with `page.send` feeds a turn in piece by piece. The server and the
 * simulated user are made anew before each test, so nothing sent in one test shows up in another.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setRuntimeAppLocale } from '../locale/text';
import type { AdventureSession } from '../model/adventureSession';
import { DEFAULT_READING_DISPLAY } from '../model/readingDisplay';
import { exampleSave, exampleUser, fakeStoryServer, wait } from './fakeStory';
import { PlayScreen } from './PlayScreen';

let server: ReturnType<typeof fakeStoryServer>;
let user: ReturnType<typeof userEvent.setup>;
beforeEach(() => {
  // The tests look for English texts, so the language has to be set before anything renders.
  setRuntimeAppLocale('en');
  server = fakeStoryServer();
  // `userEvent` pauses between its steps; with Jest's clock handed to it, those pauses pass under
  // fake timers instead of hanging.
  user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
});

/**
 * The safe area provider would otherwise wait for measurements from the device and render no
 * children in a test.
 */
const edge = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

async function openSave(changes: AdventureSession = {}) {
  // The answer must be in place before rendering, because the screen asks for its save as soon as
  // it mounts.
  server.answers[''] = { body: exampleSave(changes) };
  await render(
    <SafeAreaProvider initialMetrics={edge}>
      <PlayScreen
        target={{ kind: 'adventure', sessionId: 's1' }}
        user={exampleUser()}
        readingPrefs={DEFAULT_READING_DISPLAY}
        onBack={() => undefined}
      />
    </SafeAreaProvider>,
  );
  await wait();
}

const press = async (name: string | RegExp) => {
  await user.press(screen.getByRole('button', { name }));
  await wait();
};

/**
 * One telling text for each part of the page. `queryByText` throws when several elements match, so
 * a text must fit at most one element on the screen.
 */
const PARTS = {
  text: /knocks|warm/,
  changes: /This turn|Changes this round/,
  past: 'Your choice',
  choices: 'Choose your action',
  hint: 'It may be him.',
  resume: 'Resume',
  rewrite: '↻ Rewrite this chapter',
  skip: 'Skip time',
  bar: 'Go',
};
/**
 * Names the parts in the order of `PARTS`, not in the order on the screen; the expected strings in
 * the table below have to follow it.
 */
const shownParts = () =>
  Object.entries(PARTS).flatMap(([part, text]) => (screen.queryByText(text) ? [part] : []));

const [first, second] = exampleSave().turns!;
const log_entry = { stat_changes: ['Nerve +1'] };

// Each row gives a page, the changes to the example save and the parts that must show. The
// comparison is exact, so a part that appears without being listed fails the test too.
test.each<[string, AdventureSession, string]>([
  ['the newest page', {}, 'text choices rewrite skip bar'],
  ['an answered page', { current_page: 0 }, 'text past'],
  [
    'a page with hints and changes',
    {
      branch_prediction_enabled: true,
      turns: [first!, { ...second, choice_hints: ['It may be him.'], log_entry }],
    },
    'text changes choices hint rewrite skip bar',
  ],
  [
    'a first page that cannot be rewritten',
    { turns: [{ ...second, turn_index: 0 }], latest_rewrite_unavailable_reason: 'imported' },
    'text choices skip bar',
  ],
  [
    'a page of a world without choices and typing',
    { player_config: { layout: [{ type: 'narrative' }, { type: 'header-chrome' }] } },
    'text rewrite skip',
  ],
])('%s shows what it allows', async (_page, save, parts) => {
  await openSave(save);
  expect(shownParts().join(' ')).toBe(parts);
});

test('only a real action can be sent, and it is sent as it was typed', async () => {
  await openSave();
  // Staged before anything is sent, so that the later turn is answered by chunks the test
  // controls.
  const page = server.stagePage();
  const field = screen.getByLabelText('Or type a custom action…');
  await user.type(field, '  ');
  await press('Go');
  // Two spaces are no action: pressing Go has sent nothing so far.
  expect(server.turnBodies()).toEqual([]);

  await user.type(field, 'I hide');
  await press('Go');
  expect(server.turnBodies()).toMatchObject([{ user_input: '  I hide', input_type: 'custom' }]);
  await page.send({ type: 'chunk', seq: 1, text: 'Dust.\n\nDark' });
  expect(screen.getByText('Writing…')).toBeVisible();
  expect(screen.getByText('Dust.')).toBeVisible();
  // The action bar is gone while the page is being written, and its button with it.
  expect(screen.queryByText('Go')).toBeNull();
});

test('a page number outside the story is refused with the numbers that there are', async () => {
  await openSave();
  await press('Jump to page 2/2');
  const field = screen.getByDisplayValue('2');
  const jumpTo = async (number: string) => {
    await user.clear(field);
    await user.type(field, number, { submitEditing: true });
  };
  // Below the range, not whole, above the two pages there are, and no number at all. The dialog
  // stays open after each, which is why the same field can be used throughout.
  for (const wrong of ['0', '1.5', '3', ' ']) {
    await jumpTo(wrong);
    expect(screen.getByText('Enter a whole number from 1 to 2.')).toBeVisible();
  }
  // A space around the number does no harm. Page 1 is index 0, the answered page, so the past
  // choice appears.
  await jumpTo(' 1');
  expect(shownParts()).toContain('past');
});

test('what a turn has reached is celebrated one by one; only an ending offers to leave', async () => {
  // Just `m1` is configured, as an ending with a title; `m2` is unknown to the save.
  const items = [{ id: 'm1', title: 'First crossing', is_ending: true }];
  await openSave({ player_config: { milestones_system: { items } } });
  const page = server.stagePage();
  await press('Open');
  // The first entry takes title and ending from the configuration, and `m2` has nothing but its id
  // to show. The last brings an empty title and `is_ending: false` of its own, which win over the
  // configured values, so it appears as plain `m1`.
  const newly_completed = [{ id: 'm1' }, { id: 'm2' }, { id: 'm1', title: '', is_ending: false }];
  await page.send({
    type: 'done',
    turn: { segment: 'Dust.' },
    milestone_state: { newly_completed },
  });

  const seen = [];
  // The label of the button to press in each round also shows the kind: an ending says "Keep
  // playing", the others "Continue".
  for (const button of ['Keep playing', 'Continue', 'Continue']) {
    const texts = ['First crossing', 'm1', 'm2', 'Exit game', /more milestone/];
    // Collects the texts present before the press takes the celebration away. Absent ones add
    // nothing, so each round leaves a short list in the order of `texts`.
    seen.push(texts.flatMap((text) => screen.queryByText(text)?.props.children ?? []));
    await press(button);
  }
  // The counter names those still waiting behind the one shown: 2, then 1, and no line at all for
  // the last.
  expect(seen).toEqual([
    ['First crossing', 'Exit game', '2 more milestones to confirm'],
    ['m2', '1 more milestone to confirm'],
    ['m1'],
  ]);
});
