/*
 * Puts a title and its hint above a list, with room below them for whatever controls the caller
 * passes as children. Shared styles shape the heading, and the local ones add the gap and the
 * golden mark.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { styles as appStyles } from '../ui/styles';

interface ViewHeadingProps {
  title: string;
  hint: string;
  /** The golden mark of the editors' own page. */
  marked?: boolean;
  /** What the list below can be set to. */
  children?: ReactNode;
}

/**
 * The mark is nested in the title's own Text, so it flows on the same line, right behind the last
 * word.
 */
export function ViewHeading({ title, hint, marked = false, children }: ViewHeadingProps) {
  return (
    <View style={styles.heading}>
      <View style={appStyles.exploreSectionHeading}>
        <Text role="heading" style={appStyles.sectionTitle}>
          {title}
          {marked && <Text style={styles.mark}> ✦</Text>}
        </Text>
        <Text style={appStyles.sectionHint}>{hint}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = makeLiveStyles(() => ({
  heading: { gap: 12 },
  mark: { color: colors.gold },
}));
