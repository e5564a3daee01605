/*
 * Lets the player edit a cast in a dialog and hands the result over when Save is pressed.
 * `CharacterPanelModal` decides when the editor starts afresh; `CastEditor` keeps the working copy
 * in `useCast`, and the form, the uploads and the library all change it by the key of a member.
 * `useOpenForm` tells which card is being edited. Closing the panel by its header or the system's
 * back action calls `onClose` alone and saves nothing.
 */
import { useState } from 'react';
import { FlatList, KeyboardAvoidingView, Modal, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AbilityCatalog } from '../model/abilityCatalog';
import type { EditedProfileFields } from '../model/characterFields';
import { NO_PORTRAIT_PATCH } from '../model/portraitPatch';
import { resolveEntityPortraitSource } from '../model/portraitSource';
import type { PlayerAbility } from '../model/playState';
import type { RosterEntity } from '../model/rosterEntity';
import { isRosterCharacter } from '../model/rosterRules';
import type { WorkAsset } from '../model/world';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { cancelButton } from '../ui/alertButtons';
import { PrimaryButton, SecondaryButton } from '../ui/buttons';
import { PanelHeader } from '../ui/PanelHeader';
import { SafeModalShell } from '../ui/SafeModalShell';
import { showAlert } from '../ui/showAlert';
import { styles } from '../ui/styles';
import { useOpenings } from '../ui/useOpenings';
import { usePageAction } from '../ui/usePageAction';
import { AbilityCard } from './AbilityCard';
import { CharacterCard, shownName } from './CharacterCard';
import { CharacterForm } from './CharacterForm';
import { pickPortrait } from './pickPortrait';
import { PortraitActions } from './PortraitActions';
import { PortraitLibraryPickerModal } from './PortraitLibraryPickerModal';
import { useCast, type CastMember } from './useCast';
import { useOpenForm } from './useOpenForm';

interface CastEditorProps {
  /** The panel edits a copy of its own, which it takes when it opens. */
  entities: RosterEntity[] | undefined;
  /** The world whose portraits players may use: its `bible_id`, else its id. */
  worldId?: string;
  /** The pictures of the world or save; some are portraits that players unlock. */
  workPortraitAssets?: WorkAsset[];
  /** What the player can do, in play. */
  abilities?: PlayerAbility[];
  abilityCatalog?: AbilityCatalog;
  /** Fields of the protagonist that the player may not change. */
  lockedFields?: readonly string[];
  /**
   * Falls back on the primary colour of the theme and is passed on to the form.
   */
  accent?: string;
  onClose: () => void;
  /** The panel closes when this has succeeded; when it fails, the panel says so and stays open. */
  onSave: (entities: RosterEntity[], edited: EditedProfileFields) => void | Promise<void>;
}

export interface CharacterPanelModalProps extends CastEditorProps {
  visible: boolean;
  /** The open save, if there is one already. */
  sessionId?: string;
}

/** The cast of a story: profiles and portraits, to be looked at and edited. */
export function CharacterPanelModal({ visible, sessionId, ...editor }: CharacterPanelModalProps) {
  // Goes into the key of `CastEditor` together with the world and the save. When one of the three
  // changes, React drops the old editor with its unsaved edits and mounts a new one; new
  // `entities` alone do not change the key.
  const openings = useOpenings(visible);
  const { worldId, onClose } = editor;
  return (
    <Modal visible={visible} animationType="slide" onRequestClose={onClose}>
      <SafeModalShell>
        <CastEditor key={`${openings} ${worldId} ${sessionId}`} {...editor} />
      </SafeModalShell>
    </Modal>
  );
}

