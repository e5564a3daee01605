/*
 * Shows four figures of a world, each as an icon with a value: rating, favorites, plays and turns.
 * The world's data goes through worldStats, then statItems turns it into a uniform list of icon,
 * label and text, and the bar draws that list without knowing which figure is which. The variant
 * decides styles and icon size, and whether the number of ratings stands beside the rating.
 */
import { Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { formatExploreCompactCount, formatRating, worldStats } from '../model/worldStats';
import { styles } from '../ui/styles';

interface WorldStatBarProps {
  stats: AdventureWorld;
  /** A line on a card's cover, or a row of boxes on the world's page. */
  variant?: 'overlay' | 'detail-hero';
}

/** What players made of a world. It lies on a cover in every theme. */
export function WorldStatBar({ stats, variant = 'overlay' }: WorldStatBarProps) {
  // Also decides whether count is shown: a cover line leaves it out even when it is above zero.
  const onPage = variant === 'detail-hero';
  return (
    <View style={onPage ? styles.startWorldMetrics : styles.worldStatRow}>
      {statItems(stats).map(({ icon, label, value, count }) => (
        <View
          key={icon}
          role="img"
          aria-label={`${label} ${value}`}
          style={onPage ? styles.startWorldMetric : styles.worldStatItem}
        >
          <StatIcon icon={icon} size={onPage ? 14 : 11} />
          <Text style={onPage ? styles.startWorldMetricText : styles.worldStatValue}>
            {value}
            {onPage && count > 0 && <Text style={styles.startWorldMetricSub}> {count}</Text>}
          </Text>
        </View>
      ))}
    </View>
  );
}

interface StatItem {
  /**
   * Serves as the React key in the bar as well, so two items must not share an icon.
   */
  icon: keyof typeof icons;
  label: string;
  value: string;
  /** How many gave it, where that matters. */
  count: number;
}

/**
 * The order of the returned list is the order on screen.
 */
function statItems(world: AdventureWorld): StatItem[] {
  const stats = worldStats(world);
  // The count defaults to 0, which the bar treats as nothing to show. Only the rating passes one:
  // with 12 ratings, the page shows the score followed by 12.
  const item = (icon: StatItem['icon'], label: string, value: string, count = 0): StatItem => ({
    icon,
    label,
    value,
    count,
  });
  return [
    item('star', t('评分', 'Rating'), formatRating(stats.avg_rating), stats.rating_count),
    item('heart', t('收藏', 'Favorites'), String(stats.favorite_count)),
    item('play', t('游玩', 'Plays'), formatExploreCompactCount(stats.play_count)),
    item('speech', t('回合', 'Turns'), formatExploreCompactCount(stats.total_turn_count)),
  ];
}

/** Shapes on a field of 24 by 24; the outlined ones are drawn with a line. */
const icons = {
  star: {
    fill: '#f5c452',
    path: 'M12 2.4l2.95 6 6.6.95-4.78 4.65 1.13 6.57L12 17.47l-5.9 3.1 1.13-6.57L2.45 9.35l6.6-.95z',
  },
  heart: {
    stroke: '#fb7a93',
    path: 'M12 20.3S3.7 15.5 3.7 9.4A4.5 4.5 0 0 1 12 7a4.5 4.5 0 0 1 8.3 2.4c0 6.1-8.3 10.9-8.3 10.9z',
  },
  play: {
    fill: 'rgba(255,255,255,0.72)',
    path: 'M7 4.9v14.2a1 1 0 0 0 1.53.85l11.3-7.1a1 1 0 0 0 0-1.7L8.53 4.05A1 1 0 0 0 7 4.9z',
  },
  speech: {
    stroke: 'rgba(255,255,255,0.72)',
    path: 'M20.6 11.6c0 4.2-3.8 7.6-8.6 7.6-1.2 0-2.3-.2-3.3-.6L3.9 20l1.4-3.9a7 7 0 0 1-1.9-4.5C3.4 7.4 7.2 4 12 4s8.6 3.4 8.6 7.6z',
  },
};

/**
 * Every shape is drawn on the same 24 by 24 field and scaled by the viewBox, so the line thins
 * with the icon: 2.1 units come to about 1 at size 11 and 1.2 at size 14.
 */
function StatIcon({ icon, size }: { icon: keyof typeof icons; size: number }) {
  // The default fill comes first so that an icon's own fill replaces it. The star ends up filled
  // and has no stroke colour, so strokeWidth draws nothing; the heart has only a stroke, keeps
  // fill none and shows as an outline. Taking path out leaves just the paint props to spread.
  const { path, ...paint } = { fill: 'none', ...icons[icon] };
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path d={path} strokeWidth={2.1} strokeLinecap="round" strokeLinejoin="round" {...paint} />
    </Svg>
  );
}
