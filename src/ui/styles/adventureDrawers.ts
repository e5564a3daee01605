/*
 * Takes lettering, accent and borders from the default reading theme and writes the grounds out as
 * fixed values, so no colour here comes from the app's own `colors`. The shared sheet in styles.ts
 * spreads this family last: a name used here as well as in an earlier family would replace the
 * earlier style there.
 */
import { READING_THEMES } from '../../model/readingThemes';
import { styleFamily } from '../../theme/makeLiveStyles';
import { radii, spacing } from '../../theme/tokens';

/**
 * Drawers over the play screen and the adventure log in them. Their ground is dark in every theme of
 * the app, and so is what stands on it.
 */
export const adventureDrawerStyles = styleFamily(() => {
  // The default entry is read whatever reading theme the player has chosen. Text colours from
  // another theme could be unreadable on the fixed #0f0f1a ground. The accent marks the active log
  // entry: advLogEntryActive holds only border and ground colours, so it has to follow advLogEntry
  // in a style list.
  const { text, textMuted, accent, panelBorder } = READING_THEMES.default;
  return {
    advFullDrawerSafe: { flex: 1, backgroundColor: '#0f0f1a' },
    advFullDrawerHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      paddingHorizontal: spacing.lg,
      paddingVertical: 12,
      borderBottomWidth: 1,
      borderBottomColor: panelBorder,
    },
    advFullDrawerHeaderText: { flex: 1, minWidth: 0, gap: 1 },
    advFullDrawerTitle: { color: text, fontSize: 17, lineHeight: 24, fontWeight: '800' },
    advFullDrawerSubtitle: { color: textMuted, fontSize: 12, lineHeight: 18 },
    advFullDrawerClose: {
      width: 32,
      height: 32,
      borderRadius: 8,
      backgroundColor: 'rgba(255,255,255,0.07)',
    },
    advFullDrawerBody: { flex: 1 },

    advLogScroll: { gap: 12, padding: spacing.lg, paddingBottom: spacing.xl },
    advLogEntry: {
      gap: spacing.sm,
      padding: spacing.md,
      borderWidth: 1,
      borderColor: panelBorder,
      borderRadius: radii.md,
      backgroundColor: 'rgba(255,255,255,0.04)',
    },
    advLogEntryActive: { borderColor: accent, backgroundColor: 'rgba(167,139,250,0.12)' },
    advLogEntryHead: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    advLogEntryTitle: { flex: 1, color: text, fontSize: 14, lineHeight: 20, fontWeight: '700' },
    advLogEntryCurrent: { color: accent, fontSize: 12, lineHeight: 18, fontWeight: '800' },
    advLogEntryDecision: { color: textMuted, fontSize: 13, lineHeight: 20 },
    advLogChipRow: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
    advLogChip: {
      paddingHorizontal: 9,
      paddingVertical: 3,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: panelBorder,
      borderRadius: radii.full,
      color: textMuted,
      fontSize: 11,
      lineHeight: 16,
    },
  };
});
