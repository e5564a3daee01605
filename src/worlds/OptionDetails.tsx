/*
 * Shows what a starting option means: its description and a chip for each variable it changes. The
 * caller asks `hasDetails` whether to offer a button at all, keeps the open state itself and draws
 * `OptionDetails` for the opened option. The check and the chips share `addedAmounts`, so both
 * pass over the same amounts.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import type { AbilityOption } from '../model/abilityCatalog';
import { formatVarDeltaChip, openingVariableLabel } from '../model/openingVariables';
import type { PlayerVariables } from '../model/playerConfig';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { styles as appStyles } from '../ui/styles';

/**
 * A change of 0 is no change and is dropped, while losses stay: { gold: 5, luck: 0, hp: -2 }
 * leaves gold and hp. An option without changes gives an empty list.
 */
const addedAmounts = ({ player_vars_delta }: AbilityOption) =>
  Object.entries(player_vars_delta ?? {}).filter(([, amount]) => amount !== 0);

/**
 * One of the three is enough. An empty description with only { luck: 0 } and no set values has no
 * details.
 */
export const hasDetails = (option: AbilityOption): boolean =>
  option.description !== '' ||
  addedAmounts(option).length > 0 ||
  option.player_vars_set !== undefined;

/**
 * `open` only colours the icon and informs screen readers; the button does not remember it.
 */
export function DetailsButton(props: { name: string; open: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={t(`查看${props.name}详情`, `View details for ${props.name}`)}
      aria-expanded={props.open}
      hitSlop={{ top: 8, right: 4, bottom: 8 }}
      onPress={props.onPress}
      style={styles.details}
    >
      <Ionicons
        name="information-circle-outline"
        size={18}
        color={props.open ? colors.primary : colors.muted}
      />
    </Pressable>
  );
}

/** What an option is, and what it does to the values at the start. */
export function OptionDetails({ option, vars }: { option: AbilityOption; vars?: PlayerVariables }) {
  const effects = effectsOf(option, vars);
  return (
    <View style={styles.detailsBox}>
      {option.description !== '' && <Text style={appStyles.sectionHint}>{option.description}</Text>}
      {effects.length > 0 && (
        <View style={styles.effects}>
          {effects.map(({ text, isLoss }) => (
            <Text key={text} style={[styles.effect, isLoss && styles.loss]}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Added amounts come first, then fixed values. Only a negative amount counts as a loss: hp -2
 * does, but hp set to 1 does not, as no earlier value is known here to compare it with. Without a
 * schema the helpers get undefined for the variable and have just its id to go by.
 */
function effectsOf(option: AbilityOption, vars?: PlayerVariables) {
  const inEnglish = getAppLocale() === 'en';
  return [
    ...addedAmounts(option).map(([id, amount]) => ({
      text: formatVarDeltaChip(id, amount, vars?.[id], inEnglish),
      isLoss: amount < 0,
    })),
    ...Object.entries(option.player_vars_set ?? {}).map(([id, value]) => ({
      text: `${openingVariableLabel(id, vars?.[id], inEnglish)} = ${value}`,
      isLoss: false,
    })),
  ];
}

const styles = makeLiveStyles(() => ({
  details: { width: 28, height: 36, alignItems: 'center', justifyContent: 'center' },
  detailsBox: {
    gap: spacing.sm,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.surfaceSoft,
  },
  effects: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  effect: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: colors.surfaceHighlight,
    color: colors.primary,
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '700',
  },
  loss: { backgroundColor: 'rgba(248,113,113,0.14)', color: '#f87171' },
}));
