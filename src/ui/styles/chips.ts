import { styleFamily } from '../../theme/makeLiveStyles';
import { colors } from '../../theme/tokens';

/** The app's one selectable chip. */
export const chipStyles = styleFamily(() => ({
  filterChip: {
    minHeight: 36,
    // A creator's words can be longer than the row.
    flexShrink: 1,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 8,
    backgroundColor: colors.surfaceSoft,
  },
  filterChipActive: { borderColor: colors.primary, backgroundColor: colors.surfaceHighlight },
  filterChipText: { color: colors.muted, fontSize: 12, lineHeight: 18, fontWeight: '600' },
  filterChipTextActive: { color: colors.primary, fontWeight: '700' },
}));
