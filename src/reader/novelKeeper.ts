import { ApiError } from '../api/apiError';
import { v2GetChapter, v2GetSession, v2WriteChapter } from '../api/novelCalls';
import { t } from '../locale/text';
import type { NovelChapter, NovelSession } from '../model/novelSession';
import { latestNovelChapterNum } from '../model/readerView';
import { messageFromError } from '../ui/messageFromError';
import { showAlert } from '../ui/showAlert';
import type { FailureTexts } from '../ui/useUserAction';

export interface NovelState {
  /** Missing until the novel has been read. */
  open?: OpenNovel;
  /** What the server is busy with; nothing else begins meanwhile. */
  task?: 'loading' | 'writing';
}

/** A novel at one of its chapters; without a chapter when none is written yet. */
interface OpenNovel {
  novel: NovelSession;
  chapter?: NovelChapter;
}

/** The owner of the open novel. Without a chapter's number it opens on the latest one. */
export function createNovelKeeper(
  novelId: string,
  chapterNum: number | undefined,
  show: (state: NovelState) => void,
) {
  let state: NovelState = {};
  let opensAt = chapterNum;
  /** The player has left when this is another one: then late answers say nothing. */
  let visit = Symbol();

  function put(news: NovelState): void {
    state = { ...state, ...news };
    show(state);
  }

  async function run(
    task: NovelState['task'],
    [title, message]: FailureTexts,
    work: () => Promise<OpenNovel>,
  ): Promise<void> {
    if (state.task) return;
    const own = visit;
    put({ task });
    try {
      const open = await work();
      if (own === visit) put({ open, task: undefined });
    } catch (error) {
      if (own !== visit) return;
      put({ task: undefined });
      void showAlert(title, messageFromError(error, message));
    }
  }

  const reload = (): Promise<void> =>
    run(
      'loading',
      [t('加载失败', 'Load failed'), t('无法加载阅读器。', 'Could not load reader.')],
      () => readNovel(novelId, opensAt),
    );

  /** A novel on screen stays: it has no pages to turn back to the chapter that was being read. */
  const load = async (): Promise<void> => {
    if (!state.open) await reload();
  };

  const writeNextChapter = (onWritten: () => void): Promise<void> =>
    run(
      'writing',
      [t('生成失败', 'Generation failed'), t('无法继续故事。', 'Could not continue story.')],
      async () => {
        const next = await writeChapter(novelId, state.open?.novel ?? {});
        opensAt = undefined;
        onWritten();
        return next;
      },
    );

  function close(): void {
    visit = Symbol();
    state = { ...state, task: undefined };
  }

  return { load, reload, writeNextChapter, close };
}

async function readNovel(novelId: string, chapterNum?: number): Promise<OpenNovel> {
  const novel = await v2GetSession(novelId);
  if (novel.chapters?.length === 0) return { novel };
  try {
    const number = chapterNum ?? latestNovelChapterNum(novel);
    return { novel, chapter: await v2GetChapter(novelId, number) };
  } catch (error) {
    // Only this says that there is no text yet, and offers to have some written for Echo.
    if (error instanceof ApiError && error.status === 404) return { novel };
    throw error;
  }
}

/**
 * Has the next chapter written. That takes minutes, and its answer can be lost on the way: a chapter
 * that the novel has gained then is the answer, for it is paid.
 */
async function writeChapter(novelId: string, novel: NovelSession): Promise<OpenNovel> {
  const chapters = novel.chapters ?? [];
  try {
    const written = await v2WriteChapter(novelId);
    if (!written.prose) throw new ApiError('', 0);
    const chapter = { ...written, chapter_num: written.chapter_num ?? chapters.length + 1 };
    return { novel: { ...novel, chapters: [...chapters, chapter] }, chapter };
  } catch (failure) {
    const found = await readNovel(novelId).catch(() => undefined);
    if (found?.chapter && (found.novel.chapters?.length ?? 0) > chapters.length) return found;
    throw failure;
  }
}
