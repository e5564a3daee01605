import { Pressable, Text, type PressableProps } from 'react-native';

import { styles } from './styles';

interface FilterChipProps extends Omit<PressableProps, 'children' | 'style'> {
  label: string;
  selected: boolean;
}

/** A small choice that is taken or not. Where only one of a row can be, give the role "radio". */
export function FilterChip({ label, selected, role = 'button', ...rest }: FilterChipProps) {
  const state = role === 'radio' ? { 'aria-checked': selected } : { 'aria-selected': selected };
  return (
    <Pressable
      role={role}
      aria-label={label}
      hitSlop={4}
      {...state}
      {...rest}
      style={({ pressed }) => [
        styles.filterChip,
        selected && styles.filterChipActive,
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.filterChipText, selected && styles.filterChipTextActive]}>{label}</Text>
    </Pressable>
  );
}
