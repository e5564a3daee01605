import type { PickedImage } from '../model/pickedImage';
import { clamp, finiteNumber, positiveNumber } from '../model/unknown';

/** Width to height, such as [2, 3]. */
export type Aspect = readonly [width: number, height: number];

export interface Size {
  width: number;
  height: number;
}

/** The part of a picture that is kept, in its own pixels. */
export interface CropRectangle extends Size {
  originX: number;
  originY: number;
}

/** What the player has chosen: how near, and where between the picture's edges (0 to 1). */
export interface CropView {
  zoom: number;
  x: number;
  y: number;
}

export const MAX_CROP_ZOOM = 4;
export const WHOLE_VIEW: CropView = { zoom: 1, x: 0.5, y: 0.5 };

/** Cropped pictures are shown on phones: more pixels only cost the players' data. */
const MAX_SIDE = 1800;

/** The largest part of that shape, made smaller by the zoom. Null while a size is unknown. */
export function cropGeometry(source: Size, aspect: Aspect, view: CropView): CropRectangle | null {
  const sizes = [source.width, source.height, ...aspect];
  if (!sizes.every((size) => positiveNumber(size) !== undefined)) return null;
  const ratio = aspect[0] / aspect[1];
  const widest = Math.min(source.width, source.height * ratio);
  const width = Math.max(1, Math.floor(widest / clampZoom(view.zoom)));
  const height = Math.max(1, Math.min(source.height, Math.round(width / ratio)));
  return {
    width,
    height,
    originX: Math.round((source.width - width) * clampPosition(view.x)),
    originY: Math.round((source.height - height) * clampPosition(view.y)),
  };
}

const clampZoom = (zoom: number) => clamp(finiteNumber(zoom) ?? 1, 1, MAX_CROP_ZOOM);
const clampPosition = (position: number) => clamp(finiteNumber(position) ?? 0.5, 0, 1);

export const zoomedView = (view: CropView, zoom: number): CropView => ({
  ...view,
  zoom: clampZoom(zoom),
});

/** What is cropped, to which shape, and how large the part that is kept stands on the screen. */
export interface CropSetting {
  source: Size;
  aspect: Aspect;
  frame: Size;
}

/**
 * The view after the picture was dragged from `start`, by a distance on the screen. Where there is
 * no room to move, the position stays: zooming in later still finds the middle.
 */
export function draggedView(
  view: CropView,
  start: CropView,
  moved: { x: number; y: number },
  { source, aspect, frame }: CropSetting,
): CropView {
  const rectangle = cropGeometry(source, aspect, view);
  if (!rectangle) return view;
  const pixels = rectangle.width / frame.width;
  const along = (from: number, distance: number, room: number) =>
    room < 1 ? from : clampPosition(from - (distance * pixels) / room);
  return {
    ...view,
    x: along(start.x, moved.x, source.width - rectangle.width),
    y: along(start.y, moved.y, source.height - rectangle.height),
  };
}

/** How large the cropped part is drawn in a window. */
export function cropFrame(window: Size, [width, height]: Aspect): Size {
  const ratio = width / height;
  const frame = Math.max(1, Math.min(620, window.width - 80, (window.height - 300) * ratio));
  return { width: frame, height: frame / ratio };
}

/** The size that a cropped part is made smaller to: one side, the other follows. */
export function smallerSide({ width, height }: Size): Partial<Size> | undefined {
  if (Math.max(width, height) <= MAX_SIDE) return undefined;
  return width >= height ? { width: MAX_SIDE } : { height: MAX_SIDE };
}

/** A PNG may be see-through and stays one. Everything else becomes a JPEG. */
export function croppedFile({ fileName, mimeType }: PickedImage) {
  const isPng = mimeType === 'image/png';
  const name = fileName.replace(/\.[^.]*$/, '');
  return isPng
    ? { fileName: `${name}.png`, mimeType: 'image/png' }
    : { fileName: `${name}.jpg`, mimeType: 'image/jpeg' };
}
