/*
 * Draws a modal where the player picks a reason and submits a report. The dialog keeps no choice
 * of its own: the chosen reason comes in as a prop and a press goes out through onChange, so the
 * mark moves only when the parent passes the new value back. Submitting goes through
 * useUserAction, whose busy flag disables the button. A submit never calls onClose here, so the
 * parent has to take the dialog away itself.
 */
import { Pressable, Text, View } from 'react-native';

import type { ReportReason } from '../api/commentCalls';
import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { PrimaryButton } from '../ui/buttons';
import { DimmedModal } from '../ui/DimmedModal';
import { useUserAction, type FailureTexts } from '../ui/useUserAction';

/**
 * A function, because t then picks the labels on each render; a constant array would keep whatever
 * was picked when the module loaded.
 */
const reasons = (): { id: ReportReason; label: string }[] => [
  { id: 'abuse', label: t('辱骂或骚扰', 'Abuse or harassment') },
  { id: 'spam', label: t('广告或垃圾信息', 'Spam or advertising') },
  { id: 'unsafe', label: t('违法或危险内容', 'Illegal or dangerous content') },
  { id: 'other', label: t('其他问题', 'Other') },
];

interface ReportDialogProps {
  reason: ReportReason;
  onChange: (reason: ReportReason) => void;
  /**
   * Handed to run as the action, together with the failure texts, so it should reject when the
   * report did not go through.
   */
  onSubmit: () => Promise<void>;
  onClose: () => void;
}

/** Asks why a comment is reported. */
export function ReportDialog({ reason, onChange, onSubmit, onClose }: ReportDialogProps) {
  const { busy, run } = useUserAction();
  const title = t('举报评论', 'Report comment');
  // Also a function, so the two texts are looked up at the press.
  const failure = (): FailureTexts => [
    t('提交失败', 'Submit failed'),
    t('无法提交举报。', 'Could not submit report.'),
  ];
  return (
    <DimmedModal onClose={onClose} style={styles.ground}>
      <View aria-label={title} style={styles.card}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View role="radiogroup" aria-label={title}>
          {reasons().map(({ id, label }) => (
            <Pressable
              key={id}
              role="radio"
              aria-label={label}
              aria-checked={id === reason}
              onPress={() => onChange(id)}
              style={styles.reason}
            >
              <Text style={[styles.reasonText, id === reason && styles.reasonTextChosen]}>
                {id === reason ? '● ' : '○ '}
                {label}
              </Text>
            </Pressable>
          ))}
        </View>
        <PrimaryButton
          label={t('提交举报', 'Submit report')}
          disabled={busy}
          onPress={() => run(failure(), onSubmit)}
        />
      </View>
    </DimmedModal>
  );
}

const styles = makeLiveStyles(() => ({
  ground: { backgroundColor: 'rgba(0,0,0,0.55)' },
  card: {
    width: '100%',
    maxWidth: 360,
    gap: 12,
    padding: spacing.lg,
    borderRadius: radii.lg,
    backgroundColor: colors.surfaceSolid,
  },
  title: { color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '900' },
  reason: { minHeight: 44, justifyContent: 'center' },
  reasonText: { color: colors.textSoft, fontSize: 15, lineHeight: 22 },
  reasonTextChosen: { color: colors.primary, fontWeight: '700' },
}));
