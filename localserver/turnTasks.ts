import { randomUUID } from 'node:crypto';

import type { AppLocale } from '../src/locale/text';
import { adventureTurnProse } from '../src/model/adventureProse';
import type { AdventureTurn } from '../src/model/adventureSession';
import { COST_ADV_TURN } from '../src/model/echoCosts';
import { textOf } from '../src/model/unknown';
import { withoutMissing } from '../src/model/withoutMissing';
import { now } from './clock';
import type { FaultRule } from './faultRules';
import { refund, spend } from './ledger';
import { modelById } from './models';
import { addPage } from './saveRecord';
import type { ServerState, StoredSave, StoredWorld, TurnEvent, TurnTask } from './state';
import type { Store } from './store';
import { slicesOf } from './storyteller/game';
import { tellTurn, type TurnResult } from './storyteller/tellTurn';
import { storyOf } from './stories/library';

/**
 * A page is written by a task that needs nobody's attention. All that it will say is settled when it
 * begins, and the clock tells how far it has come: so it goes on without a listener and through a
 * restart, and whoever looks next finds the finished page in its place.
 */

export interface Turn {
  user_input: string;
  input_type: string;
  rewrites: boolean;
  locale: AppLocale;
  /** The player's own model writes it, at the player's own cost. */
  ownModel: boolean;
}

const LEAD_MS = 700;
const GAP_MS = 40;
/** Pieces of a page: it takes some five seconds in either language. */
const CHUNKS = 120;

/** Holds the Echo and settles the whole page; the clock does the rest. */
export function beginTurn(
  { state }: Store,
  save: StoredSave,
  turn: Turn,
  fault: Partial<FaultRule> = {},
): TurnTask {
  const { record } = save;
  const { user_input, input_type, rewrites } = turn;
  const pages = record.turns ?? [];
  const page = rewrites ? pages.length - 1 : pages.length;
  const before = pages[page - 1];

  const id = randomUUID();
  const world = worldOf(state, save);
  const locale = world?.locale ?? turn.locale;
  // What the player did since the last page counts too, also when this one is written anew.
  if (!rewrites) save.states = { ...save.states, [page - 1]: slicesOf(record) };
  const told = tellTurn({
    save: { ...record, ...(rewrites && save.states?.[page - 1]), turns: pages.slice(0, page) },
    input: rewrites ? (before?.user_input ?? '') : user_input,
    story: storyOf(record, world?.record, locale),
    locale,
    seed: id,
    replaced: rewrites ? record : undefined,
  });
  const payment = turn.ownModel ? undefined : pay(state, save);
  const answered = before && !rewrites ? { ...before, user_input, input_type } : undefined;
  const task: TurnTask = {
    id,
    session_id: record.session_id,
    page,
    rewrites,
    user_input,
    input_type,
    status: 'running',
    begun_at: Date.now(),
    lead: fault.gap ?? LEAD_MS,
    gap: fault.gap ?? GAP_MS,
    events: eventsOf(id, told, answered, fault),
    payment,
  };

  for (const earlier of tasksOf(state, save)) earlier.events = [];
  state.turn_tasks.push(task);
  save.own_model = turn.ownModel;
  record.pending_task = {
    task_id: id,
    chapter_num: page,
    status: 'running',
    rewrite_latest: rewrites,
  };
  return task;
}

function pay(state: ServerState, { owner, record }: StoredSave): string {
  const { platform_model_id, platform_model_cost, world_id, world_title } = record;
  const cost =
    platform_model_cost ??
    (platform_model_id ? modelById(platform_model_id).cost_credits : COST_ADV_TURN);
  return spend(state, owner, 'adv_turn', cost, { id: world_id, title: world_title }).id;
}

