/*
 * Typed calls that read and change saves. How strict they are depends on the use of the answer:
 * `answeredRecord` and `answeredId` fail where the result stands for a whole save, a state or a
 * new id, while `recordOf` gives an empty record where the caller only merges the answer into what
 * it has. Quest and inventory changes share `changePlayerState`, forum changes share
 * `changeForum`, and both unwrap the new state. Nothing is stored here, so the caller has to put
 * each result in place.
 */
import { getAppLocale } from '../locale/text';
import type {
  AdventureSession,
  AdventureTurn,
  ForumState,
  SessionListItem,
  SessionSettings,
  TurnLogEntry,
} from '../model/adventureSession';
import type { EditedProfileFields } from '../model/characterFields';
import type { NewSessionRequest } from '../model/newSessionRequest';
import type { PlayerUiState } from '../model/playState';
import type { RosterEntity } from '../model/rosterEntity';
import { recordOf, textOf } from '../model/unknown';
import { answeredId, answeredList, answeredRecord } from './answers';
import { apiFetch, type ApiFetchOptions } from './apiFetch';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';

/** Saves: their pages, settings, log, quests, bag and forum. Turns are streamed, elsewhere. */

const SAVES = '/v2/adventure/sessions';

/**
 * The id goes in as it is, so it must need no encoding; quest ids are encoded where they are used.
 */
export const savePath = (saveId: string): string => `${SAVES}/${saveId}`;

export interface SaveListOptions extends Pick<ApiFetchOptions, 'background' | 'signal'> {
  /** Without pictures the server answers at once. */
  includeMedia?: boolean;
}

/**
 * The whole argument may be left out, which asks for the first 50 saves with pictures.
 * `background` and `signal` end up in `options` and are handed on to `apiFetch`.
 */
export async function adventureListMySessions({
  limit = 50,
  offset = 0,
  includeMedia = true,
  ...options
}: SaveListOptions & { limit?: number; offset?: number } = {}): Promise<SessionListItem[]> {
  const query = { limit, offset, include_media: includeMedia };
  const path = withQuery('/v2/adventure/my-sessions', query);
  const answer = await apiFetch(path, { timeoutMs: 15_000, ...options });
  // An answer without a list gives an empty one instead of an error, so an empty result does not
  // prove that the player has no saves.
  return answeredList(answer, 'sessions', 'items');
}

export async function adventureCreateSession(
  request: NewSessionRequest,
): Promise<{ session_id: string }> {
  // `locale` comes after the spread, so the app's current language wins over one in the request.
  const answer = await sendJson('POST', SAVES, { ...request, locale: getAppLocale() });
  // Fails when the answer holds no id, since the caller would have no save to open.
  return { session_id: answeredId(answer, 'session_id', 'id') };
}

/**
 * Fails on anything but a record, so a hotel network's sign-in page cannot replace a save.
 */
export const adventureGetSession = async (saveId: string): Promise<AdventureSession> =>
  answeredRecord(await apiFetch(savePath(saveId)));

/**
 * An answer that is no record gives an empty one, so both names may be missing and the caller
 * should fall back on the name it sent.
 */
export const adventureRenameSession = async (
  saveId: string,
  name: string,
): Promise<{ name?: string; title?: string }> =>
  recordOf(await sendJson('PATCH', `${savePath(saveId)}/name`, { name }));

/** Costs Echo. */
export async function adventureCopySession(
  saveId: string,
): Promise<{ session_id: string; save_name: string; title: string }> {
  // Only the id is required, because the copy cannot be opened without it; a missing name or title
  // becomes an empty text.
  const answer = await sendJson('POST', `${savePath(saveId)}/copy`);
  const { save_name, title } = recordOf(answer);
  return {
    session_id: answeredId(answer, 'session_id'),
    save_name: textOf(save_name),
    title: textOf(title),
  };
}

/** Removes the pages after this one and gives back the save as it was then. */
export const adventureRollback = async (saveId: string, page: number): Promise<AdventureSession> =>
  answeredRecord(await sendJson('POST', `${savePath(saveId)}/rollback`, { page }));

/** A whole page; lists of pages may leave the texts out. */
export const adventureGetSessionTurn = async (
  saveId: string,
  turnIndex: number,
): Promise<AdventureTurn> =>
  answeredRecord(await apiFetch(`${savePath(saveId)}/turns/${turnIndex}`));

