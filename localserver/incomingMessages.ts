/*
 * Adds messages from characters to the communication state by changing the given objects in place.
 * conversationWith finds or makes the conversation, and receiveMessage then appends an event and
 * brings the counters and the last-message fields up to date.
 */
import { randomUUID } from 'node:crypto';

import type { CommunicationState, Conversation } from '../src/model/communicationState';
import type { RosterEntity } from '../src/model/rosterEntity';
import { characterKey } from '../src/model/rosterRules';

/** The player's conversation with a character; contact and conversation are made when missing. */
export function conversationWith(talk: CommunicationState, character: RosterEntity): Conversation {
  const character_id = characterKey(character);
  // Group conversations are passed over even if they carry the same character_id.
  const known = talk.conversations?.find(
    (conversation) => conversation.type !== 'group' && conversation.character_id === character_id,
  );
  if (known) return known;
  const conversation: Conversation = {
    id: randomUUID(),
    recipient_id: character_id,
    character_id,
    participants: ['protagonist', character_id],
    display_name: character.name,
    status: 'active',
  };
  // The returned object is the one stored in this list, so what receiveMessage later assigns to it
  // shows up in talk.
  talk.conversations = [...(talk.conversations ?? []), conversation];
  // A contact may exist before the first conversation; it is then kept as it is and not doubled.
  if (!talk.contacts?.some((contact) => contact.character_id === character_id)) {
    const contact = {
      id: randomUUID(),
      character_id,
      display_name: character.name,
      relationship_label: character.role,
      status: 'active',
      can_initiate_chat: true,
      portrait_url: character.portrait_url,
    };
    talk.contacts = [...(talk.contacts ?? []), contact];
  }
  return conversation;
}

/** The character of a conversation writes to the player. */
export function receiveMessage(
  talk: CommunicationState,
  conversation: Conversation,
  text: string,
  turn_index: number,
): void {
  const sender = conversation.character_id;
  const event = {
    id: randomUUID(),
    conversation_id: conversation.id,
    event_type: 'message',
    actor_id: sender,
    from: sender,
    to: 'protagonist',
    text,
    turn_index,
  };
  talk.events = [...(talk.events ?? []), event];
  // Two counters rise together: this one for the whole state, the one below for the single
  // conversation.
  talk.unread_count = (talk.unread_count ?? 0) + 1;
  Object.assign(conversation, {
    last_event_id: event.id,
    last_text: text,
    last_sender_id: sender,
    last_turn_index: turn_index,
    unread_count: (conversation.unread_count ?? 0) + 1,
  });
}
