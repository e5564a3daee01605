/*
 * Pins down which metrics play and the editor show for a world, which of them one character has
 * switched off, and what number a metric stands at. Tables of cases drive it, with the first
 * column as the test's title. Each switched-off case goes through both the set of disabled ids and
 * the check of a single metric, so the two answers must agree.
 */
import {
  DEFAULT_NEW_NPC_METRICS,
  disabledNpcMetricIdsForEntity,
  editorNpcMetrics,
  npcMetricEnabledForEntity,
  npcMetricValue,
  playNpcMetrics,
} from './npcMetrics';
import type { NpcMetric } from './playerConfig';
import type { CharacterUiState } from './playState';
import type { RosterEntity } from './rosterEntity';

const ids = (metrics: NpcMetric[]) => metrics.map((metric) => metric.id);
/**
 * Its default differs from 0, so a fall back to the default can be told from the last resort, 0.
 * It has no role either and therefore counts as custom.
 */
const trust: NpcMetric = { id: 'trust', default: 5 };

test.each([
  ['that defines no metrics has friendship and romance', undefined, ['bond_level', 'romance'], 2],
  ['with an empty list shows none, yet the editor offers the two', [], [], 2],
  ['with its own metrics uses those everywhere', [trust], ['trust'], 1],
])('a world %s', (_, npc_metrics, inPlay, inEditor) => {
  // An empty list is still an array, so play takes it as it is; only a missing list brings in the
  // defaults.
  expect(ids(playNpcMetrics({ npc_metrics }))).toEqual(inPlay);
  expect(editorNpcMetrics({ npc_metrics })).toHaveLength(inEditor);
});

describe('metrics switched off for a character', () => {
  const oldFriendship: NpcMetric = { id: 'bond_level', label: 'Affection' };
  // These fill all six places that are read. None is a defined id, so with 'romance' cut off as
  // the seventh the result is empty.
  const sixOthers = ['a', 'b', 'c', 'd', 'e', 'f'];
  const cases: [string, RosterEntity | undefined, NpcMetric[], string[]][] = [
    ['no character, nothing off', undefined, DEFAULT_NEW_NPC_METRICS, []],
    [
      'only ids that the world defines count',
      { disabled_metrics: ['x', ' romance '] },
      DEFAULT_NEW_NPC_METRICS,
      ['romance'],
    ],
    [
      'a seventh entry is not read',
      { disabled_metrics: [...sixOthers, 'romance'] },
      DEFAULT_NEW_NPC_METRICS,
      [],
    ],
    [
      'without romance, every romance metric is off',
      { romance_enabled: false },
      [...DEFAULT_NEW_NPC_METRICS, { id: 'longing', semantic_role: 'romance' }],
      ['romance', 'longing'],
    ],
    [
      'a metric of an old record, which has no role, is no romance',
      { romance_enabled: false },
      [oldFriendship],
      [],
    ],
  ];

  test.each(cases)('%s', (_, entity, metrics, off) => {
    // The order is that of `metrics`, not of the character's own list, because the function
    // filters the metrics.
    expect([...disabledNpcMetricIdsForEntity(entity, metrics)]).toEqual(off);
    const shown = metrics.filter((metric) => npcMetricEnabledForEntity(entity, metric, metrics));
    expect(ids(shown)).toEqual(ids(metrics).filter((id) => !off.includes(id)));
  });
});

describe('the value of a metric', () => {
  // The default of 10 differs from the stored 35 and 7, so each result shows which source it came
  // from.
  const friendship: NpcMetric = { id: 'bond_level', default: 10 };
  const cases: [string, NpcMetric, object | undefined, number][] = [
    ['is the stored one', trust, { metrics: { trust: -3 } }, -3],
    ['may be stored as a text', trust, { metrics: { trust: '42' } }, 42],
    ['is the default when the stored text is no number', trust, { metrics: { trust: 'high' } }, 5],
    ['is the default when nothing is stored', trust, undefined, 5],
    ['is 0 without any default', { id: 'trust' }, {}, 0],
    ['is the bond level for friendship', friendship, { metrics: {}, bond_level: 35 }, 35],
    ['is never the bond level for another metric', trust, { bond_level: 35 }, 5],
    ['outranks the bond level', friendship, { metrics: { bond_level: 7 }, bond_level: 35 }, 7],
  ];

  test.each(cases)('%s', (_, metric, character, value) => {
    // The rows hold just the fields they need, hence the cast. An empty `metrics` map yields
    // undefined for the id, which lets `??` go on to the bond level.
    expect(npcMetricValue(metric, character as CharacterUiState)).toBe(value);
  });
});
