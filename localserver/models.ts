/*
 * Holds the fixed lists of text and image models, serves them to the app and looks models up by id
 * for code that needs their price. Both lookups end in knownModel, which refuses an unknown id.
 */
import type { ImageModel, PlatformModel } from '../src/model/modelCatalogue';
import { Refusal } from './refusal';
import type { LocalApp } from './request';

/**
 * The tuple type demands at least one entry, which lets defaultModel return the first without a
 * check. Reordering the list changes the default.
 */
const MODELS: [PlatformModel, ...PlatformModel[]] = [
  { id: 'deepseek/deepseek-v4-flash-0731', name: '轻舟', name_en: 'Skiff', cost_credits: 5 },
  {
    id: 'sorbix/full-sail',
    name: '满帆',
    name_en: 'Full Sail',
    cost_credits: 12,
    list_cost_credits: 18,
  },
  { id: 'sorbix/ink-tide', name: '墨潮', name_en: 'Ink Tide', cost_credits: 25 },
];

/**
 * 'none' is a real entry with a price of 0, so choosing no pictures passes the lookup like another
 * choice.
 */
const IMAGE_MODELS: ImageModel[] = [
  { id: 'none', name: 'None', cost_credits: 0 },
  { id: 'sana', name: 'Sana', cost_credits: 2 },
  { id: 'aquarelle', name: 'Aquarelle', cost_credits: 6 },
];

/** The models that a player can choose from. */
export function addModels(app: LocalApp): void {
  app.get('/v2/adventure/models', (c) =>
    c.json({ models: MODELS, default_model_id: defaultModel().id }),
  );
  app.get('/v2/image-models', (c) => c.json({ models: IMAGE_MODELS }));
}

/**
 * Ids on the left are still accepted and lead to the entry on the right; others pass through
 * unchanged.
 */
const OLD_IDS = new Map([['deepseek-v4-flash', 'deepseek/deepseek-v4-flash-0731']]);

export const modelById = (id: string): PlatformModel => knownModel(MODELS, OLD_IDS.get(id) ?? id);

export const imageModelById = (id: string): ImageModel => knownModel(IMAGE_MODELS, id);

function knownModel<Model extends { id: string }>(models: Model[], id: string): Model {
  const model = models.find((known) => known.id === id);
  // Throwing here spares callers a check for undefined.
  if (!model) throw new Refusal(400, '没有这个模型。', 'There is no such model.');
  return model;
}

export const defaultModel = (): PlatformModel => MODELS[0];
