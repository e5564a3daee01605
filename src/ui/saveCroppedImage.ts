import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { PickedImage } from '../model/pickedImage';
import { croppedFile, smallerSide, type CropRectangle } from './imageCrop';

/** Writes the part of a picture into a new file. */
export async function saveCroppedImage(
  image: PickedImage,
  rectangle: CropRectangle,
  quality: number,
): Promise<PickedImage> {
  const file = croppedFile(image);
  const editor = ImageManipulator.manipulate(image.uri).crop(rectangle);
  const side = smallerSide(rectangle);
  const drawn = await (side ? editor.resize(side) : editor).renderAsync();
  const { uri, width, height } = await drawn.saveAsync({
    compress: quality,
    format: file.mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG,
  });
  // A photo takes some fifty megabytes while it is open.
  editor.release();
  drawn.release();
  return { ...file, uri, width, height };
}
