/*
 * Draws a title row that shows or hides its content. The parent owns the open state: a press only
 * reports the opposite value, and nothing moves until that comes back as open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { Pressable, Text } from 'react-native';

import { colors } from '../theme/tokens';
import { styles } from '../ui/styles';

interface FoldProps {
  title: string;
  open: boolean;
  onToggle: (open: boolean) => void;
  /**
   * Unmounted while closed, so any state kept inside is lost on folding.
   */
  children: ReactNode;
}

/** What most players leave as it is: its title, and the rest once it is opened. */
export function Fold({ title, open, onToggle, children }: FoldProps) {
  return (
    <>
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={open}
        onPress={() => onToggle(!open)}
        style={styles.startWorldAccordionHead}
      >
        <Text style={styles.startWorldSection}>{title}</Text>
        <Ionicons name={open ? 'chevron-up' : 'chevron-down'} size={18} color={colors.muted} />
      </Pressable>
      {open && children}
    </>
  );
}
