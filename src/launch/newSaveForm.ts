import {
  normalizeAdventureImageModelId,
  resolveAdventurePlatformCatalogId,
} from '../api/modelCatalogues';
import type { AbilityPick } from '../model/abilityCatalog';
import type { ImageModel, PlatformModel } from '../model/modelCatalogue';
import { fromApiPov, type NarrativePov } from '../model/narrativePov';
import type { OpeningValues } from '../model/openingVariables';
import type { PlayerVariables } from '../model/playerConfig';
import type { RosterEntity } from '../model/rosterEntity';
import { findProtagonistEntity } from '../model/rosterRules';
import { isRecord, listOf, looseText, recordOf, recordsOf, textOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { worldDeviceEnabled, worldEntitiesFromApi } from '../model/worldFields';
import { genderCategoryOf, openingVariables } from './openToPlayer';

/** What the server calls its usual text model, for when it does not say. */
const USUAL_TEXT_MODEL = 'deepseek/deepseek-v4-flash-0731';

/** All that the form offers comes from here: the whole world and what can write and draw it. */
export interface WorldSetup {
  world: AdventureWorld;
  textModels: PlatformModel[];
  defaultTextModel: string;
  imageModels: ImageModel[];
}

/** Whom the player plays. The roster's own marks decide only where no character can be found. */
export const protagonistOf = (roster: RosterEntity[]): RosterEntity | undefined =>
  findProtagonistEntity(roster) ??
  roster.find(
    ({ is_protagonist, role, type, identity }) =>
      is_protagonist === true || [role, type, identity].includes('protagonist'),
  );

/** What a player decides before a save begins. */
export interface NewSaveForm {
  name: string;
  gender: '' | 'male' | 'female';
  appearance: string;
  goal: string;
  personality: string;
  age: string;
  powerLevel: string;
  specialAbility: string;
  /** One a line. */
  startingItems: string;
  roster: RosterEntity[];
  picks: AbilityPick[];
  startingValues: OpeningValues;
  note: string;
  pov: NarrativePov;
  /** Worlds can name a pacing that the form does not offer. */
  pacing: string;
  writingStyle: WritingStyleChoice;
  deviceEnabled: boolean;
  textModel: string;
  imageModel: string;
  detailsOpen: boolean;
  preferencesOpen: boolean;
}

/** What each part of the form's view gets. */
export interface FormPartProps {
  world: AdventureWorld;
  form: NewSaveForm;
  update: (changes: Partial<NewSaveForm>) => void;
}

export type WritingStyleChoice = 'creator_default' | 'balanced' | 'fast_payoff' | 'light_daily';

/** The form as the world's creator has filled it in. */
export function newSaveForm({ world, defaultTextModel }: WorldSetup): NewSaveForm {
  const roster = worldEntitiesFromApi(world).map((entity) => ({ ...entity }));
  const hero = protagonistOf(roster);
  return {
    ...profileOf(hero),
    name: textOf(hero?.name),
    gender: genderOf(hero?.gender),
    specialAbility: textOf(hero?.special_ability),
    startingItems: startingItemsText(hero),
    roster,
    picks: [],
    startingValues: startingValuesOf(openingVariables(world)),
    note: '',
    pov: fromApiPov(world.pov),
    pacing: textOf(world.narrative_pacing) || 'balanced',
    writingStyle: 'creator_default',
    deviceEnabled: worldDeviceEnabled(world),
    textModel: resolveAdventurePlatformCatalogId(defaultTextModel) || USUAL_TEXT_MODEL,
    imageModel: normalizeAdventureImageModelId(world.preferred_image_model_id),
    detailsOpen: recordOf(world.player_customization).show_advanced_by_default === true,
    preferencesOpen: false,
  };
}

/** Whether the player has written or chosen anything. A fold that was opened is no work to lose. */
export function holdsWork(form: NewSaveForm, prepared: NewSaveForm): boolean {
  const { detailsOpen, preferencesOpen } = prepared;
  return JSON.stringify({ ...form, detailsOpen, preferencesOpen }) !== JSON.stringify(prepared);
}

const profileOf = (hero: RosterEntity | undefined) => ({
  appearance: textOf(hero?.appearance),
  goal: textOf(hero?.goal),
  personality: textOf(hero?.personality),
  age: textOf(hero?.age),
  powerLevel: textOf(hero?.power_level),
});

function genderOf(value: unknown): NewSaveForm['gender'] {
  const gender = looseText(value);
  return gender === 'male' || gender === 'female' ? gender : '';
}

export function startingItemsText(hero: RosterEntity | undefined): string {
  const items = hero?.starting_items;
  if (!Array.isArray(items)) return textOf(hero?.starting_items_text);
  return items
    .map((item) => textOf(isRecord(item) ? item.name : item))
    .filter((name) => name !== '')
    .join('\n');
}

const startingValuesOf = (vars: PlayerVariables): OpeningValues =>
  Object.fromEntries(
    Object.entries(vars).map(([id, spec]) => [
      id,
      spec.default ?? spec.value ?? (spec.type === 'number' ? 0 : ''),
    ]),
  );

/** The gender of the profile follows the one that was picked. */
export function changesFromPicks(
  world: AdventureWorld,
  picks: AbilityPick[],
): Partial<NewSaveForm> {
  const category = genderCategoryOf(world);
  if (!category) return { picks };
  const pick = picks.find((one) => one.category === category.id);
  const option = category.options.find(({ id }) => id === pick?.option_id);
  return { picks, gender: genderOf(option?.profile_value) };
}

/** What the form says of the protagonist, in the fields of a roster. */
export const protagonistProfile = (form: NewSaveForm) => ({
  appearance: form.appearance,
  goal: form.goal,
  personality: form.personality,
  age: form.age,
  power_level: form.powerLevel,
});

/** The roster for its editor: the protagonist as the player has already written it in the form. */
export function rosterToEdit(form: NewSaveForm): RosterEntity[] {
  const hero = protagonistOf(form.roster);
  const written = Object.entries(protagonistProfile(form)).filter(
    ([field, text]) => text !== textOf(hero?.[field]),
  );
  return form.roster.map((entity) =>
    entity === hero ? { ...entity, ...Object.fromEntries(written) } : entity,
  );
}

/**
 * The protagonist of the edited roster fills the fields of the form. A name that the player has
 * typed there stays unless the roster has another one now.
 */
export function changesFromRoster(
  { roster: before }: NewSaveForm,
  roster: RosterEntity[],
): Partial<NewSaveForm> {
  const hero = protagonistOf(roster);
  if (!hero) return { roster };
  const name = textOf(hero.name);
  const isNew = name !== '' && name !== textOf(protagonistOf(before)?.name);
  return { roster, ...profileOf(hero), ...(isNew && { name }) };
}

/** What the player has chosen on the creator's own page. It is checked at the start, like the rest. */
export function changesFromWelcomePage(
  { startingValues }: NewSaveForm,
  payload: unknown,
): Partial<NewSaveForm> {
  const { initialVariables, abilitySelections } = recordOf(payload);
  const values = Object.entries(recordOf(initialVariables)).filter(([, value]) =>
    ['string', 'number', 'boolean'].includes(typeof value),
  );
  const changes = { startingValues: { ...startingValues, ...Object.fromEntries(values) } };
  if (listOf(abilitySelections).length === 0) return changes;
  const picks = recordsOf(abilitySelections).map(({ categoryId, optionId }) => ({
    category: textOf(categoryId),
    option_id: textOf(optionId),
  }));
  return { ...changes, picks };
}
