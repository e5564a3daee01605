/*
 * Fills the place of the worlds with blank covers while a list loads, and afterwards with a note
 * about a failure or an empty list. Loading is checked first, so a failure flag does not show
 * during a new attempt. The wording depends on the content that exploreContent derives from the
 * choices, and for an empty list on the feed as well.
 */
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { styles as appStyles } from '../ui/styles';
import { exploreContent, type ExploreChoices, type ExploreContent } from './exploreView';

interface ListStateProps {
  choices: ExploreChoices;
  loading: boolean;
  failed: boolean;
}

/** Stands where the worlds will be, or says why there are none. */
export function ListState({ choices, loading, failed }: ListStateProps) {
  const content = exploreContent(choices);
  if (loading) {
    return (
      <LoadingWorlds
        text={
          content === 'discover' ? t('作品加载中…', 'Loading worlds…') : t('加载中…', 'Loading…')
        }
        isChart={content === 'chart'}
      />
    );
  }
  // Whatever is neither loading nor failed is taken to be empty: the worlds themselves are not
  // looked at here, so the owner must show this only in their stead.
  const text = failed ? failureText(content) : emptyText(content, choices.feed);
  // Null and not an empty Text, which would still take up the note's padding of 48 above and
  // below.
  return text === '' ? null : <Text style={[appStyles.mutedText, styles.note]}>{text}</Text>;
}

function failureText(content: ExploreContent): string {
  if (content === 'chart') {
    return t('榜单暂时加载失败，请稍后重试。', 'The chart could not be loaded. Try again later.');
  }
  // Search, following and discover share the last text.
  return content === 'category'
    ? t('无法加载该类目。', 'Could not load this category.')
    : t('无法加载探索内容。', 'Could not load explore.');
}

function emptyText(content: ExploreContent, feed: ExploreChoices['feed']): string {
  // The empty text makes ListState render nothing for an empty chart.
  if (content === 'chart') return '';
  if (content === 'category') {
    return t('该类目暂无公开文游', 'No public worlds in this category yet');
  }
  // Only search and following are left to end here.
  if (content !== 'discover') return t('暂无内容', 'Nothing here yet');
  return feed === 'recommend'
    ? t('浏览和游玩更多作品后，推荐会更懂你', 'Explore more worlds to improve your recommendations')
    : t('暂时还没有作品', 'Nothing here yet');
}

/** As large as the covers that take its place: nothing moves when they come. */
function LoadingWorlds({ text, isChart }: { text: string; isChart: boolean }) {
  // The text lies over the four blank covers by absolute position, so it takes no place in the
  // grid and cannot shift them.
  return (
    <View role="status" style={appStyles.gridTwoCol}>
      {[0, 1, 2, 3].map((place) => (
        <View
          key={place}
          style={[appStyles.exploreCardWrap, styles.cover, isChart && styles.coverInChart]}
        />
      ))}
      <View style={styles.middle}>
        <Text style={styles.loading}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The two aspect ratios have to match the real covers, 3:4 in a chart and 2:3 elsewhere. Change
 * them together, or the page jumps when the worlds arrive.
 */
const styles = makeLiveStyles(() => ({
  note: { paddingVertical: 48, textAlign: 'center' },
  cover: { aspectRatio: 2 / 3, borderRadius: radii.lg, backgroundColor: colors.surfaceSoft },
  coverInChart: { aspectRatio: 3 / 4 },
  middle: { position: 'absolute', top: 96, right: 0, left: 0, alignItems: 'center' },
  loading: {
    paddingHorizontal: spacing.md,
    paddingVertical: 6,
    overflow: 'hidden',
    borderRadius: radii.full,
    backgroundColor: colors.surface,
    color: colors.muted,
    fontSize: 13,
    lineHeight: 19,
  },
}));
