/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { adventureTurnProse } from '../src/model/adventureProse';
import { ask, hear, signIn } from './askServer';
import type { FaultRule } from './faultRules';
import { startLocalServer, type LocalServer } from './server';
import type { TurnEvent } from './state';

/**
 * Jest numbers its parallel workers, so worker 1 gets 22010 and worker 2 gets 22020, and their
 * servers do not meet on one port.
 */
const port = 22_000 + Number(process.env.JEST_WORKER_ID ?? 0) * 10;
const SAVE = '/v2/adventure/sessions/s_ferry_en';
const STREAM = `${SAVE}/next/stream`;
const CHOICE = { user_input: 'Tell Seventeen what you heard', input_type: 'choice', after_seq: 0 };

let server: LocalServer;
let token: string;
let folder: string;

// A new folder for each test means a new state file, so no test sees the pages or the balance that
// another left behind.
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'sorbix-test-'));
  server = await startLocalServer({ port, quiet: true, stateFile: join(folder, 'state.json') });
  token = await signIn(server);
});

afterEach(async () => {
  // The server stops first, so that the folder is not taken from under its state file.
  await server.stop();
  rmSync(folder, { recursive: true });
});

/**
 * Staged faults apply to both stream routes, for the next page and for the rewrite, because both
 * paths end in `/stream`.
 */
const stage = (...faults: Omit<FaultRule, 'path'>[]) =>
  ask(`${server.origin}/__local/faults`, {
    method: 'PUT',
    body: faults.map((fault) => ({ path: '*/stream', ...fault })),
  });

const play = (body: object, host = server.origin, path = STREAM) =>
  hear(host + path, { body, token });

const balance = async (): Promise<number> =>
  (await ask(`${server.origin}/auth/me`, { token })).answer.total_spendable;

const readSave = async () => (await ask(server.origin + SAVE, { token })).answer;

// One page is heard over six connections. The first four stop at a chunk, each in its own way; the
// fifth passes every chunk, since no `seq` reaches 9999, and is cut in place of the `done` event.
// The sixth has no fault left and brings the end. `gap: 0` matters on the first rule alone,
// because a task takes its pace when it begins.
test('a page is heard whole across both hosts, however the connection ends', async () => {
  await stage(
    { gap: 0, at: 5, then: 'cut', times: 1 },
    { at: 20, then: 'cut-inside-character', times: 1 },
    { at: 40, then: 'cut-between-line-feeds', repeat: 5, times: 1 },
    { at: 60, then: 'close', repeat: 5, times: 1 },
    { at: 9999, then: 'cut', times: 1 },
  );
  let text = '';
  let heard = 0;
  let task_id: string | undefined;
  let last: TurnEvent | undefined;
  const endings: boolean[] = [];
  while (last?.type !== 'done') {
    const host = server.hosts[endings.length % 2];
    const { events, isBroken } = await play({ ...CHOICE, task_id, after_seq: heard }, host);
    for (const { type, seq = 0, text: piece = '' } of events) {
      // With `repeat: 5` the server starts five events early, so chunks already heard come again
      // and must not be added twice.
      if (type !== 'chunk' || seq <= heard) continue;
      // Numbers that follow without a gap prove that no piece was lost at a break.
      expect(seq).toBe(heard + 1);
      text += piece;
      heard = seq;
    }
    // A connection may bring nothing; then the last event known still supplies the task id to go
    // on with.
    last = events.at(-1) ?? last;
    task_id = last?.task_id;
    endings.push(isBroken);
  }
  // Only `close` and the full end count as unbroken: the fourth and the sixth.
  expect(endings).toEqual([true, true, true, false, true, false]);
  expect(text).toBe(adventureTurnProse(last.turn!));
  expect((await readSave()).turns.at(-1)).toEqual(last.turn);
  // Its end has gone out whole: the task is done with.
  expect((await play({ ...CHOICE, task_id })).status).toBe(404);
});

