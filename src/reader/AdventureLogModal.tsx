/*
 * Shows the turns of a session as a list in a full-screen drawer and lets the player go back to
 * one of them. The hook supplies the entries loaded so far and a way to load more, which scrolling
 * near the end calls for. Pressing an entry passes its index to the reader as a page and closes
 * the drawer. Below the entries stands a spinner or, when there are none, a short notice.
 */
import {
  ActivityIndicator,
  FlatList,
  Pressable,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { t } from '../locale/text';
import type { TurnLogEntry } from '../model/adventureSession';
import { formatTurnChanges } from '../model/turnChanges';
import { AdventureFullscreenDrawer } from '../ui/AdventureFullscreenDrawer';
import { CloseButton } from '../ui/CloseButton';
import { styles } from '../ui/styles';
import { useAdventureLog } from './useAdventureLog';

interface AdventureLogProps {
  sessionId: string;
  /** The page on screen, from 0. */
  currentPage: number;
  onClose: () => void;
  /** Shows the page of a turn. */
  onJump: (page: number) => void;
}

/** What has happened so far, turn by turn. */
export function AdventureLogModal({ visible, ...log }: AdventureLogProps & { visible: boolean }) {
  // `visible` stays with the drawer; the remaining props go to the log unchanged. Closing by the
  // drawer and closing by the log's own button end in the same `onClose`.
  return (
    <AdventureFullscreenDrawer visible={visible} onClose={log.onClose}>
      {/* Mounted with the drawer, so that it is read anew each time. */}
      <AdventureLog {...log} />
    </AdventureFullscreenDrawer>
  );
}

function AdventureLog({ sessionId, currentPage, onClose, onJump }: AdventureLogProps) {
  const { entries, loading, loadMore } = useAdventureLog(sessionId);

  // Closing belongs to the jump: `onJump` only tells the reader which page to show, and without
  // `onClose` the drawer would still cover it.
  function showTurn(page: number) {
    onJump(page);
    onClose();
  }

  return (
    <>
      <View style={styles.advFullDrawerHeader}>
        <View style={styles.advFullDrawerHeaderText}>
          <Text role="heading" style={styles.advFullDrawerTitle}>
            {t('冒险日志', 'Adventure log')}
          </Text>
          <Text style={styles.advFullDrawerSubtitle}>
            {t('最近选择与变化', 'Recent choices and changes')}
          </Text>
        </View>
        <CloseButton
          onPress={onClose}
          color={styles.advFullDrawerTitle.color}
          style={styles.advFullDrawerClose}
        />
      </View>
      <FlatList
        data={entries}
        keyExtractor={({ index }) => String(index)}
        renderItem={({ item }) => (
          <LogEntry entry={item} isCurrent={item.index === currentPage} onPress={showTurn} />
        )}
        scrollEventThrottle={200}
        onScroll={(event) => isNearEnd(event) && loadMore()}
        ListFooterComponent={<LogEnd loading={loading} isEmpty={entries.length === 0} />}
        style={styles.advFullDrawerBody}
        contentContainerStyle={styles.advLogScroll}
      />
    </>
  );
}

/**
 * True when less than 80 units of the list lie below the visible part. With a content of 1000, a
 * window of 600 and an offset of 330, 70 are left and more is loaded; at an offset of 320 exactly
 * 80 are left and nothing happens yet. The answer stays true for every scroll event within that
 * stretch, so `loadMore` can be called several times on one approach.
 */
function isNearEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): boolean {
  const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
  return contentSize.height - layoutMeasurement.height - contentOffset.y < 80;
}

interface LogEntryProps {
  entry: TurnLogEntry;
  isCurrent: boolean;
  /**
   * Gets the entry's index, counted from 0, not the turn number that is shown.
   */
  onPress: (page: number) => void;
}

function LogEntry({ entry, isCurrent, onPress }: LogEntryProps) {
  // An entry without an index is treated as the first turn. Index 4 reads "Turn 5", but pressing
  // it passes on 4.
  const { index = 0, location, decision } = entry;
  const turn = t(`回合 ${index + 1}`, `Turn ${index + 1}`);
  // May be empty; the row of chips is then left out, so that it leaves no gap under the entry.
  const changes = formatTurnChanges(entry);
  return (
    <Pressable
      role="button"
      onPress={() => onPress(index)}
      style={({ pressed }) => [
        styles.advLogEntry,
        isCurrent && styles.advLogEntryActive,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.advLogEntryHead}>
        <Text style={styles.advLogEntryTitle}>{location ? `${turn} · ${location}` : turn}</Text>
        {isCurrent && <Text style={styles.advLogEntryCurrent}>{t('当前', 'Current')}</Text>}
      </View>
      {Boolean(decision) && (
        <Text numberOfLines={2} style={styles.advLogEntryDecision}>
          {t(`抉择：${decision}`, `Choice: ${decision}`)}
        </Text>
      )}
      {changes.length > 0 && (
        <View style={styles.advLogChipRow}>
          {changes.map((change, place) => (
            <Text key={place} style={styles.advLogChip}>
              {change}
            </Text>
          ))}
        </View>
      )}
    </Pressable>
  );
}

/**
 * The foot of the list. Loading is asked about first: during the first load the list is empty too,
 * and "No log yet" would be wrong at that moment. With entries present and nothing loading, it
 * draws nothing.
 */
function LogEnd({ loading, isEmpty }: { loading: boolean; isEmpty: boolean }) {
  if (loading) return <ActivityIndicator color={styles.advLogEntryCurrent.color} />;
  return isEmpty ? (
    <Text style={styles.advFullDrawerSubtitle}>{t('暂无日志', 'No log yet')}</Text>
  ) : null;
}
