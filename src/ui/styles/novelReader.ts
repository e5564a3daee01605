import { styleFamily } from '../../theme/makeLiveStyles';
import { colors, radii, spacing } from '../../theme/tokens';

/** The page of a novel; an adventure shares its banner and the lettering of its choices. */
export const novelReaderStyles = styleFamily(() => ({
  readerShell: { flex: 1, backgroundColor: colors.bg },
  readerBackRow: {
    flexDirection: 'row',
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  readerBackText: { color: colors.gold, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  readerContent: {
    width: '100%',
    maxWidth: 680,
    alignSelf: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    // The dock with the chapter button floats over the end of the page.
    paddingBottom: 140,
  },
  readerHeroImage: { width: '100%', height: 220, borderRadius: radii.lg },
  readerMeta: {
    color: colors.muted,
    fontSize: 12,
    lineHeight: 17,
    fontWeight: '700',
    letterSpacing: 0.8,
    textTransform: 'uppercase',
  },
  readerTitle: { color: colors.text, fontSize: 24, lineHeight: 30, fontWeight: '900' },
  readerActionRow: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  readerSmallButton: {
    minHeight: 36,
    minWidth: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.sm,
    backgroundColor: colors.surface,
  },
  readerSmallButtonText: {
    color: colors.textSoft,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: '700',
  },
  readerText: { color: colors.reading, fontSize: 18, lineHeight: 34 },
  choiceDock: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
    backgroundColor: colors.chrome,
  },
  choiceText: { color: colors.text, fontWeight: '800' },
  balanceBanner: {
    paddingHorizontal: spacing.md,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.gold,
    borderRadius: radii.md,
    backgroundColor: 'rgba(234,179,8,0.12)',
  },
  balanceBannerText: { color: colors.gold, fontSize: 13, lineHeight: 19, fontWeight: '600' },
}));
