/*
 * Shows one reached milestone in a dialog, with a different wording, icon and tint if it is an
 * ending. It keeps no state: the parent passes the current item and the number still waiting, and
 * moves on when `onContinue` is called. An ending adds a second button that leaves the story,
 * while the first still lets the player go on.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import type { SaveMilestone } from '../model/adventureSession';
import type { ReadingTheme } from '../model/readingThemes';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { themeColorWithAlpha } from '../theme/themeColors';
import { radii, spacing } from '../theme/tokens';
import { accentInk } from './accentInk';
import { ThemedButton } from './ThemedButton';
import { ThemedDialog } from './ThemedDialog';

interface MilestoneCelebrationModalProps {
  /**
   * The one on display; `remaining` does not count it.
   */
  item: SaveMilestone;
  /** How many more wait behind it. */
  remaining: number;
  theme: ReadingTheme;
  /**
   * Also runs when the dialog is closed without a button, so dismissing a milestone counts as
   * confirming it and the next can follow. It must never leave the story; that is left to
   * `onExit`.
   */
  onContinue: () => void;
  /** Leaves the story: offered at an ending. */
  onExit: () => void;
}

/** Celebrates what the latest turn has reached, one thing at a time. */
export function MilestoneCelebrationModal({
  item,
  remaining,
  theme,
  onContinue,
  onExit,
}: MilestoneCelebrationModalProps) {
  // A missing or null mark counts as no ending, so the dialog falls back to the plain milestone.
  const isEnding = Boolean(item.is_ending);
  // `||` rather than `??`, so that an empty title is passed over as well: with title "" and id
  // "gate" the heading reads "gate". The result is both the dialog's name and the visible heading,
  // so it must not end up empty.
  const title = item.title || item.id || t('关键节点', 'Key moment');
  // The line about waiting milestones appears only above 0. English needs a form of its own for
  // one: 1 gives "1 more milestone to confirm", 3 gives "3 more milestones to confirm".
  return (
    <ThemedDialog
      title={title}
      theme={theme}
      onClose={onContinue}
      groundStyle={styles.ground}
      style={styles.card}
    >
      <View
        style={[
          styles.head,
          { backgroundColor: themeColorWithAlpha(theme.accent, isEnding ? 0.16 : 0.1) },
        ]}
      >
        <View style={styles.medal}>
          <Ionicons name={isEnding ? 'film-outline' : 'trophy-outline'} size={26} color="#d9a033" />
        </View>
        <View style={styles.names}>
          <Text style={[styles.kind, { color: accentInk(theme) }]}>
            {isEnding
              ? t('故事迎来结局', 'The story reaches its ending')
              : t('里程碑达成', 'Milestone reached')}
          </Text>
          <Text role="heading" style={[styles.title, { color: theme.chromeText }]}>
            {title}
          </Text>
        </View>
      </View>
      <View style={styles.body}>
        <Text style={[styles.text, { color: theme.chromeText }]}>
          {isEnding
            ? t(
                '你已抵达作者标记的结局节点。可以继续探索余韵，或退出本次游玩。',
                'You reached an ending marked by the creator. Keep exploring, or leave this playthrough.',
              )
            : t(
                '这一关键节点已被记入你的里程碑。',
                'This key moment has been recorded in your milestones.',
              )}
        </Text>
        {remaining > 0 && (
          <Text style={[styles.waiting, { color: theme.textMuted }]}>
            {t(
              `还有 ${remaining} 个里程碑待确认`,
              remaining === 1
                ? '1 more milestone to confirm'
                : `${remaining} more milestones to confirm`,
            )}
          </Text>
        )}
        <ThemedButton
          label={isEnding ? t('继续游戏', 'Keep playing') : t('继续冒险', 'Continue')}
          theme={theme}
          filled
          onPress={onContinue}
        />
        {isEnding && (
          <ThemedButton label={t('退出游戏', 'Exit game')} theme={theme} onPress={onExit} />
        )}
      </View>
    </ThemedDialog>
  );
}

/**
 * The medal's ground is the icon's gold, #d9a033, at 16 percent, so the two need to change
 * together; neither follows the theme. `overflow` on the card cuts the tinted head to the rounded
 * corners. `minWidth: 0` lets the names shrink beside the medal, so that a long title wraps
 * instead of pushing past the edge.
 */
const styles = makeLiveStyles(() => ({
  ground: { padding: spacing.lg, backgroundColor: 'rgba(0,0,0,0.72)' },
  card: {
    width: '100%',
    maxWidth: 380,
    overflow: 'hidden',
    borderRadius: radii.xl,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.lg },
  medal: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(217,160,51,0.16)',
  },
  names: { flex: 1, minWidth: 0, gap: 3 },
  kind: { fontSize: 12, lineHeight: 17, fontWeight: '800' },
  title: { fontSize: 21, lineHeight: 28, fontWeight: '900' },
  body: { gap: 12, padding: spacing.lg },
  text: { fontSize: 15, lineHeight: 24 },
  waiting: { fontSize: 12, lineHeight: 18 },
}));
