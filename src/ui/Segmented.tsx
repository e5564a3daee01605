/*
 * Draws a row of radio buttons from a list of options and reports the value of the pressed one.
 * The caller holds the choice: nothing changes here until a new value comes in.
 */
import { Pressable, Text, View } from 'react-native';

import { styles } from './styles';

interface SegmentedProps<Value> {
  value: Value;
  options: readonly { label: string; value: Value }[];
  onChange: (value: Value) => void;
}

/** A few choices side by side, one of which is taken. */
export function Segmented<Value extends string | number | boolean>({
  value: taken,
  options,
  onChange,
}: SegmentedProps<Value>) {
  // A press on the taken option is reported too. Keys are made from the values as strings, so 1
  // and "1" must not stand in one list.
  return (
    <View role="radiogroup" style={styles.segmented}>
      {options.map(({ label, value }) => {
        const active = value === taken;
        return (
          <Pressable
            key={String(value)}
            role="radio"
            aria-label={label}
            aria-checked={active}
            onPress={() => onChange(value)}
            style={[styles.segment, active && styles.segmentActive]}
          >
            <Text style={[styles.segmentText, active && styles.segmentTextActive]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}
