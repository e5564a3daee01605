/*
 * Shows a dialog over the screen for as long as the caller passes progress of an export. The
 * export itself runs elsewhere: this component turns the phase into a line of text and the byte
 * count into a size, and hands a wish to stop back through onCancel. It uses DimmedModal with
 * stays, so a stray press beside the card does not cancel.
 */
import { ActivityIndicator, Text, View } from 'react-native';

import type { ExportProgress } from '../api/exportDownload';
import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { radii } from '../theme/tokens';
import { DimmedModal } from './DimmedModal';
import { TextLink } from './TextLink';

interface ExportProgressModalProps {
  /** Missing while nothing is exported: then nothing shows. */
  progress: ExportProgress | undefined;
  /**
   * Called by the link and also by the system's back action, which works in every phase.
   */
  onCancel: () => void;
  title?: string;
  theme: { background: string; text: string; textMuted: string; accent: string };
}

/** Keeps the player company while a file is prepared and fetched. */
export function ExportProgressModal({
  progress,
  onCancel,
  title = t('导出正文', 'Export story'),
  theme,
}: ExportProgressModalProps) {
  // Removing the whole modal here is what closes it, since DimmedModal has no visible prop.
  if (!progress) return null;
  // Until bytes rises above 0 the hint asks for patience. After that the size is rounded to whole
  // KB: 1536 bytes show as 2 KB, 300 bytes as 0 KB.
  const { phase, bytes } = progress;
  return (
    <DimmedModal stays onClose={onCancel}>
      <View
        role="dialog"
        aria-label={title}
        style={[styles.card, { backgroundColor: theme.background }]}
      >
        <Text role="heading" style={[styles.title, { color: theme.text }]}>
          {title}
        </Text>
        <View aria-live="polite" style={styles.phase}>
          <ActivityIndicator size="small" color={theme.accent} />
          <Text style={[styles.phaseText, { color: theme.text }]}>{phaseText(phase)}</Text>
        </View>
        <Text style={[styles.hint, { color: theme.textMuted }]}>
          {bytes > 0
            ? `${Math.round(bytes / 1024)} KB`
            : t('请稍候，请保持页面打开。', 'Please keep this page open.')}
        </Text>
        {/* What the share sheet has taken over cannot be called back. */}
        {phase !== 'sharing' && (
          <TextLink
            label={t('取消导出', 'Cancel export')}
            color={theme.accent}
            onPress={onCancel}
            style={styles.cancel}
          />
        )}
      </View>
    </DimmedModal>
  );
}

/**
 * Has no default on purpose of the types: a phase added to ExportProgress without a case here
 * fails the strict type check.
 */
function phaseText(phase: ExportProgress['phase']): string {
  switch (phase) {
    case 'sharing':
      return t('正在打开文件分享', 'Opening file sharing');
    case 'reconnecting':
      return t('正在重新连接', 'Reconnecting');
    case 'downloading':
      return t('正在下载文件', 'Downloading file');
    case 'preparing':
      return t('正在准备文件', 'Preparing file');
  }
}

const styles = makeLiveStyles(() => ({
  card: { width: '100%', maxWidth: 400, gap: 12, padding: 22, borderRadius: radii.lg },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '800' },
  phase: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  phaseText: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600' },
  hint: { fontSize: 13, lineHeight: 19 },
  cancel: { alignSelf: 'flex-end', minHeight: 44 },
}));
