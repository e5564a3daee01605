import type { ImageAssetRef } from './world';

/** What the server keeps in its portrait libraries: its own, and one for each creator. */

/** A portrait that the service offers to every player. */
export interface SystemAvatarAsset extends Partial<ImageAssetRef> {
  id?: string;
  label_zh?: string;
  label_en?: string;
  category_key?: string;
}

export interface SystemAvatarCategory {
  key?: string;
  label_zh?: string;
  label_en?: string;
}

export interface CreatorPortraitAsset {
  id?: string;
  name?: string;
  category_id?: string;
  source?: string;
  payload?: Partial<ImageAssetRef>;
}

export interface CreatorPortraitCategory extends PortraitCategoryDefaults {
  id?: string;
  name?: string;
  count?: number;
  /** It takes what has no other category, and cannot be deleted. */
  is_system_default?: boolean;
  avatar_variant?: string;
}

/** What holds for a category where a rule leaves a switch open. */
export interface PortraitCategoryDefaults {
  player_selectable_default?: boolean;
  random_pool_default?: boolean;
  co_creation_default?: boolean;
}

/** Who may use the portraits of a category. */
export interface PortraitPoolSwitches {
  enabled?: boolean;
  /** Players may pick them. */
  player_selectable?: boolean;
  /** New characters get them by themselves. */
  random_pool?: boolean;
  /** Co-authors may use them. */
  co_creation?: boolean;
  avatar_variant?: string;
}

export interface PortraitPoolRule extends PortraitPoolSwitches {
  category_id: string;
}

/** Rules that a creator keeps under a name, for any of the own worlds. */
export interface CreatorPortraitPool {
  id?: string;
  name?: string;
  is_default?: boolean;
  config?: PortraitPoolRule[];
}

/** The rule of one world for one category; `id` is the category's. */
export interface WorldPortraitPoolEntry extends PortraitPoolSwitches, PortraitCategoryDefaults {
  id?: string;
  name?: string;
  count?: number;
}
