import { uploadImageFromUri } from '../api/imageService';
import { isAnimatedImage } from '../model/pickedImage';
import { ownPortraitPatch } from '../model/portraitPatch';
import type { RosterEntity } from '../model/rosterEntity';
import { pickImageFromLibrary } from '../ui/pickImage';

/** A picture of the player's own as a character's portrait; null when none was picked. */
export async function pickPortrait(): Promise<Partial<RosterEntity> | null> {
  const image = await pickImageFromLibrary();
  if (!image) return null;
  const isAnimated = isAnimatedImage(image);
  const stored = await uploadImageFromUri(image.uri, {
    ...image,
    thumbnailShape: isAnimated ? undefined : 'portrait',
  });
  return ownPortraitPatch(stored, isAnimated);
}