/** `ensure` has the picture drawn if nobody has asked for it yet. */
export async function adventureGetIllustrationStatus(
  saveId: string,
  turnIndex: number,
  ensure = false,
): Promise<{ illustration_url: string; status: string }> {
  const path = `${savePath(saveId)}/turns/${turnIndex}/illustration`;
  const { illustration_url, status } = recordOf(
    await apiFetch(withQuery(path, { ensure: ensure ? 1 : 0 })),
  );
  // Missing fields become empty texts, so the address has to be checked before a picture is shown.
  return { illustration_url: textOf(illustration_url), status: textOf(status) };
}

/** Newest first. */
export async function adventureGetSessionLog(
  saveId: string,
  offset = 0,
  limit = 20,
): Promise<{ entries: TurnLogEntry[]; has_more: boolean }> {
  const answer = await apiFetch(withQuery(`${savePath(saveId)}/log`, { offset, limit }));
  // Only a literal `true` counts as more. A missing or odd value therefore ends the paging instead
  // of keeping a caller loading.
  return {
    entries: answeredList(answer, 'entries'),
    has_more: recordOf(answer).has_more === true,
  };
}

/**
 * Encoding keeps the id in one segment: `find the key/2` becomes `find%20the%20key%2F2`, where a
 * bare slash would lead to another address.
 */
export const adventureAcceptQuest = (saveId: string, questId: string): Promise<PlayerUiState> =>
  changePlayerState(`${savePath(saveId)}/quests/${encodeURIComponent(questId)}/accept`);

export const adventureAbandonQuest = (saveId: string, questId: string): Promise<PlayerUiState> =>
  changePlayerState(`${savePath(saveId)}/quests/${encodeURIComponent(questId)}/abandon`);

/** The server acts once for an `actionId`, however often it is sent. */
export const adventureDiscardInventoryItem = (
  saveId: string,
  itemId: string,
  quantity: number,
  actionId: string,
): Promise<PlayerUiState> =>
  changePlayerState(`${savePath(saveId)}/inventory/discard`, {
    item_id: itemId,
    quantity,
    action_id: actionId,
  });

/**
 * `recordOf` lets `player_ui` be read even from an empty answer; `answeredRecord` then fails if
 * the state is missing. The caller thus gets an error and keeps its old state rather than showing
 * a blank one.
 */
async function changePlayerState(path: string, body?: object): Promise<PlayerUiState> {
  return answeredRecord(recordOf(await sendJson('POST', path, body)).player_ui);
}

export const adventureMarkForumRead = (saveId: string): Promise<ForumState> =>
  changeForum(`${savePath(saveId)}/forum/read`);

/**
 * The reply's text travels as `body`, next to the id of the post that it belongs to.
 */
export const adventureAddForumReply = (
  saveId: string,
  postId: string,
  text: string,
): Promise<ForumState> =>
  changeForum(`${savePath(saveId)}/forum/replies`, { post_id: postId, body: text });

/** Some servers answer the forum, others a record that holds it. */
async function changeForum(path: string, body?: object): Promise<ForumState> {
  const answer = await sendJson('POST', path, body);
  // A missing or null `forum_state` means that the answer itself is taken as the forum. Whichever
  // is chosen must be a record, so an empty answer fails here.
  return answeredRecord(recordOf(answer).forum_state ?? answer);
}

/** Sends the settings that changed; the answer is to be laid over the save. */
export const adventurePatchSessionImageModel = async (
  saveId: string,
  settings: SessionSettings,
): Promise<Partial<AdventureSession>> =>
  recordOf(await sendJson('PATCH', `${savePath(saveId)}/image-model`, settings));

/**
 * The note is one of the session settings, so it shares their address; the other settings are not
 * sent along.
 */
export const adventurePatchSessionPlayerNote = (
  saveId: string,
  note: string,
): Promise<Partial<AdventureSession>> =>
  adventurePatchSessionImageModel(saveId, { player_note: note });

/** Replaces the save's roster; the answer is to be laid over the save. */
export const adventurePatchEntities = async (
  saveId: string,
  entities: RosterEntity[],
  editedProfileFields?: EditedProfileFields,
): Promise<Partial<AdventureSession>> =>
  recordOf(
    await sendJson('PATCH', `${savePath(saveId)}/entities`, {
      entities,
      edited_profile_fields: editedProfileFields,
    }),
  );
