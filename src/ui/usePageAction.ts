import { useEffect, useRef } from 'react';

import { useUserAction, type FailureTexts } from './useUserAction';

type PageAction = (isOpen: () => boolean) => Promise<void>;

/**
 * `useUserAction` for a page that can be closed meanwhile. Nobody waits any more for what fails
 * after that; what an action does after a wait, it does only while the page is open.
 */
export function usePageAction() {
  const { busy, run } = useUserAction();
  const open = useRef(false);
  useEffect(() => {
    open.current = true;
    return () => {
      open.current = false;
    };
  }, []);
  return {
    busy,
    run: (failure: FailureTexts, action: PageAction) =>
      run(failure, async () => {
        try {
          await action(() => open.current);
        } catch (error) {
          if (open.current) throw error;
        }
      }),
  };
}
