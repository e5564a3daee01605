/** What a player decides when starting a save: questions, options, and what an option does. */

export type AbilityCategoryKind =
  | 'ability'
  | 'item'
  | 'origin'
  | 'gender'
  | 'species'
  | 'personality'
  | 'notes'
  | 'location'
  | 'other';

export interface NpcMetricEffect {
  entity_id: string;
  metric_id: string;
  op: 'set' | 'add';
  value: number;
}

export interface AbilityOption {
  id: string;
  name: string;
  description: string;
  /** The canon event at which the story starts when this option is picked. */
  timeline_node_id?: string;
  profile_value?: string;
  player_vars_delta?: Record<string, number>;
  player_vars_set?: Record<string, number>;
  npc_metric_effects?: NpcMetricEffect[];
}

export interface AbilitySelection {
  mode: 'pick';
  min: number;
  max: number;
}

export interface AbilityCategory {
  id: string;
  label: string;
  description?: string;
  custom_placeholder?: string;
  kind: AbilityCategoryKind;
  labelEn?: string;
  selection: AbilitySelection;
  allow_custom: boolean;
  system_kind?: 'gender';
  controls_start_point?: boolean;
  options: AbilityOption[];
}

export interface AbilityCatalog {
  enabled: boolean;
  categories: AbilityCategory[];
  max_abilities: number;
}

/** One starting choice of a player: an option of a category, or an entry of the player's own. */
export interface AbilityPick {
  category: string;
  option_id?: string;
  name?: string;
  description?: string;
}
