import type { StreamEvent } from '../api/turnFrames';
import { adventureTurnProse } from '../model/adventureProse';
import type { SaveMilestone, SessionSlices } from '../model/adventureSession';
import {
  appendAdventureGeneratingTurn,
  ensureAdventureGeneratingPlaceholder,
  removeAdventureGeneratingTurn,
} from '../model/generatingTurn';
import { withPage, withPageShown, type OpenSave } from '../model/openSave';
import { getResumableAdventurePendingTask } from '../model/pendingTurnTask';
import { finiteNumber, recordsOf, trimmedText } from '../model/unknown';
import type { TurnPlan } from './turnPlan';

/** What a turn makes of the save, from its start to its good or bad end. */

const SLICES = [
  'player_ui',
  'entities',
  'images',
  'unlock_state',
  'forum_state',
  'communication_state',
  'milestone_state',
  'player_agenda',
] as const satisfies (keyof SessionSlices)[];

/** Each slice whole, from the first record that has it. An empty one counts; null does not. */
const slicesOf = (...records: (SessionSlices | undefined)[]): SessionSlices =>
  Object.fromEntries(
    SLICES.map((slice) => [slice, records.map((record) => record?.[slice]).find(Boolean)]),
  );

export function withTurnBegun(
  save: OpenSave,
  { input, inputType, page, isRewrite, taskId }: TurnPlan,
): OpenSave {
  if (isRewrite) return withPageShown(save, page);
  return taskId
    ? ensureAdventureGeneratingPlaceholder(save)
    : appendAdventureGeneratingTurn(save, input, inputType);
}

/** The game has moved before its page is written. */
export const withStateDone = (save: OpenSave, event: StreamEvent): OpenSave => ({
  ...save,
  ...slicesOf(event, save),
});

/** The page is there, and with it whatever else has changed. */
export function withTurnDone(save: OpenSave, { page }: TurnPlan, event: StreamEvent): OpenSave {
  const { type, task_id, seq, text, message, turn, choice_turn: answered, ...changes } = event;
  const answeredIndex = finiteNumber(answered?.turn_index);
  const { turns: pages } =
    answeredIndex === undefined
      ? save
      : withPage(save, answeredIndex, (old) => ({ ...old, ...answered }));
  const turns = [...pages.slice(0, page), ...(turn ? [turn] : []), ...pages.slice(page + 1)];
  return {
    ...save,
    ...changes,
    ...slicesOf(event, save),
    turns,
    turn_count: changes.turn_count ?? turns.length,
    current_page: page,
    pending_task: null,
  };
}

/**
 * The page did not come: the player is back where the turn began. What its events had changed in
 * the game goes back too, to what the server holds or, when that is not known, to what was before.
 */
export function withTurnUndone(save: OpenSave, before: OpenSave, copy?: OpenSave): OpenSave {
  const { pending_task } = copy ?? before;
  const undone = {
    ...removeAdventureGeneratingTurn(save),
    ...slicesOf(copy, before),
    pending_task,
  };
  return withPageShown(undone, before.current_page);
}

/** Whether the server's copy holds the page of a turn whose final event was lost. */
export function hasTurnPage(copy: OpenSave, before: OpenSave, turn: TurnPlan): boolean {
  if (getResumableAdventurePendingTask(copy) || copy.current_page < turn.page) return false;
  const page = copy.turns[turn.isRewrite ? turn.page : copy.current_page];
  const prose = page ? adventureTurnProse(page) : '';
  // A rewrite that failed leaves the old page.
  const old = turn.isRewrite ? before.turns[turn.page] : undefined;
  return prose !== '' && !(old && adventureTurnProse(old) === prose);
}

/**
 * Whether the page came for another answer than this one: somebody has played on elsewhere, or the
 * server was still at an earlier turn. What the player typed is then still theirs.
 */
export function wasAnsweredOtherwise(save: OpenSave, { input, page }: TurnPlan): boolean {
  const answer = trimmedText(save.turns[page - 1]?.user_input);
  return input !== '' && answer !== '' && answer !== input.trim();
}

/** The milestones that a turn has reached, as the world's creator describes them. */
export function milestonesReached(save: OpenSave, event: StreamEvent): SaveMilestone[] {
  const configured: SaveMilestone[] = recordsOf(save.player_config?.milestones_system?.items);
  const reached: SaveMilestone[] = recordsOf(event.milestone_state?.newly_completed);
  return reached.map((item) => ({ ...configured.find(({ id }) => id === item.id), ...item }));
}
