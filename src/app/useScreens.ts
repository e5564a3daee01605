import { useCallback, useEffect, useState } from 'react';

import { getAppLocale } from '../locale/text';
import type { ReaderTarget } from '../model/readerTarget';
import { onBackButton } from '../platform/backButton';
import { setLastPlayed } from '../worlds/lastPlayed';
import type { AppScreen } from './appScreen';

/** Which screen is shown. There is no stack: leaving the reader always leads to Explore. */
export function useScreens() {
  const [active, setActive] = useState<AppScreen>('explore');
  const [target, setTarget] = useState<ReaderTarget | null>(null);

  const openReader = useCallback((next: ReaderTarget) => {
    setTarget(next);
    setActive('reader');
    const { kind, sessionId } = next;
    // Only a suggestion for Explore hangs on it.
    setLastPlayed(getAppLocale(), { kind, id: sessionId }).catch(() => undefined);
  }, []);

  const leaveReader = useCallback(() => {
    setTarget(null);
    setActive('explore');
  }, []);

  /** A payment ends on the Profile, whatever was open. */
  const showProfile = useCallback(() => {
    setTarget(null);
    setActive('profile');
  }, []);

  // From every other screen the way back leads to Explore, and from there out of the app.
  useEffect(
    () => (active === 'explore' ? undefined : onBackButton(leaveReader)),
    [active, leaveReader],
  );

  return { active, target, setActive, openReader, leaveReader, showProfile };
}
