/**
 * Waits for an operation no longer than the given time, then fails with an error whose message is
 * the label. The operation itself goes on.
 */
export async function withTimeout<Result>(
  operation: Promise<Result>,
  durationMs: number,
  label = 'timeout',
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeIsUp = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(label)), durationMs);
  });
  try {
    return await Promise.race([operation, timeIsUp]);
  } finally {
    clearTimeout(timer);
  }
}
