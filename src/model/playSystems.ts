import { editedCommunicationConfig, resolveCommunicationConfig } from './communicationConfig';
import { freeId } from './freeId';
import { visibleLayoutNodes } from './playLayout';
import {
  emptyPlayerConfig,
  type FeatureFlags,
  type InventoryCategory,
  type PlayerConfig,
  type PlayerCustomization,
  type PlayerVariables,
  type PlayerVariableSpec,
  type VariableSchema,
} from './playerConfig';
import { PLAY_SYSTEM_MODULES, type PlaySystemId } from './playSystemModules';
import { isRecord, listOf, recordOf, textOf } from './unknown';
import { withoutMissing } from './withoutMissing';

type Config = PlayerConfig | null | undefined;

/**
 * Whether a world has a system, as its editor sees it. A running save has defaults of its own for
 * switches that are not set.
 */
export function isPlaySystemEnabled(id: PlaySystemId, config: Config): boolean {
  switch (id) {
    case 'device':
      return true;
    case 'communication':
      return resolveCommunicationConfig(config?.communication_system).enabled;
    case 'forum':
      return Boolean(recordOf(config?.forum_system).enabled);
    case 'time':
      return textOf(recordOf(config?.time_profile).template) !== '';
    case 'customization':
      return dockOrder(config).includes(id);
    default: {
      const stored = recordOf(recordOf(config?.variable_schema).features)[id];
      return stored === undefined ? hasContent(id, config) : Boolean(stored);
    }
  }
}

/** What decides while a switch was never touched. */
function hasContent(id: keyof FeatureFlags, config: Config): boolean {
  switch (id) {
    case 'treasury':
      return true;
    case 'map':
      return (
        listOf(recordOf(config?.world_maps).maps).length > 0 ||
        visibleLayoutNodes(config?.layout).some((node) => node.type === 'map-canvas')
      );
    case 'shops':
      return listOf(recordOf(config?.shops).shops).length > 0;
    case 'quests':
      return Object.keys(recordOf(config?.quest_board)).length > 0;
    case 'milestones':
      return listOf(recordOf(config?.milestones_system).items).length > 0;
  }
}

/** The systems that are on, in the order of the creator's dock. */
export const enabledPlaySystemIds = (config: Config): PlaySystemId[] =>
  inOrder(
    dockOrder(config),
    PLAY_SYSTEM_MODULES.map(({ id }) => id).filter((id) => isPlaySystemEnabled(id, config)),
  );

export const enabledPlaySystemCount = (config: Config): number =>
  enabledPlaySystemIds(config).length;

export const reorderPlaySystems = (config: Config, order: readonly string[]): PlayerConfig =>
  withDockOrder(config ?? emptyPlayerConfig(), inOrder(order, enabledPlaySystemIds(config)));

/**
 * Switches a system and brings along what it needs to work. Switching off keeps what the creator
 * has filled in, except for story time and start setup, which go with their records.
 */
export function setPlaySystemEnabled(config: Config, id: PlaySystemId, on: boolean): PlayerConfig {
  const others = dockOrder(config).filter((other) => other !== id);
  // The device is the way to the other systems: it stays on whatever is asked.
  const order = on || id === 'device' ? [...others, id] : others;
  return withDockOrder(withSystem(config ?? emptyPlayerConfig(), id, on), order);
}

function withSystem(config: PlayerConfig, id: PlaySystemId, on: boolean): PlayerConfig {
  switch (id) {
    case 'device':
      return { ...config, device_enabled: true };
    case 'communication':
      return {
        ...config,
        communication_system: editedCommunicationConfig(config.communication_system, {
          enabled: on,
        }),
      };
    case 'forum':
      return {
        ...config,
        forum_system: { ...newForum, ...recordOf(config.forum_system), enabled: on },
      };
    case 'time':
      if (!on) return withoutMissing({ ...config, time_profile: undefined });
      if (isPlaySystemEnabled(id, config)) return config;
      return { ...config, time_profile: { template: 'elapsed' } };
    case 'customization':
      if (!on) return withoutMissing({ ...config, player_customization: undefined });
      if (isRecord(config.player_customization)) return config;
      return { ...config, player_customization: newStartSetup() };
    default:
      return { ...config, variable_schema: withFeature(recordOf(config.variable_schema), id, on) };
  }
}

/** Market and inventory need item categories, the market also a currency to pay in. */
function withFeature(schema: VariableSchema, id: keyof FeatureFlags, on: boolean): VariableSchema {
  const switched = { ...schema, features: { ...recordOf(schema.features), [id]: on } };
  if (!on || (id !== 'shops' && id !== 'treasury')) return switched;
  const hasCategories = listOf(schema.inventory_categories).length > 0;
  return {
    ...switched,
    ...(!hasCategories && { inventory_categories: newItemCategories() }),
    ...(id === 'shops' && { vars: withCurrency(isRecord(schema.vars) ? schema.vars : {}) }),
  };
}

/** A creator's own variable "gold" is never replaced: a number becomes the currency as it is. */
function withCurrency(vars: PlayerVariables): PlayerVariables {
  if (Object.values(vars).some((spec) => recordOf(spec).group === 'currency')) return vars;
  const own = vars.gold;
  if (isRecord(own) && own.type === 'number') {
    return { ...vars, gold: { ...own, group: 'currency' } };
  }
  return { ...vars, [freeId('gold', new Set(Object.keys(vars)))]: newCurrency() };
}

const newCurrency = (): PlayerVariableSpec => ({
  type: 'number',
  label: '金币',
  labelEn: 'Gold',
  group: 'currency',
  display: 'text',
  min: 0,
  default: 0,
});

const newItemCategories = (): InventoryCategory[] => [
  { id: 'items', label: '物品', labelEn: 'Items', icon: '📦' },
  { id: 'equipment', label: '装备', labelEn: 'Equipment', icon: '🗡️' },
  { id: 'materials', label: '材料', labelEn: 'Materials', icon: '🧩' },
];

const newForum = {
  label: '论坛',
  labelEn: 'Forum',
  boardName: '世界论坛',
  boardNameEn: 'World Forum',
  updateCadence: 'story_turn',
};

const newStartSetup = (): PlayerCustomization => ({
  allowed_fields: [
    'name',
    'gender',
    'appearance',
    'portrait',
    'goal',
    'personality',
    'special_ability',
    'starting_items',
    'advanced',
  ],
  ability_presets: [],
  lock_protagonist_power: false,
  show_advanced_by_default: false,
});

const dockOrder = (config: Config): string[] =>
  listOf(recordOf(config?.meta).system_module_order).map(textOf);

const withDockOrder = (config: PlayerConfig, order: string[]): PlayerConfig => ({
  ...config,
  meta: { ...recordOf(config.meta), system_module_order: order },
});

/** The wanted ids that are on, each once, then the others that are on. */
const inOrder = (wanted: readonly string[], enabled: PlaySystemId[]): PlaySystemId[] => [
  ...new Set([...wanted.flatMap((id) => enabled.filter((other) => other === id)), ...enabled]),
];
