import { numberFrom } from './unknown';

/**
 * Echo prices and grants as they usually are. The server alone decides; these serve to check a
 * balance beforehand, to word a question, and where an answer leaves a value out.
 */
export const COST_ADV_TURN = 5;
export const COST_NOVEL_CHAPTER = 10;
export const COST_ADV_SAVE_COPY = 20;
/** One job of the opening page's AI tool, before the size of the page counts. */
export const COST_WELCOME_AI = 2;
export const LOW_BALANCE_THRESHOLD = 50;
export const DAILY_CHECKIN_GRANT = 70;
export const CHECKIN_GRANT_MIN = 50;
export const CHECKIN_GRANT_MAX = 1000;
export const FREE_CREDITS_CAP = 5000;

export const BEAUTIFICATION_AI_INCLUDED_TOKENS = 12_000;
/** Each further block of this many tokens, once started, costs one Echo more. */
export const BEAUTIFICATION_AI_TOKEN_STEP = 6_000;
export const BEAUTIFICATION_AI_UTF8_BYTES_PER_TOKEN = 3.5;

export type CodeTexts = readonly (string | null | undefined)[];

export function estimateBeautificationCodeTokens(texts: CodeTexts): number {
  const encoder = new TextEncoder();
  const bytes = texts.reduce((sum, text) => sum + encoder.encode(text ?? '').length, 0);
  return Math.ceil(bytes / BEAUTIFICATION_AI_UTF8_BYTES_PER_TOKEN);
}

/** A page made from scratch does not send its old code along, so its size costs nothing. */
export function beautificationAiEchoCost(
  base: number,
  texts: CodeTexts,
  fromScratch: boolean,
): number {
  if (fromScratch) return base;
  const extra = estimateBeautificationCodeTokens(texts) - BEAUTIFICATION_AI_INCLUDED_TOKENS;
  return base + Math.ceil(Math.max(0, extra) / BEAUTIFICATION_AI_TOKEN_STEP);
}

/** An amount with two decimals; what is no number counts as 0. */
export function normalizeEchoAmount(value: unknown): number {
  const amount = Math.round((numberFrom(value) ?? 0) * 100) / 100;
  // Rounding a small loss leaves minus zero, which would be shown with its sign.
  return amount === 0 ? 0 : amount;
}

/** An amount for the eye, grouped as the device's own language does, whatever the app speaks. */
export const formatEchoAmount = (value: unknown): string =>
  new Intl.NumberFormat(undefined, { maximumFractionDigits: 2 }).format(normalizeEchoAmount(value));
