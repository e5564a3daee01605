import type { AbilityCategoryKind } from './abilityCatalog';
import { slugId } from './slugId';
import { looseText, recordOf, textOf } from './unknown';

export const ABILITY_CATEGORY_KINDS: readonly AbilityCategoryKind[] = [
  'ability',
  'item',
  'origin',
  'gender',
  'species',
  'personality',
  'notes',
  'location',
  'other',
];

/** Where the editor lets a pick land. "gender" is missing: it belongs to the system's own question. */
export const ABILITY_CATEGORY_KIND_OPTIONS: readonly {
  id: AbilityCategoryKind;
  zh: string;
  en: string;
}[] = [
  { id: 'ability', zh: '能力（显示在能力页）', en: 'Ability (shown in Stats)' },
  { id: 'item', zh: '物品（放入背包）', en: 'Item (added to Inventory)' },
  { id: 'origin', zh: '身份（写入主角身份）', en: 'Identity (saved to protagonist)' },
  { id: 'species', zh: '种族（写入主角种族）', en: 'Species (saved to protagonist)' },
  { id: 'personality', zh: '性格（写入主角性格）', en: 'Personality (saved to protagonist)' },
  { id: 'notes', zh: '补充资料（写入主角备注）', en: 'Extra profile (saved to notes)' },
  { id: 'location', zh: '开局地点（设置初始位置）', en: 'Opening location (sets starting place)' },
  { id: 'other', zh: '其他资料（作为开局事实保存）', en: 'Other (saved as an opening fact)' },
];

/** Kinds with the words that give them away, parted by blanks. */
type WordTable = readonly (readonly [AbilityCategoryKind, string])[];

/** Category ids, and slugs of labels, that say by themselves where a pick lands. */
const ID_WORDS: WordTable = [
  [
    'item',
    'weapon weapons opening_weapon starting_weapon gear equipment item items artifact relic 武器 兵器 法器 开局武器 开局兵器 初始武器 起始武器 随身兵器 装备',
  ],
  [
    'origin',
    'origin background identity job profession position 出身 身份 背景 职位 职业 岗位 门派 宗门',
  ],
  ['gender', 'gender sex 性别'],
  ['species', 'species race'],
  ['personality', 'personality trait'],
  ['notes', 'notes secret'],
  ['location', 'location birth hometown birthplace'],
  ['ability', 'talent skill technique ability jutsu'],
];

/** Words searched for inside id and labels, in this order: the first kind with a hit wins. */
const KEYWORDS: WordTable = [
  ['gender', '性别 gender sex'],
  ['species', '种族 物种 race species'],
  ['personality', '性格 personality temperament'],
  ['notes', '秘密 隐藏 取向 secret orientation'],
  ['location', '出生 籍贯 hometown birthplace birth'],
  ['origin', '出身 身份 背景 职位 职业 岗位 origin background identity job profession position'],
  ['ability', '天赋 功法 技能 能力 忍术 特技 talent skill technique ability jutsu trait'],
];

const KIND_BY_ID = new Map(
  ID_WORDS.flatMap(([kind, words]) => words.split(' ').map((word) => [word, kind] as const)),
);

export const isAbilityCategoryKind = (value: unknown): value is AbilityCategoryKind =>
  ABILITY_CATEGORY_KINDS.some((kind) => kind === value);

/**
 * Where the picks of a category land. Worlds from before the kinds carry none, or one that their id
 * contradicts: a weapon goes into the bag, whatever was written.
 */
export function inferCategoryKind(category: unknown): AbilityCategoryKind {
  const { id, kind, label, labelEn } = recordOf(category);
  const idKey = looseText(id);
  const kindOfId = KIND_BY_ID.get(idKey);
  const namesItem = [label, labelEn].some((name) => KIND_BY_ID.get(slugId(name)) === 'item');
  if (kindOfId === 'item' || namesItem) return 'item';

  const written = looseText(kind);
  if (kindOfId && (written === 'ability' || written === 'other')) return kindOfId;
  if (isAbilityCategoryKind(written)) return written;
  if (kindOfId) return kindOfId;

  const text = `${idKey} ${textOf(label)} ${textOf(labelEn)}`.toLowerCase();
  const found = KEYWORDS.find(([, keywords]) =>
    keywords.split(' ').some((word) => text.includes(word)),
  );
  return found?.[0] ?? 'other';
}
