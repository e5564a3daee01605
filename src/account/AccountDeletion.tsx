/*
 * Shows one of two faces, chosen by the user's deletion_scheduled_at: a link that opens the
 * confirmation dialog, or, once a date is set, a notice with that date and a button to cancel.
 * Both server calls go through the same useUserAction and then pass the new date, or null, to
 * editUser. The face therefore follows the user prop; only whether the dialog is open is kept
 * here.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { cancelScheduledAccountDeletion, deleteAccount } from '../api/accountCalls';
import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { SecondaryButton } from '../ui/buttons';
import { showAlert } from '../ui/showAlert';
import { styles } from '../ui/styles';
import { TextLink } from '../ui/TextLink';
import { useUserAction } from '../ui/useUserAction';
import { DeleteAccountDialog } from './DeleteAccountDialog';
import { useUserEdit, type UserEditEvents } from './useUserEdit';

/** Plans the account's deletion, or takes it back while there is time. */
export function AccountDeletion(props: UserEditEvents & { user: AccountUser }) {
  const { deletion_scheduled_at: planned } = props.user;
  const editUser = useUserEdit(props);
  const [asking, setAsking] = useState(false);
  const { busy, run } = useUserAction();

  const confirmDeleteAccount = (phrase: string) =>
    run(
      [t('注销失败', 'Deletion failed'), t('无法注销账号。', 'Could not delete account.')],
      async () => {
        // If this call rejects, nothing below it runs: the dialog stays open with the phrase still
        // typed, and the user is not edited.
        const { deletion_scheduled_at } = await deleteAccount(phrase);
        // The planned branch below leaves the dialog out but keeps this component's state. If
        // asking stayed true, the dialog would open by itself as soon as the deletion was
        // cancelled.
        setAsking(false);
        editUser({ deletion_scheduled_at: deletion_scheduled_at || planned });
        void showAlert(
          t('已进入冷静期', 'Cooling-off started'),
          t(
            '7 天内可随时取消注销；期满后账号才会被永久删除。',
            'You can cancel anytime within 7 days. The account is permanently deleted only after that.',
          ),
        );
      },
    );

  const cancelPendingDeletion = () =>
    run(
      [t('取消失败', 'Cancel failed'), t('无法取消注销。', 'Could not cancel account deletion.')],
      async () => {
        await cancelScheduledAccountDeletion();
        editUser({ deletion_scheduled_at: null });
        void showAlert(
          t('已取消注销', 'Deletion canceled'),
          t('账号将继续保留。', 'Your account will remain active.'),
        );
      },
    );

  if (planned) {
    // Called without arguments, toLocaleString follows the runtime's default locale and time zone,
    // not the language that t picks.
    const date = new Date(planned).toLocaleString();
    return (
      <View style={ownStyles.planned}>
        <Text style={ownStyles.warning}>
          {t('账号注销冷静期中', 'Account deletion cooling off')}
        </Text>
        <Text style={styles.cardCopy}>
          {t(
            `将于 ${date} 永久删除。此前可随时取消。`,
            `Permanent deletion on ${date}. Cancel anytime before then.`,
          )}
        </Text>
        <SecondaryButton label={t('取消注销', 'Cancel deletion')} onPress={cancelPendingDeletion} />
      </View>
    );
  }
  return (
    <>
      <TextLink
        danger
        label={t('注销账号', 'Delete account')}
        onPress={() => setAsking(true)}
        style={{ alignSelf: 'center', minHeight: 44 }}
      />
      {asking && (
        <DeleteAccountDialog
          busy={busy}
          onConfirm={confirmDeleteAccount}
          onClose={() => setAsking(false)}
        />
      )}
    </>
  );
}

const ownStyles = makeLiveStyles(() => ({
  planned: { gap: 10 },
  warning: { color: colors.danger, fontSize: 15, lineHeight: 22, fontWeight: '800' },
}));
