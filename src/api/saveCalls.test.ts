/*
 * Runs save and messaging calls on a fake network. It checks that made-up ids are encoded, that
 * the forum is found in either shape of answer, and that a useless answer is refused or comes back
 * empty, depending on the call.
 */
import { fakeNetwork } from './fakeNetwork';
import {
  adventureRemoveCommunicationGroupMember,
  adventureSendCommunicationMessage,
} from './messagingCalls';
import {
  adventureAcceptQuest,
  adventureAddForumReply,
  adventureCreateSession,
  adventureGetSession,
  adventureListMySessions,
  adventurePatchEntities,
} from './saveCalls';

const SAVE = '/v2/adventure/sessions/s1';

test('ids that the story makes up are encoded in the path', async () => {
  // Accepting a quest unwraps `player_ui` and fails without it, so the fake answer has to carry
  // one.
  const sent = fakeNetwork(() => ({ body: { player_ui: {} } }));
  await adventureAcceptQuest('s1', 'find the key/2');
  await adventureRemoveCommunicationGroupMember('s1', 'g/1', '李 雷');
  expect(sent.map(({ path }) => path)).toEqual([
    `${SAVE}/quests/find%20the%20key%2F2/accept`,
    `${SAVE}/communication/groups/g%2F1/members/%E6%9D%8E%20%E9%9B%B7`,
  ]);
});

test('the forum comes back whether the answer is the forum or holds it', async () => {
  const forum = { posts: [{ id: 'p1' }], unread_count: 0 };
  // The bare forum takes the fallback in `changeForum`, the wrapped one the `forum_state` branch.
  for (const body of [forum, { forum_state: forum }]) {
    fakeNetwork(() => ({ body }));
    expect(await adventureAddForumReply('s1', 'p1', 'Me too')).toEqual(forum);
  }
});

test('an empty answer never takes the place of a save, a state or a new id', async () => {
  const message = { text: 'Hi', client_event_id: 'e1', page_index: 3 };
  // Neither a missing body nor a web page is a record, even though the request itself succeeded.
  for (const body of [undefined, '<html>Sign in to the hotel network</html>']) {
    fakeNetwork(() => ({ body }));
    await expect(adventureGetSession('s1')).rejects.toThrow();
    await expect(adventureSendCommunicationMessage('s1', message)).rejects.toThrow();
    await expect(adventureCreateSession({} as never)).rejects.toThrow();
    expect(await adventureListMySessions()).toEqual([]);
    // Laying an empty record over a save changes nothing, so this call may resolve where the ones
    // above must throw.
    expect(await adventurePatchEntities('s1', [])).toEqual({});
  }
});
