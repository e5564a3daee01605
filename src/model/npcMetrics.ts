import type { NpcMetric, NpcMetricRole, VariableSchema } from './playerConfig';
import type { CharacterUiState } from './playState';
import type { RosterEntity } from './rosterEntity';
import { isRecord, listOf, numberFrom, recordOf, trimmedText } from './unknown';

/** Most metrics a world has, and so the most that a character can have switched off. */
export const NPC_METRICS_MAX = 6;

export const DEFAULT_FRIENDSHIP_METRIC: NpcMetric = {
  id: 'bond_level',
  semantic_role: 'friendship',
  label: '友善值',
  labelEn: 'Friendship',
  icon: 'pv:actions:9',
  min: -100,
  max: 100,
  default: 0,
  display: 'bar',
};

export const DEFAULT_ROMANCE_METRIC: NpcMetric = {
  id: 'romance',
  semantic_role: 'romance',
  label: '爱慕值',
  labelEn: 'Romance',
  icon: 'pv:actions:8',
  min: 0,
  max: 100,
  default: 0,
  display: 'bar',
};

/** One shared list: whoever edits it copies each entry first. */
export const DEFAULT_NEW_NPC_METRICS: NpcMetric[] = [
  { ...DEFAULT_FRIENDSHIP_METRIC },
  { ...DEFAULT_ROMANCE_METRIC },
];

/** The metrics that play shows: a world with an empty list has none. */
export function playNpcMetrics(schema?: VariableSchema | null): NpcMetric[] {
  const stored = schema?.npc_metrics;
  return Array.isArray(stored) ? metricsIn(stored) : DEFAULT_NEW_NPC_METRICS;
}

/** The metrics that the editor offers: never none, so an empty list gives the defaults too. */
export function editorNpcMetrics(schema?: VariableSchema | null): NpcMetric[] {
  const stored = metricsIn(schema?.npc_metrics);
  return stored.length > 0 ? stored : DEFAULT_NEW_NPC_METRICS;
}

/** Old records have no role. They count as custom, so switching romance off leaves them on. */
export function effectiveNpcMetricRole(metric: NpcMetric): NpcMetricRole {
  const role = metric.semantic_role;
  return role === 'friendship' || role === 'romance' ? role : 'custom';
}

export function disabledNpcMetricIdsForEntity(
  entity: RosterEntity | null | undefined,
  metrics: NpcMetric[],
): Set<string> {
  const switchedOff = listOf(entity?.disabled_metrics).slice(0, NPC_METRICS_MAX).map(trimmedText);
  const withoutRomance = entity?.romance_enabled === false;
  const disabled = metricsIn(metrics).filter(
    (metric) =>
      switchedOff.includes(metric.id) ||
      (withoutRomance && effectiveNpcMetricRole(metric) === 'romance'),
  );
  return new Set(disabled.map((metric) => metric.id));
}

export const npcMetricEnabledForEntity = (
  entity: RosterEntity | null | undefined,
  metric: NpcMetric,
  metrics: NpcMetric[],
): boolean => !disabledNpcMetricIdsForEntity(entity, metrics).has(metric.id);

/** What a character's metric stands at in a save. Only friendship has an older home beside the map. */
export function npcMetricValue(metric: NpcMetric, character?: CharacterUiState | null): number {
  const stored =
    recordOf(character?.metrics)[metric.id] ??
    (metric.id === DEFAULT_FRIENDSHIP_METRIC.id ? character?.bond_level : undefined);
  return numberFrom(stored) ?? numberFrom(metric.default) ?? 0;
}

const metricsIn = (value: unknown): NpcMetric[] =>
  listOf(value).filter((entry): entry is NpcMetric => isRecord(entry));
