import { getAppLocale, t } from '../locale/text';
import type { SessionListItem } from '../model/adventureSession';
import type { PicturedRecord } from '../model/coverSource';
import type { NovelSession } from '../model/novelSession';
import type { ReaderTarget } from '../model/readerTarget';
import { formatShortDate } from '../model/shortDate';
import { firstText, numberFrom } from '../model/unknown';

/** What the Saves tab shows of a save or a novel. */
export interface SavedStory {
  target: ReaderTarget;
  title: string;
  /** How far the story has come. */
  badge: string;
  date: string;
  cover: PicturedRecord;
}

/** Saves and novels name their ids the other way round. */
export const saveId = (save: SessionListItem): string => firstText(save.session_id, save.id);
export const novelId = (novel: NovelSession): string => firstText(novel.id, novel.session_id);

export function savedAdventure(save: SessionListItem): SavedStory {
  const pages = pageCount(save.turn_count ?? save.current_page ?? save.page);
  return {
    target: { kind: 'adventure', sessionId: saveId(save), title: save.title ?? save.world_title },
    title: firstText(save.title, save.world_title) || t('冒险存档', 'Adventure save'),
    badge: t(`${pages} 页`, `${pages} p`),
    date: formatShortDate(save.updated_at, getAppLocale()),
    cover: save,
  };
}

export function savedNovel(novel: NovelSession): SavedStory {
  const chapters = pageCount(novel.last_turn_index);
  return {
    target: { kind: 'novel', sessionId: novelId(novel), title: novel.title },
    title: firstText(novel.title) || t('未命名小说', 'Untitled novel'),
    badge: t(`${chapters} 章`, `${chapters} ch`),
    date: formatShortDate(firstText(novel.updated_at, novel.created_at), getAppLocale()),
    cover: novel,
  };
}

/** A story that was begun has its first page at least. */
const pageCount = (count: unknown) => Math.max(1, numberFrom(count) ?? 1);

type Covers = Pick<PicturedRecord, 'cover_image_url' | 'cover_thumbnail_url'>;

/** Gives the entries the covers that another list has for them; all else stays as it is. */
export function withCovers<Entry extends Covers>(
  entries: Entry[],
  others: Entry[],
  idOf: (entry: Entry) => string,
): Entry[] {
  const byId = new Map(others.map((other) => [idOf(other), other]));
  return entries.map((entry) => {
    const other = byId.get(idOf(entry));
    return {
      ...entry,
      cover_image_url: other?.cover_image_url ?? entry.cover_image_url,
      cover_thumbnail_url: other?.cover_thumbnail_url ?? entry.cover_thumbnail_url,
    };
  });
}
