import type { CommunicationState } from './communicationState';
import type { PlayerConfig } from './playerConfig';
import type { PlayerUiState } from './playState';
import type { RosterEntity } from './rosterEntity';
import type { OpeningScene, WorkAsset } from './world';
import type { WritingPreferences } from './writingPreferences';

/**
 * A save: one player's story in a world, as the server returns it. Any field may be missing; the
 * reader holds one such record and replaces it whole on every change.
 */
export interface AdventureSession extends SessionSlices, SessionSettings {
  id?: string;
  session_id?: string;
  world_id?: string;
  bible_id?: string;
  source_world_id?: string;
  title?: string;
  world_title?: string;
  /** The player's own name for the save. */
  save_name?: string;
  updated_at?: string;
  cover_image_url?: string;
  cover_thumbnail_url?: string;
  turns?: AdventureTurn[];
  /** Where old saves keep their only page, and its choices. */
  current_turn?: AdventureTurn;
  turn?: AdventureTurn;
  latest_turn?: AdventureTurn;
  choices?: string[];
  turn_count?: number;
  current_page?: number;
  pending_task?: PendingTurnTask | null;
  latest_rewrite_unavailable_reason?: string;
  opening?: string;
  opening_scene?: OpeningScene;
  story_time?: string;
  geography?: string;
  world_bible?: { geography?: string };
  story_state?: { current_situation?: string };
  /** Where old saves keep their settings. */
  settings?: SessionSettings;
  player_config?: PlayerConfig;
}

/** The parts of a save that a turn replaces: each one whole or not at all, never field by field. */
export interface SessionSlices {
  player_ui?: PlayerUiState;
  entities?: RosterEntity[];
  images?: WorkAsset[];
  unlock_state?: Record<string, unknown>;
  forum_state?: ForumState;
  communication_state?: CommunicationState;
  milestone_state?: MilestoneState;
  player_agenda?: PlayerAgenda;
}

export interface SessionSettings {
  platform_model_id?: string;
  /** Echo for one turn, fixed by the server for this save. */
  platform_model_cost?: number;
  preferred_image_model_id?: string;
  narrative_pacing?: string;
  output_length?: string;
  writing_preferences?: Partial<WritingPreferences>;
  branch_prediction_enabled?: boolean;
  player_note?: string;
}

/** One page. `user_input` is the player's answer to it, so the newest page has none. */
export interface AdventureTurn {
  turn_index?: number;
  segment?: string;
  /** Old names of `segment`. */
  prose?: string;
  text?: string;
  content_blocks?: ContentBlock[];
  choices?: string[];
  choice_hints?: string[];
  illustration_url?: string;
  image_url?: string;
  title?: string;
  user_input?: string | null;
  input_type?: string | null;
  log_entry?: TurnLogEntry;
  /** The server left the page's text out of the list; it is fetched alone. */
  is_lightweight?: boolean;
  /** Stands for a page that is being written; made on the device and never sent. */
  _placeholder?: true;
}

export interface ContentBlock {
  type?: 'narration' | 'dialogue';
  text?: string;
  speaker?: string;
}

/** What a turn changed, as texts in the player's language. */
export interface TurnLogEntry {
  index?: number;
  location?: string;
  title?: string;
  decision?: string;
  currency_changes?: string[];
  stat_changes?: string[];
  inventory_changes?: string[];
  bond_changes?: string[];
  character_state_changes?: string[];
}

/** A page that the server is still writing. */
export interface PendingTurnTask {
  task_id?: string;
  chapter_num?: number;
  status?: string;
  rewrite_latest?: boolean;
}

export interface ForumState {
  posts?: ForumPost[];
  account_handles?: Record<string, string>;
  unread_count?: number;
}

export interface ForumPost {
  id?: string;
  title?: string;
  section?: string;
  author?: string;
  time_label?: string;
  body?: string;
  replies?: { id?: string; author?: string; body?: string }[];
}

export interface MilestoneState {
  items?: SaveMilestone[];
  pending?: SaveMilestone[];
  newly_completed?: SaveMilestone[];
}

export interface SaveMilestone {
  id?: string;
  title?: string;
  hint?: string;
  is_ending?: boolean;
  completed_at_turn?: number;
}

export interface PlayerAgenda {
  items?: AgendaItem[];
  hidden_count?: number;
}

export interface AgendaItem {
  id?: string;
  text?: string;
  pressure?: string;
  due_in_days?: number;
  date_hint?: string;
}

/** One row of the list of saves. */
export interface SessionListItem {
  session_id?: string;
  id?: string;
  world_id?: string;
  title?: string;
  world_title?: string;
  save_name?: string;
  turn_count?: number;
  current_page?: number;
  page?: number;
  updated_at?: string;
  cover_image_url?: string;
  cover_thumbnail_url?: string;
}
