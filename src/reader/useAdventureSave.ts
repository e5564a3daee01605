import { useEffect, useState } from 'react';

import type { AccountUser } from '../model/accountUser';
import { createSaveKeeper, UNREAD, type SaveKeeper, type SaveState } from './saveKeeper';

/** The open save, and all that may change it. */
export type AdventureSave = SaveState & SaveKeeper;

/**
 * Owns the save that the reader shows. It is read when the reader opens and with every new account
 * record, that is whenever the player comes back to the app. For another save, mount it anew.
 */
export function useAdventureSave(saveId: string, user: AccountUser): AdventureSave {
  const [state, setState] = useState(UNREAD);
  const [keeper] = useState(() => createSaveKeeper(saveId, setState));

  useEffect(() => {
    void keeper.reload();
  }, [keeper, user]);
  useEffect(() => keeper.close, [keeper]);

  return { ...state, ...keeper };
}
