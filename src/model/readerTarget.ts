/** What the reader opens, and what a screen may ask of the Create tab. */

export type StoryKind = 'adventure' | 'novel';

export interface ReaderTarget {
  kind: StoryKind;
  sessionId: string;
  title?: string;
  /** For a novel: the chapter to open, else the latest. */
  chapterNum?: number;
}
