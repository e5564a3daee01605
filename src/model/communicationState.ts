/**
 * Messages between the player and the characters of a save. The player is "protagonist"
 * everywhere. Every answer of the server replaces the whole record.
 */
export interface CommunicationState {
  unread_count?: number;
  contacts?: Contact[];
  conversations?: Conversation[];
  /** Oldest first, all conversations together. */
  events?: MessageEvent[];
  pending_contact_cards?: ContactCard[];
  pending_story_handoffs?: StoryHandoff[];
}

export interface Contact {
  id?: string;
  character_id?: string;
  display_name?: string;
  relationship_label?: string;
  status?: string;
  can_initiate_chat?: boolean;
  avatar_url?: string;
  avatar_original_url?: string;
  portrait_url?: string;
  portrait_thumbnail_url?: string;
}

export interface Conversation {
  id?: string;
  type?: string;
  recipient_id?: string;
  character_id?: string;
  participants?: string[];
  display_name?: string;
  owner_id?: string;
  status?: string;
  members?: { character_id?: string; status?: string }[];
  last_turn_index?: number;
  last_event_id?: string;
  last_text?: string;
  last_sender_id?: string;
  unread_count?: number;
}

export interface MessageEvent {
  id?: string;
  conversation_id?: string;
  event_type?: string;
  actor_id?: string;
  from?: string;
  to?: string;
  recipient_id?: string;
  contact_id?: string;
  text?: string;
  turn_index?: number;
}

/** An offer to add a character to the contacts. */
export interface ContactCard {
  id?: string;
  display_name?: string;
  status?: string;
}

/** Something agreed on in a conversation that the next page takes up. */
export interface StoryHandoff {
  id?: string;
  conversation_id?: string;
  summary?: string;
  story_acknowledged?: boolean;
}
