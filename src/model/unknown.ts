/**
 * Readers of outside data. They say what a value is; what stands in for a missing one is for the
 * rule that reads it.
 */
export type UnknownRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is UnknownRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const recordOf = (value: unknown): UnknownRecord => (isRecord(value) ? value : {});

export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** The records in a list; whatever else stands in it is left out. */
export const recordsOf = (value: unknown): UnknownRecord[] => listOf(value).filter(isRecord);

/** A text as it stands; a number or boolean written out; anything else the empty text. */
export function textOf(value: unknown): string {
  if (typeof value === 'string') return value;
  return typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';
}

export const trimmedText = (value: unknown): string => textOf(value).trim();

/** For words of people and models, which are the same whatever their capitals and outer blanks. */
export const looseText = (value: unknown): string => trimmedText(value).toLowerCase();

/** The first of the values whose trimmed text is not empty, trimmed. */
export function firstText(...values: unknown[]): string {
  for (const value of values) {
    const text = trimmedText(value);
    if (text !== '') return text;
  }
  return '';
}

export const finiteNumber = (value: unknown): number | undefined =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined;

export function positiveNumber(value: unknown): number | undefined {
  const number = finiteNumber(value);
  return number !== undefined && number > 0 ? number : undefined;
}

/**
 * Reads a number from a number or from a text that holds one. A blank text is no number here:
 * rules that read it as 0 say so themselves.
 */
export function numberFrom(value: unknown): number | undefined {
  if (typeof value === 'string' && value.trim() !== '') return finiteNumber(Number(value));
  return finiteNumber(value);
}

export const clamp = (value: number, min: number, max: number): number =>
  Math.min(max, Math.max(min, value));
