import { t } from '../locale/text';
import type { ImageModel } from '../model/modelCatalogue';
import { isAnimatedImage, type PickedImage } from '../model/pickedImage';
import type { RosterEntity } from '../model/rosterEntity';
import { recordOf, textOf } from '../model/unknown';
import type { ImageAssetRef } from '../model/world';
import { fileSize } from '../platform/fileSize';
import { answeredId, answeredList } from './answers';
import { apiFetch } from './apiFetch';
import { ADVENTURE_IMAGE_MODEL_FALLBACK_ID as DEFAULT_MODEL } from './modelCatalogues';
import { pause } from './pause';
import { postImage } from './postImage';
import { sendJson } from './sendJson';

/** Pictures that the server makes, and pictures sent to it. */

const POLL_MS = 2000;
const MAX_POLLS = 60;

const MB = 1024 * 1024;
const IMAGE_LIMIT_MB = 4;
const ANIMATED_IMAGE_LIMIT_MB = 15;

export const listImageModels = async (): Promise<ImageModel[]> =>
  answeredList(await apiFetch('/v2/image-models'), 'models');

/** What the text describes: a character, a picture word for word, or a world. */
export type ImageTextKind = 'character_info' | 'prompt' | 'world_setting';

export const generateImage = (
  text: string,
  kind: ImageTextKind = 'world_setting',
  modelId = DEFAULT_MODEL,
): Promise<ImageAssetRef> => generatedImage({ [kind]: text, model_id: modelId });

export const generateCoverImage = (world: {
  worldSetting: string;
  title: string;
  genres?: string[];
  entities?: RosterEntity[];
  modelId?: string;
}): Promise<ImageAssetRef> =>
  generatedImage({
    world_setting: world.worldSetting,
    title: world.title,
    genres: world.genres ?? [],
    entities: world.entities ?? [],
    model_id: world.modelId ?? DEFAULT_MODEL,
  });

export const generateMapImage = (map: {
  worldSetting?: string;
  mapLabel?: string;
  mapPrompt?: string;
  worldTitle?: string;
  genres?: string[];
  modelId?: string;
}): Promise<ImageAssetRef> =>
  generatedImage({
    world_setting: map.worldSetting ?? '',
    map_label: map.mapLabel ?? '',
    map_prompt: map.mapPrompt ?? '',
    world_title: map.worldTitle ?? '',
    genres: map.genres ?? [],
    model_id: map.modelId ?? DEFAULT_MODEL,
    image_aspect_hint: 'landscape',
  });

async function generatedImage(request: object): Promise<ImageAssetRef> {
  const answer = recordOf(await sendJson('POST', '/v2/generate-image', request));
  return pollImageTask(textOf(answer.task_id));
}

async function pollImageTask(taskId: string): Promise<ImageAssetRef> {
  if (taskId === '') throw generationFailure();
  for (let polls = 0; polls < MAX_POLLS; polls += 1) {
    await pause(POLL_MS);
    const task = recordOf(await apiFetch(`/v2/image-tasks/${taskId}`));
    if (task.status === 'error') throw generationFailure(textOf(task.error));
    if (task.status === 'done') return storedImage(task);
  }
  throw new Error('Image generation timed out');
}

/** A picture is stored under a key or an address; callers find one of them under either name. */
function storedImage(answer: unknown): ImageAssetRef {
  const record = recordOf(answer);
  return {
    storage_key: answeredId(record, 'storage_key', 'url'),
    url: answeredId(record, 'url', 'storage_key'),
    thumbnail_storage_key: textOf(record.thumbnail_storage_key),
    thumbnail_url: textOf(record.thumbnail_url),
  };
}

const generationFailure = (reason = '') => new Error(reason || 'Image generation failed');

/**
 * The limit in megabytes that a picture is above; undefined when it may be sent. A size that nobody
 * can tell is left to the server.
 */
export async function exceededImageLimit(image: PickedImage): Promise<number | undefined> {
  const limit = isAnimatedImage(image) ? ANIMATED_IMAGE_LIMIT_MB : IMAGE_LIMIT_MB;
  const size = image.fileSize ?? (await fileSize(image.uri)) ?? 0;
  return size > limit * MB ? limit : undefined;
}

/** Sends a picture of this device; one that is too large is refused before anything is sent. */
export async function uploadImageFromUri(
  uri: string,
  {
    fileName,
    mimeType,
    fileSize: size,
    thumbnailShape,
  }: Partial<PickedImage> & {
    /** Asks the server for a small copy of this shape. */
    thumbnailShape?: 'portrait' | 'cover';
  } = {},
): Promise<ImageAssetRef> {
  const name = fileName || `upload-${Date.now()}.jpg`;
  const type = mimeType || 'image/jpeg';
  const limit = await exceededImageLimit({ uri, fileName: name, mimeType: type, fileSize: size });
  if (limit !== undefined) {
    throw new Error(t(`图片不能超过 ${limit}MB`, `Image must be ${limit}MB or smaller`));
  }
  const shape = thumbnailShape && { thumbnail_shape: thumbnailShape };
  return storedImage(await postImage('/v2/uploads/image', { uri, name, type }, shape));
}
