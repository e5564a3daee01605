/*
 * Draws the hubs as a row of tabs that scrolls sideways, with the current one highlighted. The
 * owner keeps the current hub, and a press only reports the tab's view. The active tab reports
 * too, which in ExploreHeader clears the category and the search text.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import { colors } from '../theme/tokens';
import { styles } from '../ui/styles';
import type { HubView } from './exploreView';
import { SideScroller } from '../ui/SideScroller';

interface HubItem {
  view: HubView;
  label: string;
  /**
   * Taken from the icon component's own props, so that a misspelt name fails the type check.
   */
  icon: ComponentProps<typeof Ionicons>['name'];
}

/**
 * The order matters beyond looks, as a tab checks its left neighbour for the divider. Called at
 * each render, so that the labels follow the language.
 */
const hubItems = (): HubItem[] => [
  { view: 'discover', label: t('精选', 'Featured'), icon: 'grid-outline' },
  { view: 'original', label: t('原创榜', 'Original'), icon: 'create-outline' },
  { view: 'fanfic', label: t('同人榜', 'Fan works'), icon: 'people-outline' },
  { view: 'following', label: t('关注', 'Following'), icon: 'heart-outline' },
];

interface HubNavigationProps {
  current: HubView;
  onChange: (view: HubView) => void;
}

export function HubNavigation({ current, onChange }: HubNavigationProps) {
  const items = hubItems();
  return (
    <SideScroller>
      <View role="tablist" style={styles.exploreHubNavTrack}>
        {items.map(({ view, label, icon }, index) => {
          const active = view === current;
          // A divider belongs between a tab and the one before it, and is dropped on both sides of
          // the highlight. With the second tab current, the second and third have none and the
          // fourth has one. For the first tab items[-1] is undefined and matches no hub.
          const besideActive = active || items[index - 1]?.view === current;
          return (
            <Pressable
              key={view}
              role="tab"
              aria-label={label}
              aria-selected={active}
              hitSlop={4}
              onPress={() => onChange(view)}
              style={[styles.exploreHubNavItem, active && styles.exploreHubNavItemActive]}
            >
              {index > 0 && !besideActive && <View style={styles.exploreHubNavDivider} />}
              <Ionicons name={icon} size={15} color={active ? '#fff' : colors.text} />
              <Text style={[styles.exploreHubNavText, active && styles.exploreHubNavTextActive]}>
                {label}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </SideScroller>
  );
}
