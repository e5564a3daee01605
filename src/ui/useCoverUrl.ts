import { useCallback, useEffect, useState } from 'react';

import { activeApiBase, getApiBase } from '../api/apiHosts';
import { coverUrls } from '../api/mediaUrls';
import { coverRawCandidates, type CoverPreference, type CoverSource } from '../model/coverSource';

export interface CoverUrlState {
  /** The address to show now; empty when there is none. */
  uri: string;
  /** The addresses are known. */
  ready: boolean;
  /** None of them is left. */
  failed: boolean;
  /** Tell it that `uri` cannot be shown: the next address takes its place. */
  onError: () => void;
}

interface CoverUrlOptions extends CoverPreference {
  /** End with the web site's placeholder cover. */
  placeholder?: boolean;
}

/** What a view can show for one cover, and how far it has come with it. */
interface Candidates {
  references: string[];
  placeholder: boolean;
  /** Missing until a host was chosen. */
  urls?: string[];
  index: number;
}

/** Finds the address under which a cover, portrait or picture can be shown. */
export function useCoverUrl(
  cover: CoverSource,
  { placeholder = true, ...preference }: CoverUrlOptions = {},
): CoverUrlState {
  const references = coverRawCandidates(cover, preference);
  const [stored, setCandidates] = useState(() => firstCandidates(references, placeholder));
  let candidates = stored;
  // A fresh copy of a record has the same references and loads nothing anew.
  if (stored.placeholder !== placeholder || !areEqual(stored.references, references)) {
    // At once, not after drawing: the old picture must not flash up under the new title.
    candidates = firstCandidates(references, placeholder);
    setCandidates(candidates);
  }

  useEffect(() => {
    if (candidates.urls) return;
    let wanted = true;
    void getApiBase().then((apiBase) => {
      if (wanted) setCandidates(withUrls(candidates, apiBase));
    });
    return () => {
      wanted = false;
    };
  }, [candidates]);

  const onError = useCallback(() => {
    // A picture may report its failure twice: the second report finds other candidates.
    setCandidates((now) => (now === candidates ? { ...now, index: now.index + 1 } : now));
  }, [candidates]);

  const ready = candidates.urls !== undefined;
  const uri = candidates.urls?.[candidates.index] ?? '';
  return { uri, ready, failed: ready && uri === '', onError };
}

function firstCandidates(references: string[], placeholder: boolean): Candidates {
  const candidates = { references, placeholder, index: 0 };
  const apiBase = activeApiBase();
  // Known but for the first moments of the app: a cached picture then stands there at once.
  return apiBase ? withUrls(candidates, apiBase) : candidates;
}

const withUrls = (candidates: Candidates, apiBase: string): Candidates => ({
  ...candidates,
  urls: coverUrls(candidates.references, apiBase, candidates.placeholder),
});

const areEqual = (some: string[], others: string[]) =>
  some.length === others.length && some.every((text, index) => text === others[index]);
