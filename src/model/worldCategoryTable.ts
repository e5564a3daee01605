/**
 * The categories that worlds are filed under. Their order is the order on screen. A world without
 * categories finds them by its genre words: each `words` list names, besides the id itself, what
 * leads to the category, in Chinese or English.
 */
export interface AdventureCategory {
  /**
   * Worlds are stored with this id, so it must stay stable: after a rename, saved worlds lose the
   * category unless `renamedIds` maps the old id to the new one, as it does from 'multiverse' to
   * 'transmigration'. It must also be unique, because the lookup by id keeps only the last entry
   * of a repeated key. As a genre word the id is matched loosely: 'beast_world' becomes
   * 'beastworld', so 'Beast World' finds it too.
   */
  id: string;
  /**
   * The label for an app that is not in English. It does not count as a genre word by itself:
   * '灵异恐怖' leads nowhere, because the list of that category holds only '灵异' and '恐怖' separately.
   */
  zh: string;
  /**
   * The English label is for display only as well. 'Sci-Fi' is understood as a genre word just
   * because it shrinks to the id 'scifi', and 'Primordial' because its list repeats it.
   */
  en: string;
  /**
   * The union type turns a misspelt group into a compile error. Moving a category to another group
   * changes the counts that the tests expect.
   */
  group: AdventureCategoryGroupId;
  /**
   * Words are compared whole, after letter case, blanks and separators are removed:
   * 'post-apocalyptic' also covers 'Post Apocalyptic', but '科幻末世' needs its own entry and leads to
   * apocalypse only, not to scifi. The same word may stand under several categories and then names
   * them all, each taking one of the five places a world has. An empty list, as for 'abo', leaves
   * the id as the only way in.
   */
  words: readonly string[];
}

/**
 * A new group needs an entry in ADVENTURE_CATEGORY_GROUPS too. The compiler does not ask for it,
 * since a list may leave out members of the union.
 */
export type AdventureCategoryGroupId = 'creation' | 'world' | 'relationship' | 'elements';

/**
 * The groups stand in the same order as their blocks in the catalog. The tests count categories
 * group by group in this order, so reordering the list changes the expected counts.
 */
export const ADVENTURE_CATEGORY_GROUPS: readonly {
  id: AdventureCategoryGroupId;
  zh: string;
  en: string;
}[] = [
  { id: 'creation', zh: '创作类型', en: 'Creation' },
  { id: 'world', zh: '世界与题材', en: 'World & Genre' },
  { id: 'relationship', zh: '关系与受众', en: 'Relationships & Audience' },
  { id: 'elements', zh: '玩法与元素', en: 'Story Elements' },
];

/**
 * The order also decides what a shared genre word yields: 'romantasy' gives fantasy before romance
 * because fantasy stands earlier, and the earlier one survives when the limit of five cuts the
 * list. Stored ids are not affected; they keep the order they were saved in. The lookups by id and
 * by word are built from this list once, when their module loads, so entries must be here by then.
 * A new category needs a unique id, a group, and a changed count in the tests.
 */
