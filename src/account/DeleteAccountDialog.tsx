/*
 * Explains what deleting the account means and asks the player to type a fixed phrase before it
 * can go ahead. The typed text lives here, while the request, its busy state and the closing
 * belong to the caller. Confirming only hands the phrase to onConfirm; the dialog stays until the
 * caller takes it away.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { PrimaryButton, SecondaryButton } from '../ui/buttons';
import { DimmedModal } from '../ui/DimmedModal';
import { styles } from '../ui/styles';
import { AccountField } from './AccountField';

/** What the player types to show that the deletion is meant. The server checks the same text. */
const DELETION_PHRASE = '注销账号';

interface DeleteAccountDialogProps {
  busy: boolean;
  onConfirm: (phrase: string) => void;
  onClose: () => void;
}

export function DeleteAccountDialog({ busy, onConfirm, onClose }: DeleteAccountDialogProps) {
  // The state goes with the dialog. AccountDeletion mounts it only while asking, so each opening
  // starts with an empty field.
  const [typed, setTyped] = useState('');
  // Spaces around the phrase are forgiven, and the trimmed text is also what onConfirm receives: "
  // 注销账号 " is passed on as "注销账号".
  const phrase = typed.trim();
  // Guards the Enter key and the button alike, so a second request cannot start from here while
  // busy is true. The phrase is the same in both languages; the English "Delete account" does not
  // match it.
  const ready = !busy && phrase === DELETION_PHRASE;
  const title = t('注销账号', 'Delete account');
  return (
    <DimmedModal stays onClose={onClose} style={ownStyles.ground}>
      <View role="dialog" aria-label={title} style={ownStyles.card}>
        <Text role="heading" style={ownStyles.title}>
          {title}
        </Text>
        <Text style={styles.cardCopy}>
          {t(
            '确认后进入 7 天冷静期。冷静期内可随时取消；满 7 天后才会永久删除账号信息、创作的剧本与世界，以及你本人的全部存档与会话。',
            'After confirming, a 7-day cooling-off period begins. You can cancel anytime during those 7 days. Only after that will your account info, created stories/worlds, and all of your own saves and sessions be permanently deleted.',
          )}
        </Text>
        <Text style={styles.cardCopy}>
          {t(
            '其他玩家已经开始的存档不受影响。',
            "Other players' in-progress saves are not affected.",
          )}
        </Text>
        <Text style={styles.fieldLabel}>
          {t('请输入「注销账号」以确认', 'Type "注销账号" to confirm')}
        </Text>
        <AccountField
          placeholder={DELETION_PHRASE}
          value={typed}
          onChangeText={setTyped}
          onEnter={() => ready && onConfirm(phrase)}
          autoComplete="off"
        />
        <PrimaryButton
          label={busy ? t('提交中…', 'Submitting…') : t('确认进入冷静期', 'Start cooling-off')}
          disabled={!ready}
          onPress={() => onConfirm(phrase)}
        />
        <SecondaryButton label={t('关闭', 'Close')} disabled={busy} onPress={onClose} />
      </View>
    </DimmedModal>
  );
}

/**
 * The card fills the width inside the ground's padding on a narrow screen and stops growing at 440
 * on a wide one.
 */
const ownStyles = makeLiveStyles(() => ({
  ground: { padding: spacing.lg },
  card: {
    width: '100%',
    maxWidth: 440,
    gap: 12,
    padding: spacing.lg,
    borderRadius: radii.lg,
    backgroundColor: colors.surfaceSolid,
  },
  title: { color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '800' },
}));
