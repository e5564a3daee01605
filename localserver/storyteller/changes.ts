/*
 * Edits the play state of the Game that is being told and notes for the page what has changed. The
 * functions work on game.slices and game.memory in place and return nothing. Most changes of value
 * also add a line to game.log in the player's language. Where a value has bounds, the log gives
 * the difference that was really made, and a change that comes to nothing is not logged.
 */
import { effectiveNpcMetricRole, playNpcMetrics } from '../../src/model/npcMetrics';
import type { CharacterUiState, InventoryItem, PlayerUiState } from '../../src/model/playState';
import { entityIds, entityName, isUnlockedCharacter } from '../../src/model/rosterRules';
import { clamp, numberFrom } from '../../src/model/unknown';
import { personOf, type Game } from './game';
import type { Hour } from './storyFormat';
import { storyTime } from './storyTime';

/** Everything that a turn can change about the player's state, each change with its line in the log. */

/** Numbers are added and kept within their bounds; texts and switches are set. */
export function changeVariable(game: Game, id: string, change: number | string | boolean): void {
  const spec = game.config.variable_schema?.vars?.[id];
  // An id that the world's schema does not declare is ignored.
  if (!spec) return;
  const { player_ui } = game.slices;
  const vars = (player_ui.player_vars ??= {});
  // Texts are logged with their new value, switches change without a line.
  if (typeof change !== 'number') {
    vars[id] = change;
    if (typeof change === 'string') game.log.stat_changes.push(`${spec.label}: ${change}`);
    return;
  }
  const old = numberFrom(vars[id]) ?? 0;
  // With 5 held, a minimum of 0 and a change of -8, the value becomes 0 and the log says -5. A
  // missing bound leaves that side open.
  const value = clamp(old + change, spec.min ?? -Infinity, spec.max ?? Infinity);
  if (value === old) return;
  vars[id] = value;
  // An amount of money stands both in player_vars and in currencies, so the two must be changed
  // together.
  player_ui.currencies = player_ui.currencies?.map((currency) =>
    currency.id === id ? { ...currency, value } : currency,
  );
  const list = spec.group === 'currency' ? game.log.currency_changes : game.log.stat_changes;
  list.push(`${spec.label} ${signed(value - old)}`);
}

/** Gives a number of things to the player, or takes them away. */
export function changeItem(game: Game, item: InventoryItem, change: number): void {
  const inventory = game.slices.player_ui.inventory ?? [];
  const held = inventory.find(({ id }) => id === item.id);
  const old = held?.quantity ?? 0;
  // Taking 99 of 3 leaves 0 and logs -3; taking what is not held changes nothing and ends below.
  const quantity = Math.max(0, old + change);
  if (quantity === old) return;
  // What the player already holds keeps its own fields, and the given item just fills in the
  // missing ones. The quantity comes last so that it wins over both.
  const now = { ...item, ...held, quantity };
  game.slices.player_ui.inventory = [
    ...inventory.map((known) => (known === held ? now : known)),
    ...(held ? [] : [now]),
  ].filter((known) => known !== now || quantity > 0);
  const name = now.name ?? '';
  game.log.inventory_changes.push(
    quantity > old ? `${name} ×${quantity - old}` : `${name} ${quantity - old}`,
  );
}

export function changeBond(game: Game, entityId: string, change: number): void {
  const entity = personOf(game, entityId);
  if (!entity) return;
  const name = entityName(entity);
  const people = (game.slices.player_ui.characters ??= {});
  // The entry may already be stored under the name or under one of the ids. Using the key that is
  // there avoids a second entry for the same person.
  const key = [name, ...entityIds(entity)].find((known) => known in people) ?? name;
  const old: CharacterUiState = people[key] ?? {};
  const bond_level = clamp((old.bond_level ?? 0) + change, -100, 100);
  if (bond_level === old.bond_level) return;
  // A world may show friendship as a metric of its own; it then has to carry the same number as
  // bond_level.
  const friendship = playNpcMetrics(game.config.variable_schema).find(
    (metric) => effectiveNpcMetricRole(metric) === 'friendship',
  );
  const metrics = friendship ? { ...old.metrics, [friendship.id]: bond_level } : old.metrics;
  people[key] = { ...old, bond_level, metrics };
  game.log.bond_changes.push(`${name} ${signed(bond_level - (old.bond_level ?? 0))}`);
}

