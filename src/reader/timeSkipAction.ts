/** The server reads a skip as an action in machine form. */
const UNITS = {
  day: { key: 'days', max: 3650 },
  month: { key: 'months', max: 120 },
  year: { key: 'years', max: 100 },
} as const;

export type TimeSkipUnit = keyof typeof UNITS;

/** Nothing for an amount below one or none at all; a larger one than the unit allows is cut to it. */
export function buildTimeSkipAction(amount: number, unit: TimeSkipUnit): string | undefined {
  const { key, max } = UNITS[unit];
  // Also false for what is no number.
  return amount >= 1 ? `[跳时间] ${key}=${Math.min(Math.floor(amount), max)}` : undefined;
}
