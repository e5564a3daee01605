import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { opaqueReadingSurface, type ReadingTheme } from '../model/readingThemes';
import { DimmedModal } from '../ui/DimmedModal';

interface ThemedDialogProps {
  title: string;
  theme: ReadingTheme;
  onClose: () => void;
  /** Of the dimmed story behind it. */
  groundStyle?: StyleProp<ViewStyle>;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A dialog over the story, in its reading theme. Its ground is solid: no text shines through. */
export const ThemedDialog = ({
  title,
  theme,
  onClose,
  groundStyle,
  style,
  children,
}: ThemedDialogProps) => (
  <DimmedModal onClose={onClose} style={groundStyle}>
    <View
      role="dialog"
      aria-label={title}
      style={[
        { borderWidth: 1, borderColor: theme.panelBorder },
        { backgroundColor: opaqueReadingSurface(theme) },
        style,
      ]}
    >
      {children}
    </View>
  </DimmedModal>
);
