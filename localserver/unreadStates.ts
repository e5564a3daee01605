/*
 * Puts one unread thing of a chosen kind into a save, without a turn being played. `addUnread`
 * changes the given save in place and creates the lists it needs. Messages and story handoffs
 * belong to a conversation, which `conversationIn` finds or starts; forum posts and contact cards
 * stand alone.
 */
import { randomUUID } from 'node:crypto';

import type { AppLocale } from '../src/locale/text';
import type { AdventureSession } from '../src/model/adventureSession';
import type { CommunicationState, Conversation } from '../src/model/communicationState';
import { worldCastEntities } from '../src/model/rosterRules';
import { conversationWith, receiveMessage } from './incomingMessages';
import { Refusal } from './refusal';

/** Puts something new into a save, as a turn might have done. */
export function addUnread(save: AdventureSession, kind: string, locale: AppLocale): void {
  const t = (zh: string, en: string) => (locale === 'zh' ? zh : en);
  const id = randomUUID();
  const talk = (save.communication_state ??= {});

  if (kind === 'forum') {
    const forum = (save.forum_state ??= {});
    const post = {
      id,
      title: t('有人看见灯了', 'Someone saw a light'),
      section: t('闲谈', 'Talk'),
      author: t('路人', 'passer_by'),
      time_label: t('刚刚', 'Just now'),
      body: t('昨晚之后，还有谁没睡着？', 'Who else has not slept since last night?'),
      replies: [],
    };
    // The post and the count go up together, since the forum keeps its unread number apart from
    // its posts.
    forum.posts = [...(forum.posts ?? []), post];
    forum.unread_count = (forum.unread_count ?? 0) + 1;
  } else if (kind === 'message') {
    const text = t('你在吗？有件事要当面说。', 'Are you there? I have to tell you something.');
    // Dated to the newest page: five turns give index 4, and a save without a list of turns gives
    // 0.
    receiveMessage(talk, conversationIn(save, talk), text, (save.turns?.length ?? 1) - 1);
  } else if (kind === 'contact_card') {
    const card = { id, display_name: t('旧识', 'An old acquaintance'), status: 'pending' };
    talk.pending_contact_cards = [...(talk.pending_contact_cards ?? []), card];
  } else if (kind === 'story_handoff') {
    // The conversation is looked up while the handoff is built, so a save without a cast is
    // refused before anything joins the list.
    const handoff = {
      id,
      conversation_id: conversationIn(save, talk).id,
      summary: t('你们约好天黑前见面。', 'You agreed to meet before dark.'),
      story_acknowledged: false,
    };
    talk.pending_story_handoffs = [...(talk.pending_story_handoffs ?? []), handoff];
  } else {
    throw new Refusal(400, `没有这种未读内容：${kind}`, `There is no such unread thing: ${kind}`);
  }
}

/** The newest conversation, else one with the first character of the cast. */
function conversationIn(save: AdventureSession, talk: CommunicationState): Conversation {
  // Takes the last in the list as the newest, so this relies on new conversations being added at
  // the end.
  const known = talk.conversations?.at(-1);
  if (known) return known;
  const [character] = worldCastEntities(save.entities ?? []);
  if (!character) throw new Refusal(409, '这个存档里没有其他角色。', 'This save has no cast.');
  return conversationWith(talk, character);
}
