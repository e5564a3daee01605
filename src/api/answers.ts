import { firstText, isRecord, recordOf, recordsOf, type UnknownRecord } from '../model/unknown';
import { ApiError } from './apiError';

/** Without a message of its own, so that the screen says which operation failed. */
const uselessAnswer = () => new ApiError('', 0);

/**
 * An answer, or a part of one, that takes the place of what the app holds. An empty body, or the
 * sign-in page of a hotel's network, must not wipe a save or a creator's work.
 */
export function answeredRecord<Answer extends object>(answer: unknown): Answer {
  if (!isRecord(answer)) throw uselessAnswer();
  return answer as Answer;
}

/** The id under the first of these names that has one. Without an id there is nothing to open. */
export function answeredId(answer: unknown, ...names: string[]): string {
  const record = recordOf(answer);
  const id = firstText(...names.map((name) => record[name]));
  if (id === '') throw uselessAnswer();
  return id;
}

/** The list under the first of these names that has one; a missing list is an empty one. */
export function answeredList<Item extends object = UnknownRecord>(
  answer: unknown,
  ...names: string[]
): Item[] {
  const record = recordOf(answer);
  return recordsOf(names.map((name) => record[name]).find(Array.isArray)) as Item[];
}
