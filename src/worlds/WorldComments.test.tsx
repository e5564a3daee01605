/*
 * Renders the comment section over a fake network and plays through likes, replies and a
 * signed-out visit. The open helper answers reads of the comments with one fixed thread and passes
 * every other request to the test's own react callback, so a test only says how its writes turn
 * out. Delays given with afterMs run on fake timers, which lets a test act while an answer is
 * still on its way.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { fakeNetwork, type FakeReaction, type SentRequest } from '../api/fakeNetwork';
import { WorldComments } from './WorldComments';

const COMMENTS = '/v2/adventure/worlds/w1/comments';

/**
 * Ada's comment comes first and Ben's reply second, and the tests pick buttons by that order:
 * Reply at index 0 answers Ada, at index 1 Ben.
 */
const thread = {
  comments: [
    {
      id: 'top',
      user: { nickname: 'Ada' },
      body: 'Lovely fog.',
      like_count: 3,
      reply_count: 1,
      replies: [{ id: 'r1', user: { nickname: 'Ben' }, body: 'So cold.' }],
    },
  ],
  next_cursor: null,
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(react: (request: SentRequest) => FakeReaction | undefined, signedIn = true) {
  const sent = fakeNetwork((request) => {
    if (request.method === 'GET' && request.path.startsWith(COMMENTS)) return { body: thread };
    return react(request);
  });
  const onRequireLogin = jest.fn();
  await render(<WorldComments worldId="w1" signedIn={signedIn} onRequireLogin={onRequireLogin} />);
  // The first page must be on screen before a test looks for buttons.
  await screen.findByText('Lovely fog.');
  // A function, so that it filters the requests sent up to the moment of the call.
  const writes = () => sent.filter(({ method }) => method !== 'GET');
  return {
    writes,
    onRequireLogin,
    user: userEvent.setup({ advanceTimers: jest.advanceTimersByTime }),
  };
}

const buttons = (name: RegExp | string) => screen.getAllByRole('button', { name });

test('a like shows at once, is sent once, and is taken back when it fails', async () => {
  const { writes, user } = await open(() => ({
    status: 500,
    body: { detail: 'No.' },
    afterMs: 900,
  }));
  await user.press(buttons(/^Like/)[0]!);
  // The label already reads 4, the loaded 3 plus 1, while the answer is still 900 ms away. This
  // second press must not send another request.
  await user.press(screen.getByRole('button', { name: 'Unlike (4)' }));
  expect(writes()).toHaveLength(1);
  // The failure puts back the count from before the press.
  await waitFor(() => expect(buttons('Like (3)')).toHaveLength(1));
});

test('a reply to a reply names it and hangs below the same comment', async () => {
  const reply = { id: 'r2', user: { nickname: 'Me' }, body: 'Bring a coat.' };
  const { writes, user } = await open(() => ({ body: reply }));
  await user.press(buttons('Reply')[1]!);
  await user.type(screen.getByPlaceholderText('Reply to @Ben…'), ' Bring a coat. ');
  await user.press(screen.getByRole('button', { name: 'Post' }));
  await screen.findByText('Bring a coat.');
  // The typed text had spaces around it and goes out trimmed. The parent is Ben's reply r1, not
  // the top comment it hangs on.
  expect(JSON.parse(String(writes()[0]?.body))).toEqual({ body: 'Bring a coat.', parent_id: 'r1' });
  expect(screen.getByPlaceholderText('Share your thoughts…')).toBeOnTheScreen();
});

test('a reply that was slow to go out leaves the next one alone', async () => {
  const reply = { id: 'r2', user: { nickname: 'Me' }, body: 'First.' };
  const { user } = await open(() => ({ body: reply, afterMs: 900 }));
  await user.press(buttons('Reply')[0]!);
  await user.type(screen.getByPlaceholderText('Reply to @Ada…'), 'First.');
  await user.press(screen.getByRole('button', { name: 'Post' }));
  // Moves the reply box from Ada to Ben before the first answer has arrived.
  await user.press(buttons('Reply')[1]!);
  await user.type(screen.getByPlaceholderText('Reply to @Ben…'), 'Second.');
  await screen.findByText('First.');
  // The late answer belongs to Ada's comment, so it must not close the box now open under Ben's.
  expect(screen.getByDisplayValue('Second.')).toBeOnTheScreen();
});

test('somebody who has not signed in is asked to, and keeps the text', async () => {
  // No write is expected, so the callback has no answer to give.
  const { writes, onRequireLogin, user } = await open(() => undefined, false);
  await user.press(buttons(/^Like/)[0]!);
  await user.type(screen.getByPlaceholderText('Sign in to comment'), 'Hello');
  await user.press(screen.getByRole('button', { name: 'Post' }));
  // Once for the like and once for the post.
  expect(onRequireLogin).toHaveBeenCalledTimes(2);
  expect(writes()).toHaveLength(0);
  expect(screen.getByDisplayValue('Hello')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Report' })).toBeNull();
});
