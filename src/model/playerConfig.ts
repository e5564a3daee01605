import type { AbilityCatalog } from './abilityCatalog';

/**
 * The play configuration: how a world's creator wants it played. Every key is optional and unknown
 * keys travel along untouched, so an edit always copies the record and replaces one key.
 *
 * The types say what the app writes. What it reads may be older or foreign: readers go through the
 * rules beside this file, each with its own defaults.
 */
export interface PlayerConfig {
  version?: number;
  css?: string;
  shell?: { preset?: string };
  meta?: PlayerConfigMeta;
  theme_assets?: { background_url?: string; texture_url?: string };
  scene_rules?: SceneRule[];
  layout?: LayoutNode[];
  variable_schema?: VariableSchema;
  world_maps?: WorldMaps;
  shops?: ShopsSection;
  quest_board?: QuestBoard;
  milestones_system?: MilestonesSystem;
  communication_system?: Partial<CommunicationConfig>;
  forum_system?: ForumSystem;
  time_profile?: TimeProfile;
  state_tracks?: Record<string, StateTrack>;
  player_customization?: PlayerCustomization;
  ability_catalog?: AbilityCatalog;
  device_enabled?: boolean;
  [unknownKey: string]: unknown;
}

export interface PlayerConfigMeta {
  system_module_order?: string[];
  /** Set by the server only, like the preset. */
  origin?: string;
  preset_id?: string;
  [unknownKey: string]: unknown;
}

export interface SceneRule {
  when?: { field?: string; contains?: string; equals?: string };
  addClass?: string;
}

export interface LayoutNode {
  id?: string;
  type?: string;
  region?: string;
  order?: number;
  visible?: boolean;
  props?: LayoutNodeProps;
}

export interface LayoutNodeProps {
  screen?: string;
  screens?: string[];
  entityIndex?: number;
  height?: number;
  tabs?: BottomTab[];
  defaultTab?: string;
  [unknownKey: string]: unknown;
}

export interface BottomTab {
  id: string;
  label: string;
  labelEn?: string;
  screen: string;
}

export interface VariableSchema {
  /** Key order is display order everywhere. */
  vars?: PlayerVariables;
  card_stats?: Partial<CardStats>;
  npc_metrics?: NpcMetric[];
  character_fields?: string[];
  inventory_categories?: InventoryCategory[];
  features?: Partial<FeatureFlags>;
  [unknownKey: string]: unknown;
}

export type PlayerVariables = Record<string, PlayerVariableSpec>;

export interface PlayerVariableSpec {
  type?: 'number' | 'string' | 'boolean';
  label?: string;
  labelEn?: string;
  group?: string;
  display?: string;
  min?: number;
  max?: number;
  default?: unknown;
  value?: unknown;
  opening_editable?: boolean;
  icon?: string;
  icon_image_url?: string;
  enum?: string[];
}

export interface CardStats {
  primary: string[];
  secondary: string[];
}

export type NpcMetricRole = 'friendship' | 'romance' | 'custom';

export interface NpcMetric {
  id: string;
  label?: string;
  labelEn?: string;
  semantic_role?: NpcMetricRole;
  description?: string;
  min?: number;
  max?: number;
  default?: number;
  display?: string;
  icon?: string;
  icon_image_url?: string;
}

export interface InventoryCategory {
  id: string;
  label: string;
  labelEn?: string;
  icon: string;
  icon_image_url?: string;
}

export interface FeatureFlags {
  treasury: boolean;
  map: boolean;
  shops: boolean;
  quests: boolean;
  milestones: boolean;
}

export interface WorldMaps {
  version?: number;
  default_map_id?: string;
  maps?: MapPage[];
}

export interface MapPage {
  id: string;
  label?: string;
  image_url?: string;
  kind?: string;
  ai_prompt?: string;
  pins?: MapPin[];
}

export interface MapPin {
  id: string;
  label?: string;
  label_en?: string;
  blurb?: string;
  /** Position in percent of the picture's width and height. */
  x_pct?: number;
  y_pct?: number;
  placed?: boolean;
  default_locked?: boolean;
  locked_hint?: string;
  actions?: PinAction[];
}

export interface PinAction {
  id: string;
  type?: 'choice' | 'open_shop';
  label?: string;
  choice_text?: string;
  shop_id?: string;
}

export interface ShopsSection {
  version?: number;
  shops?: ShopConfig[];
}

export interface ShopConfig {
  id: string;
  label?: string;
  merchant_name?: string;
  location_label?: string;
  blurb?: string;
  /** A variable id, or a record whose one key is that id. */
  currency_id?: unknown;
  catalog_mode?: string;
  listing_hints?: string;
  buyback?: ShopBuyback;
  items?: ShopItem[];
}

export interface ShopBuyback {
  enabled?: boolean;
  rate_percent?: number;
  accepted_category_ids?: string[];
  unpriced_unit_prices?: Record<string, number>;
}

export interface ShopItem {
  id: string;
  name?: string;
  description?: string;
  price?: unknown;
  cost?: unknown;
  unit_price?: unknown;
  currency_id?: unknown;
  unique?: boolean;
}

export interface QuestBoard {
  version?: number;
  refresh_mode?: string;
  max_available?: number;
  max_accepted?: number;
  reward_guidelines?: string;
}

export interface MilestonesSystem {
  label?: string;
  items?: MilestoneItem[];
}

export interface MilestoneItem {
  id: string;
  title?: string;
  hint?: string;
  is_ending?: boolean;
}

export interface CommunicationConfig {
  dialogue_defaults_version: 1;
  enabled: boolean;
  label: string;
  icon: string;
  skin: string;
  channel: string;
  flavor: string;
  entryPlacement: string;
  allowPlayerInitiatedChat: boolean;
}

export interface ForumSystem {
  enabled?: boolean;
  label?: string;
  labelEn?: string;
  boardName?: string;
  boardNameEn?: string;
  updateCadence?: string;
}

export interface StoryDate {
  year: number;
  month: number;
  day: number;
}

export interface TimeProfile {
  template?: string;
  display?: string;
  show_weekday?: boolean;
  days_per_year?: number;
  days_per_month?: number;
  months_per_year?: number;
  calendar_name?: string;
  start?: Partial<StoryDate>;
}

export interface StateTrack {
  label?: string;
  player_var?: string;
  default_stage_id?: string;
  stages?: { id: string; label: string }[];
  advance?: { mode?: string };
}

export interface PlayerCustomization {
  /** Absent: the player may change every field of the protagonist. */
  allowed_fields?: string[];
  ability_presets?: string[];
  lock_protagonist_power?: boolean;
  show_advanced_by_default?: boolean;
  [unknownKey: string]: unknown;
}

/** Stands in for a missing record wherever one is edited or tested. */
export const emptyPlayerConfig = (): PlayerConfig => ({ version: 1, css: '' });
