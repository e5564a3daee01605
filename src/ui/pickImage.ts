import { imageExtension, isAnimatedImage, type PickedImage } from '../model/pickedImage';
import { positiveNumber } from '../model/unknown';
import { openPhotoLibrary, type LibraryPhoto } from '../platform/photoLibrary';
import type { Aspect } from './imageCrop';
import { requestImageCrop } from './imageCropRequests';

interface PickOptions {
  /** Width to height of the crop. */
  aspect?: Aspect;
  /** Compression of the cropped file, 0 to 1. */
  quality?: number;
  /** False: take the picture as it is. */
  allowsEditing?: boolean;
  /** Take every picture as it is; a moving one always is. */
  preserveAnimation?: boolean;
}

/** One picture from the photo library, cropped by the player; null when it was cancelled. */
export async function pickImageFromLibrary({
  aspect = [2, 3],
  quality = 0.86,
  allowsEditing = true,
  preserveAnimation = false,
}: PickOptions = {}): Promise<PickedImage | null> {
  const [photo] = await openPhotoLibrary();
  if (!photo) return null;
  const image = pickedImageFrom(photo, 0);
  const staysWhole = isAnimatedImage(image) || preserveAnimation || !allowsEditing;
  return staysWhole ? image : requestImageCrop(image, aspect, quality);
}

/** Any number of pictures from the photo library, as they are. */
export async function pickImagesFromLibrary({
  preserveAnimation = true,
  quality = 0.9,
}: Pick<PickOptions, 'preserveAnimation' | 'quality'> = {}): Promise<PickedImage[]> {
  const photos = await openPhotoLibrary({
    severalPhotos: true,
    quality: preserveAnimation ? 1 : quality,
  });
  return photos.map(pickedImageFrom);
}

export const pickScreenshotFromLibrary = (): Promise<PickedImage | null> =>
  pickImageFromLibrary({ allowsEditing: false });

function pickedImageFrom(photo: LibraryPhoto, index: number): PickedImage {
  const mimeType = photo.mimeType || mimeTypeOf(photo.fileName || photo.uri);
  return {
    uri: photo.uri,
    fileName: photo.fileName || `upload-${Date.now()}-${index + 1}.${imageExtension(mimeType)}`,
    mimeType,
    fileSize: photo.fileSize,
    width: positiveNumber(photo.width),
    height: positiveNumber(photo.height),
  };
}

function mimeTypeOf(name: string): string {
  const [, ending = ''] = /\.(\w+)(?:[?#].*)?$/.exec(name) ?? [];
  const kind = ending.toLowerCase();
  return ['gif', 'webp', 'png'].includes(kind) ? `image/${kind}` : 'image/jpeg';
}
