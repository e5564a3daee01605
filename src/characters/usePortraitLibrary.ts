import { useEffect, useState } from 'react';

import { listSystemAvatarLibrary, listWorldPlayerPoolAssets } from '../api/portraitLibrary';
import {
  creatorAssetToLibraryItem,
  systemAssetToLibraryItem,
  type PortraitLibraryItem,
} from '../model/portraitItem';
import type { SystemAvatarCategory } from '../model/portraitLibrary';

export interface PortraitLibrary {
  /** What players of the world may pick. */
  player: PortraitLibraryItem[];
  system: PortraitLibraryItem[];
  systemCategories: SystemAvatarCategory[];
}

/** Null until both libraries have answered. For another world, mount its user anew. */
export function usePortraitLibrary(worldId: string | undefined): PortraitLibrary | null {
  const [library, setLibrary] = useState<PortraitLibrary | null>(null);
  useEffect(() => {
    void loadQuietly(worldId).then(setLibrary);
  }, [worldId]);
  return library;
}

/** A library that cannot be read counts as empty: the other one is still of use. */
async function loadQuietly(worldId: string | undefined): Promise<PortraitLibrary> {
  const [player, { assets, categories }] = await Promise.all([
    worldId ? listWorldPlayerPoolAssets(worldId).catch(() => []) : [],
    listSystemAvatarLibrary().catch(() => ({ assets: [], categories: [] })),
  ]);
  return {
    player: player.map(creatorAssetToLibraryItem),
    system: assets.map(systemAssetToLibraryItem),
    systemCategories: categories,
  };
}
