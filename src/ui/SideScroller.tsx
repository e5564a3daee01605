import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';

/** One line that scrolls to the side where the screen is too narrow for it. */
export function SideScroller({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroller}
      contentContainerStyle={styles.line}
    >
      {children}
    </ScrollView>
  );
}

const styles = makeLiveStyles(() => ({
  // From edge to edge of the screen, so that nothing is cut off in mid-air.
  scroller: { flexGrow: 0, marginHorizontal: -spacing.lg },
  line: { flexGrow: 1, paddingHorizontal: spacing.lg },
}));
