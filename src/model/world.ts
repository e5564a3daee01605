/*
 * Describes a world record and its nested parts as they arrive from the server. These are types
 * only: nothing here runs, so no value is checked against them. Nearly all fields are optional,
 * which makes the compiler ask for a missing case wherever one is read; ImageAssetRef is the
 * exception.
 */
import type { AbilityCatalog } from './abilityCatalog';
import type { PlayerConfig, PlayerCustomization, PlayerVariables } from './playerConfig';
import type { PlannedEvent, PlotArc } from './plannedEvents';
import type { RosterEntity } from './rosterEntity';
import type { WritingPreferences } from './writingPreferences';

/**
 * A world as the server returns it, in lists as far as they show it. Any field may be missing or
 * malformed; readers take what they need through the rules beside this file.
 */
export interface AdventureWorld {
  world_id?: string;
  id?: string;
  bible_id?: string;
  title?: string;
  blurb?: string;
  description?: string;
  writing_style?: string;
  genres?: string[];
  category_ids?: string[];
  categories?: { id: string; label: string }[];
  author?: string;
  author_public_id?: number;
  author_user?: WorldAuthorRecord;
  author_follower_count?: number;
  comment_count?: number;
  avg_rating?: number;
  rating_count?: number;
  favorite_count?: number;
  play_count?: number;
  total_turn_count?: number;
  like_count?: number;
  chart_rank?: number;
  cover_image_url?: string;
  cover_thumbnail_url?: string;
  cover_description?: string;
  cover_animated?: boolean;
  is_public?: boolean;
  visibility?: string;
  review_status?: string;
  allow_copy?: boolean;
  /**
   * Partial, so the object can be there while single preferences are missing.
   */
  writing_preferences?: Partial<WritingPreferences>;
  narrative_pacing?: string;
  output_length?: string;
  pov?: string;
  preferred_image_model_id?: string;
  device_enabled?: boolean;
  world_setting?: string;
  /** The old name of `world_setting`. */
  novel_bible?: string;
  constraints?: string[];
  /**
   * Keys beyond the two named ones are typed unknown and must be narrowed before use.
   */
  power_system_tiers?: { name?: string; description?: string; [unknownKey: string]: unknown }[];
  progression_systems?: unknown[];
  /**
   * An entry can be a bare string instead of a record; tell them apart before reading fields, as
   * filtering for records alone would drop the strings.
   */
  images?: (WorkAsset | string)[];
  reference_knowledge?: ReferenceKnowledge;
  ip_research_meta?: {
    canonical_name?: string;
    target_ip?: string;
    [unknownKey: string]: unknown;
  };
  opening_scene?: OpeningScene;
  entities?: RosterEntity[];
  initial_entities?: RosterEntity[];
  ability_catalog?: AbilityCatalog;
  /**
   * Both levels are optional: the object can be present without `vars`.
   */
  initial_player_variables?: { vars?: PlayerVariables; max_abs?: number };
  player_customization?: PlayerCustomization;
  player_config?: PlayerConfig;
  welcome_page?: WelcomePage;
  is_collaboration?: boolean;
  proposal_id?: string;
  proposal_draft_version?: number;
  proposal_status?: string;
  proposal_message?: string;
}

/**
 * The follower count can come here or as `author_follower_count` on the world itself; the types do
 * not say which one wins.
 */
export interface WorldAuthorRecord {
  public_id?: number;
  nickname?: string;
  avatar_url?: string;
  follower_count?: number;
}

export interface OpeningScene {
  scene_description?: string;
  setting?: string;
  location?: string;
  situation?: string;
  immediate_trigger?: string;
  hook?: string;
  conflict?: string;
}

/**
 * The index signature lets further keys through as unknown, while the four named fields keep their
 * own types.
 */
export interface ReferenceKnowledge {
  planned_events?: PlannedEvent[];
  plot_arcs?: PlotArc[];
  source_works?: string[];
  source_variant?: string;
  [unknownKey: string]: unknown;
}

export interface WelcomePage {
  enabled?: boolean;
  entry_url?: string;
  revision_id?: string;
  ugc_origin?: string;
}

/** A picture of a world or save. */
export interface WorkAsset {
  /**
   * Neither `asset_id` nor `id` is required, so an asset can come without any identifier.
   */
  asset_id?: string;
  id?: string;
  url?: string;
  image_url?: string;
  storage_key?: string;
  thumbnail_url?: string;
  thumbnail_storage_key?: string;
  label?: string;
  name?: string;
  type?: string;
  media_kind?: string;
  owner_entity_id?: string;
  is_unlocked?: boolean;
  unlocked_at_turn?: number;
  unlock_hint?: string;
  unlock_conditions?: string[];
  locked_label?: string;
  unlock_config?: unknown;
  /**
   * Because of this signature a misspelt field name still compiles; it merely reads as unknown.
   */
  [unknownKey: string]: unknown;
}

/** What the image service answers for a picture that was uploaded or generated. */
export interface ImageAssetRef {
  /**
   * All four fields are required, unlike in WorkAsset, so code that builds this from an answer has
   * to make sure they are there.
   */
  storage_key: string;
  url: string;
  thumbnail_storage_key: string;
  thumbnail_url: string;
}
