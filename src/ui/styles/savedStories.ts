import { styleFamily } from '../../theme/makeLiveStyles';
import { colors, radii, spacing } from '../../theme/tokens';

/** Saves and novels as covers. What lies on a cover keeps its colours in every theme. */
export const savedStoryStyles = styleFamily(() => ({
  storyHeaderRow: { flexDirection: 'row', alignItems: 'center' },
  gridCardWrap: { width: '48%' },
  gridCardImage: {
    width: '100%',
    aspectRatio: 2 / 3,
    overflow: 'hidden',
    borderRadius: radii.lg,
    backgroundColor: colors.surfaceSoft,
  },
  gridCardImageInner: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  gridCardOverlay: { marginTop: 'auto', paddingTop: 46, paddingHorizontal: 12, paddingBottom: 12 },
  gridCardBadge: {
    alignSelf: 'flex-start',
    margin: 10,
    paddingHorizontal: 9,
    paddingVertical: 3,
    borderRadius: radii.full,
    backgroundColor: 'rgba(16,12,24,0.72)',
  },
  gridCardBadgeText: { color: '#fff', fontSize: 11, lineHeight: 16, fontWeight: '800' },
  gridCardTitle: {
    color: '#fff',
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '900',
    textShadowColor: 'rgba(0,0,0,0.8)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 6,
  },
  gridCardFooter: { marginTop: spacing.sm, color: colors.muted, fontSize: 12, lineHeight: 17 },
}));
