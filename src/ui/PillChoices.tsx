import type { ReactNode } from 'react';
import { View } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { Pill } from './Pill';
import { SideScroller } from './SideScroller';

interface PillChoicesProps<Value> {
  /** What is chosen here, for screen readers. */
  label: string;
  value: Value;
  choices: { value: Value; label: string }[];
  onChange: (value: Value) => void;
  /** On one line that scrolls to the side, instead of on several. */
  scrolls?: boolean;
  /** What else stands in the row. */
  children?: ReactNode;
}

/** Pills of which one is taken. */
export function PillChoices<Value extends string>({
  label,
  value: taken,
  choices,
  onChange,
  scrolls = false,
  children,
}: PillChoicesProps<Value>) {
  const row = (
    <View role="radiogroup" aria-label={label} style={[styles.row, !scrolls && styles.wrapping]}>
      {choices.map((choice) => (
        <Pill
          key={choice.value}
          role="radio"
          aria-checked={choice.value === taken}
          active={choice.value === taken}
          onPress={() => onChange(choice.value)}
        >
          {choice.label}
        </Pill>
      ))}
      {children}
    </View>
  );
  if (!scrolls) return row;
  return <SideScroller>{row}</SideScroller>;
}

const styles = makeLiveStyles(() => ({
  row: { flexDirection: 'row', gap: spacing.sm },
  wrapping: { flexWrap: 'wrap' },
}));
