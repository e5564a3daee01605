import { useMemo } from 'react';

import {
  ADVENTURE_IMAGE_MODEL_FALLBACK_ID,
  normalizeAdventureImageModelId,
} from '../api/modelCatalogues';
import type { OpenSave } from '../model/openSave';
import { mergeAdventureAppearance, type AdventureAppearance } from '../model/playAppearance';
import { resolveReadingTheme, type ReadingDisplay } from '../model/readingDisplay';
import { resolveMobileSceneClasses } from '../model/sceneClasses';

export interface StoryLook {
  appearance: AdventureAppearance;
  /** The picture behind the story, a media reference; empty for none. */
  backgroundUrl: string;
  /** Tiled faintly over the background; a media reference or empty. */
  textureUrl: string;
}

/** How the play screen looks: the player's reading display, with the world's own styling over it. */
export function useStoryLook(
  save: OpenSave | undefined,
  display: ReadingDisplay,
  pageImageUrl: string,
): StoryLook {
  const theme = resolveReadingTheme(display);
  const config = save?.player_config;
  const sceneClasses = resolveMobileSceneClasses(config?.scene_rules, save).join('|');
  const { disable_creator_css: disableCreatorCss, background_source: source } = display;
  // Reading a world's CSS takes a while, and the save changes with every page.
  const appearance = useMemo(
    () =>
      mergeAdventureAppearance(theme, config, sceneClasses.split('|').filter(Boolean), {
        disableCreatorCss,
      }),
    [theme, config, sceneClasses, disableCreatorCss],
  );

  const { themeBackgroundUrl = '', themeTextureUrl = '' } = appearance;
  const illustration = hasPictures(save) ? pageImageUrl : '';
  const backgrounds = {
    author: illustration || themeBackgroundUrl,
    generated: illustration,
    theme: '',
    custom: display.background_custom_url,
  };
  return {
    appearance,
    backgroundUrl: backgrounds[source],
    textureUrl: source === 'author' ? themeTextureUrl : '',
  };
}

/** Whether pictures are made for this save's pages. */
export function hasPictures(save: OpenSave | undefined): boolean {
  const modelId =
    save?.preferred_image_model_id ??
    save?.settings?.preferred_image_model_id ??
    ADVENTURE_IMAGE_MODEL_FALLBACK_ID;
  return normalizeAdventureImageModelId(modelId) !== 'none';
}
