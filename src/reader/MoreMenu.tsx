/*
 * Draws a list of labelled actions inside a dimmed modal, coloured by the reading theme it is
 * given. It keeps no state: the caller supplies the entries with their marks and decides through
 * `onClose` when the menu goes away.
 */
import { Pressable, Text, View } from 'react-native';

import { opaqueReadingSurface, type ReadingTheme } from '../model/readingThemes';
import { DimmedModal } from '../ui/DimmedModal';
import { styles } from '../ui/styles';

export interface MenuEntry {
  /**
   * Doubles as the React key of its row, so two entries of one menu must not share a label.
   */
  label: string;
  /** For what can be switched on: marks it while it is. */
  isOn?: boolean;
  onPress: () => void;
}

interface MoreMenuProps {
  theme: ReadingTheme;
  entries: MenuEntry[];
  onClose: () => void;
}

/** What the bar of the play screen has no room for. */
export function MoreMenu({ theme, entries, onClose }: MoreMenuProps) {
  return (
    <DimmedModal onClose={onClose} style={styles.advMoreMenuBackdrop}>
      <View
        role="menu"
        style={[
          styles.advMoreMenu,
          { borderColor: theme.panelBorder, backgroundColor: opaqueReadingSurface(theme) },
        ]}
      >
        {entries.map(({ label, isOn, onPress }, place) => (
          <Pressable
            key={label}
            role="menuitem"
            onPress={() => {
              // The menu is told to close before the entry acts. Whatever the action opens or sets
              // is therefore the later update, and the closing cannot overwrite it.
              onClose();
              onPress();
            }}
            style={({ pressed }) => [
              styles.advMoreMenuItem,
              place > 0 && { borderTopWidth: 1, borderTopColor: theme.panelBorder },
              pressed && styles.pressed,
            ]}
          >
            <Text style={[styles.advMoreMenuText, { color: theme.chromeText }]}>{label}</Text>
            {isOn && <Text style={{ color: theme.accent }}>✓</Text>}
          </Pressable>
        ))}
      </View>
    </DimmedModal>
  );
}
