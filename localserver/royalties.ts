/*
 * Shows a signed-in creator the royalties of their worlds and lets them claim what is pending into
 * their Echo balance. Each royalty row keeps paid and free Echo apart, once as pending and once as
 * claimed. A claim shifts amounts from pending to claimed and books the same amounts in the ledger
 * through `move`. Both routes answer with a summary worked out afresh from the rows, so no total
 * is stored that could drift from them.
 */
import type { BibleRoyalty, CreatorRoyaltySummary } from '../src/model/echoAccount';
import { trimmedText } from '../src/model/unknown';
import { move, roomForFree } from './ledger';
import { bodyOf, signedIn, type LocalApp } from './request';
import type { Royalty, ServerState } from './state';
import type { Store } from './store';

/** The creator's share of what players spent in a world. */
export function addRoyalties(app: LocalApp, store: Store): void {
  const { state } = store;

  app.get('/auth/creator-royalty', (c) => c.json(summary(state, signedIn(c).id)));

  app.post('/auth/creator-royalty/claim', async (c) => {
    const { id } = signedIn(c);
    const bibleId = trimmedText((await bodyOf(c)).bible_id);
    let claimed_paid = 0;
    let claimed_free = 0;
    for (const royalty of royaltiesOf(state, id)) {
      // A blank id sets no filter, so one request then goes through all of the creator's rows.
      if (bibleId !== '' && royalty.bible_id !== bibleId) continue;
      const paid = royalty.pending_paid;
      // What finds no room under the cap of free Echo stays open for a later claim.
      const free = Math.min(royalty.pending_free, roomForFree(state, id));
      // Rows with nothing to pay out now stay as they are and leave no empty movement in the
      // ledger.
      if (paid + free === 0) continue;
      // With 46 paid and 31 free pending and room for 10 free, the claim takes 46 and 10: 21 free
      // stay pending, and this row adds 56 to `claimed_now`.
      royalty.pending_paid -= paid;
      royalty.pending_free -= free;
      royalty.claimed_paid += paid;
      royalty.claimed_free += free;
      claimed_paid += paid;
      claimed_free += free;
      const source = { id: royalty.bible_id, title: titleOf(state, royalty.bible_id) };
      move(state, id, 'creator_royalty_claim', { paid, free }, source);
    }
    const claimed_now = claimed_paid + claimed_free;
    // The summary is made after the loop, so its pending amounts are what the claim left open.
    return c.json({ ...summary(state, id), claimed_paid, claimed_free, claimed_now });
  });
}

const royaltiesOf = (state: ServerState, accountId: string): Royalty[] =>
  state.royalties.filter((royalty) => royalty.account_id === accountId);

const titleOf = (state: ServerState, bibleId: string): string =>
  state.worlds.find(({ record }) => record.bible_id === bibleId)?.record.title ?? '';

function summary(state: ServerState, accountId: string): CreatorRoyaltySummary {
  const bibles = royaltiesOf(state, accountId).map((royalty): BibleRoyalty => ({
    bible_id: royalty.bible_id,
    title: titleOf(state, royalty.bible_id),
    pending_amount: royalty.pending_paid + royalty.pending_free,
    pending_paid_amount: royalty.pending_paid,
    pending_free_amount: royalty.pending_free,
    claimed_amount: royalty.claimed_paid + royalty.claimed_free,
    claimed_paid_amount: royalty.claimed_paid,
    claimed_free_amount: royalty.claimed_free,
  }));
  const total = (key: 'pending_amount' | 'pending_paid_amount' | 'pending_free_amount') =>
    bibles.reduce((sum, bible) => sum + bible[key], 0);
  return {
    enabled: true,
    claimable: total('pending_amount') > 0,
    rate_percent: 20,
    total_pending: total('pending_amount'),
    total_pending_paid: total('pending_paid_amount'),
    total_pending_free: total('pending_free_amount'),
    bibles,
  };
}
