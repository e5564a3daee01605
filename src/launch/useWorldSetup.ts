import { useEffect, useState } from 'react';

import { listImageModels } from '../api/imageService';
import { adventureImageModels } from '../api/modelCatalogues';
import {
  adventureGetPublicWorldSummary,
  adventureGetWorld,
  adventureListPlatformModels,
  adventureRecordPublicWorldView,
} from '../api/worldCalls';
import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { messageFromError } from '../ui/messageFromError';
import type { WorldSetup } from './newSaveForm';

interface LoadedWorld {
  /** Nothing to show yet. */
  loading: boolean;
  /** Enough to look at the world, until the whole of it is there. */
  summary?: AdventureWorld;
  /** Enough to begin a save. */
  setup?: WorldSetup;
  error: string;
}

const NOTHING: LoadedWorld = { loading: true, error: '' };

/** Loads a world for its page. Leaving the page ends the requests. */
export function useWorldSetup(worldId: string): LoadedWorld & { retry: () => void } {
  const [state, setState] = useState(NOTHING);
  const [retries, setRetries] = useState(0);

  useEffect(() => {
    const controller = new AbortController();
    const { signal } = controller;
    const update = (change: Partial<LoadedWorld>) => {
      if (!signal.aborted) setState((now) => ({ ...now, ...change }));
    };

    // The view counter and the summary may fail: the page does without them.
    adventureRecordPublicWorldView(worldId).catch(() => undefined);
    adventureGetPublicWorldSummary(worldId, { signal }).then(
      (summary) => update({ summary, loading: false }),
      () => undefined,
    );
    loadSetup(worldId, signal).then(
      (setup) => update({ setup, loading: false }),
      (error: unknown) =>
        update({
          error: messageFromError(error, t('无法加载世界设定。', 'Could not load world settings.')),
          loading: false,
        }),
    );
    return () => controller.abort();
  }, [worldId, retries]);

  const retry = () => {
    setState(NOTHING);
    setRetries(retries + 1);
  };
  return { ...state, retry };
}

/** Without the lists of models a save can still begin, with the usual ones. */
async function loadSetup(worldId: string, signal: AbortSignal): Promise<WorldSetup> {
  const [world, imageModels, platform] = await Promise.all([
    adventureGetWorld(worldId, { signal }),
    listImageModels().catch(() => []),
    adventureListPlatformModels().catch(() => ({ models: [], default_model_id: '' })),
  ]);
  return {
    world,
    textModels: platform.models,
    defaultTextModel: platform.default_model_id,
    imageModels: adventureImageModels(imageModels),
  };
}
