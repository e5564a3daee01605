/*
 * Lists an account's messages, marks them as read and pays out their Echo gifts. The routes for a
 * single message find it through messageIn and change the stored object directly. A claim goes
 * through the ledger, while sendMessage is how other code puts a message into the inbox.
 */
import { randomUUID } from 'node:crypto';

import type { UserMessage } from '../src/model/echoAccount';
import { now } from './clock';
import { move, roomForFree } from './ledger';
import { notFound, Refusal } from './refusal';
import { localeOf, signedIn, type LocalApp, type LocalContext } from './request';
import type { ServerState, StoredMessage } from './state';
import type { Store } from './store';

/** The inbox of an account: notices and Echo gifts. */
export function addMessages(app: LocalApp, store: Store): void {
  const { state } = store;

  const messageIn = (c: LocalContext): StoredMessage => {
    const { id } = signedIn(c);
    // Both the id and the account must match, so a message of another account is answered just
    // like one that doesn't exist.
    const message = state.messages.find(
      (candidate) => candidate.id === c.req.param('id') && candidate.account_id === id,
    );
    if (!message) throw notFound();
    return message;
  };

  app.get('/auth/messages', (c) => {
    const { id } = signedIn(c);
    const locale = localeOf(c);
    // filter makes a new array, so reverse leaves the stored order alone. sendMessage appends,
    // hence the latest message comes first. Without a gift both claimable and claimed are false.
    const messages = state.messages
      .filter((message) => message.account_id === id)
      .reverse()
      .map((message): UserMessage => ({
        message_id: message.id,
        title: message.title[locale],
        body: message.body[locale],
        read_at: message.read_at,
        claimable: message.gift?.claimed === false,
        claimed: message.gift?.claimed === true,
        kind: message.kind,
        payload: message.gift ? { amount: message.gift.amount } : {},
      }));
    return c.json({ messages });
  });

  app.post('/auth/messages/:id/read', (c) => {
    // Only the first reading sets the time; later calls keep it.
    messageIn(c).read_at ??= now(state).toISOString();
    return c.body(null, 204);
  });

  app.post('/auth/messages/:id/claim', (c) => {
    const { gift, account_id } = messageIn(c);
    if (!gift) throw new Refusal(400, '这条消息没有可领取的回响。', 'This message holds no Echo.');
    // This stands before the check for room, so repeating a claim succeeds quietly even when the
    // balance is at its cap.
    if (gift.claimed) return c.body(null, 204);
    // A gift is taken whole or not at all: with room for 15, a gift of 20 is refused and stays
    // claimable.
    if (roomForFree(state, account_id) < gift.amount) {
      throw new Refusal(
        409,
        '免费回响快到上限了，先用掉一些再领取。',
        'Your free Echo is close to its cap. Spend some first, then claim this gift.',
      );
    }
    // Nothing is awaited between the check of claimed and this line, so two requests can't both
    // pass it.
    gift.claimed = true;
    move(state, account_id, `echo_gift_received:${gift.from_public_id}`, { free: gift.amount });
    return c.body(null, 204);
  });
}

export function sendMessage(
  state: ServerState,
  accountId: string,
  message: Pick<StoredMessage, 'title' | 'body' | 'gift'>,
): void {
  // The kind follows from whether there is a gift, so callers don't pass one.
  state.messages.push({
    id: randomUUID(),
    account_id: accountId,
    kind: message.gift ? 'echo_gift' : 'notice',
    read_at: null,
    ...message,
  });
}
