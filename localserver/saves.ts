/*
 * Lists, creates, copies, renames and rolls back the saves of the signed-in player, and hands out
 * their pages and log. Routes that name a save go through `openSave`, which ties the save to its
 * owner and returns the stored object itself, so changes to it are changes to the server's state.
 * Starting, copying and rolling back also stamp `updated_at`, by which the list is sorted. Whole
 * saves leave through `sentSave`, which lightens their earlier pages.
 */
import { randomUUID } from 'node:crypto';

import type { AdventureTurn, SessionListItem } from '../src/model/adventureSession';
import { COST_ADV_SAVE_COPY } from '../src/model/echoCosts';
import type { NewSessionRequest } from '../src/model/newSessionRequest';
import { trimmedText } from '../src/model/unknown';
import { now } from './clock';
import { spend } from './ledger';
import { newSave } from './newSave';
import { notFound, Refusal } from './refusal';
import { bodyOf, countIn, signedIn, textFor, type LocalApp, type LocalContext } from './request';
import { sentSave, withPageCounts } from './saveRecord';
import type { ServerState, StoredSave } from './state';
import type { Store } from './store';
import { dropTurnsAfter } from './turnTasks';
import { openWorld } from './worlds';

/** The player's saves: the list, new ones, copies, and their pages. */
export function addSaves(app: LocalApp, store: Store): void {
  const { state } = store;
  const save = '/v2/adventure/sessions/:save';
  const time = () => now(state).toISOString();

  app.get('/v2/adventure/my-sessions', (c) => {
    const { id } = signedIn(c);
    // Only the exact text "false" leaves the covers out; without the parameter they are sent.
    const withMedia = c.req.query('include_media') !== 'false';
    const offset = countIn(c, 'offset', 0);
    const found = savesOf(state, id).slice(offset, offset + countIn(c, 'limit', 50));
    return c.json({ sessions: found.map(({ record }) => listItem(record, withMedia)) });
  });

  app.post('/v2/adventure/sessions', async (c) => {
    const { id: owner } = signedIn(c);
    const request: Partial<NewSessionRequest> = await bodyOf(c);
    const world = openWorld(state, c, request.world_id);
    const record = newSave(`s_${randomUUID()}`, world, request);
    state.saves.push({ owner, record: { ...record, updated_at: time() } });
    world.record.play_count = (world.record.play_count ?? 0) + 1;
    return c.json({ session_id: record.session_id });
  });

  app.get(save, (c) => c.json(sentSave(openSave(state, c).record)));

  app.patch(`${save}/name`, async (c) => {
    const { record } = openSave(state, c);
    const name = trimmedText((await bodyOf(c)).name);
    if (name === '') throw new Refusal(400, '名称不能为空。', 'A save needs a name.');
    record.save_name = name;
    return c.json({ name, title: record.title });
  });

  app.post(`${save}/copy`, (c) => {
    const original = openSave(state, c);
    const { title, save_name, world_id, world_title } = original.record;
    const source = { id: world_id, title: world_title };
    // The price is taken before anything is copied, so a refusal thrown here leaves no copy
    // behind.
    spend(state, original.owner, 'adv_save_copy', COST_ADV_SAVE_COPY, source);

    const text = textFor(c);
    const session_id = `s_${randomUUID()}`;
    const name = `${save_name ?? title} ${text('（副本）', '(copy)')}`;
    // A deep copy takes the pages and the kept states along, so playing on in one save does not
    // change the other. The owner stays the same.
    const copy = structuredClone(original);
    // The new `session_id` is what `openSave` looks for; with the old one the copy could not be
    // told from the original. A task still pending stays with the original alone.
    Object.assign(copy.record, {
      id: session_id,
      session_id,
      save_name: name,
      updated_at: time(),
      pending_task: null,
    });
    state.saves.push(copy);
    return c.json({ session_id, save_name: name, title });
  });

  app.post(`${save}/rollback`, async (c) => {
    const stored = openSave(state, c);
    const page = Number((await bodyOf(c)).page);
    // Pages count from 0: rolling back to page 2 keeps pages 0, 1 and 2.
    const turns = (stored.record.turns ?? []).slice(0, page + 1);
    const last = turns[page];
    // A number beyond the end, a negative one, a fraction or NaN finds no page here, before any
    // turn is dropped.
    if (!last) throw new Refusal(400, '没有这一页。', 'There is no such page.');
    dropTurnsAfter(state, stored, page);
    // With its answer still there the page could not be answered again.
    turns[page] = { ...last, user_input: null, input_type: null };
    // The state kept for this page goes in first, then the shortened turns and the new time. If no
    // state was kept, the spread of undefined changes nothing.
    Object.assign(stored.record, stored.states?.[page], { turns, updated_at: time() });
    return c.json(sentSave(stored.record));
  });

  app.get(`${save}/turns/:page`, (c) => c.json(openPage(state, c)));

  app.get(`${save}/log`, (c) => {
    const newestFirst = (openSave(state, c).record.turns ?? [])
      .flatMap(({ log_entry }) => log_entry ?? [])
      .reverse();
    const offset = countIn(c, 'offset', 0);
    const end = offset + countIn(c, 'limit', 20);
    // Of 25 entries, offset 0 and limit 20 give the newest 20 with `has_more` true; offset 20
    // gives the other 5 with false.
    return c.json({ entries: newestFirst.slice(offset, end), has_more: end < newestFirst.length });
  });
}

/** Newest first. */
export const savesOf = (state: ServerState, accountId: string): StoredSave[] =>
  state.saves
    .filter(({ owner }) => owner === accountId)
    .sort((a, b) => (b.record.updated_at ?? '').localeCompare(a.record.updated_at ?? ''));

/** The save that a path names, when it is the caller's own. */
export function openSave(state: ServerState, c: LocalContext): StoredSave {
  const { id } = signedIn(c);
  const save = state.saves.find(
    ({ owner, record }) => owner === id && record.session_id === c.req.param('save'),
  );
  // A save of someone else gets the same answer as one that does not exist.
  if (!save) throw notFound();
  return save;
}

/** The page that a path names. */
export function openPage(state: ServerState, c: LocalContext): AdventureTurn {
  // Text that is no number becomes NaN, which finds no page and ends in the same refusal.
  const page = openSave(state, c).record.turns?.[Number(c.req.param('page'))];
  if (!page) throw notFound();
  return page;
}

function listItem(record: StoredSave['record'], withMedia: boolean): SessionListItem {
  // The counts are worked out from the turns, since the record does not need to hold them.
  const { turn_count, current_page } = withPageCounts(record);
  const { session_id, world_id, title, world_title, save_name, updated_at } = record;
  const { cover_image_url, cover_thumbnail_url } = record;
  return {
    session_id,
    id: session_id,
    world_id,
    title,
    world_title,
    save_name,
    turn_count,
    current_page,
    updated_at,
    ...(withMedia && { cover_image_url, cover_thumbnail_url }),
  };
}
