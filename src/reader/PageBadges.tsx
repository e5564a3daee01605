import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AdventureAppearance } from '../model/playAppearance';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { themeColorWithAlpha } from '../theme/themeColors';
import { spacing } from '../theme/tokens';
import { styles } from '../ui/styles';
import { accentInk } from './accentInk';

interface PageBadgesProps {
  appearance: AdventureAppearance;
  /** Where and when the page takes place; may be empty. */
  place: string;
  /** How far the page is while it is being written. */
  status?: string;
  /** Missing while the page takes no action. */
  onSkipTime?: () => void;
}

/**
 * The small row above the story. The status and "Skip time" take turns in it, so that the text below
 * does not move when the page is finished.
 */
export function PageBadges({ appearance, place, status, onSkipTime }: PageBadgesProps) {
  const { theme, widgets } = appearance;
  if (place === '' && !status && !onSkipTime) return null;
  const badge = [
    styles.advLocationBadge,
    widgets.locationBadge,
    { borderColor: themeColorWithAlpha(theme.accent, 0.35), backgroundColor: theme.choiceBg },
  ];
  const badgeText = [styles.advLocationBadgeText, { color: accentInk(theme) }];
  const skipTime = t('跳时间', 'Skip time');
  return (
    <View style={ownStyles.row}>
      {place !== '' && (
        <View style={badge}>
          <Text numberOfLines={1} style={badgeText}>
            {place}
          </Text>
        </View>
      )}
      {status && (
        <Text aria-live="polite" style={[ownStyles.status, { color: theme.textMuted }]}>
          {status}
        </Text>
      )}
      {onSkipTime && (
        <Pressable
          role="button"
          aria-label={skipTime}
          hitSlop={8}
          onPress={onSkipTime}
          style={({ pressed }) => [badge, ownStyles.skipTime, pressed && styles.pressed]}
        >
          <Text style={badgeText}>{skipTime}</Text>
        </Pressable>
      )}
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  row: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  skipTime: { flexShrink: 0 },
  status: { flexShrink: 0, fontSize: 12, lineHeight: 18 },
}));
