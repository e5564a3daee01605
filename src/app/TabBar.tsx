/*
 * Draws the row of tabs at the bottom and reports which one was pressed. It keeps no state: the
 * selected tab follows from `active`, and the callbacks leave the change of screen to the parent.
 * The list of tabs is built on each render from the login state, which also decides where a press
 * on the last tab leads.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import type { AppScreen, TabScreen } from './appScreen';

/**
 * Taken from the icon component's own props, so a misspelt icon name fails the type check.
 */
type IconName = ComponentProps<typeof Ionicons>['name'];

interface Tab {
  key: TabScreen;
  label: string;
  icon: IconName;
  selectedIcon: IconName;
}

/**
 * A function and not a constant, because `t` must run again after a change of language and the
 * last label depends on the login. The order here is the order on screen.
 */
const tabs = (loggedIn: boolean): Tab[] => [
  {
    key: 'explore',
    label: t('探索', 'Explore'),
    icon: 'compass-outline',
    selectedIcon: 'compass',
  },
  {
    key: 'story',
    label: t('存档', 'Saves'),
    icon: 'folder-open-outline',
    selectedIcon: 'folder-open',
  },
  {
    key: 'profile',
    label: loggedIn ? t('我', 'Me') : t('登录', 'Sign in'),
    icon: 'person-outline',
    selectedIcon: 'person',
  },
];

interface TabBarProps {
  /**
   * May be a screen that has no tab; then no tab is marked as selected.
   */
  active: AppScreen;
  loggedIn: boolean;
  onChange: (tab: TabScreen) => void;
  onSignIn: () => void;
}

export function TabBar({ active, loggedIn, onChange, onSignIn }: TabBarProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabs(loggedIn).map(({ key, label, icon, selectedIcon }) => {
        // Drives the icon, the colours, the weight of the label and what a screen reader
        // announces, so these cannot disagree. A press is not held back on a selected tab:
        // `onChange` is called again with the same key.
        const selected = active === key;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-label={label}
            aria-selected={selected}
            onPress={() => (key === 'profile' && !loggedIn ? onSignIn() : onChange(key))}
            style={styles.item}
          >
            <View style={[styles.indicator, selected && styles.indicatorSelected]} />
            <Ionicons
              name={selected ? selectedIcon : icon}
              size={22}
              color={selected ? colors.primaryLight : colors.muted}
            />
            <Text style={[styles.label, selected && styles.labelSelected]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The bar is positioned absolutely and so takes no room in the layout: it lies over the lower edge
 * of the content, and a screen that scrolls needs space at its end. The indicator keeps its size
 * on every tab and merely gains a colour, so nothing shifts when the selection changes.
 */
const styles = makeLiveStyles(() => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    // The root's safe area already keeps the bar off the system's navigation.
    paddingBottom: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
    backgroundColor: colors.chrome,
  },
  item: { flex: 1, minHeight: 52, alignItems: 'center', gap: 3 },
  indicator: { width: 16, height: 3, marginBottom: 3, borderRadius: 2 },
  indicatorSelected: { backgroundColor: colors.primaryLight },
  label: { color: colors.muted, fontSize: 11, lineHeight: 15, fontWeight: '600' },
  labelSelected: { color: colors.primaryLight, fontWeight: '700' },
}));
