/** A novel in one language: chapters that are written, and parts from which more can be made. */
export interface NovelTexts {
  chapters: readonly Part[];
  openings: readonly string[];
  /** The middle of a later chapter, which gives it its title. */
  scenes: readonly Part[];
  endings: readonly string[];
}

export interface Part {
  title: string;
  prose: string;
}
