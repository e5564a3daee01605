import type { FeatureFlags, PlayerConfig } from './playerConfig';
import { listOf, recordOf } from './unknown';

/**
 * Which play systems a save shows. The world editor has defaults of its own for switches that are
 * not set, so the two can differ.
 */
export function featureFlags(config?: PlayerConfig | null): FeatureFlags {
  const switches = recordOf(config?.variable_schema?.features);
  const shops = listOf(config?.shops?.shops);
  const milestones = listOf(config?.milestones_system?.items);
  return {
    treasury: onUnlessSwitchedOff(switches.treasury),
    map: onUnlessSwitchedOff(switches.map),
    quests: onUnlessSwitchedOff(switches.quests),
    // What the creator has filled in shows even when its switch is off.
    shops: switches.shops === true || shops.length > 0,
    milestones: switches.milestones === true || milestones.length > 0,
  };
}

/** Every world has the phone: its systems are reached through it. */
export const isStoryDeviceEnabled = (): boolean => true;

/** Only a missing switch counts as on: a stored null is off. */
const onUnlessSwitchedOff = (value: unknown) => value === undefined || Boolean(value);
