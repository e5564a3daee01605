/*
 * Checks how the tab bar of a creator's layout becomes the tabs of the play screen. Single rows go
 * straight to the parser, while whole sets go through the configuration, where an outdated stock
 * set gives way to the stock tabs of today. The opening page comes from the same tab bar, with its
 * first tab as the fallback.
 */
import {
  DEFAULT_NATIVE_BOTTOM_TABS,
  defaultCardFlowScreen,
  parseBottomTabs,
  resolveCardFlowTabs,
} from './bottomTabs';
import type { PlayerConfig } from './playerConfig';
import type { UnknownRecord } from './unknown';

/**
 * The narrative part comes first, so the tab bar has to be found by its type. Leaving out the
 * visibility does not hide the bar; an explicit false does.
 */
const withTabBar = (props: UnknownRecord, visible?: boolean): PlayerConfig => ({
  layout: [{ type: 'narrative' }, { type: 'bottom-tab-bar', visible, props }],
});
/**
 * An omitted English name stays undefined, which toEqual treats like a missing property, so
 * expected tabs can leave it out.
 */
const tab = (screen: string, label: string, labelEn?: string) => ({ screen, label, labelEn });

describe('the stock tabs appear', () => {
  // In the row where nothing is left, each entry fails for its own reason: the quest board is
  // never a tab, a blank label names nothing, and 7 is no row at all.
  test.each([
    ['without a layout', {}],
    ['when the tab bar is hidden', withTabBar({ tabs: [tab('world', 'Atlas')] }, false)],
    ['when no row is left', withTabBar({ tabs: [tab('quests', 'Quests'), tab('world', ' '), 7] })],
    [
      'in place of an old stock set under its old names',
      withTabBar({
        tabs: [
          tab('story', '仙缘', 'Fate'),
          tab('character', '寻访'),
          tab('world', '山海'),
          tab('treasury', '宝库', 'Vault'),
        ],
      }),
    ],
    [
      'in place of an old set with the settings',
      withTabBar({
        tabs: [
          tab('story', '故事'),
          tab('device', '小手机', 'Device'),
          tab('world', '世界'),
          tab('settings', '设定', 'Options'),
        ],
      }),
    ],
  ])('%s', (_, config) => {
    expect(resolveCardFlowTabs(config)).toEqual(DEFAULT_NATIVE_BOTTOM_TABS);
  });
});

test('one name of the creator keeps an old set, whose other tabs take the names of today', () => {
  // Only the first label differs from the old stock set above, and that is enough to keep the
  // creator's set.
  const tabs = [
    tab('story', '长夜'),
    tab('character', '寻访'),
    tab('world', '山海'),
    tab('treasury', '宝库'),
  ];
  // The story gets no English name, since the creator gave only a Chinese one; the other three
  // receive both current names.
  expect(resolveCardFlowTabs(withTabBar({ tabs }))).toEqual([
    { id: 'story', screen: 'story', label: '长夜' },
    { id: 'character', screen: 'character', label: '角色', labelEn: 'Characters' },
    { id: 'world', screen: 'world', label: '世界', labelEn: 'World' },
    { id: 'treasury', screen: 'treasury', label: '背包', labelEn: 'Bag' },
  ]);
});

describe('a tab', () => {
  const story = { id: 'story', screen: 'story' };
  // An old Chinese name is replaced even beside an English one of the creator's own, but an old
  // English name stays beside a Chinese one of their own. The "constructor" row guards against
  // finding an inherited property when a tab is looked up by its id.
  test.each([
    [
      'keeps an English name of its own',
      tab('story', '仙缘', 'Long Night'),
      { ...story, label: '剧情', labelEn: 'Long Night' },
    ],
    [
      'keeps a stock English name beside a Chinese one of its own',
      tab('story', '长夜', 'Fate'),
      { ...story, label: '长夜', labelEn: 'Fate' },
    ],
    [
      'keeps an old name where there is no stock tab',
      tab('bonds', '羁绊', 'Bonds'),
      { id: 'bonds', screen: 'bonds', label: '羁绊', labelEn: 'Bonds' },
    ],
    [
      'opens the page of its id',
      { id: 'lore', label: ' Lore ' },
      { id: 'lore', screen: 'lore', label: 'Lore' },
    ],
    ['opens the story when it names no page', { label: 'Tale' }, { ...story, label: 'Tale' }],
    [
      'may be called like a built-in property',
      tab('constructor', 'Forge'),
      { id: 'constructor', screen: 'constructor', label: 'Forge' },
    ],
  ])('%s', (_, row, read) => {
    expect(parseBottomTabs({ tabs: [row] })).toEqual([read]);
  });
});

test('only the first eight rows are read', () => {
  // Ten rows in all: the first eight are the quest board and p0 to p6, and dropping the quest
  // board leaves 7. Dropping it before the cut would leave 8.
  const tabs = [tab('quests', 'Quests'), ...Array.from({ length: 9 }, (_, i) => tab(`p${i}`, 'P'))];
  expect(parseBottomTabs({ tabs })).toHaveLength(7);
});

test.each([
  ['the page that the creator chose, with or without a tab', ' bonds ', 'bonds'],
  ['never the quest board', 'quests', 'world'],
  ['else the page of the first tab', undefined, 'world'],
])('play opens with %s', (_, defaultTab, screen) => {
  // The world tab stands before the story, so a fallback fixed to the story would fail. No tab
  // leads to "bonds", yet play may open there.
  const config = withTabBar({ defaultTab, tabs: [tab('world', 'Atlas'), tab('story', 'Tale')] });
  expect(defaultCardFlowScreen(config)).toBe(screen);
});
