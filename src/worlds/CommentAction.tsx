/*
 * Draws a small labelled button whose asynchronous work runs through `useUserAction`, so a
 * rejected `onPress` ends in an alert instead of an unhandled error.
 */
import { Pressable, Text } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii } from '../theme/tokens';
import { useUserAction, type FailureTexts } from '../ui/useUserAction';

interface CommentActionProps {
  label: string;
  /** Where signs stand for words. */
  spokenLabel?: string;
  /**
   * Changes only the colour of the label.
   */
  active?: boolean;
  onPress: () => Promise<void>;
}

/** One thing to do with a comment. While it runs a second press does nothing. */
export function CommentAction({
  label,
  spokenLabel = label,
  active = false,
  onPress,
}: CommentActionProps) {
  // Each button has a lock of its own: a running like holds back a second like, but not a reply to
  // the same comment.
  const { run } = useUserAction();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel}
      hitSlop={{ top: 8, bottom: 8, left: 3, right: 3 }}
      onPress={() => run(actionFailure(), onPress)}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Text style={[styles.label, active && styles.labelActive]}>{label}</Text>
    </Pressable>
  );
}

/**
 * A function, so that the words are chosen at the press. The second text is the fallback for an
 * error without a message.
 */
export const actionFailure = (): FailureTexts => [
  t('操作失败', 'Action failed'),
  t('请稍后重试。', 'Please try again.'),
];

const styles = makeLiveStyles(() => ({
  chip: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: radii.full,
    backgroundColor: colors.surfaceSoft,
  },
  pressed: { opacity: 0.7 },
  label: { color: colors.muted, fontSize: 12, lineHeight: 17, fontWeight: '600' },
  labelActive: { color: colors.danger },
}));