const signed = (change: number): string => (change > 0 ? `+${change}` : String(change));

/** A milestone counts once. */
export function reachMilestone(game: Game, id: string): void {
  const state = game.slices.milestone_state ?? {};
  const milestone = game.config.milestones_system?.items?.find((item) => item.id === id);
  if (!milestone || state.items?.some((item) => item.id === id)) return;
  // The page reports its milestones from game.reached, while milestone_state keeps them for the
  // save.
  game.reached.push(milestone);
  game.slices.milestone_state = {
    items: [...(state.items ?? []), { ...milestone, completed_at_turn: game.page }],
    pending: state.pending?.filter((item) => item.id !== id),
  };
}

/** A locked character shows itself. */
export function unlockPerson(game: Game, entityId: string): void {
  const person = personOf(game, entityId);
  if (!person || isUnlockedCharacter(person)) return;
  // Both are needed, since peopleAround asks for people who are unlocked and have appeared.
  const change = { is_unlocked: true, has_appeared: true };
  game.slices.entities = game.slices.entities.map((entity) =>
    entity === person ? { ...entity, ...change } : entity,
  );
  const name = entityName(person);
  game.log.character_state_changes.push(game.t(`${name}现身`, `${name} has appeared`));
}

export function openPin({ slices: { player_ui } }: Game, pinId: string): void {
  const states = player_ui.map_pin_states;
  player_ui.map_pin_states = {
    ...states,
    [pinId]: { ...states?.[pinId], locked: false, alert: true },
  };
}

/** Moves the player on the map too, when the place has a pin. */
export function moveTo(game: Game, short: string, full = short, pinId?: string): void {
  const { player_ui } = game.slices;
  player_ui.scene = { ...player_ui.scene, location_short: short, location_label: full };
  const map = game.config.world_maps?.maps?.find(({ pins }) =>
    pins?.some((pin) => pin.id === pinId),
  );
  // Without a known pin only the scene's place names change. The check for undefined also keeps a
  // pin without an id from passing as the goal.
  if (!map || pinId === undefined) return;
  player_ui.current_map_id = map.id;
  // The mark is cleared on the pins of all maps first, so that just one pin is current afterwards.
  const pins = Object.entries(player_ui.map_pin_states ?? {}).map(([id, pin]) => [
    id,
    { ...pin, current: false },
  ]);
  const states: PlayerUiState['map_pin_states'] = Object.fromEntries(pins);
  player_ui.map_pin_states = { ...states, [pinId]: { ...states?.[pinId], current: true } };
}

/** What the player has planned comes closer. */
export function passTime(game: Game, days: number, hour: Hour): void {
  const { memory, slices } = game;
  // The day has to be moved on before storyTime reads it. With days at 0 only the hour changes and
  // the agenda stays as it is.
  memory.day += days;
  memory.hour = hour;
  const story_time = storyTime(game.config.time_profile, memory.day, hour, game.t);
  slices.player_ui.scene = { ...slices.player_ui.scene, story_time };
  if (days > 0 && slices.player_agenda?.items) {
    // An item due in 3 days is due in 1 after two days, and is dropped after four; one that
    // reaches 0 stays. The date_hint is left out because it was written for the old distance, and
    // a missing due_in_days counts as 0.
    const items = slices.player_agenda.items
      .map(({ date_hint, ...item }) => ({ ...item, due_in_days: (item.due_in_days ?? 0) - days }))
      .filter(({ due_in_days }) => due_in_days >= 0);
    slices.player_agenda = { ...slices.player_agenda, items };
  }
}
