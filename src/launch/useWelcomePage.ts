import { useEffect, useRef, useState } from 'react';

import { getApiBase } from '../api/apiHosts';
import { textOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { webOrigin } from '../platform/frameAddresses';
import { normalizeDevEntryUrl, welcomeEntryUrlCandidates } from './welcomeAddresses';
import { newWelcomeNonce, readWelcomeMessage, welcomeInitMessage } from './welcomeMessages';

/** A page that shows nothing for so long is looked for elsewhere, or shown as it is. */
const WELCOME_READY_TIMEOUT_MS = 8000;

export interface WelcomeEnds {
  /** The story begins, with what the player has chosen on the page. */
  onEnter: (payload: object) => void;
  /** The page leads back to the world. */
  onClose: () => void;
  /** No address can show the page. */
  onFallback: () => void;
}

/** One showing of a world's opening page: where it is loaded from, and what it says. */
export function useWelcomePage(world: AdventureWorld, reducedMotion: boolean, ends: WelcomeEnds) {
  const page = world.welcome_page;
  const entryUrl = textOf(page?.entry_url);
  const revisionId = textOf(page?.revision_id);
  const [addresses, setAddresses] = useState<string[]>([]);
  const [{ current, loading }, setShown] = useState({ current: 0, loading: true });
  const nonce = useRef<string>(undefined);
  const ended = useRef(false);

  useEffect(() => {
    let wanted = true;
    void getApiBase().then((apiBase) => {
      if (wanted) setAddresses(welcomeEntryUrlCandidates(normalizeDevEntryUrl(entryUrl, apiBase)));
    });
    return () => {
      wanted = false;
    };
  }, [entryUrl]);

  const hasNext = current + 1 < addresses.length;
  useEffect(() => {
    if (!loading) return;
    const timer = setTimeout(
      () => setShown({ current: hasNext ? current + 1 : current, loading: hasNext }),
      WELCOME_READY_TIMEOUT_MS,
    );
    return () => clearTimeout(timer);
  }, [loading, current, hasNext, addresses.length]);

  /** The page and the skip button can both end the showing, even in the same moment. */
  const end = (report: () => void) => {
    if (ended.current) return;
    ended.current = true;
    report();
  };

  // What an address that was given up still reports says nothing about the next one.
  const setLoading = (now: boolean) =>
    setShown((shown) => (shown.current === current ? { current, loading: now } : shown));

  const giveUp = () => {
    if (hasNext) setShown({ current: current + 1, loading: true });
    else end(ends.onFallback);
  };

  const hear = (text: string, answer: (text: string) => void) => {
    const message = readWelcomeMessage(text, { revisionId, nonce: nonce.current });
    switch (message?.type) {
      case 'ready':
        nonce.current ??= newWelcomeNonce();
        answer(welcomeInitMessage(world, { revisionId, nonce: nonce.current, reducedMotion }));
        return setLoading(false);
      case 'enter':
        return end(() => ends.onEnter(message.payload));
      case 'close':
        return end(ends.onClose);
      case 'error':
        return giveUp();
    }
  };

  const address = addresses[current];
  const origins = [address, page?.ugc_origin].flatMap((place) => webOrigin(textOf(place)) ?? []);
  return {
    /** Missing until it is known, and where the world names none. */
    address,
    origins,
    loading,
    enter: () => end(() => ends.onEnter({})),
    events: {
      onLoadStart: () => setLoading(true),
      onLoadEnd: () => setLoading(false),
      onFailed: giveUp,
      onMessage: hear,
    },
  };
}
