/*
 * Serves a signed-in player's novels: the list, one novel, one chapter, and the paid writing of
 * another chapter. The routes for a single novel go through openNovel, which ties it to its owner,
 * and answers about whole novels go through novelAnswer, which drops the prose. New chapters,
 * bought or given with a new account, are appended by writeChapter, because nextChapter works from
 * the chapters already stored. The novels live in the state shared by the whole server.
 */
import { randomUUID } from 'node:crypto';

import type { AppLocale } from '../src/locale/text';
import { COST_NOVEL_CHAPTER } from '../src/model/echoCosts';
import type { NovelChapter, NovelSession } from '../src/model/novelSession';
import { now } from './clock';
import { spend } from './ledger';
import { nextChapter } from './novelChapters';
import { notFound, Refusal } from './refusal';
import { signedIn, type LocalApp, type LocalContext } from './request';
import { beeNovel } from './seed/novels';
import type { ServerState, StoredNovel } from './state';
import type { Store } from './store';

/** The player's novels and their chapters. */
export function addNovels(app: LocalApp, store: Store): void {
  const { state } = store;

  app.get('/sessions', (c) => {
    const { id } = signedIn(c);
    // Media stay in the answer unless the query says exactly "false"; a missing parameter keeps
    // them.
    const withMedia = c.req.query('include_media') !== 'false';
    // The filter makes a new array, so sorting it in place does not reorder the shared list. ISO
    // times compare correctly as text, and a record without a time sorts last.
    const found = state.novels
      .filter(({ owner }) => owner === id)
      .sort((a, b) => (b.record.updated_at ?? '').localeCompare(a.record.updated_at ?? ''));
    return c.json({
      sessions: found.map(({ record }) => {
        const { cover_image_url, cover_thumbnail_url, images, ...texts } = novelAnswer(record);
        return withMedia ? { ...texts, cover_image_url, cover_thumbnail_url, images } : texts;
      }),
    });
  });

  app.get('/v2/sessions/:novel', (c) => c.json(novelAnswer(openNovel(state, c).record)));

  app.get('/v2/sessions/:novel/chapters/:chapter', (c) => {
    // Text that is no number becomes NaN, which equals no chapter number, so it ends in the same
    // 404 as an unwritten chapter.
    const number = Number(c.req.param('chapter'));
    const chapter = openNovel(state, c).record.chapters?.find(
      ({ chapter_num }) => chapter_num === number,
    );
    if (!chapter) {
      throw new Refusal(404, '这一章还没有写。', 'This chapter has not been written yet.');
    }
    // The count is the length of the string, not a count of words separated by spaces.
    return c.json({ ...chapter, word_count: chapter.prose?.length ?? 0 });
  });

  app.post('/v2/sessions/:novel/write', (c) => {
    const novel = openNovel(state, c);
    const { record, owner } = novel;
    const source = { id: record.session_id, title: record.title };
    // The charge comes before the writing: if spend throws, no chapter is added and the update
    // time stays as it was.
    spend(state, owner, 'write_chapter', COST_NOVEL_CHAPTER, source);
    const chapter = writeChapter(novel);
    record.updated_at = now(state).toISOString();
    return c.json({ prose: chapter.prose, chapter });
  });
}

/** Every account begins with a novel of two chapters. */
export function giveFirstNovel(state: ServerState, owner: string, locale: AppLocale): StoredNovel {
  const session_id = `n_${randomUUID()}`;
  const time = now(state).toISOString();
  const times = { created_at: time, updated_at: time };
  const settings = beeNovel((zh, en) => (locale === 'zh' ? zh : en));
  const record = { ...settings, ...times, id: session_id, session_id };
  const novel: StoredNovel = { owner, locale, is_first: true, record };
  // The second call sees the chapter stored by the first, so the two must run one after the other.
  // The novel joins the state only when both are there.
  writeChapter(novel);
  writeChapter(novel);
  state.novels.push(novel);
  return novel;
}

function writeChapter(novel: StoredNovel): NovelChapter {
  const chapter = nextChapter(novel);
  // A new array is assigned instead of pushing, so a list that the record shares with its seed
  // settings is not changed.
  novel.record.chapters = [...(novel.record.chapters ?? []), chapter];
  return chapter;
}

/** The novel that a path names, when it is the caller's own. */
export function openNovel(state: ServerState, c: LocalContext): StoredNovel {
  const { id } = signedIn(c);
  // Owner and id are matched together, so another player's novel gives the same answer as an id
  // that does not exist.
  const novel = state.novels.find(
    ({ owner, record }) => owner === id && record.session_id === c.req.param('novel'),
  );
  if (!novel) throw notFound();
  return novel;
}

/** The list of chapters goes without their text. */
function novelAnswer(record: NovelSession): NovelSession {
  // The result is a copy and the stored prose stays untouched. All three counters come from this
  // list, so two chapters give 2 in each of them.
  const chapters = record.chapters ?? [];
  return {
    ...record,
    chapters: chapters.map(({ chapter_num, title }): NovelChapter => ({ chapter_num, title })),
    current_chapter_index: chapters.length,
    last_turn_index: chapters.length,
    chapters_written: chapters.length,
  };
}
