/*
 * Holds two families of styles for text and controls, which styles.ts merges into the shared
 * sheet. The colours are read inside the functions, so each call takes the current ones; read
 * outside, they would stay as they were when the module was loaded.
 */
import { styleFamily } from '../../theme/makeLiveStyles';
import { colors, radii, spacing } from '../../theme/tokens';

/** Section titles, text fields and the small texts around them. */
export const textStyles = styleFamily(() => ({
  sectionTitleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
  },
  sectionTitle: { color: colors.text, fontSize: 20, lineHeight: 27, fontWeight: '900' },
  sectionHint: { color: colors.muted, fontSize: 12, lineHeight: 18 },
  cardCopy: { color: colors.textSoft, fontSize: 14, lineHeight: 22 },
  input: {
    minHeight: 48,
    paddingHorizontal: spacing.md,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.md,
    backgroundColor: colors.surface,
    color: colors.text,
    fontSize: 15,
    // A browser's frame around the field that has the focus; the phone draws none.
    outlineColor: colors.primary,
  },
  fieldLabel: { color: colors.textSoft, fontSize: 13, lineHeight: 18, fontWeight: '600' },
  mutedText: { color: colors.muted, fontSize: 13, lineHeight: 20 },
}));

/**
 * Switches and buttons. The styles for a state hold only what changes, so they must come after the
 * base style: segmentActive sets the ground, segmentTextActive the colour, disabledButton and
 * pressed the opacity. If both of the last two apply, the later one wins; they do not multiply. A
 * segmented switch is at least as high as a button: 40 for the segment, 6 for padding and 2 for
 * borders make 48.
 */
export const buttonStyles = styleFamily(() => ({
  segmented: {
    flexDirection: 'row',
    gap: 3,
    padding: 3,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.md,
    backgroundColor: colors.surface,
  },
  segment: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: radii.sm,
  },
  segmentActive: { backgroundColor: colors.primary },
  segmentText: { color: colors.muted, fontSize: 14, lineHeight: 20, fontWeight: '800' },
  segmentTextActive: { color: '#fff' },
  primaryButton: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    borderRadius: radii.md,
    backgroundColor: colors.primary,
  },
  primaryButtonText: { color: '#fff', fontSize: 15, fontWeight: '800' },
  secondaryButton: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.md,
    backgroundColor: colors.surface,
  },
  secondaryButtonText: { color: colors.text, fontSize: 15, fontWeight: '700' },
  disabledButton: { opacity: 0.55 },
  pressed: { opacity: 0.8 },
}));
