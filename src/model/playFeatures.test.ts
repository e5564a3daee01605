/*
 * Feeds small configurations to featureFlags and compares only the flags that a row names. The
 * rows cover the defaults, switches stored as off or null, and shops and milestones that show
 * because of their content.
 */
import { featureFlags } from './playFeatures';
import type { FeatureFlags, PlayerConfig } from './playerConfig';

const switches = (features: object): PlayerConfig => ({ variable_schema: { features } });

const cases: [string, PlayerConfig, Partial<FeatureFlags>][] = [
  [
    'bag, map and quests are on until switched off, shops and milestones off until there are any',
    {},
    { treasury: true, map: true, quests: true, shops: false, milestones: false },
  ],
  [
    'a switch that is off, or null, hides bag, map and quests',
    switches({ treasury: false, map: null, quests: false }),
    { treasury: false, map: false, quests: false },
  ],
  [
    'shops and milestones can be switched on while empty',
    switches({ shops: true, milestones: true }),
    { shops: true, milestones: true },
  ],
  [
    'shops and milestones that exist show whatever their switch says',
    {
      ...switches({ shops: false, milestones: false }),
      shops: { shops: [{ id: 'smithy' }] },
      milestones_system: { items: [{ id: 'dawn' }] },
    },
    { shops: true, milestones: true },
  ],
];

test.each(cases)('%s', (_, config, flags) => {
  // toMatchObject ignores flags that a row leaves out: the row with three switches off claims
  // nothing about shops or milestones.
  expect(featureFlags(config)).toMatchObject(flags);
});
