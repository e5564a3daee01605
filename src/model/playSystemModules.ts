/*
 * Holds the fixed list of play systems with their pictures, colours and texts in two languages.
 * The code that works out which systems are on walks this list by id, so it settles both which
 * systems can appear and where one stands that the creator's dock order does not mention.
 */
import type { FeatureFlags } from './playerConfig';

/** What a creator can switch on for a world, in the order of the editor's library. */
export interface PlaySystemModule {
  /**
   * Stored in worlds as well: it stands in meta.system_module_order, and for a feature flag it is
   * also the key under variable_schema.features. A renamed id would no longer match what is saved
   * there.
   */
  id: PlaySystemId;
  /** A glyph of the icon font. */
  icon: string;
  /** The picture of the dock's tile, and its background. */
  emoji: string;
  color: string;
  labelZh: string;
  labelEn: string;
  descZh: string;
  descEn: string;
}

/**
 * The feature flags share one kind of switch, while the five ids named here are each decided by a
 * rule of their own. A new key in FeatureFlags widens this type, but the compiler does not ask for
 * an entry in the list below.
 */
export type PlaySystemId =
  keyof FeatureFlags | 'communication' | 'forum' | 'time' | 'customization' | 'device';

/**
 * The order matters: systems that are on but absent from the dock order follow in this one, so a
 * new world gets treasury, communication, device.
 */
export const PLAY_SYSTEM_MODULES: readonly PlaySystemModule[] = [
  {
    id: 'map',
    icon: 'map-outline',
    emoji: '🗺️',
    color: '#0ea5e9',
    labelZh: '地图',
    labelEn: 'Map',
    descZh: '可探索地点与地图底图',
    descEn: 'Explorable locations and map art',
  },
  {
    id: 'shops',
    icon: 'storefront-outline',
    emoji: '🏪',
    color: '#d97706',
    labelZh: '坊市',
    labelEn: 'Market',
    descZh: '店铺、货架与结算货币',
    descEn: 'Shops, listings, and currency',
  },
  {
    id: 'quests',
    icon: 'list-outline',
    emoji: '📜',
    color: '#7c3aed',
    labelZh: '任务',
    labelEn: 'Quests',
    descZh: '故事设备里的任务板',
    descEn: 'Quest board in the story device',
  },
  {
    id: 'milestones',
    icon: 'trophy-outline',
    emoji: '🏆',
    color: '#ea580c',
    labelZh: '里程碑',
    labelEn: 'Milestones',
    descZh: '一次性里程碑与可选结局',
    descEn: 'One-time milestones and endings',
  },
  {
    id: 'treasury',
    icon: 'bag-handle-outline',
    emoji: '🎒',
    color: '#059669',
    labelZh: '储物袋',
    labelEn: 'Inventory',
    descZh: '货币、物品栏与分类',
    descEn: 'Currencies, inventory, and categories',
  },
  {
    id: 'communication',
    icon: 'chatbubbles-outline',
    emoji: '💬',
    color: '#2563eb',
    labelZh: '通讯',
    labelEn: 'Chat',
    descZh: '角色私信与群聊',
    descEn: 'Character messages and group chats',
  },
  {
    id: 'forum',
    icon: 'people-outline',
    emoji: '📱',
    color: '#db2777',
    labelZh: '论坛',
    labelEn: 'Forum',
    descZh: '世界内社区 App',
    descEn: 'In-world community app',
  },
  {
    id: 'time',
    icon: 'time-outline',
    emoji: '⏰',
    color: '#4f46e5',
    labelZh: '故事时间',
    labelEn: 'Story time',
    descZh: '日历与状态轨迹',
    descEn: 'Calendar and state tracks',
  },
  {
    id: 'customization',
    icon: 'options-outline',
    emoji: '✨',
    color: '#0d9488',
    labelZh: '开局定制',
    labelEn: 'Start setup',
    descZh: '允许玩家在开局修改角色字段',
    descEn: 'Player-editable start fields',
  },
  {
    id: 'device',
    icon: 'phone-portrait-outline',
    emoji: '📲',
    color: '#64748b',
    labelZh: '小手机',
    labelEn: 'Story device',
    descZh: '通讯、坊市等系统入口（始终启用）',
    descEn: 'Hub for chat, market, and more (always on)',
  },
];
