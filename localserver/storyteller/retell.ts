import type { AppLocale } from '../../src/locale/text';
import { cutText } from '../../src/model/cutText';

/** What kind of thing the player did; the tags of asides name them. */
export type Deed = 'say' | 'look' | 'go' | 'take' | 'fight' | 'care' | 'wait' | 'do';

export interface Retold {
  /** The player's own words as the narrator tells them. */
  text: string;
  deed: Deed;
}

/** A long input is taken up by its beginning. */
const MOST_WORDS = 220;

/**
 * Tells what a player typed: "I look under my bunk" becomes "You look under your bunk.", and what
 * is no deed is said aloud.
 */
export function retell(input: string, locale: AppLocale): Retold {
  const words = beginningOf(input.trim().replace(/\s+/g, ' '));
  return locale === 'zh' ? retellChinese(words) : retellEnglish(words);
}

/** Whole sentences, as far as they fit. */
function beginningOf(words: string): string {
  if (words.length <= MOST_WORDS) return words;
  const [sentences] = /^.*[.!?。！？”」"]/s.exec(cutText(words, MOST_WORDS)) ?? [];
  return sentences ?? `${cutText(words, MOST_WORDS).trimEnd()}…`;
}

const DEEDS: [Deed, english: RegExp, chinese: RegExp][] = [
  [
    'say',
    /\b(ask|say|tell|talk|speak|call|shout|whisper|answer|reply|greet|thank|apologi[sz]e|promise|sing|explain|warn|confess)/i,
    /[问说讲喊叫答谢唱]|告诉|道歉|解释/,
  ],
  [
    'fight',
    /\b(hit|fight|attack|punch|kick|stab|break|smash|push|threaten|shove|slap|kill)/i,
    /打(?!开|听|量|扫|招呼)|[砸踢刺推杀]|攻击|威胁|动手/,
  ],
  [
    'care',
    /\b(give|help|offer|share|hug|comfort|hold (his|her|their)|kiss|smile|feed|bandage)/i,
    /[给帮送抱扶笑吻]|安慰|分享/,
  ],
  [
    'look',
    /\b(look|search|examine|inspect|read|listen|study|watch|check|count|find|smell|investigate)/i,
    /[看找搜查听读数闻翻]|观察/,
  ],
  [
    'take',
    /\b(take|grab|pick|pull|open|use|hold|put|light|steal|drink|eat)/i,
    /[拿取抓拉开用握放点偷喝吃把]/,
  ],
  [
    'go',
    /\b(go|walk|run|climb|leave|follow|enter|return|swim|row|cross|jump|explore|head)\b/i,
    /[走去跑爬跟进回划游跳出]|离开/,
  ],
  ['wait', /\b(wait|sit|rest|sleep|think|stay|breathe|remember)/i, /[等坐睡想歇]|休息|留下/],
];

const deedOf = (words: string, language: 1 | 2): Deed =>
  DEEDS.find((row) => row[language].test(words))?.[0] ?? 'do';

const ENGLISH_ME = /\b(I|me|my|mine|myself|we|us|our|am)\b(?!-)/gi;
const ENGLISH_YOU: Record<string, string> = {
  i: 'you',
  me: 'you',
  my: 'your',
  mine: 'yours',
  myself: 'yourself',
  we: 'you',
  us: 'you',
  our: 'your',
  am: 'are',
};

/** Deeds that players begin with, the way one gives an order: "open the door". */
const ENGLISH_ORDER =
  /^(\w+ly|look|ask|go|take|tell|say|open|close|shut|walk|run|wait|sit|search|examine|inspect|read|listen|follow|give|help|hold|pull|push|climb|jump|hide|attack|hit|fight|grab|pick|put|throw|use|try|turn|light|eat|drink|sleep|rest|knock|call|shout|whisper|sing|row|swim|enter|leave|return|check|watch|touch|kiss|hug|smile|nod|laugh|buy|sell|pay|write|draw|break|cut|tie|untie|stay|stand|kneel|bow|show|offer|thank|apologi[sz]e|accept|refuse|ignore|count|remember|think|smell|taste|keep|drop|make|explore|investigate|talk|speak|greet|warn|promise|lie|confess|step|reach|lean|point|wave|find|cook|clean|fix|repair|lift|move|play|dance|swing|kick|punch|stab|steal|search|study|wake|wash|bring|carry|press|ring|signal|steer)\b/i;

function retellEnglish(words: string): Retold {
  const isOwn = /^(I|I['’]\w+|we)\b/i.test(words);
  const isTold = /^(my|our|she|he|they|it|the|a)\b.*[^?!]$/is.test(words);
  const isOrder = ENGLISH_ORDER.test(words) && !/\?$|\bme\b/i.test(words);
  if (!isOwn && !isTold && !isOrder) {
    const spoken = words.replace(/^["“]|["”]$/g, '');
    const said = /[?!…]$/.test(spoken) ? spoken : `${spoken.replace(/[.,]$/, '')},`;
    const verb = spoken.endsWith('?') ? 'ask' : 'say';
    return { text: `“${capital(said)}” you ${verb}.`, deed: 'say' };
  }
  const told = outsideQuotes(words, (part) =>
    part
      .replace(/\bI was\b/g, 'you were')
      .replace(ENGLISH_ME, (word) => ENGLISH_YOU[word.toLowerCase()]!)
      .replace(/\byou['’]m\b/gi, 'you’re'),
  );
  return {
    text: isOrder ? capital(narrate(told, 'en')) : ended(capital(told), 'en'),
    deed: deedOf(words, 1),
  };
}

const CHINESE_ORDER =
  /^[把向对往从跟和用先再去上下看问说告走跑拿取打开关坐站等听找搜查读给帮抱推拉爬跳躲抓放扔点吃喝睡敲喊叫唱划游进离回摸吻笑买卖付写画砸剪绑解留跪鞠展谢道接拒数想闻尝保丢继探调握捡举抬转靠伸指挥悄慢轻偷]/;

function retellChinese(words: string): Retold {
  const asks = /[?？吗呢]$|[谁哪几]|什么|怎么|多少/.test(words);
  const isOwn = words.startsWith('我');
  const isTold = /^[他她它]/.test(words) && !asks;
  const isOrder = CHINESE_ORDER.test(words) && !/[?？吗呢]$|我/.test(words);
  if (!isOwn && !isTold && !isOrder) {
    const spoken = words.replace(/^[“「"]|[”」"]$/g, '');
    const said = /[。！？!?…]$/.test(spoken) ? spoken : `${spoken}${asks ? '？' : '。'}`;
    return { text: `「${said}」你${asks ? '问' : '说'}。`, deed: 'say' };
  }
  const told = outsideQuotes(words, (part) => part.replace(/我/g, '你'));
  return { text: isOrder ? narrate(told, 'zh') : ended(told, 'zh'), deed: deedOf(words, 2) };
}

/** An order told as done: "Open the door" becomes "You open the door." */
export function narrate(order: string, locale: AppLocale): string {
  if (locale === 'en')
    return ended(`You ${order.charAt(0).toLowerCase()}${order.slice(1)}`, locale);
  // 看看 and 数一数 ask for a try; 看了看 tells it.
  return ended(`你${order.replace(/([看想听数试摸闻尝翻])一?\1/g, '$1了$1')}`, locale);
}

/** What stands in quotation marks was said like that. */
const outsideQuotes = (words: string, change: (part: string) => string): string =>
  words
    .split(/(["“「][^"”」]*["”」])/)
    .map((part, index) => (index % 2 === 1 ? part : change(part)))
    .join('');

const ended = (text: string, locale: AppLocale): string =>
  /[.!?…”"。！？」]$/.test(text) ? text : `${text}${locale === 'zh' ? '。' : '.'}`;

/** Players write small; a sentence begins with a capital. */
const capital = (text: string): string =>
  text.replace(/(?:^|[.!?…]\s+)[a-z]/g, (start) => start.toUpperCase());
