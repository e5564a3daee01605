/*
 * Shows a world's characters in a row to swipe through and opens a sheet for the one that is
 * tapped. `WorldCast` keeps the opened character in its state, and the sheet is mounted only while
 * there is one. Blank cards stand in for an empty list. Locked characters stay in the row, faded,
 * with a hint in place of their role.
 */
import { useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { RosterEntity } from '../model/rosterEntity';
import { isUnlockedCharacter } from '../model/rosterRules';
import { firstText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { styles } from '../ui/styles';
import { castName, CastPortrait, castRole } from './CastPortrait';
import { CastSheet } from './CastSheet';

/**
 * Each `undefined` becomes a `WaitingCard` in `renderItem`. It stands outside the component so
 * that the list gets the same array on each render.
 */
const UNKNOWN_CAST = [undefined, undefined, undefined];

interface WorldCastProps {
  /** Empty while it loads: its place is kept, so that the way into the story stays where it is. */
  cast: RosterEntity[];
}

/** The characters around the protagonist. */
export function WorldCast({ cast }: WorldCastProps) {
  // Holds the character and not its place in the row, so an open sheet keeps showing the same one
  // if `cast` is replaced.
  const [opened, setOpened] = useState<RosterEntity>();
  // The list mounts four cards at first and later keeps about one width of the row on either side
  // of the visible part, which limits how many portraits are loaded in a large cast.
  return (
    <View style={styles.startWorldCastSection}>
      <Text role="heading" style={styles.startWorldBlurbLabel}>
        {t('登场角色', 'Cast')}
      </Text>
      <Text style={styles.startWorldCastHint}>
        {t(
          '点按角色查看简介，左右滑动浏览更多。',
          'Tap a character for details and swipe to browse more.',
        )}
      </Text>
      <FlatList<RosterEntity | undefined>
        horizontal
        data={cast.length > 0 ? cast : UNKNOWN_CAST}
        // Not by name: a harbour can have two guards.
        keyExtractor={(_entity, place) => String(place)}
        renderItem={({ item }) =>
          item ? <CastCard entity={item} onPress={() => setOpened(item)} /> : <WaitingCard />
        }
        initialNumToRender={4}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        style={ownStyles.scroller}
        contentContainerStyle={styles.startWorldCastRow}
      />
      {opened && <CastSheet entity={opened} onClose={() => setOpened(undefined)} />}
    </View>
  );
}

/**
 * The single spaces give both texts the height of a line, where empty ones could collapse and make
 * the card lower.
 */
const WaitingCard = () => (
  <View style={styles.startWorldCastCard}>
    <View style={styles.startWorldCastAvatar} />
    <Text style={styles.startWorldCastName}> </Text>
    <Text style={styles.startWorldCastRole}> </Text>
  </View>
);

/**
 * A locked character can be tapped like the others; the lock changes only how the card looks and
 * what it says.
 */
function CastCard({ entity, onPress }: { entity: RosterEntity; onPress: () => void }) {
  const locked = !isUnlockedCharacter(entity);
  const name = castName(entity);
  // A locked card shows the character's own `unlock_hint` or, if that is empty, the general `View
  // conditions`. Its role is not shown.
  const role = locked
    ? firstText(entity.unlock_hint) || t('查看解锁条件', 'View conditions')
    : castRole(entity);
  // The name is cut after one line and the role after two, so that a long text cannot stretch the
  // row.
  return (
    <Pressable
      role="button"
      aria-label={t(`查看${name}的资料`, `View ${name} profile`)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.startWorldCastCard,
        locked && ownStyles.locked,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.startWorldCastAvatar}>
        <CastPortrait entity={entity} />
      </View>
      <Text numberOfLines={1} style={styles.startWorldCastName}>
        {name}
        {locked && t(' · 未解锁', ' · Locked')}
      </Text>
      <Text numberOfLines={2} style={styles.startWorldCastRole}>
        {role}
      </Text>
    </Pressable>
  );
}

const ownStyles = makeLiveStyles(() => ({
  // From edge to edge of the screen, so that nobody is cut off in mid-air.
  scroller: { marginHorizontal: -spacing.lg },
  locked: { opacity: 0.72 },
}));
