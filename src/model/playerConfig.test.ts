/*
 * Feeds malformed values to the functions that read a play configuration, and expects the defaults
 * instead of an exception. Each value goes through configsOf, which puts it at three depths, and
 * the same value also spoils the player state, character state and roster entity passed alongside.
 * A reader that trusts the declared types fails here, because the casts hide the junk from the
 * compiler.
 */
import { defaultCardFlowScreen, resolveCardFlowTabs } from './bottomTabs';
import { listCardStatEntries } from './cardStats';
import { disabledNpcMetricIdsForEntity, npcMetricValue, playNpcMetrics } from './npcMetrics';
import { featureFlags } from './playFeatures';
import { isLayoutWidgetVisible, shouldUseCardFlowShell } from './playLayout';
import type { PlayerConfig } from './playerConfig';
import type { CharacterUiState, PlayerUiState } from './playState';
import type { RosterEntity } from './rosterEntity';
import { resolveCurrencyLabel } from './shopPrices';
import { variableLabel } from './variableText';

/** Junk in place of the record, of each of its sections, and of the entries of its sections. */
const configsOf = (junk: unknown) =>
  [
    junk,
    { shell: junk, layout: junk, variable_schema: junk, shops: junk, milestones_system: junk },
    {
      layout: [junk, { type: 'bottom-tab-bar', props: junk, order: junk }],
      variable_schema: {
        vars: { gold: junk },
        card_stats: junk,
        npc_metrics: [junk],
        features: junk,
      },
    },
  ] as PlayerConfig[];

// Each row is an argument list, so [[]] passes an empty array and [[null]] an array holding null.
test.each([[undefined], [null], ['text'], [7], [true], [[]], [[null]], [{}], [{ a: null }]])(
  'a play configuration made of %j reads as one without settings',
  (junk) => {
    const playerUi = { player_vars: junk, currencies: [junk] } as PlayerUiState;
    const character = { metrics: junk } as CharacterUiState;
    const entity = { disabled_metrics: junk, romance_enabled: junk } as RosterEntity;

    // The first config is the junk itself, possibly null or undefined, hence the optional chaining
    // on config below.
    for (const config of configsOf(junk)) {
      expect(resolveCardFlowTabs(config)).toHaveLength(5);
      expect(defaultCardFlowScreen(config)).toBe('story');
      expect(shouldUseCardFlowShell(config)).toBe(false);
      // Only these two flags are pinned; the others may change without failing here.
      expect(featureFlags(config)).toMatchObject({ treasury: true, shops: false });
      expect(variableLabel('gold', config)).toBe('gold');
      expect(resolveCurrencyLabel('gold', config, playerUi)).toBe('gold');
      // Only the absence of an exception counts here and in the next check; the results are left
      // open.
      expect(() => isLayoutWidgetVisible(config, 'choices')).not.toThrow();
      expect(() => listCardStatEntries(playerUi, config?.variable_schema)).not.toThrow();

      const metrics = playNpcMetrics(config?.variable_schema);
      expect(disabledNpcMetricIdsForEntity(entity, metrics).size).toBe(0);
      // The expected zeros are built from the metrics themselves, so the number of default metrics
      // can change freely.
      expect(metrics.map((metric) => npcMetricValue(metric, character))).toEqual(
        metrics.map(() => 0),
      );
    }
  },
);
