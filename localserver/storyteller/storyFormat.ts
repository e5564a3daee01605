import type { ForumPost } from '../../src/model/adventureSession';
import type { InventoryItem, Quest } from '../../src/model/playState';

/**
 * A story has one plot and its text once in each language, written anew and not translated word for
 * word. The types of the texts follow from the plot: a page or choice that a language lacks does not
 * compile.
 *
 * {person} in a text stands for whoever of the cast is at hand.
 */
export interface Plot {
  /** The first page, or an episode that never comes again. */
  start: string;
  places: Record<string, { pin?: string }>;
  items: Record<string, ItemTraits>;
  pages: Record<string, Scene<PlotChoice>>;
  /** Small scenes for the time after the written pages. They come in any order, again and again. */
  episodes: Record<string, Scene<Changes>>;
}

export interface Scene<Choice> extends Changes {
  /** An episode without a place happens wherever the player is. */
  place?: string;
  hour?: Hour;
  /** Days that have passed since the page before. */
  days?: number;
  /** Who is there, by entity id. */
  people?: readonly string[];
  /** Storage key of a picture that was made for this page. */
  picture?: string;
  choices: Record<string, Choice>;
}

export interface PlotChoice extends Changes {
  /** A page, or "open": the story goes on without written pages. */
  to: string;
  /** Days that pass before an open story goes on. */
  days?: number;
  needs?: Needs;
}

/** What a page or a choice does to the player's state. Numbers are added to what is there. */
export interface Changes {
  /** "first" is the world's first variable, whatever it is. */
  vars?: Record<string, number | string | boolean>;
  /** By entity id; "person" is who stands for {person}. */
  bonds?: Record<string, number>;
  items?: Record<string, number>;
  milestone?: string;
  /** A locked character shows itself. */
  unlocks?: string;
  /** Characters who will not be met again. */
  leaves?: readonly string[];
  /** Map pins that open. */
  opens?: string;
}

export interface Needs {
  item?: string;
  /** The least that is enough. */
  vars?: Record<string, number>;
  /** Pages that were read, or "page.choice"s that were made: one is enough. */
  any?: readonly string[];
}

export type ItemTraits = Pick<
  InventoryItem,
  'category' | 'sellable' | 'reference_currency_id' | 'reference_unit_price'
>;

export type Hour = 'dawn' | 'morning' | 'noon' | 'afternoon' | 'dusk' | 'night' | 'midnight';

export interface StoryTexts<Told extends Plot = Plot> {
  /** Short name, and the full one if it has one. */
  places: { [Place in keyof Told['places']]: readonly [short: string, full?: string] };
  items: { [Item in keyof Told['items']]: readonly [name: string, notes: string] };
  pages: { [Page in keyof Told['pages']]: PageText<keyof Told['pages'][Page]['choices']> };
  episodes: {
    [Name in keyof Told['episodes']]: EpisodeText<keyof Told['episodes'][Name]['choices']>;
  };
  asides: readonly Aside[];
  /** Small jobs for the quest board: what it says, and what is to be done. */
  errands?: readonly (readonly [title: string, summary: string])[];
}

export interface PageText<Choice extends PropertyKey = string> {
  title: string;
  /** Where things stand, in one line. */
  situation: string;
  /**
   * Paragraphs, with empty lines between them. "[page] …" or "[page.choice] …" stands only if the
   * player was there or chose that, "[not page.choice] …" only if not. "<Name> …" is spoken: such a
   * page is sent as blocks.
   */
  text: string;
  /** What the choice says, and a hint for players who want to know where it leads. */
  choices: Record<Choice, string | readonly [choice: string, hint: string]>;
  /** What reaches the player's phone with this page. */
  news?: News;
}

export interface EpisodeText<Choice extends PropertyKey = string> {
  title: string;
  text: string;
  /** What the choice says, and what comes of it. */
  choices: Record<Choice, readonly [choice: string, outcome: string]>;
  /** What comes of it when the player does something else. */
  otherwise: string;
}

/**
 * A paragraph that answers what a player typed. Its tags name when it fits: a kind of deed, an
 * entity id. All must hold; without tags it always fits. Like those of a page it may begin with a
 * condition.
 */
export type Aside = readonly [tags: string, text: string];

export interface News {
  post?: ForumPost;
  /** From a character, by entity id. */
  message?: { from: string; text: string };
  /** Offers on the quest board. */
  quests?: Quest[];
  agenda?: { id: string; text: string; pressure: string; due_in_days: number; date_hint?: string };
}

/** Keeps the names of pages and choices in the type. */
export const plotOf = <const Told extends Plot>(plot: Told): Told => plot;

/** A plot with its text in one language. */
export interface Story {
  plot: Plot;
  texts: StoryTexts;
}
