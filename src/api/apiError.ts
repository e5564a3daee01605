import { isRecord, trimmedText } from '../model/unknown';

/** How every failed call to the server ends. Status 0: no answer came at all. */
export class ApiError extends Error {
  constructor(
    message: string,
    readonly status: number,
    /** What the server asked to wait; only where it answered and will not be asked again at once. */
    readonly retryAfterSeconds?: number,
    readonly responseHeaders?: Headers,
  ) {
    super(message);
    this.name = 'ApiError';
  }
}

/**
 * What a refusal's body says to the player, or the empty text. Servers also send `detail` as a
 * record or a list of records (one for each bad field): those speak through their own messages.
 */
export function serverMessage(body: unknown): string {
  return isRecord(body) ? spokenText(body.detail) || spokenText(body.message) : '';
}

function spokenText(value: unknown): string {
  if (Array.isArray(value)) return value.map(spokenText).filter(Boolean).join('\n');
  if (isRecord(value)) {
    return spokenText(value.message) || spokenText(value.msg) || spokenText(value.detail);
  }
  return typeof value === 'boolean' ? '' : trimmedText(value);
}
