import { serialQueue } from '../model/serialQueue';
import { abortReason, abortWithReason, onAbort, untilAborted } from './abortSignals';

/**
 * What a player waits for (foreground) goes before prefetches and list refreshes (background).
 * Background work runs one operation at a time, gives way as soon as foreground work starts, and
 * then begins anew.
 */
let foregroundCount = 0;
const waitingForIdle = new Set<() => void>();
const runningInBackground = new Set<AbortController>();
const inBackgroundLine = serialQueue();

export async function withForegroundNetworkPriority<Result>(
  operation: () => Promise<Result>,
): Promise<Result> {
  foregroundCount += 1;
  for (const controller of runningInBackground) {
    abortWithReason(controller, 'foreground_request_started');
  }
  try {
    return await operation();
  } finally {
    foregroundCount -= 1;
    if (foregroundCount === 0) {
      waitingForIdle.forEach((wake) => wake());
      waitingForIdle.clear();
    }
  }
}

/**
 * The operation gets a signal of its own and may run several times; its caller hears of the last
 * run only. `signal` is the caller's own cancellation.
 */
export function withBackgroundNetworkPriority<Result>(
  operation: (signal: AbortSignal) => Promise<Result>,
  signal?: AbortSignal,
): Promise<Result> {
  return inBackgroundLine(async () => {
    for (;;) {
      do {
        await untilAborted(foregroundIdle(), signal, 'background_request_aborted');
        // One urgent request is often followed at once by the next.
      } while (foregroundCount > 0);
      const run = await runInBackground(operation, signal);
      if (!run.interrupted) return run.outcome;
    }
  });
}

async function foregroundIdle(): Promise<void> {
  if (foregroundCount > 0) await new Promise<void>((wake) => waitingForIdle.add(wake));
}

async function runInBackground<Result>(
  operation: (signal: AbortSignal) => Promise<Result>,
  signal: AbortSignal | undefined,
): Promise<{ interrupted: false; outcome: Result } | { interrupted: true }> {
  const controller = new AbortController();
  const unlink = onAbort(signal, () => {
    abortWithReason(controller, signal && abortReason(signal, 'background_request_aborted'));
  });
  const interrupted = () => controller.signal.aborted && !signal?.aborted;
  runningInBackground.add(controller);
  try {
    const outcome = await operation(controller.signal);
    return interrupted() ? { interrupted: true } : { interrupted: false, outcome };
  } catch (failure) {
    if (interrupted()) return { interrupted: true };
    throw failure;
  } finally {
    runningInBackground.delete(controller);
    unlink();
  }
}
