/*
 * Turns a stored world and a player's request into the record of a new save. newSave first
 * resolves the picks into choices, then builds the protagonist from them, and only then the
 * opening play state, since belongings and bonds are read from the finished protagonist and
 * entities. Across the steps the request goes before the world, and the world before built-in
 * defaults. The choices are sorted by the kind of their category, which decides where each one
 * lands.
 */
import type {
  AbilityCatalog,
  AbilityCategory,
  AbilityPick,
  NpcMetricEffect,
} from '../src/model/abilityCatalog';
import type { SessionSlices } from '../src/model/adventureSession';
import type { NewSessionRequest } from '../src/model/newSessionRequest';
import { effectiveNpcMetricRole, playNpcMetrics } from '../src/model/npcMetrics';
import { previewInitialPlayerVars } from '../src/model/openingVariables';
import type { CharacterUiState, PlayerUiState } from '../src/model/playState';
import type { PlayerConfig } from '../src/model/playerConfig';
import type { RosterEntity } from '../src/model/rosterEntity';
import { findProtagonistEntity, worldCastEntities } from '../src/model/rosterRules';
import { slugId } from '../src/model/slugId';
import { normalizeAbilityCatalog } from '../src/model/startingChoices';
import { defaultModel, modelById } from './models';
import { saveOfWorld } from './saveRecord';
import type { StoredSave, StoredWorld } from './state';

/** A starting choice with everything that is known of it. */
interface Choice {
  /**
   * Its kind decides which of the functions below picks the choice up.
   */
  category: AbilityCategory;
  id: string;
  name: string;
  description: string;
  /** What it writes into the protagonist's profile. */
  value: string;
  /**
   * Changes to how characters stand towards the player, applied in openingBonds.
   */
  effects: NpcMetricEffect[];
}

/** A save without pages, set up as the player asked. */
export function newSave(
  id: string,
  world: StoredWorld,
  request: Partial<NewSessionRequest>,
): StoredSave['record'] {
  const save = saveOfWorld(id, world);
  // The device is on unless the request says otherwise, whatever the world's own configuration
  // holds.
  const config: PlayerConfig = {
    ...save.player_config,
    device_enabled: request.device_enabled ?? true,
  };
  const picks = request.ability_picks ?? [];
  // An empty id counts as none and gives the default model, while an unknown one is refused by
  // modelById.
  const model = request.platform_model_id ? modelById(request.platform_model_id) : defaultModel();
  const choices = resolveChoices(normalizeAbilityCatalog(config.ability_catalog), picks);
  // A roster in the request replaces the world's entirely, even when it is empty.
  const roster = request.initial_entities ?? save.entities ?? [];
  const written = findProtagonistEntity(roster);
  const hero = heroOf(written, request, choices);
  // The old protagonist is left out by object identity, so heroOf's new object doesn't stand
  // beside it. Without one in the roster nothing is removed and the hero is simply added in front.
  const entities = [hero, ...roster.filter((entity) => entity !== written)];
  // Later spreads win: the empty play state covers what the world's save brought along, and the
  // fields after it cover both.
  return {
    ...save,
    ...emptyPlayState(config),
    pov: request.pov ?? world.record.pov,
    narrative_pacing: request.narrative_pacing ?? save.narrative_pacing,
    output_length: request.narrative_pacing ?? save.output_length,
    platform_model_id: model.id,
    platform_model_cost: model.cost_credits,
    preferred_image_model_id: request.preferred_image_model_id ?? save.preferred_image_model_id,
    writing_preferences: request.writing_preferences ?? save.writing_preferences,
    player_note: request.player_note ?? '',
    player_config: config,
    entities,
    player_ui: {
      ...openingPlayState(config, request, picks),
      ...openingBelongings(hero, choices),
      scene: openingScene(save.opening_scene?.location, choices),
      characters: openingBonds(config, entities, choices),
    },
  };
}

function resolveChoices({ categories }: AbilityCatalog, picks: AbilityPick[]): Choice[] {
  // A pick of an unknown category is dropped. One with a known category but an unknown option
  // stays, as something the player named.
  return picks.flatMap((pick) => {
    const category = categories.find(({ id }) => id === pick.category);
    if (!category) return [];
    const option = category.options.find(({ id }) => id === pick.option_id);
    const name = option?.name ?? pick.name ?? '';
    // Such a pick gets an id made from category and name: 'talent' and 'Ember' give
    // slugId('talent_Ember'). Its name also serves as its value, and it has no effects.
    return {
      category,
      id: option?.id ?? slugId(`${category.id}_${name}`),
      name,
      description: option?.description ?? '',
      value: option?.profile_value ?? name,
      effects: option?.npc_metric_effects ?? [],
    };
  });
}

