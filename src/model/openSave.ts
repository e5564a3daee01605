import type { AdventureSession, AdventureTurn } from './adventureSession';
import { clamp, finiteNumber, firstText, recordsOf } from './unknown';

/** A save as the reader holds it: replaced by a copy at every change, never edited in place. */
export interface OpenSave extends AdventureSession {
  turns: AdventureTurn[];
  /** The page on screen, from 0. */
  current_page: number;
}

const newestPage = (turns: AdventureTurn[]): number => Math.max(0, turns.length - 1);

export const isOnNewestPage = ({ turns, current_page }: OpenSave): boolean =>
  current_page === newestPage(turns);

/** Turns to a page; beyond the first and the last one there is nothing. */
export function withPageShown(save: OpenSave, page: number): OpenSave {
  const current_page = clamp(page, 0, newestPage(save.turns));
  return current_page === save.current_page ? save : { ...save, current_page };
}

/** A save as the server sent it. Without a word from the server it opens on the newest page. */
export function normalizeOpenSave(answer: AdventureSession): OpenSave {
  const turns: AdventureTurn[] = recordsOf(answer.turns);
  const page = Math.trunc(finiteNumber(answer.current_page) ?? newestPage(turns));
  return { ...answer, turns, current_page: clamp(page, 0, newestPage(turns)) };
}

/**
 * A newer copy of a save that is open. A player who reads back stays there; one on the newest page
 * goes along when the story has gone on elsewhere.
 */
export function refreshedSave(old: OpenSave, answer: AdventureSession): OpenSave {
  const fresh = normalizeOpenSave(answer);
  const turns = fresh.turns.map((turn, index) => withKnownText(turn, old.turns[index]));
  const save = { ...fresh, turns };
  return isOnNewestPage(old) ? save : withPageShown(save, old.current_page);
}

/** Earlier pages may come without their text. Other choices mean that it is another page by now. */
function withKnownText(turn: AdventureTurn, known: AdventureTurn | undefined): AdventureTurn {
  if (!known || turn.content_blocks?.length || firstText(turn.segment, turn.prose, turn.text)) {
    return turn;
  }
  if (String(turn.choices) !== String(known.choices)) return turn;
  const { segment, prose, text, content_blocks } = known;
  return { ...turn, segment, prose, text, content_blocks };
}

/** Edits the page with this `turn_index`. */
export function withPage(
  save: OpenSave,
  turnIndex: number,
  edit: (turn: AdventureTurn) => AdventureTurn,
): OpenSave {
  const named = save.turns.findIndex((turn) => turn.turn_index === turnIndex);
  const position = named === -1 ? turnIndex : named;
  const turns = save.turns.map((turn, index) => (index === position ? edit(turn) : turn));
  return turns[position] === save.turns[position] ? save : { ...save, turns };
}
