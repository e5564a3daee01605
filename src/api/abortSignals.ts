/**
 * Aborts and says why. The phone's AbortController forgets the reason, so it is written onto the
 * signal before anyone hears of the abort. Use this wherever somebody reads the reason.
 */
export function abortWithReason(controller: AbortController, reason: unknown): void {
  if (controller.signal.aborted) return;
  Object.defineProperty(controller.signal, 'reason', { value: reason, configurable: true });
  controller.abort(reason);
}

/** What a cancelled operation fails with: the reason given, or an error with this message. */
export const abortReason = (signal: AbortSignal, otherwise = 'request_aborted'): unknown =>
  signal.reason ?? new Error(otherwise);

/** Calls back once when the signal is aborted, at once when it already is. Returns the way out. */
export function onAbort(signal: AbortSignal | undefined, listener: () => void): () => void {
  if (signal?.aborted) listener();
  else signal?.addEventListener('abort', listener);
  return () => signal?.removeEventListener('abort', listener);
}

/** Settles as the work does, unless the signal is aborted first: then it fails with the reason. */
export async function untilAborted<Result>(
  work: Promise<Result>,
  signal: AbortSignal | undefined,
  otherwise?: string,
): Promise<Result> {
  let leave = () => {};
  const aborted = new Promise<never>((_, reject) => {
    leave = onAbort(signal, () => reject(signal && abortReason(signal, otherwise)));
  });
  try {
    return await Promise.race([work, aborted]);
  } finally {
    leave();
  }
}
