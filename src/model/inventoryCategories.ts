import type { AppLocale } from '../locale/text';
import { cutTrimmed } from './cutText';
import type { InventoryCategory } from './playerConfig';
import { firstText, listOf, recordsOf, trimmedText } from './unknown';
import { withoutMissing } from './withoutMissing';

/** The categories of a world that has none of its own. */
export const DEFAULT_INVENTORY_CATEGORIES: readonly Required<
  Omit<InventoryCategory, 'icon_image_url'>
>[] = [
  { id: 'weapon', label: '武器', labelEn: 'Weapons', icon: '⚔️' },
  { id: 'gear', label: '装备', labelEn: 'Gear', icon: '🛡️' },
  { id: 'consumable', label: '消耗品', labelEn: 'Consumables', icon: '🧪' },
  { id: 'material', label: '材料', labelEn: 'Materials', icon: '🧱' },
  { id: 'key_item', label: '关键', labelEn: 'Key', icon: '🔑' },
  { id: 'misc', label: '其他', labelEn: 'Other', icon: '📦' },
];

export const FALLBACK_INVENTORY_CATEGORY_ICON = '📦';
/** In UTF-16 units: room for an emoji made of several signs. */
const ICON_LIMIT = 8;

/** The icons that the editor offers, with the names that screen readers say. */
export const SYSTEM_INVENTORY_CATEGORY_ICONS: readonly Omit<InventoryCategory, 'id'>[] = [
  { icon: '⚔️', label: '武器', labelEn: 'Weapon' },
  { icon: '🛡️', label: '装备', labelEn: 'Gear' },
  { icon: '🧪', label: '消耗品', labelEn: 'Consumable' },
  { icon: '🧱', label: '材料', labelEn: 'Material' },
  { icon: '🔑', label: '关键物品', labelEn: 'Key item' },
  { icon: '📦', label: '其他', labelEn: 'Other' },
];

/** What the story engine calls the default categories, besides their ids. */
const ALIASES: Record<string, readonly string[]> = {
  weapon: ['weapons', '武器', '兵器', '咒具', '法器'],
  gear: ['equipment', '装备', '护甲', '防具'],
  consumable: ['consumables', '消耗品', '丹药', '药品', '药剂', '食物', '补给', '药水', '符咒'],
  material: ['materials', '材料', '灵材', '原料', '素材'],
  key_item: ['key', '关键道具', '任务道具', '信物', '钥匙', '徽章', '令牌', '信件'],
  misc: ['other', '其他', '杂物'],
};

/** The tab of items without a category. */
export const UNCATEGORIZED_KEY = '__uncategorized__';

export function resolveInventoryCategories(configured: unknown): InventoryCategory[] {
  if (listOf(configured).length === 0) {
    return DEFAULT_INVENTORY_CATEGORIES.map((category) => ({ ...category }));
  }
  return recordsOf(configured)
    .map((entry) =>
      withoutMissing({
        id: trimmedText(entry.id),
        label: firstText(entry.label, entry.labelEn, entry.id),
        labelEn: trimmedText(entry.labelEn) || undefined,
        icon: inventoryCategoryIcon(entry),
        icon_image_url: trimmedText(entry.icon_image_url) || undefined,
      }),
    )
    .filter(({ id }) => id !== '');
}

export function inventoryCategoryIcon(
  category: { id?: unknown; icon?: unknown },
  fallbackId = '',
): string {
  const icon = cutTrimmed(category.icon, ICON_LIMIT);
  if (icon !== '') return icon;
  const id = firstText(category.id, fallbackId).toLowerCase();
  const sameId = DEFAULT_INVENTORY_CATEGORIES.find((entry) => entry.id === id);
  return sameId?.icon ?? FALLBACK_INVENTORY_CATEGORY_ICON;
}

/** The tab under which an item stands, from the free text that the story engine gave it. */
export function inventoryCategoryKey(category: unknown, configured: unknown): string {
  const text = trimmedText(category);
  if (text === '') return UNCATEGORIZED_KEY;
  const token = tokenOf(text);
  const own = resolveInventoryCategories(configured).find((entry) =>
    namesOf(entry).includes(token),
  );
  return (own ?? defaultCategoryFor(token))?.id ?? text;
}

/**
 * The name for an item's category text or for a tab's key. A text that only contains the name of a
 * category takes that name too, though it keeps a tab of its own.
 */
export function inventoryCategoryDisplayLabel(
  category: unknown,
  configured: unknown,
  locale: AppLocale = 'zh',
): string {
  const text = trimmedText(category);
  if (text === '' || text === UNCATEGORIZED_KEY) {
    return locale === 'en' ? 'Uncategorized' : '未分类';
  }
  const token = tokenOf(text);
  const own = resolveInventoryCategories(configured);
  // The exact name goes first, or "cat_10" would be shown under the name of "cat_1".
  const match =
    own.find((entry) => namesOf(entry).includes(token)) ??
    own.find((entry) => namesOf(entry).some((name) => token.includes(name))) ??
    defaultCategoryFor(token);
  if (!match) return text;
  return (locale === 'en' && match.labelEn) || match.label;
}

/** Names are compared without letter case, blanks, "_" and "-". */
const tokenOf = (text: string): string => text.toLowerCase().replace(/[\s_-]+/g, '');

const namesOf = ({ id, label, labelEn = '' }: InventoryCategory): string[] =>
  [id, label, labelEn].map(tokenOf).filter((name) => name !== '');

const defaultCategoryFor = (token: string): InventoryCategory | undefined =>
  DEFAULT_INVENTORY_CATEGORIES.find(({ id }) =>
    [tokenOf(id), ...(ALIASES[id] ?? [])].includes(token),
  );
