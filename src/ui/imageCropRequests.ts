import type { PickedImage } from '../model/pickedImage';
import type { Aspect } from './imageCrop';

/**
 * Whoever picks a picture asks here for its crop and waits. The app's one crop dialog listens,
 * wherever the question came from, and answers.
 */
export interface ImageCropRequest {
  id: number;
  image: PickedImage;
  aspect: Aspect;
  /** Compression of the new file, 0 to 1. */
  quality: number;
}

type CropListener = (request: ImageCropRequest | null) => void;

const hosts = new Set<CropListener>();
let pending: (ImageCropRequest & { answer: (image: PickedImage | null) => void }) | null = null;
let lastId = 0;

/** The cropped picture; null when the player cancelled. */
export async function requestImageCrop(
  image: PickedImage,
  aspect: Aspect,
  quality: number,
): Promise<PickedImage | null> {
  if (hosts.size === 0) throw new Error('Image crop UI is unavailable');
  if (pending) throw new Error('Another image is being edited');
  return new Promise((answer) => {
    lastId += 1;
    pending = { id: lastId, image, aspect, quality, answer };
    tellHosts();
  });
}

/** Hears of the open request at once. When the last listener leaves, that request is cancelled. */
export function subscribeImageCrop(listener: CropListener): () => void {
  hosts.add(listener);
  listener(pending);
  return () => {
    hosts.delete(listener);
    if (hosts.size === 0 && pending) finishImageCrop(pending.id, null);
  };
}

/** Answers the request of that id; the answer to one that has ended already is dropped. */
export function finishImageCrop(id: number, image: PickedImage | null): void {
  if (pending?.id !== id) return;
  const { answer } = pending;
  pending = null;
  tellHosts();
  answer(image);
}

const tellHosts = () => hosts.forEach((listener) => listener(pending));
