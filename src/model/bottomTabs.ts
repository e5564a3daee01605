import type { BottomTab, LayoutNode, PlayerConfig } from './playerConfig';
import { visibleLayoutNodes } from './playLayout';
import { isRecord, listOf, recordOf, textOf, trimmedText } from './unknown';

const MAX_TABS = 8;

/** The tabs of the card-flow shell when the creator has set none. */
export const DEFAULT_NATIVE_BOTTOM_TABS: BottomTab[] = [
  { id: 'story', screen: 'story', label: '剧情', labelEn: 'Story' },
  { id: 'character', screen: 'character', label: '角色', labelEn: 'Characters' },
  { id: 'device', screen: 'device', label: '手机', labelEn: 'Phone' },
  { id: 'world', screen: 'world', label: '世界', labelEn: 'World' },
  { id: 'treasury', screen: 'treasury', label: '背包', labelEn: 'Bag' },
];

/** Stock tab sets of older worlds. With stock labels throughout they become today's stock tabs. */
const LEGACY_TAB_SETS = [
  'story character bonds world treasury',
  'story world bonds device treasury',
  'story device world settings',
  'story device world treasury',
  'story character world treasury',
];

/** What older worlds called the stock tabs. */
const LEGACY_LABELS = new Map([
  ['story', { zh: ['仙缘', '故事'], en: ['Fate'] }],
  ['character', { zh: ['寻访', '角色'], en: ['Visit', 'Character'] }],
  ['bonds', { zh: ['宿舍', '羁绊', '好感度'], en: ['Bonds', 'Dorm'] }],
  ['world', { zh: ['山海'], en: [] }],
  ['treasury', { zh: ['宝库', '藏宝'], en: ['Vault', 'Treasury'] }],
  ['device', { zh: ['手机', '设备', '小手机'], en: ['Phone', 'Device'] }],
  ['settings', { zh: ['设定'], en: ['Options'] }],
]);

export const findBottomTabBar = (layout: unknown): LayoutNode | undefined =>
  visibleLayoutNodes(layout).find((node) => node.type === 'bottom-tab-bar');

/** The tabs that a tab bar's props describe, never none. */
export function parseBottomTabs(props: unknown): BottomTab[] {
  const tabs = listOf(recordOf(props).tabs).slice(0, MAX_TABS).flatMap(readTab);
  return tabs.length > 0 ? tabs : stockTabs();
}

export function migrateBottomTabsForPlayerUx(tabs: BottomTab[]): BottomTab[] {
  const screens = tabs.map((tab) => trimmedText(tab.screen)).join(' ');
  const untouched = LEGACY_TAB_SETS.includes(screens) && tabs.every(hasStockLabels);
  return untouched ? stockTabs() : tabs.map((tab) => ({ ...tab }));
}

export const resolveCardFlowTabs = (config?: PlayerConfig | null): BottomTab[] =>
  migrateBottomTabsForPlayerUx(parseBottomTabs(findBottomTabBar(config?.layout)?.props));

/** The page that the card-flow shell opens with; it need not have a tab. */
export function defaultCardFlowScreen(config?: PlayerConfig | null): string {
  const chosen = trimmedText(findBottomTabBar(config?.layout)?.props?.defaultTab);
  if (chosen !== '' && chosen !== 'quests') return chosen;
  return resolveCardFlowTabs(config)[0]?.screen ?? 'story';
}

/** One stored row as a list of one tab, or of none when it lacks a name or a page of its own. */
function readTab(row: unknown): BottomTab[] {
  if (!isRecord(row)) return [];
  const screen = (textOf(row.screen) || textOf(row.id) || 'story').trim();
  const label = trimmedText(row.label);
  if (screen === '' || screen === 'quests' || label === '') return [];

  const id = textOf(row.id) || screen;
  const labelEn = trimmedText(row.labelEn);
  const stock = stockTabOf(screen);
  const known = stockLabels(screen);
  if (!stock || !known.zh.includes(label)) {
    return [{ id, screen, label, labelEn: labelEn || undefined }];
  }
  const keepsEnglish = !known.en.includes(labelEn);
  return [{ id, screen, label: stock.label, labelEn: keepsEnglish ? labelEn : stock.labelEn }];
}

function hasStockLabels(tab: BottomTab): boolean {
  const known = stockLabels(trimmedText(tab.screen));
  return known.zh.includes(trimmedText(tab.label)) && known.en.includes(trimmedText(tab.labelEn));
}

const stockTabs = () => DEFAULT_NATIVE_BOTTOM_TABS.map((tab) => ({ ...tab }));

const stockTabOf = (screen: string) =>
  DEFAULT_NATIVE_BOTTOM_TABS.find((tab) => tab.screen === screen);

/** What a page's tab can be called without being the creator's own name for it. */
function stockLabels(screen: string) {
  const stock = stockTabOf(screen);
  const legacy = LEGACY_LABELS.get(screen);
  return {
    zh: ['', stock?.label, ...(legacy?.zh ?? [])],
    en: ['', stock?.labelEn, ...(legacy?.en ?? [])],
  };
}
