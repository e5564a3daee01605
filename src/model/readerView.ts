/*
 * Turns an open save or a novel session into the plain texts and picture that the reader shows.
 * Each field is picked from a list of sources, from the page or chapter itself down to the whole
 * story and then, for titles and bodies, a localized text. The order of the sources is therefore
 * the rule to keep when one is added. Nothing is stored here: both normalizers compute a new view
 * from their arguments.
 */
import { t } from '../locale/text';
import { adventureTurnProse } from './adventureProse';
import type { NovelChapter, NovelSession } from './novelSession';
import type { OpenSave } from './openSave';
import type { ReaderTarget } from './readerTarget';
import { firstText, listOf } from './unknown';

/** What the reader shows of one page. */
export interface ReaderView {
  title: string;
  body: string;
  /** A media reference; empty for none. */
  imageUrl: string;
}

export interface AdventureView extends ReaderView {
  choices: string[];
  /** The next page is still to come from the server: the story offers to go on. */
  isPending: boolean;
}

export interface NovelView extends ReaderView {
  /** The small line above the title. */
  meta: string;
}

/** The page that is on screen. */
export function normalizeAdventureReader(
  save: OpenSave,
  target: Pick<ReaderTarget, 'title'>,
): AdventureView {
  const title = firstText(save.title, save.world_title, target.title, t('冒险', 'Adventure'));
  // With no turn at that index, as in a save whose list is empty, the single-turn fields are tried
  // in this order.
  const page = save.turns[save.current_page] ?? save.current_turn ?? save.turn ?? save.latest_turn;
  // A placeholder page returns early, so that neither the opening nor the choices of the save show
  // up in its place.
  if (page?._placeholder) {
    return { title, body: '', choices: [], imageUrl: '', isPending: true };
  }
  // An empty choices list on the page is kept, as ?? replaces only null and undefined. A save
  // without turns counts as pending even when it has no task.
  return {
    title,
    body: firstText(
      page && adventureTurnProse(page),
      save.opening,
      save.opening_scene?.situation,
      t(
        '剧情内容暂时无法显示，请稍后重试。',
        'Story content is temporarily unavailable. Please try again.',
      ),
    ),
    choices: listOf(page?.choices ?? save.choices).filter(isWritten),
    imageUrl: firstText(
      page?.illustration_url,
      page?.image_url,
      save.cover_thumbnail_url,
      save.cover_image_url,
      save.images?.[0]?.url,
    ),
    isPending: Boolean(save.pending_task) || save.turns.length === 0,
  };
}

/**
 * Blank texts and other types are dropped, but a kept choice is not trimmed: " Row " stays as it
 * is.
 */
const isWritten = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

/** `chapter` is missing while the novel has none yet. */
export function normalizeNovelReader(
  novel: NovelSession,
  chapter: NovelChapter | undefined,
  target: Pick<ReaderTarget, 'title' | 'chapterNum'>,
): NovelView {
  // The loaded chapter's own number wins over the requested one, so the line names the chapter
  // that is really on screen.
  const number = chapter?.chapter_num ?? target.chapterNum ?? latestNovelChapterNum(novel);
  // A missing count and a count of 0 both leave the length out of the line.
  const characters = chapter?.word_count;
  return {
    title: firstText(chapter?.title, novel.title, target.title, t('小说', 'Novel')),
    body: firstText(
      chapter?.prose,
      chapter?.content,
      novel.opening,
      novel.blurb,
      t('还没有正文，点「写下章」开始。', 'No chapter text yet. Tap Write next chapter.'),
    ),
    imageUrl: firstText(novel.cover_thumbnail_url, novel.cover_image_url, novel.images?.[0]?.url),
    meta: characters
      ? t(`第 ${number} 章 · ${characters} 字`, `Chapter ${number} - ${characters} chars`)
      : t(`第 ${number} 章`, `Chapter ${number}`),
  };
}

/** Chapters count from 1. */
export const latestNovelChapterNum = (novel: NovelSession): number =>
  novel.chapters?.at(-1)?.chapter_num ?? novel.current_chapter_index ?? 1;
