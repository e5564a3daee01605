import { act, renderHook } from '@testing-library/react-native';

import { fakeNetwork, type FakeReaction } from '../api/fakeNetwork';
import type { StreamEvent } from '../api/turnFrames';
import { normalizeAccountUser, type AccountUser } from '../model/accountUser';
import type { AdventureSession } from '../model/adventureSession';
import { DEFAULT_READING_DISPLAY, type ReadingDisplay } from '../model/readingDisplay';
import { useAdventurePlay, type AdventurePlay } from './useAdventurePlay';

/** For tests: a save that is open for play, and the server on which it lies. */

const mockAlerts: { texts: string[]; answer: (button: string) => void }[] = [];
jest.mock('../ui/showAlert', () => ({
  showAlert: (...texts: string[]) =>
    new Promise<string>((answer) => mockAlerts.push({ texts: texts.slice(0, 2), answer })),
}));

/** What the player was told since the test began: title and message. */
export const alertTexts = () => mockAlerts.map(({ texts }) => texts);

/** Presses a button of the last alert, named by its id. */
export async function pressInAlert(button: string): Promise<void> {
  mockAlerts.at(-1)?.answer(button);
  await wait();
}

beforeEach(() => {
  mockAlerts.length = 0;
});

/** Two pages, the second one open for an answer. */
export const exampleSave = (changes: AdventureSession = {}): AdventureSession => ({
  title: 'The Night Ferry',
  platform_model_cost: 5,
  preferred_image_model_id: 'none',
  turn_count: 2,
  current_page: 1,
  pending_task: null,
  player_ui: { inventory: [{ id: 'lantern', name: 'Lantern' }] },
  turns: [
    {
      turn_index: 0,
      segment: 'The lantern is warm.',
      choices: ['Take it', 'Leave it'],
      user_input: 'Take it',
      input_type: 'choice',
    },
    { turn_index: 1, segment: 'Someone knocks.', choices: ['Open', 'Wait'], user_input: null },
  ],
  ...changes,
});

export const exampleUser = (total_spendable = 100): AccountUser =>
  normalizeAccountUser({ user_id: 'anna', total_spendable });

export const wait = (ms = 0): Promise<void> => act(() => jest.advanceTimersByTimeAsync(ms));

const SAVE_PATH = '/v2/adventure/sessions/s1';

/**
 * Puts a server in the network's place. `answers` holds its reactions by the path below the save
 * ("" is the save itself); a test changes them as it goes.
 */
export function fakeStoryServer() {
  // Streams keep the first `queueMicrotask` they see: a fake one stands still after its test.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  const answers: Record<string, FakeReaction> = { '': { body: exampleSave() } };
  let writePage = (): FakeReaction => ({ status: 402 });

  const sent = fakeNetwork(({ path }) => {
    if (path.endsWith('/stream')) return writePage();
    return path.startsWith(SAVE_PATH) ? answers[path.slice(SAVE_PATH.length)] : undefined;
  });
  const turns = () => sent.filter(({ path }) => path.endsWith('/stream'));

  /** The next page comes as the test writes it. */
  function stagePage() {
    const encoder = new TextEncoder();
    let out: ReadableStreamDefaultController<Uint8Array> | undefined;
    writePage = () => ({
      body: new ReadableStream<Uint8Array>({
        start(controller) {
          out = controller;
        },
      }),
    });
    return {
      async send(...events: StreamEvent[]) {
        const frames = events.map(
          (event) => `data: ${JSON.stringify({ task_id: 't7', ...event })}\n\n`,
        );
        out?.enqueue(encoder.encode(frames.join('')));
        await wait();
        await wait(60);
      },
      async cut() {
        out?.error(new Error('connection reset'));
        await wait();
      },
    };
  }

  return {
    answers,
    sent,
    stagePage,
    turnPaths: () => turns().map(({ path }) => path.slice(SAVE_PATH.length)),
    turnBodies: () => turns().map(({ body }) => JSON.parse(String(body))),
  };
}

export async function openStory(user = exampleUser(), display: Partial<ReadingDisplay> = {}) {
  const target = { kind: 'adventure', sessionId: 's1' } as const;
  const readingPrefs = { ...DEFAULT_READING_DISPLAY, ...display };
  const { result, rerender, unmount } = renderHook(
    (account: AccountUser) => useAdventurePlay(target, account, readingPrefs),
    { initialProps: user },
  );
  await wait();

  return {
    play: () => result.current,
    /** What the player sees and has. */
    seen() {
      const { page, story, turn, draft } = result.current;
      return {
        page: story.save?.current_page,
        body: turn.streaming ? turn.pageText.read() : page.view?.body,
        choices: page.view?.choices,
        items: story.save?.player_ui?.inventory?.length,
        typed: draft.read(),
      };
    },
    /** Does something as the player, and lets the server answer. */
    async perform(action: (play: AdventurePlay) => unknown) {
      await act(async () => void action(result.current));
      await wait();
    },
    /** The player comes back to the app. */
    async comeBack(account = exampleUser()) {
      rerender(account);
      await wait();
    },
    leave: unmount,
  };
}
