/*
 * Turns the finished form into the request that begins a save, or throws the first problem found
 * as a text for the player. Name, choices and starting values are checked on the way. The
 * protagonist travels twice, as overrides and inside the roster, and the two must agree: overrides
 * carry what is filled in, the roster carries what was emptied. The form itself is never changed;
 * altered entities are copies.
 */
import { t } from '../locale/text';
import type { AbilityPick } from '../model/abilityCatalog';
import { abilityPicksValid } from '../model/abilityPicks';
import { toApiPov } from '../model/narrativePov';
import type { NewSessionRequest, ProtagonistOverrides } from '../model/newSessionRequest';
import {
  clampInitialPlayerVars,
  isOpeningEditableVar,
  typedOpeningNumber,
  type OpeningValues,
} from '../model/openingVariables';
import type { PlayerVariableSpec } from '../model/playerConfig';
import type { RosterEntity } from '../model/rosterEntity';
import { firstText, listOf, recordOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import {
  openingValueBound,
  worldAbilityCatalog,
  worldHasProgressionSystem,
} from '../model/worldFields';
import { writingPreferencesShellForPreset } from '../model/writingPreferences';
import {
  protagonistOf,
  protagonistProfile,
  startingItemsText,
  type NewSaveForm,
} from './newSaveForm';
import { genderCategoryOf, offersStartingChoices, openingVariables } from './openToPlayer';

/**
 * Applied after blank names are removed. Names beyond it are cut without an error.
 */
const MOST_STARTING_ITEMS = 5;

/** Throws with a text for the player while the form can't be sent as it is. */
export function newSaveRequest(
  worldId: string,
  world: AdventureWorld,
  form: NewSaveForm,
): NewSessionRequest {
  if (form.name.trim() === '') {
    throw new Error(t('请输入主角名称。', 'Please enter a protagonist name.'));
  }
  // Decides both the check and the sending. Where the world offers no choices, picks left in the
  // form neither block the start nor reach the request.
  const offersChoices = offersStartingChoices(world);
  if (offersChoices) {
    const { ok, zh, en } = abilityPicksValid(worldAbilityCatalog(world), form.picks);
    if (!ok) throw new Error(t(zh, en));
  }
  return {
    world_id: worldId,
    pov: toApiPov(form.pov),
    narrative_pacing: form.pacing,
    output_length: form.pacing,
    platform_model_id: form.textModel,
    preferred_image_model_id: form.imageModel,
    device_enabled: form.deviceEnabled,
    writing_preferences:
      form.writingStyle === 'creator_default'
        ? undefined
        : writingPreferencesShellForPreset(form.writingStyle),
    initial_player_vars: checkedStartingValues(world, form.startingValues),
    player_note: form.note.trim() || undefined,
    protagonist_overrides: protagonistOverrides(world, form),
    initial_entities: form.roster.length > 0 ? sentRoster(form) : undefined,
    ability_picks: offersChoices ? form.picks.map(pickAsSent) : undefined,
  };
}

/**
 * An option id wins over a name, so an entry goes out either as a listed option or as the player's
 * own words, never as both.
 */
const pickAsSent = ({ category, option_id, name }: AbilityPick): AbilityPick =>
  option_id ? { category, option_id } : { category, name };

/**
 * Numbers are checked before they are clamped, so unreadable text such as “much” raises an error
 * that names the variable. Locked variables are neither checked nor sent, and values for ids the
 * world doesn't declare fall away, because the result is built from the world's list.
 */
function checkedStartingValues(world: AdventureWorld, values: OpeningValues): OpeningValues {
  const vars = openingVariables(world);
  const editable = Object.entries(vars).filter(([, spec]) => isOpeningEditableVar(spec));
  for (const [id, spec] of editable) {
    if (spec.type === 'number' && typedOpeningNumber(values[id]) === undefined) {
      const label = startingValueLabel(id, spec);
      throw new Error(
        t(`请检查「${label}」的开局数值。`, `Check the starting value for “${label}”.`),
      );
    }
  }
  const taken = Object.fromEntries(editable.map(([id]) => [id, values[id]]));
  return clampInitialPlayerVars(taken, vars, openingValueBound(world));
}

export const startingValueLabel = (id: string, { label, labelEn }: PlayerVariableSpec): string =>
  firstText(label, labelEn, id);

/** Also fields that the player could not see: they hold what the creator has written. */
function protagonistOverrides(world: AdventureWorld, form: NewSaveForm): ProtagonistOverrides {
  // Without a progression system the level is left out of the overrides, even if the roster filled
  // it in.
  const powerLevel = worldHasProgressionSystem(world) ? form.powerLevel : '';
  return {
    name: form.name.trim(),
    gender: sentGender(world, form) || undefined,
    appearance: form.appearance.trim() || undefined,
    goal: form.goal.trim() || undefined,
    personality: form.personality.trim() || undefined,
    age: form.age.trim() || undefined,
    power_level: powerLevel.trim() || undefined,
    special_ability: form.specialAbility.trim() || undefined,
    starting_items: sentStartingItems(form),
  };
}

/** No override can say that a text was deleted, so it is deleted in the roster. */
function sentRoster(form: NewSaveForm): RosterEntity[] {
  // The hero is found by the same rule that filled the form, and then matched by identity, so
  // exactly that entry is replaced.
  const hero = protagonistOf(form.roster);
  if (!hero) return form.roster;
  const texts = { ...protagonistProfile(form), special_ability: form.specialAbility };
  // Only fields that are blank now and had something in the roster. Texts that were merely
  // rewritten stay old here, since the overrides carry the new wording.
  const deleted = Object.entries(texts).filter(([field, now]) => now.trim() === '' && hero[field]);
  // Both item fields are cleared together, because startingItemsText falls back to the text when
  // there is no list.
  const hasNoItems = form.startingItems.trim() === '' && startingItemsText(hero) !== '';
  const changed = {
    ...hero,
    ...Object.fromEntries(deleted.map(([field]) => [field, ''])),
    ...(hasNoItems && { starting_items: [], starting_items_text: '' }),
  };
  return form.roster.map((entity) => (entity === hero ? changed : entity));
}

/**
 * The pick comes before the form's gender, which can't hold anything but male, female or nothing.
 * A listed option gives its profile value, else its name; a pick that matches no option gives the
 * name the player wrote.
 */
function sentGender(world: AdventureWorld, { picks, gender }: NewSaveForm): string {
  const category = genderCategoryOf(world);
  const pick = picks.find((one) => one.category === category?.id);
  if (!pick) return gender;
  const option = category?.options.find(({ id }) => id === pick.option_id);
  return option ? firstText(option.profile_value, option.name, gender) : firstText(pick.name);
}

/**
 * Sent by name alone, and only five. The creator's own items also stand in the roster, with their
 * numbers and notes: left untouched, they are not sent here when that would cut them short.
 */
function sentStartingItems({
  startingItems,
  roster,
}: NewSaveForm): ProtagonistOverrides['starting_items'] {
  // Commas of both widths and line breaks separate names: “Lamp, oil，rope” gives three.
  const names = startingItems
    .split(/[\n\r,，]/)
    .map((name) => name.trim())
    .filter((name) => name !== '');
  const items = names.slice(0, MOST_STARTING_ITEMS).map((name) => ({ name, quantity: 1 }));
  const hero = protagonistOf(roster);
  // Compares with the very function that filled the field, so changing how either side joins names
  // would make every untouched form look edited.
  const untouched = startingItems === startingItemsText(hero);
  if (items.length === 0 || (untouched && !holdsAll(items, names, hero))) return undefined;
  return items;
}

/**
 * Tells whether the short form loses nothing. Written items are brought to the same shape, with
 * name and quantity first because JSON.stringify depends on key order; a note, a quantity of 3 or
 * a sixth item then makes the texts differ. With no written list, only the counts matter: seven
 * names against five items means two were cut.
 */
function holdsAll(items: object[], names: string[], hero: RosterEntity | undefined): boolean {
  const written = listOf(hero?.starting_items).map((item) => {
    const { name = item, quantity = 1, ...rest } = recordOf(item);
    return { name, quantity, ...rest };
  });
  return written.length > 0
    ? JSON.stringify(written) === JSON.stringify(items)
    : names.length === items.length;
}
