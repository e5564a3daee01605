import { t } from '../locale/text';
import type { AdventureTurn } from './adventureSession';
import { cutText } from './cutText';
import { looseText, trimmedText } from './unknown';

/** The longest action that a player can type. */
export const ADV_CUSTOM_INPUT_MAX_CHARS = 1500;

/**
 * Travel, purchases and the like reach the story as actions in machine form: a tag and its fields.
 * Each row recognises one kind and says it in the player's words.
 */
const ACTIONS: [form: RegExp, label: (text: string, rest: string) => string][] = [
  [/^\[购买\]\s+(.+)$/, (_text, fields) => purchaseLabel(fields)],
  [/^\[接任务\]\s/, () => t('接受任务', 'Accepted quest')],
  [/^\[任务\]\s+quest_id=/i, () => t('前往完成任务', 'Go to quest')],
  [/^\[(?:前往|goto)\]\s+pin_id=/i, () => t('地图前往', 'Map travel')],
  [/^\[丢弃\]\s/, (text) => t('丢弃物品', 'Discarded item') + quantitySuffix(text)],
  [/^\[出售\]\s/, (text) => t('出售物品', 'Sold item') + quantitySuffix(text)],
  [/^\[赠送物品\]\s/, (text) => t('赠送物品', 'Gave item') + quantitySuffix(text)],
  [
    /^\[羁绊互动\]\s+character_id=\S+\s+intent=(.+)$/i,
    (_text, intent) => {
      const wish = decoded(intent);
      return t(`角色互动 · ${wish}`, `Character interaction · ${wish}`);
    },
  ],
];

/** A short text for an action in machine form; nothing for what the player wrote. */
export function formatPlayerActionForDisplay(value: unknown): string | undefined {
  const text = trimmedText(value);
  for (const [form, label] of ACTIONS) {
    const match = form.exec(text);
    if (match) return label(text, match[1] ?? '');
  }
  return undefined;
}

function purchaseLabel(text: string): string {
  const fields = new Map(
    Array.from(text.matchAll(/(?<!\S)([^\s=]+)=(\S*)/g), ([, key = '', value = '']) => [
      key.toLowerCase(),
      value,
    ]),
  );
  const price = fields.get('price');
  if (!price) return t('购买物品', 'Purchased item');
  const currency = decoded(fields.get('currency_label') || fields.get('currency') || '');
  // The id of a variable says nothing to a player.
  const isNamed = currency !== '' && !/^var_\d+$/i.test(currency.trim());
  const sum = isNamed ? `${price} ${currency}` : price;
  return t(`购买物品 · ${sum}`, `Purchased item · ${sum}`);
}

function quantitySuffix(text: string): string {
  const quantity = /\squantity=(\d+)/i.exec(text)?.[1];
  return Number(quantity) > 1 ? ` ×${quantity}` : '';
}

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** What the player had typed on a page, to be put back when they choose again from there. */
export function customInputDraftForRollback(turn: AdventureTurn | undefined): string {
  const wasTyped = ['custom', 'free_text'].includes(looseText(turn?.input_type));
  const text = trimmedText(turn?.user_input);
  if (!wasTyped || formatPlayerActionForDisplay(text) !== undefined) return '';
  return cutText(text, ADV_CUSTOM_INPUT_MAX_CHARS);
}
