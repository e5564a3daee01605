/*
 * Shows the nickname with an edit link, or an input with save and cancel in its place. The draft
 * decides which: null shows the name, while a string, even an empty one, means editing. Editing
 * starts from the real nickname and not from shownName, so the text for a missing name never lands
 * in the input.
 */
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';

import { authUpdateNickname } from '../api/accountCalls';
import { t } from '../locale/text';
import { colors } from '../theme/tokens';
import { showAlert } from '../ui/showAlert';
import { styles } from '../ui/styles';
import { TextLink } from '../ui/TextLink';
import { useUserAction } from '../ui/useUserAction';

interface NicknameRowProps {
  nickname: string;
  /** The nickname, or what stands for a missing one. */
  shownName: string;
  /** Brings the account's new record. */
  onSaved: () => Promise<void>;
}

export function NicknameRow({ nickname, shownName, onSaved }: NicknameRowProps) {
  const [draft, setDraft] = useState<string | null>(null);
  const { busy, run } = useUserAction();

  async function saveNickname() {
    // Only the ends are trimmed. A draft of spaces becomes '' and is refused below, and the input
    // stays open because the draft is not touched.
    const name = draft?.trim() ?? '';
    if (name === '') {
      void showAlert(t('昵称不能为空', 'Nickname required'));
      return;
    }
    const failure = t('无法修改昵称。', 'Could not update nickname.');
    await run([t('修改失败', 'Update failed'), failure], async () => {
      // If this or the reload rejects, the draft is not cleared, and the player can try again with
      // the same text.
      await authUpdateNickname(name);
      // The old name must not flash up before the new record is here.
      await onSaved();
      // Here draft is the text from when saving began, and current is the newest. If "Mira" was
      // saved and the player has typed on to "Miranda", they differ and the input stays open with
      // the new text.
      setDraft((current) => (current === draft ? null : current));
    });
  }

  if (draft === null) {
    return (
      <View style={styles.profileNameRow}>
        <Text role="heading" numberOfLines={1} style={styles.profileName}>
          {shownName}
        </Text>
        <TextLink label={t('修改', 'Edit')} onPress={() => setDraft(nickname)} />
      </View>
    );
  }
  return (
    <View style={styles.profileNameRow}>
      <TextInput
        aria-label={t('昵称', 'Nickname')}
        placeholder={t('昵称', 'Nickname')}
        placeholderTextColor={colors.muted}
        value={draft}
        onChangeText={setDraft}
        onSubmitEditing={saveNickname}
        blurOnSubmit={false}
        autoFocus
        autoComplete="off"
        returnKeyType="done"
        style={[styles.input, styles.profileNicknameInput]}
      />
      <TextLink
        label={busy ? t('保存中…', 'Saving…') : t('保存', 'Save')}
        disabled={busy}
        onPress={saveNickname}
      />
      <TextLink label={t('取消', 'Cancel')} onPress={() => setDraft(null)} />
    </View>
  );
}
