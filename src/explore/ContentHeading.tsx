/*
 * Turns the current choices into a heading and, where a view has variants, into pills that switch
 * between them. exploreContent decides which view counts, and a pill reports its one changed field
 * through onChoose. discoverFeeds supplies both the pills of the discover view and the label that
 * CurrentFeed repeats, so the two cannot drift apart.
 */
import { Text } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import { adventureCategoryLabel } from '../model/worldCategories';
import { PillChoices } from '../ui/PillChoices';
import { styles } from '../ui/styles';
import { exploreContent, type ExploreChoices } from './exploreView';
import { ViewHeading } from './ViewHeading';

interface ContentHeadingProps {
  choices: ExploreChoices;
  /**
   * Gets only the field that changed, such as { period: 'week' }. The owner must merge it into the
   * rest.
   */
  onChoose: (change: Partial<ExploreChoices>) => void;
  /** How many worlds a search found; missing while nobody knows. */
  foundCount?: number;
}

/** Says which worlds stand below, and offers the other lists of the same kind. */
export function ContentHeading({ choices, onChoose, foundCount }: ContentHeadingProps) {
  // There is no default: a kind of content added to exploreView needs a case of its own here.
  switch (exploreContent(choices)) {
    // An undefined count reads as still searching, while 0 is an answer and gives '0 results'. In
    // English 1 has its own singular.
    case 'search':
      return (
        <ViewHeading
          title={t('搜索结果', 'Search results')}
          hint={
            foundCount === undefined
              ? t('正在搜索…', 'Searching…')
              : t(
                  `共 ${foundCount} 个结果`,
                  foundCount === 1 ? '1 result' : `${foundCount} results`,
                )
          }
        />
      );
    case 'following':
      return (
        <ViewHeading
          title={t('关注动态', 'Following updates')}
          hint={t(
            '你关注的作者最近公开或更新的作品',
            'Recently published or updated by creators you follow',
          )}
        />
      );
    // Both charts share this case and differ only in the title. The period is a field apart from
    // the hub, so 'week' chosen in one chart still holds in the other.
    case 'chart':
      return (
        <ViewHeading
          title={
            choices.hub === 'fanfic'
              ? t('同人榜', 'Fan works chart')
              : t('原创榜', 'Original chart')
          }
          hint={t(
            '综合近期有效游玩、收藏、评分与讨论热度',
            'Ranked by meaningful recent play and community activity',
          )}
        >
          <PillChoices
            label={t('榜单周期', 'Chart period')}
            value={choices.period}
            choices={[
              { value: 'day', label: t('日榜', 'Daily') },
              { value: 'week', label: t('周榜', 'Weekly') },
              { value: 'all', label: t('总榜', 'All time') },
            ]}
            onChange={(period) => onChoose({ period })}
          />
        </ViewHeading>
      );
    // The sort is likewise kept apart from the category and stays as it was when another category
    // is chosen.
    case 'category':
      return (
        <ViewHeading
          title={adventureCategoryLabel(choices.category, getAppLocale() === 'en')}
          hint={t('按类目筛选的公开世界', 'Public worlds in this category')}
        >
          <PillChoices
            label={t('排序', 'Sort')}
            value={choices.categorySort}
            choices={[
              { value: 'hot', label: t('最热', 'Popular') },
              { value: 'recent', label: t('最新', 'Latest') },
            ]}
            onChange={(categorySort) => onChoose({ categorySort })}
          />
        </ViewHeading>
      );
    case 'discover':
      return (
        <ViewHeading
          title={t('发现文游', 'Discover worlds')}
          hint={
            choices.feed === 'featured'
              ? t('编辑精选的优质文游作品', 'Worlds selected by the editors')
              : t(
                  '在最新作品、热门作品和个性推荐之间快速切换',
                  'Switch between new releases, popular worlds, and personal picks',
                )
          }
          marked
        >
          <PillChoices
            label={t('作品列表', 'World lists')}
            value={choices.feed}
            choices={discoverFeeds()}
            onChange={(feed) => onChoose({ feed })}
            scrolls
          />
        </ViewHeading>
      );
  }
}

/** Closes the list, where its heading is long out of sight. */
export function CurrentFeed({ feed }: Pick<ExploreChoices, 'feed'>) {
  // A feed that is not in the list gives an empty label instead of an error.
  const label = discoverFeeds().find(({ value }) => value === feed)?.label ?? '';
  return (
    <Text style={[styles.sectionHint, { textAlign: 'center' }]}>
      {t(`当前：${label}`, `Showing: ${label}`)}
    </Text>
  );
}

/**
 * A function and not a constant, so that t runs at each render. Labels made once at loading would
 * keep the language of that moment.
 */
const discoverFeeds = (): { value: ExploreChoices['feed']; label: string }[] => [
  { value: 'featured', label: t('精选', 'Featured') },
  { value: 'recent', label: t('最新', 'Latest') },
  { value: 'hot', label: t('最热', 'Popular') },
  { value: 'recommend', label: t('推荐', 'Recommended') },
];
