/** A picture chosen from the photo library, still on the device. */
export interface PickedImage {
  uri: string;
  fileName: string;
  mimeType: string;
  fileSize?: number;
  width?: number;
  height?: number;
}

/** Pictures that may move: they are never cropped, and may be larger. */
export const isAnimatedImage = ({
  fileName,
  mimeType,
}: Pick<PickedImage, 'fileName' | 'mimeType'>): boolean =>
  /gif|webp/i.test(mimeType) || /\.(gif|webp)$/i.test(fileName);

export const imageExtension = (mimeType: string): string =>
  ['png', 'webp', 'gif'].find((kind) => mimeType.includes(kind)) ?? 'jpg';