/** Every event of a task, from the first to the last. */
function eventsOf(
  task_id: string,
  { turn, slices, reached }: TurnResult,
  answered: AdventureTurn | undefined,
  { at = 0, then, from = at + 1, chunks, body }: Partial<FaultRule>,
): TurnEvent[] {
  const prose = adventureTurnProse(turn);
  const pieces = chunks
    ? piecesOf(prose.repeat(chunks).slice(0, chunks * 4), chunks)
    : piecesOf(prose, CHUNKS);
  const chunk = (piece: string, seq: number): TurnEvent => ({
    type: 'chunk',
    task_id,
    seq,
    text: piece,
  });
  const told = pieces.map((piece, index) => chunk(piece, index + 1));
  if (then === 'error') {
    const message = textOf(body) || 'quota';
    return [
      { type: 'state_updating', task_id },
      ...told.slice(0, at),
      { type: 'error', task_id, message },
    ];
  }
  return [
    { type: 'state_updating', task_id },
    { type: 'state_done', task_id, ...slices },
    ...(then === 'reset'
      ? [
          ...told.slice(0, at),
          { type: 'stream_reset', task_id, seq: from } as const,
          ...pieces.map((piece, index) => chunk(piece, from + index + 1)),
        ]
      : told),
    {
      type: 'done',
      task_id,
      turn,
      choice_turn: answered,
      current_page: turn.turn_index,
      turn_count: turn.turn_index! + 1,
      ...slices,
      ...(reached.length > 0 && {
        milestone_state: { ...slices.milestone_state, newly_completed: reached },
      }),
    },
  ];
}

/** Cuts a text into so many pieces, none of them inside a character. */
function piecesOf(text: string, count: number): string[] {
  const characters = Array.from(text);
  const size = Math.max(2, Math.ceil(characters.length / count));
  return Array.from({ length: Math.ceil(characters.length / size) }, (_, index) =>
    characters.slice(index * size, (index + 1) * size).join(''),
  );
}

/** When an event of a task may go out. */
export const dueAt = ({ begun_at, lead, gap }: TurnTask, index: number): number =>
  index === 0 ? begun_at : begun_at + lead + (index - 1) * gap;

/** Puts the pages of tasks that have come to their end into the saves. Call it before you look. */
export function finishDueTurns(store: Store): void {
  const due = store.state.turn_tasks.filter(
    (task) => task.status === 'running' && Date.now() >= dueAt(task, task.events.length - 1),
  );
  for (const task of due) finish(store.state, task);
  if (due.length > 0) store.changed();
}

function finish(state: ServerState, task: TurnTask): void {
  const save = state.saves.find(({ record }) => record.session_id === task.session_id);
  const last = task.events.at(-1);
  if (!save || last?.type !== 'done' || !last.turn) return fail(state, task, 'failed');
  const slices = withoutMissing(slicesOf(last));
  // Only the event tells what is new.
  delete slices.milestone_state?.newly_completed;
  addPage(save, last.turn, slices, last.choice_turn);
  save.record.pending_task = null;
  save.record.updated_at = now(state).toISOString();
  const world = worldOf(state, save);
  if (world) world.record.total_turn_count = (world.record.total_turn_count ?? 0) + 1;
  task.status = 'finished';
  for (const earlier of tasksOf(state, save)) {
    const isReplaced = earlier !== task && earlier.page === task.page;
    if (isReplaced && earlier.status === 'finished') earlier.status = 'stale';
  }
}

/** Gives the Echo back and lets the save be played again. */
function fail(state: ServerState, task: TurnTask, status: 'failed' | 'stale'): void {
  task.status = status;
  const row = state.movements.find(({ id }) => id === task.payment);
  if (row) refund(state, row);
  const save = state.saves.find(({ record }) => record.session_id === task.session_id);
  if (save) save.record.pending_task = null;
}

/** For a rollback: nobody can join what wrote the pages after this one. */
export function dropTurnsAfter(state: ServerState, save: StoredSave, page: number): void {
  for (const task of tasksOf(state, save)) {
    if (task.status === 'running') fail(state, task, 'stale');
    else if (task.page > page) task.status = 'stale';
  }
}

const worldOf = (state: ServerState, { record }: StoredSave): StoredWorld | undefined =>
  state.worlds.find((world) => world.record.world_id === record.world_id);

export const tasksOf = (state: ServerState, { record }: StoredSave): TurnTask[] =>
  state.turn_tasks.filter((task) => task.session_id === record.session_id);
