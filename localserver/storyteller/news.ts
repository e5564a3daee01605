/*
 * Writes what a page brings, a post, a message, quests or an agenda item, into the slices of the
 * game. The parts do not depend on each other, and one that is absent, or whose system is switched
 * off, leaves its slice as it was.
 */
import { conversationWith, receiveMessage } from '../incomingMessages';
import { personOf, type Game } from './game';
import type { News } from './storyFormat';

/** Brings to the player's phone what a page has for it, as far as the world has these systems. */
export function bringNews(game: Game, { post, message, quests = [], agenda }: News): void {
  const { config, slices } = game;
  if (post && config.forum_system?.enabled) {
    const forum = slices.forum_state ?? {};
    slices.forum_state = {
      ...forum,
      posts: [...(forum.posts ?? []), post],
      unread_count: (forum.unread_count ?? 0) + 1,
    };
  }
  const sender = message && personOf(game, message.from);
  if (sender && config.communication_system?.enabled) {
    const talk = (slices.communication_state ??= {});
    receiveMessage(talk, conversationWith(talk, sender), message.text, game.page);
  }
  // A quest whose id the player already has is dropped whatever its status, so one that has moved
  // on is not set back to available.
  const known = slices.player_ui.quests ?? [];
  const offered = quests
    .filter(({ id }) => !known.some((quest) => quest.id === id))
    .map((quest) => ({ ...quest, status: 'available' }));
  if (offered.length > 0) slices.player_ui.quests = [...known, ...offered];
  if (agenda) {
    const plans = slices.player_agenda ?? {};
    slices.player_agenda = { ...plans, items: [...(plans.items ?? []), agenda] };
  }
}
