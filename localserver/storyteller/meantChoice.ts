import type { OpenChoice } from './scenes';

const ENOUGH = 0.75;

/** The choice that a player has typed in other words: it shares nearly all of its own with them. */
export function meantChoice(input: string, choices: OpenChoice[]): OpenChoice | undefined {
  const typed = wordsOf(input);
  const shareOf = ({ text }: OpenChoice) => {
    const words = [...wordsOf(text)];
    const shared = words.filter((word) => typed.has(word)).length;
    return shared < 2 ? 0 : shared / words.length;
  };
  const [best] = [...choices].sort((a, b) => shareOf(b) - shareOf(a));
  return best && shareOf(best) >= ENOUGH ? best : undefined;
}

const SMALL_WORDS = new Set(
  'the a an and or of to in on at it is are be was his her their your my you i he she they them him me we what who how that this with for from'.split(
    ' ',
  ),
);
const SMALL_CHARACTERS = new Set('的了着过地得他她它你我吗呢吧是在把就也和一');

/** Chinese counts by characters, other languages by the beginnings of their words. */
function wordsOf(text: string): Set<string> {
  const lower = text.toLowerCase();
  const words = (lower.match(/[a-z]+/g) ?? []).filter((word) => !SMALL_WORDS.has(word));
  const characters = (lower.match(/[\u4e00-\u9fff]/g) ?? []).filter(
    (character) => !SMALL_CHARACTERS.has(character),
  );
  return new Set([...words.map((word) => word.slice(0, 5)), ...characters]);
}