export const ADVENTURE_CATEGORY_CATALOG: readonly AdventureCategory[] = [
  { id: 'original', zh: '原创', en: 'Original', group: 'creation', words: ['原创'] },
  {
    id: 'fanfic',
    zh: '同人',
    en: 'Fanfic',
    group: 'creation',
    words: ['同人', '同人志', '二创', 'fanfiction', 'fan works', 'doujin'],
  },
  { id: 'modern', zh: '现代', en: 'Modern', group: 'world', words: ['现代', '现代背景'] },
  { id: 'republican', zh: '近代', en: 'Modern History', group: 'world', words: ['近代', '民国'] },
  {
    id: 'ancient',
    zh: '古代',
    en: 'Ancient',
    group: 'world',
    words: ['古代', '古风', '古代背景', 'ancient china'],
  },
  { id: 'period', zh: '年代', en: 'Period', group: 'world', words: ['年代'] },
  { id: 'historical', zh: '历史', en: 'Historical', group: 'world', words: ['历史'] },
  {
    id: 'prehistoric',
    zh: '洪荒',
    en: 'Primordial',
    group: 'world',
    words: ['洪荒', 'primordial'],
  },
  { id: 'western', zh: '西方', en: 'Western', group: 'world', words: ['西方'] },
  { id: 'beast_world', zh: '兽世', en: 'Beast World', group: 'world', words: ['兽世'] },
  {
    id: 'xianxia',
    zh: '仙侠',
    en: 'Xianxia',
    group: 'world',
    words: ['仙侠', '修真', '修仙', '仙途', '古典仙侠', 'cultivation'],
  },
  {
    id: 'xuanhuan',
    zh: '玄幻',
    en: 'Eastern Fantasy',
    group: 'world',
    words: [
      '古风玄幻',
      '玄幻',
      '东方玄幻',
      '传统玄幻',
      'ancient chinese fantasy',
      'eastern fantasy',
    ],
  },
  { id: 'wuxia', zh: '武侠', en: 'Wuxia', group: 'world', words: ['武侠'] },
  {
    id: 'fantasy',
    zh: '奇幻',
    en: 'Fantasy',
    group: 'world',
    words: ['奇幻', '西方奇幻', 'high fantasy', 'romantasy'],
  },
  { id: 'urban', zh: '都市', en: 'Urban', group: 'world', words: ['都市', '现代都市', '都市异能'] },
  {
    id: 'palace',
    zh: '宫廷',
    en: 'Palace',
    group: 'world',
    words: ['宫廷', '宫斗', '宫廷权谋', 'court intrigue'],
  },
  {
    id: 'scifi',
    zh: '科幻',
    en: 'Sci-Fi',
    group: 'world',
    words: ['科幻', '赛博朋克', 'cyberpunk'],
  },
  { id: 'space', zh: '星际', en: 'Space', group: 'world', words: ['星际', '太空', 'space opera'] },
  {
    id: 'apocalypse',
    zh: '末世',
    en: 'Apocalypse',
    group: 'world',
    words: ['末世', '末日', '废土', '科幻末世', 'post-apocalyptic'],
  },
  {
    id: 'mystery',
    zh: '悬疑',
    en: 'Mystery',
    group: 'world',
    words: ['悬疑', '推理', '惊悚', '现代悬疑', 'thriller'],
  },
  {
    id: 'horror',
    zh: '灵异恐怖',
    en: 'Horror',
    group: 'world',
    words: ['灵异', '恐怖', '克苏鲁', 'supernatural'],
  },
  {
    id: 'weird',
    zh: '诡异',
    en: 'Weird Fiction',
    group: 'world',
    words: ['诡异', '怪谈', 'weirdfiction'],
  },
  { id: 'campus', zh: '校园', en: 'Campus', group: 'world', words: ['校园'] },
  { id: 'workplace', zh: '职场', en: 'Workplace', group: 'world', words: ['职场'] },
  { id: 'military', zh: '军事', en: 'Military', group: 'world', words: ['军事'] },
  { id: 'anime', zh: '二次元', en: 'Anime', group: 'world', words: ['二次元'] },
  { id: 'slice_of_life', zh: '日常', en: 'Slice of Life', group: 'world', words: ['现实', '日常'] },
  {
    id: 'transmigration',
    zh: '穿越',
    en: 'Transmigration',
    group: 'world',
    words: ['穿越', '穿越文', '穿越重生', 'isekai', 'time travel', '诸天', 'multiverse'],
  },
  { id: 'quick_travel', zh: '快穿', en: 'Quick Transmigration', group: 'world', words: ['快穿'] },
  {
    id: 'infinite_flow',
    zh: '无限流',
    en: 'Infinite Flow',
    group: 'world',
    words: ['无限流', '无限副本'],
  },
  {
    id: 'romance',
    zh: '恋爱',
    en: 'Romance',
    group: 'relationship',
    words: ['言情', '恋爱', '甜文', '现言', '古言', 'romantasy'],
  },
  { id: 'otome', zh: '乙女', en: 'Otome', group: 'relationship', words: ['乙女'] },
  { id: 'no_cp', zh: '无 CP', en: 'No Romance', group: 'relationship', words: ['无cp'] },
  { id: 'abo', zh: 'ABO', en: 'ABO', group: 'relationship', words: [] },
  {
    id: 'sentinel_guide',
    zh: '哨向',
    en: 'Sentinel / Guide',
    group: 'relationship',
    words: ['哨向', '哨兵向导'],
  },
  { id: 'bl', zh: 'BL', en: 'BL', group: 'relationship', words: ['耽美'] },
  { id: 'bg', zh: 'BG', en: 'BG', group: 'relationship', words: ['言情向'] },
  { id: 'gl', zh: 'GL', en: 'GL', group: 'relationship', words: ['百合'] },
  { id: 'gb', zh: 'GB', en: 'GB', group: 'relationship', words: [] },
  {
    id: 'all_orientations',
    zh: '全性向',
    en: 'All Orientations',
    group: 'relationship',
    words: ['全性向', '不限性向', 'panromance'],
  },
  {
    id: 'female_oriented',
    zh: '女性向',
    en: 'Female-Oriented',
    group: 'relationship',
    words: ['女性向'],
  },
  {
    id: 'male_oriented',
    zh: '男性向',
    en: 'Male-Oriented',
    group: 'relationship',
    words: ['男性向'],
  },
  {
    id: 'older_romance',
    zh: '年上',
    en: 'Older Love Interest',
    group: 'relationship',
    words: ['年上'],
  },
  {
    id: 'younger_romance',
    zh: '年下',
    en: 'Younger Love Interest',
    group: 'relationship',
    words: ['年下'],
  },
  { id: 'high_society', zh: '高干', en: 'Elite Romance', group: 'relationship', words: ['高干'] },
  {
    id: 'nonhuman',
    zh: '人外',
    en: 'Non-Human',
    group: 'relationship',
    words: ['人外', '异族', '兽人', 'monster romance'],
  },
  {
    id: 'high_freedom',
    zh: '高自由',
    en: 'High Freedom',
    group: 'elements',
    words: ['高自由', '自由度高', '沙盒', 'sandbox'],
  },
  {
    id: 'open_world',
    zh: '大世界',
    en: 'Open World',
    group: 'elements',
    words: ['大世界', '开放世界'],
  },
  {
    id: 'game',
    zh: '游戏',
    en: 'Game / LitRPG',
    group: 'elements',
    words: ['游戏', '电竞', 'litrpg'],
  },
  { id: 'full_dive', zh: '全息', en: 'Full-Dive', group: 'elements', words: ['全息', '全息游戏'] },
  { id: 'competition', zh: '竞技', en: 'Competition', group: 'elements', words: ['竞技'] },
  { id: 'sports', zh: '体育', en: 'Sports', group: 'elements', words: ['体育'] },
  { id: 'management', zh: '经营', en: 'Management', group: 'elements', words: ['经营', '经营流'] },
  { id: 'farming', zh: '种田', en: 'Farming', group: 'elements', words: ['种田', '种田文'] },
  { id: 'rebirth', zh: '重生', en: 'Rebirth', group: 'elements', words: ['重生', 'reincarnation'] },
  { id: 'comedy', zh: '搞笑', en: 'Comedy', group: 'elements', words: ['搞笑', '轻喜剧'] },
  { id: 'livestream', zh: '直播', en: 'Livestream', group: 'elements', words: ['直播'] },
  { id: 'ensemble', zh: '群像', en: 'Ensemble', group: 'elements', words: ['群像'] },
  { id: 'strong_heroine', zh: '女强', en: 'Strong Heroine', group: 'elements', words: ['女强'] },
  { id: 'group_pet', zh: '团宠', en: 'Group Favorite', group: 'elements', words: ['团宠'] },
  { id: 'espionage', zh: '谍战', en: 'Espionage', group: 'elements', words: ['谍战'] },
  { id: 'underworld', zh: '黑道', en: 'Underworld', group: 'elements', words: ['黑道'] },
  {
    id: 'domestic_intrigue',
    zh: '宅斗',
    en: 'Household Intrigue',
    group: 'elements',
    words: ['宅斗'],
  },
];
