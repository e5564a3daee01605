/*
 * Lists, creates, reads and edits novels on the server and has their chapters written. Reads go
 * through apiFetch and changes through sendJson, and the answers are then narrowed to the shapes
 * that callers expect. The list comes from a path without a version, while the other calls build
 * on /v2/sessions. Nothing is cached here, so a caller that needs the state after an edit must
 * read the novel again.
 */
import type { NovelChapter, NovelSession } from '../model/novelSession';
import { firstText, numberFrom, recordOf } from '../model/unknown';
import { answeredId, answeredList, answeredRecord } from './answers';
import { apiFetch } from './apiFetch';
import type { SaveListOptions } from './saveCalls';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';

const novelPath = (novelId: string): string => `/v2/sessions/${novelId}`;

export async function listSessions({
  includeMedia = true,
  ...options
}: SaveListOptions = {}): Promise<NovelSession[]> {
  const path = withQuery('/sessions', { include_media: includeMedia });
  // The options are spread last, so a timeout among them replaces the 15 seconds.
  const answer = await apiFetch(path, { timeoutMs: 15_000, ...options });
  return answeredList(answer, 'sessions', 'items');
}

/** What a player asks of a new novel. An empty text leaves the choice to the server. */
export interface NewNovelRequest {
  initial_direction: string;
  title?: string;
  num_chapters?: number;
  user_genre_tags?: string[];
  story_template_id?: string;
  audience_mode?: string;
  protagonist_preference?: string;
  tone?: string;
  pacing_preference?: string;
  raw_user_notes?: string;
  taboo?: string[];
  custom_signals?: string[];
  enable_ip_research?: boolean;
}

/** May take minutes. */
export async function v2CreateSession(request: NewNovelRequest): Promise<{ session_id: string }> {
  // Drops only empty texts and undefined, so that they cannot overwrite the defaults below: a
  // num_chapters of undefined still sends 10. False, 0 and empty lists count as given and are
  // sent.
  const given = Object.entries(request).filter(([, value]) => value !== '' && value !== undefined);
  const answer = await sendJson('POST', '/v2/sessions', {
    num_chapters: 10,
    user_genre_tags: [],
    taboo: [],
    custom_signals: [],
    enable_ip_research: false,
    ...Object.fromEntries(given),
  });
  return { session_id: answeredId(answer, 'session_id', 'world_id', 'id') };
}

export const v2GetSession = async (novelId: string): Promise<NovelSession> =>
  answeredRecord(await apiFetch(novelPath(novelId)));

/**
 * These values go into the address as they stand, so changing one changes the endpoint that is
 * called.
 */
export type NovelSection =
  | 'title'
  | 'bible'
  | 'world-setting'
  | 'opening'
  | 'reference-knowledge'
  | 'entities'
  | 'power-system-tiers'
  | 'constraints'
  | 'images'
  | 'blurb'
  | 'genres';

/**
 * The types do not tie the fields to the section: sending those that belong to it is up to the
 * caller. The server's answer is dropped.
 */
export async function v2UpdateNovelBibleSection(
  novelId: string,
  section: NovelSection,
  fields: Partial<NovelSession>,
): Promise<void> {
  await sendJson('PUT', `${novelPath(novelId)}/${section}`, fields);
}

/** Fails with status 404 for a chapter that is not written yet. */
export const v2GetChapter = async (novelId: string, chapterNum: number): Promise<NovelChapter> =>
  answeredRecord(await apiFetch(`${novelPath(novelId)}/chapters/${chapterNum}`));

/** Writes the next chapter, for Echo. Takes long. */
export async function v2WriteChapter(novelId: string): Promise<NovelChapter> {
  const answer = recordOf(await sendJson('POST', `${novelPath(novelId)}/write`));
  const chapter = recordOf(answer.chapter);
  // The prose may stand beside the chapter or inside it, under either of two names. The order of
  // the arguments is the order of preference, with the answer's own prose first.
  return {
    chapter_num: numberFrom(chapter.chapter_num),
    title: firstText(chapter.title),
    prose: firstText(answer.prose, chapter.prose, answer.content, chapter.content),
  };
}
