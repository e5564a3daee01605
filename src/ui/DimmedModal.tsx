import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';

interface DimmedModalProps {
  /** For the system's back action and a press beside what lies here. */
  onClose: () => void;
  /** A press beside it does nothing: it asks for an answer, or holds what the player has typed. */
  stays?: boolean;
  /** Of the dimmed ground: how dark it is, and where on it things stand. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lays something over the screen, which stays in sight behind it. */
export const DimmedModal = ({ onClose, stays = false, style, children }: DimmedModalProps) => (
  <Modal transparent animationType="fade" onRequestClose={onClose}>
    {/* Current Android no longer makes room for the keyboard by itself. */}
    <KeyboardAvoidingView behavior="padding" style={[styles.ground, style]}>
      {!stays && <Pressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} />}
      {children}
    </KeyboardAvoidingView>
  </Modal>
);

const styles = makeLiveStyles(() => ({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xl,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
}));
