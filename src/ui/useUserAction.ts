import { useCallback, useRef, useState } from 'react';

import { messageFromError } from './messageFromError';
import { showAlert } from './showAlert';

/** How a failure is told: the alert's title, and its message where the failure has none. */
export type FailureTexts = [title: string, message: string];

export type RunUserAction = (failure: FailureTexts, action: () => Promise<void>) => Promise<void>;

/**
 * Runs what a player started, one thing at a time: whatever is started while another action runs is
 * dropped. `run` never rejects; a failure is shown in an alert.
 */
export function useUserAction(): { busy: boolean; run: RunUserAction } {
  const [busy, setBusy] = useState(false);
  // Two quick taps come before the first one's state is drawn.
  const running = useRef(false);

  const run = useCallback<RunUserAction>(async ([title, message], action) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await action();
    } catch (error) {
      void showAlert(title, messageFromError(error, message));
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);

  return { busy, run };
}
