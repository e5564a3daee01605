/*
 * Lists a world's opening variables, each with a field and, where the story will begin with
 * something other than what was typed, a hint. Typed text goes into `form.startingValues` as it is
 * and is not corrected on the way. `startHint` works out the difference, from the player's picks
 * or else from the limits of the variable, and `StartingValue` only draws the result.
 */
import { Text, TextInput, View } from 'react-native';

import { t } from '../locale/text';
import {
  clampOpeningNumber,
  collectOpeningPlayerVarsDelta,
  isOpeningEditableVar,
  previewInitialPlayerVars,
  typedOpeningNumber,
} from '../model/openingVariables';
import type { PlayerVariableSpec } from '../model/playerConfig';
import { textOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { openingValueBound, worldAbilityCatalog } from '../model/worldFields';
import { growingField } from '../platform/growingField';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { styles } from '../ui/styles';
import type { FormPartProps, NewSaveForm } from './newSaveForm';
import { startingValueLabel } from './newSaveRequest';
import { openingVariables } from './openToPlayer';

/**
 * Marks a value that the picks lower, and also one that is moved to a limit, whether down or up.
 */
const LOSS = '#f87171';

/** The numbers and words with which the story begins. */
export function StartingValues({ world, form, update }: FormPartProps) {
  const vars = Object.entries(openingVariables(world));
  if (vars.length === 0) return null;
  // `onChange` hands on a copy of all starting values with one id replaced, so that an edit of one
  // variable keeps what was typed for the others.
  return (
    <View style={styles.startWorldCard}>
      <Text role="heading" style={styles.startWorldSection}>
        {t('开局属性', 'Starting values')}
      </Text>
      {vars.map(([id, spec]) => (
        <StartingValue
          key={id}
          label={startingValueLabel(id, spec)}
          spec={spec}
          value={textOf(form.startingValues[id])}
          hint={startHint(id, spec, world, form)}
          onChange={(value) => update({ startingValues: { ...form.startingValues, [id]: value } })}
        />
      ))}
    </View>
  );
}

interface Hint {
  text: string;
  color: string;
}

interface StartingValueProps {
  label: string;
  spec: PlayerVariableSpec;
  /**
   * Text even for a number, so that something half typed, such as `-` or `1.`, can stand in the
   * field.
   */
  value: string;
  hint?: Hint;
  onChange: (value: string) => void;
}

function StartingValue({ label, spec, value, hint, onChange }: StartingValueProps) {
  const isOpen = isOpeningEditableVar(spec);
  const isNumber = spec.type === 'number';
  // The lock is part of the name, so a screen reader tells it too; the fading of the row would
  // reach only those who see it.
  const name = isOpen ? label : `${label} · ${t('锁定', 'Locked')}`;
  // A number gets the decimal keyboard and one line set to the right, while words get a field that
  // grows with them.
  return (
    <View style={[ownStyles.row, !isOpen && ownStyles.locked]}>
      <View style={ownStyles.copy}>
        <Text style={styles.startWorldFieldLabel}>{name}</Text>
        {hint && <Text style={[ownStyles.hint, { color: hint.color }]}>{hint.text}</Text>}
      </View>
      <TextInput
        aria-label={name}
        value={value}
        onChangeText={onChange}
        editable={isOpen}
        inputMode={isNumber ? 'decimal' : 'text'}
        multiline={!isNumber}
        style={[styles.input, ownStyles.input, isNumber ? ownStyles.number : growingField]}
      />
    </View>
  );
}

/** What becomes of the value at the start, where that is not what the player reads in the field. */
function startHint(
  id: string,
  spec: PlayerVariableSpec,
  world: AdventureWorld,
  { startingValues, picks }: NewSaveForm,
): Hint | undefined {
  // Words and locked values get no hint.
  if (spec.type !== 'number' || !isOpeningEditableVar(spec)) return undefined;
  const catalog = worldAbilityCatalog(world);
  // What the picks change in this variable. Both `undefined` and 0 are falsy and go on to the
  // check of the limits below, so a variable has one hint at most.
  const delta = collectOpeningPlayerVarsDelta(catalog, picks)[id];
  if (delta) {
    const vars = openingVariables(world);
    // Taken from the model's preview, which gets all values and picks, and not from adding `delta`
    // to the field here. If the preview gives 15 for a `delta` of 5, the hint reads `After start ≈
    // 15` in the primary colour; a negative `delta` gets `LOSS`.
    const after = textOf(previewInitialPlayerVars(startingValues, catalog, picks, vars)[id]);
    return {
      text: t(`开档后 ≈ ${after}`, `After start ≈ ${after}`),
      color: delta > 0 ? colors.primary : LOSS,
    };
  }
  const typed = typedOpeningNumber(startingValues[id]);
  // Without a number there is nothing to compare with the limits.
  if (typed === undefined) return undefined;
  const taken = clampOpeningNumber(typed, spec, openingValueBound(world));
  // The number lies within its limits and will be used as typed, so there is nothing to tell.
  if (taken === typed) return undefined;
  // The direction in which the number was moved tells which limit it hit. With 35 typed and a
  // maximum of 20, `taken` is 20 and the text says `At most 20`; with 0 typed and a minimum of 1,
  // it says `At least 1`.
  const text =
    typed > taken
      ? t(`最多 ${taken}，将以 ${taken} 开局`, `At most ${taken}, so it starts at ${taken}`)
      : t(`至少 ${taken}，将以 ${taken} 开局`, `At least ${taken}, so it starts at ${taken}`);
  return { text, color: LOSS };
}

const ownStyles = makeLiveStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  locked: { opacity: 0.55 },
  copy: { flex: 1, minWidth: 0 },
  hint: { fontSize: 12, lineHeight: 18, fontWeight: '600' },
  input: {
    width: 128,
    minHeight: 44,
    paddingHorizontal: 10,
    paddingVertical: 11,
    lineHeight: 20,
  },
  number: { textAlign: 'right' },
}));
