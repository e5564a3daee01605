import { firstText, trimmedText } from './unknown';

/** A picture that ships with the app: a number on the phone, an address in the browser. */
export type AppImage = number | { uri: string };

/** The picture fields of worlds, saves, characters, people and library items: media references. */
export interface PicturedRecord {
  cover_image_url?: unknown;
  cover_thumbnail_url?: unknown;
  avatar_url?: unknown;
  cover_url?: unknown;
  portrait_thumbnail_url?: unknown;
  portrait_url?: unknown;
  image_url?: unknown;
  url?: unknown;
  cover_thumbnail_storage_key?: unknown;
  cover_storage_key?: unknown;
  portrait_thumbnail_storage_key?: unknown;
  portrait_storage_key?: unknown;
  /** Whether the cover moves, where the server knows. */
  cover_animated?: boolean;
}

type ReferenceSource = PicturedRecord | string | null | undefined;

/** What a view can show as a cover, portrait or avatar. */
export type CoverSource = ReferenceSource | AppImage;

export const isAppImage = (cover: CoverSource): cover is AppImage =>
  typeof cover === 'number' || (typeof cover === 'object' && cover !== null && 'uri' in cover);

/** WebP counts as moving: its name does not tell. */
export const mediaKeyLooksAnimated = (reference: string): boolean =>
  /\.(gif|webp)$/i.test(reference.split('?')[0] ?? '');

export function isExploreDynamicCover(cover: ReferenceSource): boolean {
  if (typeof cover !== 'object') return mediaKeyLooksAnimated(trimmedText(cover));
  return cover?.cover_animated ?? mediaKeyLooksAnimated(trimmedText(cover?.cover_image_url));
}

/** A world's cover for a list: the small one, unless the large one moves and may. */
export function pickExploreCoverRaw(
  cover: ReferenceSource,
  { preferAnimated = true }: { preferAnimated?: boolean } = {},
): string {
  if (typeof cover !== 'object') return trimmedText(cover);
  const [image, thumbnail] = [cover?.cover_image_url, cover?.cover_thumbnail_url];
  return preferAnimated && isExploreDynamicCover(cover)
    ? firstText(image, thumbnail)
    : firstText(thumbnail, image);
}

/** Views begin with the small cover. */
export interface CoverPreference {
  /** Show a moving cover rather than its small still picture. */
  preferAnimatedCover?: boolean;
  /** Show the whole cover: the view is large. */
  preferFullCover?: boolean;
}

/** Every reference of the source, in the order in which a view tries them. */
export function coverRawCandidates(cover: CoverSource, preference: CoverPreference = {}): string[] {
  if (!cover || isAppImage(cover)) return [];
  const references = typeof cover === 'string' ? [cover] : fieldsOf(cover, preference);
  return [...new Set(references.map(trimmedText))].filter((reference) => reference !== '');
}

/** The reference that a view tries first; "" for none. */
export const pickCoverRaw = (cover: CoverSource): string => coverRawCandidates(cover)[0] ?? '';

const fieldsOf = (
  record: PicturedRecord,
  { preferAnimatedCover, preferFullCover }: CoverPreference,
): unknown[] => [
  ...(preferFullCover || (preferAnimatedCover && isExploreDynamicCover(record))
    ? [record.cover_image_url, record.cover_thumbnail_url]
    : [record.cover_thumbnail_url, record.cover_image_url]),
  record.avatar_url,
  record.cover_url,
  record.portrait_thumbnail_url,
  record.portrait_url,
  record.image_url,
  record.url,
  record.cover_thumbnail_storage_key,
  record.cover_storage_key,
  record.portrait_thumbnail_storage_key,
  record.portrait_storage_key,
];

/** A character's portrait: the small one, unless the large one is wanted or moves. */
export function portraitDisplayRaw(
  portrait: ReferenceSource,
  { preferFull = false, preferAnimated = true }: PortraitPreference = {},
): string {
  if (typeof portrait !== 'object') return trimmedText(portrait);
  const [full, thumbnail] = [portrait?.portrait_url, portrait?.portrait_thumbnail_url];
  const wantsFull = preferFull || (preferAnimated && mediaKeyLooksAnimated(trimmedText(full)));
  return wantsFull ? firstText(full, thumbnail) : firstText(thumbnail, full);
}

interface PortraitPreference {
  preferFull?: boolean;
  preferAnimated?: boolean;
}
