/*
 * Describes a novel and its chapters as plain data, without behaviour. Each field is optional, so
 * code that reads a session has to cope with its absence, the ids and the chapter list included.
 */
import type { RosterEntity } from './rosterEntity';
import type { ReferenceKnowledge } from './world';

/** A novel that is written chapter by chapter, as the server returns it. */
export interface NovelSession {
  id?: string;
  session_id?: string;
  title?: string;
  blurb?: string;
  opening?: string;
  chapters?: NovelChapter[];
  current_chapter_index?: number;
  /** Number of chapters. */
  last_turn_index?: number;
  chapters_written?: number;
  cover_image_url?: string;
  cover_thumbnail_url?: string;
  images?: { id?: string; url?: string; caption?: string }[];
  updated_at?: string;
  created_at?: string;
  genres?: string[];
  outline?: string;
  novel_bible?: string;
  world_setting?: string;
  reference_knowledge?: ReferenceKnowledge;
  /**
   * The values are unknown and need a check before use.
   */
  ip_research_meta?: Record<string, unknown>;
  power_system_tiers?: { name?: string; description?: string }[];
  entities?: RosterEntity[];
  /**
   * An entry is either the text itself or an object that may hold it, so readers must tell the two
   * apart.
   */
  constraints?: (string | { text?: string })[];
}

export interface NovelChapter {
  /** Counted from 1. */
  chapter_num?: number;
  title?: string;
  prose?: string;
  content?: string;
  word_count?: number;
}