test('a page goes on without a listener and through a restart', async () => {
  // Some 120 pieces at 8 ms each take about a second, long enough for the checks below to find the
  // page still being written.
  await stage({ gap: 8 });
  const { headers, events } = await hear(
    server.origin + STREAM,
    { body: CHOICE, token },
    () => true,
  );
  // Compared as a whole, so a charset added to the type fails here.
  expect(headers['content-type']).toBe('text/event-stream');
  const { task_id } = events[0]!;
  expect((await readSave()).pending_task).toMatchObject({ task_id, chapter_num: 5 });
  // Without a `task_id`, new input during a running page is refused, while the empty input further
  // down joins that page.
  const impatient = await play({ ...CHOICE, user_input: 'Something else' });
  expect(impatient.status).toBe(409);

  await server.stop();
  // The same state file is opened again; the running task, its events and its start time come from
  // there.
  server = await startLocalServer({ port, quiet: true, stateFile: join(folder, 'state.json') });
  const joined = await play({ user_input: '', input_type: 'custom', after_seq: 0 });
  expect(joined.events[0]).toMatchObject({ type: 'state_updating', task_id });
  expect(joined.events.at(-1)).toMatchObject({ type: 'done', turn: { turn_index: 5 } });
  expect(await readSave()).toMatchObject({ turn_count: 6, pending_task: null });
});

test('Echo is held while a page is written, and comes back when none does', async () => {
  const before = await balance();
  // The first rule ends a page with an error after three chunks, once. The second has no `times`
  // and slows the pages after it, so that the rollback finds one still running.
  await stage({ gap: 0, at: 3, then: 'error', body: 'quota', times: 1 }, { gap: 20 });
  const failed = await play(CHOICE);
  expect(failed.events.at(-1)).toMatchObject({ type: 'error', message: 'quota' });
  expect(await balance()).toBe(before);

  await hear(server.origin + STREAM, { body: CHOICE, token }, () => true);
  // The price is taken when the page begins, not when it ends, and the rollback below gives it
  // back.
  expect(await balance()).toBe(before - 5);
  await ask(`${server.origin}${SAVE}/rollback`, { method: 'POST', token, body: { page: 4 } });
  expect(await balance()).toBe(before);
  expect(await readSave()).toMatchObject({ turn_count: 5, pending_task: null });

  await stage({ gap: 0 });
  await play({ ...CHOICE, byok: { protocol: 'openai', model: 'own' } });
  expect(await balance()).toBe(before);
  // One less than the 5 that a page costs.
  await ask(`${server.origin}/__local/state`, { method: 'POST', body: { balance: 4 } });
  expect((await play({ user_input: 'Wait', input_type: 'custom', after_seq: 0 })).status).toBe(402);
});

// Page 5 is written, written anew and taken back. A rewrite starts from the state kept before the
// page, so the bond ends at +6 and not at +12.
test('a rollback restores the state of its page, and a rewrite plays the turn only once', async () => {
  await stage({ gap: 0 });
  const start = await readSave();
  const { events } = await play(CHOICE);
  const written = events.at(-1)!;
  const bond = (save: typeof start) => save.player_ui.characters.Seventeen.bond_level;
  expect(bond(await readSave())).toBe(bond(start) + 6);

  const rewrite = { user_input: '', input_type: 'rewrite', after_seq: 0 };
  const again = await play(rewrite, server.origin, `${SAVE}/rewrite-latest/stream`);
  expect(again.events.at(-1)?.turn).toMatchObject({ turn_index: 5, title: written.turn?.title });
  expect(again.events.at(-1)?.turn?.segment).not.toBe(written.turn?.segment);
  expect(bond(await readSave())).toBe(bond(start) + 6);
  // The rewrite has replaced this task's page, which makes the task stale: 409, where an unknown
  // one would give 404.
  expect((await play({ ...CHOICE, task_id: written.task_id })).status).toBe(409);

  await ask(`${server.origin}${SAVE}/rollback`, { method: 'POST', token, body: { page: 4 } });
  const { updated_at, ...restored } = await readSave();
  // `toEqual` takes an undefined field for a missing one, so everything but the time of the change
  // must match.
  expect(restored).toEqual({ ...start, updated_at: undefined });
  await ask(`${server.origin}${SAVE}/rollback`, { method: 'POST', token, body: { page: 0 } });
  expect((await readSave()).player_ui.inventory).toEqual([
    expect.objectContaining({ id: 'brass_lantern' }),
  ]);
});
