/** A character, place or faction of a world or save, as creators and the server write it. */
export interface RosterEntity {
  /**
   * A work portrait finds its character through this id, the id below or the name; a match on one
   * of them is enough.
   */
  entity_id?: string;
  id?: string;
  bible_entity_id?: string;
  name?: string;
  aliases?: string[];
  type?: string;
  tier?: string;
  importance?: string;
  role?: string;
  identity?: string;
  is_protagonist?: boolean;
  species?: string;
  gender?: string;
  age?: string;
  power_level?: string;
  appearance?: string;
  personality?: string;
  goal?: string;
  notes?: string;
  behavior_profile?: string;
  background_history?: string;
  description?: string;
  summary?: string;
  image_url?: string;
  special_ability?: string;
  /**
   * An entry may be a bare text or an object, so check its type before reading a quantity.
   */
  starting_items?: (string | StartingItem)[];
  starting_items_text?: string;
  /**
   * Either a list or an object with one relation per key; code that loops over it has to handle
   * both shapes.
   */
  relations?: CharacterRelation[] | Record<string, CharacterRelation>;
  disabled_metrics?: string[];
  romance_enabled?: boolean;
  initial_metrics?: Record<string, number>;
  initial_bond_level?: number;
  /**
   * The portrait resolver tries the address before the storage key, and the thumbnail pair before
   * this one unless the full picture is wanted.
   */
  portrait_url?: string;
  portrait_thumbnail_url?: string;
  portrait_storage_key?: string;
  portrait_thumbnail_storage_key?: string;
  /**
   * "none" hides the portrait altogether. "entity" and ids that begin with "system:" or "upload:"
   * mean the fields above; another id is looked up among the work portraits.
   */
  selected_portrait_asset_id?: string;
  portrait_ref?: PortraitRef;
  avatar_url?: string;
  avatar_original_url?: string;
  locked_label?: string;
  unlock_hint?: string;
  unlock_conditions?: string[];
  unlock_config?: UnlockConfig;
  appearance_policy?: AppearancePolicy | string;
  is_unlocked?: boolean;
  has_appeared?: boolean;
  appearance_state?: string;
  appearance_mode?: string;
  is_deceased?: boolean;
  location?: string;
  physical_state?: string;
  emotional_state?: string;
  /**
   * Fields not listed here are allowed and read as unknown. The price is that a misspelt field
   * name is no compile error.
   */
  [unknownKey: string]: unknown;
}

export interface StartingItem {
  name: string;
  quantity?: number;
  notes?: string;
}

export interface CharacterRelation {
  target?: string;
  target_entity_id?: string;
  label?: string;
  type?: string;
  auto_reverse?: boolean;
}

/**
 * With a ref_id, the sources "creator" and "system" mean that the picture is already in the
 * character's own fields. For "work_unlock" the ref_id names a work portrait, which is tried
 * before the selected one.
 */
export interface PortraitRef {
  source?: string;
  ref_id?: string;
}

export interface UnlockConfig {
  enabled?: boolean;
  logic?: 'all' | 'any';
  public_hint?: string;
  locked_label?: string;
  rules?: UnlockRule[];
}

export interface UnlockRule {
  type?: string;
  key?: string;
  field?: string;
  target?: string;
  track_id?: string;
  milestone_id?: string;
  item_id?: string;
  ability_id?: string;
  metric_id?: string;
  operator?: string;
  /**
   * Its type is open, so it has to be narrowed before it is compared.
   */
  value?: unknown;
  prompt?: string;
}

export interface AppearancePolicy {
  mode?: string;
  minimum_turn?: number;
}
