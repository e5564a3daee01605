import type { AdventureTurn } from './adventureSession';
import { firstText, recordOf, recordsOf, textOf } from './unknown';

/** What the player reads of a page; "" when the page came without its text. */
export const adventureTurnProse = (turn: AdventureTurn): string =>
  resolveVisibleAdventureProse(firstText(turn.segment, turn.prose, turn.text), turn.content_blocks);

/**
 * The readable part of what a model wrote. Blocks go before the plain text. Some models write their
 * answer down as JSON or append the state of the game: neither is ever shown.
 */
export function resolveVisibleAdventureProse(prose: unknown, contentBlocks?: unknown): string {
  const spoken = joinBlocks(
    recordsOf(contentBlocks).map(({ type, text }) => ({ text, isSpoken: type === 'dialogue' })),
  );
  if (spoken !== '') return spoken;
  const [told = ''] = textOf(prose).split('<state_delta>');
  const text = told.trim();
  return looksLikeJsonPage(text)
    ? proseOfJsonPage(text)
    : normalizeMobileAdventureNarrativeText(text);
}

interface Block {
  text: unknown;
  isSpoken: boolean;
}

const joinBlocks = (blocks: Block[]): string =>
  blocks
    .map(({ text, isSpoken }) => {
      const words = normalizeMobileAdventureNarrativeText(text);
      return isSpoken && words !== '' && !/^["'“‘「『]/.test(words) ? `“${words}”` : words;
    })
    .filter((words) => words !== '')
    .join('\n\n');

const looksLikeJsonPage = (text: string): boolean =>
  text.startsWith('{') && /"(content_blocks|knowledge_check)"/.test(text);

function proseOfJsonPage(text: string): string {
  const page = parsedPage(text);
  const blocks = recordsOf(page.content_blocks).map(({ type, text: words, speaker }) => ({
    text: words,
    // Here models also mark narration as dialogue: only a named speaker speaks.
    isSpoken: type === 'dialogue' && firstText(speaker) !== '',
  }));
  return (
    joinBlocks(blocks) ||
    normalizeMobileAdventureNarrativeText(firstText(page.content, page.segment))
  );
}

function parsedPage(text: string) {
  try {
    return recordOf(JSON.parse(text));
  } catch {
    return {};
  }
}

const ENTITIES: Record<string, string> = {
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&#x27;': "'",
  '&nbsp;': ' ',
  '&amp;': '&',
};

/** Turns the HTML and the escapes that models mix into their prose into plain text. */
export function normalizeMobileAdventureNarrativeText(value: unknown): string {
  const decoded = textOf(value).replace(
    /&(lt|gt|quot|#39|#x27|nbsp|amp);/gi,
    (entity) => ENTITIES[entity.toLowerCase()] ?? entity,
  );
  return withLineBreaks(decoded)
    .replace(/<\s*br\b[^>]*>/gi, '\n')
    .replace(/<\s*\/\s*(div|p)\s*>/gi, '\n')
    .replace(/<\s*\/?\s*(span|div|p|em|strong|b|i|small|mark|u|s|ruby|rt|rp)\b[^>]*>/gi, '')
    .replace(/\n[ \t]+\n/g, '\n\n')
    .trim();
}

const WINDOWS_PATH = /^([A-Za-z]:|\\\\[^\\\s]+)(\\[^\\\s]+)*$/;

/** An escaped line break becomes a real one, but the "\n" of "C:\new" is no line break. */
function withLineBreaks(text: string): string {
  let lineStart = 0;
  return text.replace(/\\+(r\\)?n/g, (escape, _r, position: number) => {
    const word = text
      .slice(lineStart, position)
      .split(/[ \t\n\r"'“‘(]/)
      .at(-1);
    if (WINDOWS_PATH.test(word ?? '')) return escape;
    lineStart = position + escape.length;
    return '\n';
  });
}