function CastEditor({
  entities,
  worldId,
  workPortraitAssets = [],
  abilities,
  abilityCatalog,
  lockedFields = [],
  accent = colors.primary,
  onClose,
  onSave,
}: CastEditorProps) {
  // Holds the whole list, places included. `shown` merely leaves out what gets no card, so
  // `cast.result()` still returns it. The sort works on the filtered copy: for an old member and a
  // new one it yields 1, which puts the new one first, and equals keep their order.
  const cast = useCast(entities);
  // Whoever was just added stands on top, where the player is looking.
  const shown = cast.members
    .filter(({ entity }) => isRosterCharacter(entity))
    .sort((one, other) => Number(other.isNew) - Number(one.isNew));
  // `formOf` is the key of the card whose form is open. Being a single value, it allows one open
  // form at a time.
  const { formOf, openForm, closeForm, listProps } = useOpenForm(shown);
  // Stays set when the library closes, since only `libraryOpen` changes then; the picker still has
  // its character while it slides away. A choice is written by this member's key, not to the
  // entity held here.
  const [libraryFor, setLibraryFor] = useState<CastMember>();
  const [libraryOpen, setLibraryOpen] = useState(false);
  // Not reset when an upload ends, so it means something only together with `upload.busy`.
  const [uploadFor, setUploadFor] = useState('');
  const upload = usePageAction();
  // Separate from `upload`, so that a running upload neither disables Save nor changes its label,
  // and a save does not block the portrait buttons.
  const saving = usePageAction();

  const save = () =>
    saving.run(
      [t('保存失败', 'Save failed'), t('无法保存角色。', 'Could not save characters.')],
      async (isOpen) => {
        // `await` takes a plain return as well as a promise, and if either fails, the line that
        // closes the panel is skipped. The result is a pair: the full list, and the edited fields
        // by entity, such as `{ wren: ['goal'], harbour: [] }`.
        await onSave(...cast.result());
        // The player can close the panel while the save is running; the check keeps a late success
        // from calling `onClose` again.
        if (isOpen()) onClose();
      },
    );

  const uploadPortrait = (key: string) =>
    upload.run(
      [t('上传失败', 'Upload failed'), t('无法上传立绘。', 'Could not upload portrait.')],
      async () => {
        // Picks the one card that reads "Uploading…". The upload buttons of all cards are disabled
        // meanwhile, because they look at `upload.busy` alone.
        setUploadFor(key);
        const portrait = await pickPortrait();
        // Without a picked portrait the character keeps the one it has.
        if (portrait) cast.change(key, portrait);
      },
    );

  const confirmDelete = async (member: CastMember) => {
    const choice = await showAlert(t('删除角色？', 'Delete character?'), shownName(member), [
      cancelButton(),
      { id: 'delete', label: t('删除', 'Delete'), style: 'destructive' },
    ]);
    // Any other answer, a dismissed dialog included, leaves the character in the cast.
    if (choice !== 'delete') return;
    cast.remove(member.key);
    // The form may belong to the member that has just gone. The call names no key, so a form open
    // on another card closes too.
    closeForm();
  };

  const openLibrary = (member: CastMember) => {
    setLibraryFor(member);
    setLibraryOpen(true);
  };

  const card = (member: CastMember) => {
    const { key, entity } = member;
    // Resolved from the working copy, so a new choice shows before it is saved. An empty string
    // means no portrait, and then the button to clear it is not offered either.
    const portrait = resolveEntityPortraitSource(entity, workPortraitAssets);
    // One source is enough: a world to look up, or pictures that came with the work. With neither,
    // `onChoose` is undefined and the button disappears.
    const hasLibrary = Boolean(worldId) || workPortraitAssets.length > 0;
    return (
      <CharacterCard
        member={member}
        portrait={portrait}
        portraitActions={
          <PortraitActions
            inRow={formOf === key}
            uploading={upload.busy && uploadFor === key}
            busy={upload.busy}
            hasPortrait={portrait !== ''}
            onUpload={() => void uploadPortrait(key)}
            onChoose={hasLibrary ? () => openLibrary(member) : undefined}
            onClear={() => cast.change(key, NO_PORTRAIT_PATCH)}
          />
        }
        form={
          formOf === key && (
            <CharacterForm
              member={member}
              lockedFields={lockedFields}
              accent={accent}
              onChange={(fields) => cast.change(key, fields)}
            />
          )
        }
        onToggleForm={() => (formOf === key ? closeForm() : openForm(key))}
        onDelete={() => void confirmDelete(member)}
      />
    );
  };

  return (
    // Current Android no longer makes room for the keyboard by itself.
    <KeyboardAvoidingView behavior="padding" style={styles.flex}>
      <PanelHeader title={t('角色设定', 'Character settings')} onClose={onClose} />
      <FlatList
        {...listProps}
        data={shown}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => card(item)}
        ListHeaderComponent={
          <>
            <SecondaryButton
              label={t('＋ 添加角色', '+ Add character')}
              onPress={() => openForm(cast.add())}
            />
            <AbilityCard abilities={abilities} catalog={abilityCatalog} />
          </>
        }
        ListHeaderComponentStyle={ownStyles.header}
        ListEmptyComponent={
          <Text style={styles.mutedText}>{t('暂无角色信息。', 'No characters yet.')}</Text>
        }
        contentContainerStyle={styles.advCharPanelScroll}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={6}
        maxToRenderPerBatch={6}
        windowSize={7}
        removeClippedSubviews={false}
      />
      <View style={styles.advCharPanelFooter}>
        <PrimaryButton
          label={saving.busy ? t('保存中…', 'Saving…') : t('保存', 'Save')}
          disabled={saving.busy}
          onPress={() => void save()}
        />
      </View>
      <PortraitLibraryPickerModal
        visible={libraryOpen}
        worldId={worldId}
        entity={libraryFor?.entity}
        workAssets={workPortraitAssets}
        onClose={() => setLibraryOpen(false)}
        onSelect={(portrait) => libraryFor && cast.change(libraryFor.key, portrait)}
      />
    </KeyboardAvoidingView>
  );
}

const ownStyles = makeLiveStyles(() => ({
  header: { gap: spacing.md },
}));
