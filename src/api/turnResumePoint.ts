import { serialQueue } from '../model/serialQueue';
import { finiteNumber, recordOf } from '../model/unknown';
import { keyValueStore } from '../platform/keyValueStore';

/** From where the server should go on with a page when the connection was lost. */
export interface StreamResumePoint {
  /** The server's task that writes the page; empty when none is known. */
  task_id: string;
  /** The last chunk or reset of that task which has arrived. */
  after_seq: number;
}

export const NO_TASK: StreamResumePoint = { task_id: '', after_seq: 0 };

const storeKey = (saveId: string) => `sorbix.adv_stream:${saveId}`;

/**
 * A page moves its point a few hundred times. Writes go one after another, so that an old point
 * never comes back over a newer one, and each takes the newest point along.
 */
const inLine = serialQueue();
const unwritten = new Map<string, StreamResumePoint>();

export function saveStreamResume(saveId: string, point: StreamResumePoint): Promise<void> {
  unwritten.set(saveId, point);
  return inLine(async () => {
    const newest = unwritten.get(saveId);
    unwritten.delete(saveId);
    if (newest) await write(saveId, newest);
  });
}

export const clearStreamResume = (saveId: string): Promise<void> =>
  saveStreamResume(saveId, NO_TASK);

/** The stored point of a save. Never fails: what cannot be read is forgotten. */
export const loadStreamResume = (saveId: string): Promise<StreamResumePoint> =>
  inLine(async () => {
    try {
      return normalizeResumePoint(
        JSON.parse((await keyValueStore.getItem(storeKey(saveId))) ?? '{}'),
      );
    } catch {
      await keyValueStore.removeItem(storeKey(saveId)).catch(() => undefined);
      return NO_TASK;
    }
  });

function write(saveId: string, { task_id, after_seq }: StreamResumePoint): Promise<void> {
  return task_id === ''
    ? keyValueStore.removeItem(storeKey(saveId))
    : keyValueStore.setItem(storeKey(saveId), JSON.stringify({ task_id, after_seq }));
}

function normalizeResumePoint(stored: unknown): StreamResumePoint {
  const { task_id, after_seq } = recordOf(stored);
  if (typeof task_id !== 'string' || task_id === '') return NO_TASK;
  return { task_id, after_seq: finiteNumber(after_seq) ?? 0 };
}
