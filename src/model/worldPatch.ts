import type { AdventureWorld } from './world';

/** How far a world's new version reaches into the saves that were started from it. */
export type LinkedSaveScope =
  | false
  | { enabled: true; include_roster: boolean; include_ui: boolean; include_world_books: boolean };

/**
 * What a creator's save of a world sends. A missing key leaves the stored value, an empty text or
 * list empties it.
 */
export interface WorldPatchBody extends Pick<
  AdventureWorld,
  | 'title'
  | 'blurb'
  | 'description'
  | 'writing_style'
  | 'writing_preferences'
  | 'genres'
  | 'category_ids'
  | 'world_setting'
  | 'constraints'
  | 'power_system_tiers'
  | 'images'
  | 'reference_knowledge'
  | 'ip_research_meta'
  | 'opening_scene'
  | 'initial_entities'
  | 'cover_image_url'
  | 'cover_thumbnail_url'
  | 'cover_description'
  | 'player_config'
  | 'allow_copy'
> {
  apply_to_existing_saves?: LinkedSaveScope;
  /** Asks for the world to be published, or withdraws it. */
  is_public?: boolean;
}
