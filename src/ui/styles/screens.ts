import { styleFamily } from '../../theme/makeLiveStyles';
import { colors, spacing } from '../../theme/tokens';

/** The frames of the app and of its tab screens. */
export const screenStyles = styleFamily(() => ({
  app: { flex: 1, backgroundColor: colors.bg },
  shell: { flex: 1, backgroundColor: colors.bg },
  flex: { flex: 1 },
  content: { flex: 1 },
  // The end space keeps the last item above the tab bar, which lies over the screen.
  scrollContent: { paddingHorizontal: spacing.lg, paddingTop: spacing.lg, paddingBottom: 120 },
  screenScroll: { paddingBottom: 164 },
  centerLoader: { marginTop: 80 },
  heroTitle: { color: colors.text, fontSize: 32, lineHeight: 38, fontWeight: '900' },
  walletText: { color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '900' },
}));

export const emptyStateStyles = styleFamily(() => ({
  emptyState: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingHorizontal: 40,
    paddingBottom: 90,
  },
  emptyTitle: {
    color: colors.text,
    fontSize: 22,
    lineHeight: 30,
    fontWeight: '900',
    textAlign: 'center',
  },
  emptyBody: { color: colors.textSoft, fontSize: 15, lineHeight: 24, textAlign: 'center' },
}));
