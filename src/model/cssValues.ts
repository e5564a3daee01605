import { finiteNumber } from './unknown';

/** What single values of a creator's CSS mean on the phone. They take resolved, trimmed texts. */

/** Any single word passes: the platform knows the colour names and ignores the rest. */
export const isSolidColor = (value: string): boolean => /^(?:#|rgb|[a-z]+$)/i.test(value);

export const solidColor = (value: string): string | undefined =>
  isSolidColor(value) ? value : undefined;

export function solidBackgroundColor(value: string): string | undefined {
  const isPainted = value === 'none' || value.includes('gradient') || value.startsWith('color-mix');
  return isPainted ? undefined : solidColor(value);
}

export const parsePx = (value: string): number | undefined =>
  /^-?\d+(?:\.\d+)?px$/.test(value) ? leadingNumber(value) : undefined;

export function parseRem(value: string): number | undefined {
  const rem = /^-?\d+(?:\.\d+)?rem$/.test(value) ? leadingNumber(value) : undefined;
  return rem === undefined ? undefined : rem * 16;
}

/** The number that a text begins with: 1.6 of "1.6em". */
export const leadingNumber = (value: string): number | undefined =>
  finiteNumber(Number.parseFloat(value));