/** The protagonist of the world, then the picks, then what the player wrote. */
function heroOf(
  written: RosterEntity | undefined,
  { protagonist_overrides }: Partial<NewSessionRequest>,
  choices: Choice[],
): RosterEntity {
  // Several picks of one kind are joined into one text; no pick gives an empty string.
  const picked = (kind: AbilityCategory['kind']) =>
    choices
      .filter(({ category }) => category.kind === kind)
      .map(({ value }) => value)
      .join('、');
  const fromPicks = {
    identity: picked('origin'),
    gender: picked('gender'),
    species: picked('species'),
    personality: picked('personality'),
    notes: picked('notes'),
  };
  // The order carries the rule. Empty picks are filtered out so that they don't wipe the world's
  // text, overrides come after the picks, and the last three fields can't be overridden by either.
  return {
    entity_id: 'protagonist',
    ...written,
    ...Object.fromEntries(Object.entries(fromPicks).filter(([, text]) => text !== '')),
    ...protagonist_overrides,
    type: 'character',
    is_protagonist: true,
    role: 'protagonist',
  };
}

function openingPlayState(
  config: PlayerConfig,
  request: Partial<NewSessionRequest>,
  picks: AbilityPick[],
): PlayerUiState {
  const vars = config.variable_schema?.vars ?? {};
  // Each variable in the schema gets a start, if only an empty string.
  const defaults = Object.fromEntries(
    Object.entries(vars).map(([id, spec]) => [id, spec.default ?? spec.value ?? '']),
  );
  // The player's values replace the defaults one by one, so variables that the request doesn't
  // mention keep theirs.
  const values = { ...defaults, ...request.initial_player_vars };
  const player_vars = previewInitialPlayerVars(values, config.ability_catalog, picks, vars);
  // Currencies take their value from the finished player_vars, so both show the same amount at the
  // start.
  return {
    player_vars,
    currencies: Object.entries(vars)
      .filter(([, { group }]) => group === 'currency')
      .map(([id, { label }]) => ({ id, label, value: player_vars[id] })),
    current_map_id: config.world_maps?.default_map_id,
  };
}

function openingBelongings(hero: RosterEntity, choices: Choice[]): PlayerUiState {
  const ofKind = (kind: AbilityCategory['kind']) =>
    choices.filter(({ category }) => category.kind === kind);
  // Starting items may be plain names; they become objects here so that the code below can spread
  // them.
  const items = (hero.starting_items ?? []).map((item) =>
    typeof item === 'string' ? { name: item } : item,
  );
  // Items are spread after the default id and quantity, so their own win: an item with quantity 3
  // keeps it, a plain name gets 1.
  return {
    special_ability: hero.special_ability,
    abilities: ofKind('ability').map(({ category, id, name, description }) => ({
      id,
      name,
      category: category.id,
      description,
      status: 'active',
      source: 'opening',
    })),
    inventory: [
      ...items.map((item) => ({ id: slugId(item.name), quantity: 1, ...item })),
      ...ofKind('item').map(({ id, name, description }) => ({
        id,
        name,
        quantity: 1,
        notes: description,
      })),
    ],
    opening_records: ofKind('other').map(({ category, id, name, description }) => ({
      id,
      name,
      description,
      category: category.id,
      category_label: category.label,
    })),
  };
}

function openingScene(location: string | undefined, choices: Choice[]): PlayerUiState['scene'] {
  // Only the first pick of a location counts; without one the world's opening place stays.
  const picked = choices.find(({ category }) => category.kind === 'location');
  const place = picked?.value ?? location;
  return { location_short: place, location_label: place };
}

/** Where each character stands towards the player before the first page. */
function openingBonds(
  config: PlayerConfig,
  entities: RosterEntity[],
  choices: Choice[],
): Record<string, CharacterUiState> {
  const effects = choices.flatMap((choice) => choice.effects);
  const metricList = playNpcMetrics(config.variable_schema);
  // Entries are keyed by name, not by entity_id, so of two characters with the same name the later
  // one is kept.
  return Object.fromEntries(
    worldCastEntities(entities).map((entity) => {
      // A character's own starting value goes before the metric's default, and 0 is the last
      // resort.
      const metrics = Object.fromEntries(
        metricList.map(({ id, default: start = 0 }) => [id, entity.initial_metrics?.[id] ?? start]),
      );
      // Effects run in the order of the picks, and that matters. From 10, adding 5 and then
      // setting 30 gives 30; setting 30 first and then adding 5 gives 35.
      for (const { entity_id, metric_id, op, value } of effects) {
        if (entity_id !== entity.entity_id) continue;
        metrics[metric_id] = op === 'add' ? (metrics[metric_id] ?? 0) + value : value;
      }
      const friendship = metricList.find(
        (metric) => effectiveNpcMetricRole(metric) === 'friendship',
      );
      // Read after the effects, so picks count towards the bond. If no metric has the friendship
      // role, the lookup finds nothing and the character's initial_bond_level is used, else 0.
      const bond_level = metrics[friendship?.id ?? ''] ?? entity.initial_bond_level ?? 0;
      return [entity.name ?? '', { bond_level, metrics }];
    }),
  );
}

/**
 * A function, so that each save gets lists of its own to fill. Milestones of the world begin as
 * pending.
 */
const emptyPlayState = (config: PlayerConfig): SessionSlices => ({
  unlock_state: {},
  forum_state: { posts: [], account_handles: {}, unread_count: 0 },
  communication_state: {
    unread_count: 0,
    contacts: [],
    conversations: [],
    events: [],
    pending_contact_cards: [],
    pending_story_handoffs: [],
  },
  milestone_state: { items: [], pending: config.milestones_system?.items ?? [] },
  player_agenda: { items: [], hidden_count: 0 },
});
