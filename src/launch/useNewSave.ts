import { useCallback, useMemo, useRef, useState } from 'react';

import { adventureCreateSession } from '../api/saveCalls';
import { t } from '../locale/text';
import { messageFromError } from '../ui/messageFromError';
import { holdsWork, newSaveForm, type NewSaveForm, type WorldSetup } from './newSaveForm';
import { newSaveRequest } from './newSaveRequest';

/** The form for a new save, which stays while the player looks elsewhere on the page, and its start. */
export function useNewSave(
  worldId: string,
  setup: WorldSetup | undefined,
  onCreated: (saveId: string) => void,
) {
  const prepared = useMemo(() => setup && newSaveForm(setup), [setup]);
  const [edited, setEdited] = useState<NewSaveForm>();
  const [starting, setStarting] = useState(false);
  const [error, setError] = useState('');
  // Two quick taps come before the first one's state is drawn.
  const running = useRef(false);
  const form = edited ?? prepared;

  const update = useCallback(
    (changes: Partial<NewSaveForm>) => {
      setEdited((now) => {
        const current = now ?? prepared;
        return current && { ...current, ...changes };
      });
      if ('name' in changes) setError('');
    },
    [prepared],
  );

  const start = async () => {
    if (!setup || !form || running.current) return;
    running.current = true;
    setError('');
    try {
      const request = newSaveRequest(worldId, setup.world, form);
      setStarting(true);
      const { session_id } = await adventureCreateSession(request);
      // The page now goes away. Until it has, another press must not begin another save.
      onCreated(session_id);
    } catch (failure) {
      running.current = false;
      setStarting(false);
      setError(messageFromError(failure, t('无法开始这个世界。', 'Could not start this world.')));
    }
  };

  const losesWork = () => !starting && !!edited && !!prepared && holdsWork(edited, prepared);

  return { form, starting, error, update, start, losesWork };
}
