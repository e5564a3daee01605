import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Text,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { CloseButton } from './CloseButton';
import { DimmedModal } from './DimmedModal';

interface BottomSheetProps {
  title: string;
  onClose: () => void;
  /** Stands at the top where the title alone is not enough. */
  head?: ReactNode;
  /** Of the dimmed ground. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Comes up from the lower edge of the screen. A press beside it closes it. */
export function BottomSheet({ title, onClose, head, style, children }: BottomSheetProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [raised] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    // Browsers know no native driver, and one short way needs none.
    Animated.timing(raised, { toValue: 1, duration: 260, easing, useNativeDriver: false }).start();
  }, [raised]);
  const translateY = raised.interpolate({ inputRange: [0, 1], outputRange: [height / 2, 0] });
  return (
    // "slide" would move the dimmed ground as well.
    <DimmedModal onClose={onClose} style={[styles.ground, style]}>
      <Animated.View
        aria-label={title}
        style={[styles.sheet, { paddingBottom: bottom, transform: [{ translateY }] }]}
      >
        <View style={styles.titleRow}>
          {head ?? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          )}
          <CloseButton onPress={onClose} />
        </View>
        {children}
      </Animated.View>
    </DimmedModal>
  );
}

const styles = makeLiveStyles(() => ({
  ground: { alignItems: 'stretch', justifyContent: 'flex-end', padding: 0 },
  sheet: {
    maxHeight: '70%',
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    backgroundColor: colors.surfaceSolid,
  },
  titleRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 12,
    paddingLeft: spacing.lg,
    paddingRight: 12,
    paddingBottom: 4,
  },
  title: { paddingTop: 5, color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '900' },
}));
