import type { AdventureSession, AdventureTurn } from '../model/adventureSession';
import { isRecord } from '../model/unknown';

/**
 * One message of the server while it writes a page. Whatever stands in it beyond the fields named
 * here belongs to the save: slices in "state_done", anything that has changed in "done".
 */
export interface StreamEvent extends AdventureSession {
  /** "state_updating", "state_done", "stream_reset", "chunk", "done" or "error". */
  type?: string;
  task_id?: string | number;
  /** Counts the chunks and resets of one task. */
  seq?: number;
  text?: string;
  message?: string;
  turn?: AdventureTurn;
  /** The page that the player has just answered. */
  choice_turn?: AdventureTurn;
}

/** An empty line ends a frame; the rest is the beginning of the next one. */
export function parseSseFrames(buffer: string): { frames: string[]; rest: string } {
  const frames = buffer.split('\n\n');
  const rest = frames.pop() ?? '';
  return { frames, rest };
}

const DATA = 'data: ';

/**
 * The server's own frame rules, narrower than the event-stream standard: one event is the JSON of
 * the first line that begins with "data: ". Anything else (pings, damaged frames) is no event.
 */
export function eventFromSseFrame(frame: string): StreamEvent | undefined {
  const line = frame.split('\n').find((candidate) => candidate.startsWith(DATA));
  if (line === undefined) return undefined;
  try {
    const event: unknown = JSON.parse(line.slice(DATA.length));
    return isRecord(event) ? event : undefined;
  } catch {
    return undefined;
  }
}
