import type { SessionSettings } from '../model/adventureSession';
import type { ImageModel, PlatformModel } from '../model/modelCatalogue';
import { finiteNumber, trimmedText } from '../model/unknown';

/** Draws where a save names a model that is gone, and where nobody chose one. */
export const ADVENTURE_IMAGE_MODEL_FALLBACK_ID = 'sana';
const HIDDEN_IMAGE_MODELS = ['gpt-image-2'];
const RETIRED_IMAGE_MODEL = 'dreamshaper';

/** Ids of older saves, and what the catalogue calls these models now. */
const TEXT_MODEL_ALIASES: Record<string, string> = {
  'deepseek-v4-flash': 'deepseek/deepseek-v4-flash-0731',
};

/** The image models that a player can choose. */
export const adventureImageModels = (models: ImageModel[] | null | undefined): ImageModel[] =>
  (models ?? []).filter(({ id }) => !HIDDEN_IMAGE_MODELS.includes(id));

/** "none" stands for no pictures. */
export function normalizeAdventureImageModelId(id: string | null | undefined): string {
  const known = trimmedText(id);
  if (known === '') return 'none';
  const isGone = known.toLowerCase() === RETIRED_IMAGE_MODEL || HIDDEN_IMAGE_MODELS.includes(known);
  return isGone ? ADVENTURE_IMAGE_MODEL_FALLBACK_ID : known;
}

export function resolveAdventurePlatformCatalogId(id: string | null | undefined): string {
  const known = trimmedText(id);
  return TEXT_MODEL_ALIASES[known] ?? known;
}

export function adventureModelDisplayName(
  model: PlatformModel,
  text: (zh: string, en: string) => string,
): string {
  const name = trimmedText(model.name);
  return (name && text(name, trimmedText(model.name_en) || name)) || trimmedText(model.id);
}

/** The regular price of a model on offer, to be shown struck through. */
export function adventureModelPromoListCost(model: PlatformModel): number | undefined {
  const list = validCost(model.list_cost_credits);
  const cost = validCost(model.cost_credits);
  return list !== undefined && cost !== undefined && list > cost ? list : undefined;
}

export const resolveAdventureTurnCost = (costs: {
  persistedCost?: unknown;
  catalogCost?: unknown;
  defaultCost?: unknown;
}): number | undefined =>
  validCost(costs.persistedCost) ?? validCost(costs.catalogCost) ?? validCost(costs.defaultCost);

/** A model can be free. A text is no cost. */
function validCost(value: unknown): number | undefined {
  const cost = finiteNumber(value);
  return cost !== undefined && cost >= 0 ? cost : undefined;
}

/** Whether a chosen model must be sent: the newest choice counts, also one still on its way. */
export const shouldQueueAdventurePlatformModelUpdate = (ids: {
  currentModelId?: string;
  pendingModelId?: string;
  requestedModelId?: string;
}): boolean =>
  Boolean(ids.requestedModelId) &&
  ids.requestedModelId !== (ids.pendingModelId || ids.currentModelId);

/**
 * A save after a settings call. The answer to a model switch brings only the model; any other answer
 * brings all but the model, which a switch on its way may have changed.
 */
export function mergeAdventureSettingsResponse<Settings extends SessionSettings>(
  current: Settings,
  answer: Partial<Settings>,
  requestedModelId?: string,
): Settings {
  if (requestedModelId) {
    return {
      ...current,
      platform_model_id: answer.platform_model_id || requestedModelId,
      platform_model_cost: answer.platform_model_cost ?? current.platform_model_cost,
    };
  }
  return {
    ...current,
    ...answer,
    platform_model_id: current.platform_model_id || answer.platform_model_id,
    platform_model_cost: current.platform_model_cost ?? answer.platform_model_cost,
  };
}
