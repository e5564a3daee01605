import { styleFamily } from '../../theme/makeLiveStyles';
import { radii, spacing } from '../../theme/tokens';

/**
 * The page of an adventure. Shapes and lettering only: where a style is used, the world's own styling
 * and the colours of the reading theme follow it.
 */
export const adventurePageStyles = styleFamily(() => ({
  advReaderShell: { flex: 1 },
  advReaderBgImage: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.22 },
  // The top lies under the floating bar.
  advReaderScroll: {
    width: '100%',
    maxWidth: 680,
    alignSelf: 'center',
    gap: spacing.lg,
    paddingTop: 56,
    paddingHorizontal: 12,
  },
  advReaderText: { fontSize: 16, lineHeight: 28, letterSpacing: 0.2 },

  advWritingStatus: {
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: 44,
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderRadius: radii.lg,
  },
  advWritingStatusLabel: { marginTop: 6, fontSize: 15, lineHeight: 22, fontWeight: '800' },
  advWritingStatusHint: { fontSize: 13, lineHeight: 20, opacity: 0.8, textAlign: 'center' },
  advWritingDots: { flexDirection: 'row', gap: 6, marginTop: 6 },
  advWritingDot: { width: 6, height: 6, borderRadius: 3 },

  advNarrativePlain: { alignSelf: 'stretch', gap: 12, paddingHorizontal: spacing.sm },
  advNarrativeCard: {
    alignSelf: 'stretch',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: spacing.md,
    paddingBottom: 18,
    borderWidth: 1,
    borderRadius: radii.lg,
  },
  advLocationBadge: {
    flexShrink: 1,
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: 11,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: radii.full,
  },
  advLocationBadgeText: { fontSize: 12, lineHeight: 18, fontWeight: '700' },

  advTurnDelta: {
    gap: 10,
    paddingTop: spacing.md,
    paddingHorizontal: spacing.sm,
    borderTopWidth: 1,
  },
  advTurnDeltaLabel: { fontSize: 12, lineHeight: 17, fontWeight: '700', letterSpacing: 1 },

  advPastChoice: { gap: 5, padding: 16, borderWidth: 1, borderRadius: radii.lg },
  advPastChoiceLabel: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  advPastChoiceText: { fontSize: 16, lineHeight: 24 },
  advPastChoiceRollback: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  advPastChoiceRollbackText: { fontSize: 14, lineHeight: 20, fontWeight: '700' },

  advChoiceSection: { gap: 12 },
  advChoiceSectionLabel: {
    paddingHorizontal: spacing.sm,
    fontSize: 12,
    lineHeight: 17,
    fontWeight: '700',
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  advChoiceRow: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },

  advReaderBottomBar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    paddingTop: spacing.sm,
    paddingHorizontal: 12,
    borderTopWidth: 1,
  },
  advInputSend: {
    minWidth: 72,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: radii.md,
  },
  advInputSendText: { fontSize: 15, lineHeight: 20, fontWeight: '800' },
}));
