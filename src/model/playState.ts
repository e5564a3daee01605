import type { MapPin, ShopItem } from './playerConfig';

/**
 * What the server keeps of a running save for the player: the `player_ui` slice. It is replaced
 * whole by the server's answers and never computed or edited on the device.
 */
export interface PlayerUiState {
  scene?: PlayScene;
  player_vars?: Record<string, unknown>;
  currencies?: { id?: string; label?: string; value?: unknown }[];
  /** By character name; an `entity_id` as key is allowed too. */
  characters?: Record<string, CharacterUiState>;
  abilities?: PlayerAbility[];
  /** The one ability of an old save. */
  special_ability?: string;
  inventory?: InventoryItem[];
  quests?: Quest[];
  shop_listings?: Record<string, ShopItem[]>;
  map_pins?: MapPin[];
  map_pin_states?: Record<string, MapPinState>;
  current_map_id?: string;
  opening_records?: OpeningRecord[];
}

export interface PlayScene {
  story_time?: string;
  location_short?: string;
  location_label?: string;
  situation_one_liner?: string;
}

export interface CharacterUiState {
  bond_level?: number;
  metrics?: Record<string, unknown>;
  status_line?: string;
  mood_label?: string;
  preference_label?: string;
}

export interface PlayerAbility {
  id?: string;
  name?: string;
  category?: string;
  description?: string;
  status?: string;
  source?: string;
}

export interface InventoryItem {
  id?: string;
  name?: string;
  quantity?: number;
  category?: string;
  status?: string;
  sellable?: boolean;
  known_use?: string;
  notes?: string;
  reference_currency_id?: string;
  reference_unit_price?: number;
}

export interface Quest {
  id?: string;
  title?: string;
  summary?: string;
  giver?: string;
  due_hint?: string;
  status?: string;
  reward_granted?: string;
  reward_hint?: string;
  reward?: string;
  reward_text?: string;
  rewards?: {
    currencies?: { id?: string; amount?: number }[];
    items?: { id?: string; name?: string; quantity?: number }[];
  };
}

export interface MapPinState {
  locked?: boolean;
  locked_reason?: string;
  alert?: boolean;
  current?: boolean;
}

export interface OpeningRecord {
  id?: string;
  name?: string;
  description?: string;
  category?: string;
  category_label?: string;
}
