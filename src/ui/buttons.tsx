/*
 * Offers two text buttons that differ only in their styles; both hand their properties to one
 * shared component, which handles presses, labels and the disabled state.
 */
import { Pressable, Text } from 'react-native';

import { styles } from './styles';

interface TextButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

export function PrimaryButton(props: TextButtonProps) {
  return <TextButton {...props} box={styles.primaryButton} text={styles.primaryButtonText} />;
}

export function SecondaryButton(props: TextButtonProps) {
  return <TextButton {...props} box={styles.secondaryButton} text={styles.secondaryButtonText} />;
}

/**
 * The handler is called without the press event, so a function with optional parameters never
 * receives it by accident. The disabled look comes after the pressed one and wins where both set a
 * value.
 */
function TextButton({
  label,
  onPress,
  disabled = false,
  box,
  text,
}: TextButtonProps & { box: object; text: object }) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onPress()}
      style={({ pressed }) => [box, pressed && styles.pressed, disabled && styles.disabledButton]}
    >
      <Text style={text}>{label}</Text>
    </Pressable>
  );
}
