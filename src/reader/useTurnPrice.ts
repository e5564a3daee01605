import { useEffect, useState } from 'react';

import {
  resolveAdventurePlatformCatalogId,
  resolveAdventureTurnCost,
} from '../api/modelCatalogues';
import { activeByokProfile } from '../api/ownModels';
import { adventureListPlatformModels } from '../api/worldCalls';
import { COST_ADV_TURN } from '../model/echoCosts';
import type { OpenSave } from '../model/openSave';

export interface TurnPrice {
  /** What a turn costs with the app's own models. */
  turnCost: number;
  /** What the next turn costs: nothing while a model of the player's own writes. */
  echoCost: number;
  ownModelActive: boolean;
  /** Looks again whether an own model writes, and gives the cost of a turn. */
  refreshPrice: () => Promise<number>;
}

const NO_CATALOGUE: Awaited<ReturnType<typeof adventureListPlatformModels>> = {
  models: [],
  default_model_id: '',
};

export function useTurnPrice(save: OpenSave | undefined): TurnPrice {
  const [catalogue, setCatalogue] = useState(NO_CATALOGUE);
  const [ownModelActive, setOwnModelActive] = useState(false);

  useEffect(() => {
    // Silent: most saves carry their price with them.
    adventureListPlatformModels().then(setCatalogue, () => undefined);
    void hasOwnModel().then(setOwnModelActive);
  }, []);

  const modelId = save?.platform_model_id || catalogue.default_model_id;
  const catalogueId = resolveAdventurePlatformCatalogId(modelId);
  const turnCost =
    resolveAdventureTurnCost({
      persistedCost: save?.platform_model_cost,
      catalogCost: catalogue.models.find(({ id }) => id === catalogueId)?.cost_credits,
    }) ?? COST_ADV_TURN;

  async function refreshPrice(): Promise<number> {
    const isActive = await hasOwnModel();
    setOwnModelActive(isActive);
    return isActive ? 0 : turnCost;
  }

  return { turnCost, echoCost: ownModelActive ? 0 : turnCost, ownModelActive, refreshPrice };
}

const hasOwnModel = async (): Promise<boolean> => (await activeByokProfile()) !== undefined;
