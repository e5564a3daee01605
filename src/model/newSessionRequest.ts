import type { AbilityPick } from './abilityCatalog';
import type { RosterEntity } from './rosterEntity';

/** What a player chose for a new save. A missing field leaves the world's own value. */
export interface NewSessionRequest {
  world_id: string;
  /** "第一人称", "第二人称" or "第三人称". */
  pov: string;
  narrative_pacing: string;
  /** The pacing again, for older servers. */
  output_length: string;
  platform_model_id: string;
  /** "none" for a story without pictures. */
  preferred_image_model_id: string;
  device_enabled: boolean;
  writing_preferences?: { preset_id: string; style_origin_id: string };
  /** Only the variables that a player may change. */
  initial_player_vars: Record<string, unknown>;
  player_note?: string;
  protagonist_overrides?: ProtagonistOverrides;
  initial_entities?: RosterEntity[];
  ability_picks?: AbilityPick[];
  locale?: string;
}

export interface ProtagonistOverrides {
  name?: string;
  gender?: string;
  appearance?: string;
  goal?: string;
  personality?: string;
  age?: string;
  power_level?: string;
  special_ability?: string;
  starting_items?: { name: string; quantity: number }[];
}
