import { trimmedText } from './unknown';

/**
 * Cuts a text to a number of UTF-16 units, the measure of every length limit. It never leaves half
 * an emoji: half a pair breaks `encodeURIComponent`, so the result is then one unit shorter.
 */
export function cutText(text: string, limit: number): string {
  if (text.length <= limit) return text;
  const last = text.charCodeAt(limit - 1);
  const splitsPair = last >= 0xd800 && last <= 0xdbff;
  return text.slice(0, splitsPair ? limit - 1 : limit);
}

/**
 * The rule for ids and names of outside data: blanks go first, then comes the cut. A blank that the
 * cut leaves at the end goes too, so that a text read back gives the same text again.
 */
export const cutTrimmed = (value: unknown, limit: number): string =>
  cutText(trimmedText(value), limit).trimEnd();
