/*
 * Shows its children in a sliding modal, either over the whole screen or, with centered, in a box
 * of limited size on a dimmed ground. The drawer holds no state: visible comes from the caller,
 * and both the system's back action and a press beside the box only call onClose.
 */
import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { styles } from './styles';

interface AdventureFullscreenDrawerProps {
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
  backgroundColor?: string;
  /** For wide windows: a large box in the middle, with the story still in sight behind it. */
  centered?: boolean;
}

/** Slides up over the play screen. */
export function AdventureFullscreenDrawer({
  visible,
  onClose,
  children,
  backgroundColor,
  centered = false,
}: AdventureFullscreenDrawerProps) {
  const { top, bottom } = useSafeAreaInsets();
  // Padding for the safe area goes on the backdrop when centered, on the drawer itself otherwise,
  // so the box never carries it.
  const insets = { paddingTop: top, paddingBottom: bottom };
  // Without a colour this is false, which a style list skips, so the shared style stands as it is.
  const ground = backgroundColor !== undefined && { backgroundColor };
  return (
    <Modal visible={visible} transparent={centered} animationType="slide" onRequestClose={onClose}>
      {centered ? (
        <View style={[ownStyles.backdrop, insets]}>
          <Pressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} />
          <View style={[styles.advFullDrawerSafe, ownStyles.box, ground]}>{children}</View>
        </View>
      ) : (
        <View style={[styles.advFullDrawerSafe, insets, ground]}>{children}</View>
      )}
    </Modal>
  );
}

const ownStyles = makeLiveStyles(() => ({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
    backgroundColor: 'rgba(30,27,24,.38)',
  },
  box: { width: '100%', maxWidth: 1120, maxHeight: 840, overflow: 'hidden', borderRadius: 20 },
}));
