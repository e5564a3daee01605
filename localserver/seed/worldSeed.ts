import type { AdventureWorld } from '../../src/model/world';

/** A text in the language that the records are being made in. */
export type Say = (zh: string, en: string) => string;

/** A world as its creator left it, with what players made of it since. */
export interface WorldSeed {
  /** Part of its id and of its pictures' names. */
  slug: string;
  /** An author of `authors.ts`, or "me": the account that is ready to use. */
  author: string;
  publishedDaysAgo: number;
  plays: { day: number; week: number; all: number };
  rating: { average: number; count: number };
  favorites: number;
  turns: number;
  record: AdventureWorld;
}
