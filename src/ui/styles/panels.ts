import { styleFamily } from '../../theme/makeLiveStyles';
import { colors, spacing } from '../../theme/tokens';

/** Pages that lie over the screen: a header with a way out, a body that scrolls, a footer. */
export const panelStyles = styleFamily(() => ({
  advCharPanelHeader: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingLeft: spacing.lg,
    paddingRight: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  advCharPanelTitle: { color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '900' },
  advCharPanelCloseHit: { width: 44, height: 44 },
  advCharPanelScroll: { gap: spacing.md, padding: spacing.lg, paddingBottom: spacing.xl },
  advCharPanelFooter: {
    paddingHorizontal: spacing.lg,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
}));
