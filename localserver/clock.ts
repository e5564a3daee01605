import type { ServerState } from './state';

const DAY_MS = 24 * 60 * 60 * 1000;

export const now = (state: ServerState): Date => new Date(Date.now() + state.skipped_days * DAY_MS);

/** For records that begin with a past. */
export const daysAgo = (days: number): string => addDays(new Date(), -days).toISOString();

export const addDays = (date: Date, days: number): Date => new Date(date.getTime() + days * DAY_MS);

/** Calendar days of this machine, counted, so that they can be compared and subtracted. */
export const dayNumber = (date: Date): number =>
  Math.floor((date.getTime() - date.getTimezoneOffset() * 60_000) / DAY_MS);

export const today = (state: ServerState): number => dayNumber(now(state));
