/*
 * Lays out the page on which a new save is set up, from the protagonist down to the confirm
 * button. The sections share one form and one update function owned by the parent, so an edit goes
 * up as a partial change and comes back as a new form. The page does not create the save itself:
 * onConfirm leaves that to the parent, which reports back through error and starting.
 */
import { ActivityIndicator, Pressable, Text, TextInput, View } from 'react-native';

import { t } from '../locale/text';
import { growingField } from '../platform/growingField';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { CloseButton } from '../ui/CloseButton';
import { styles } from '../ui/styles';
import { AdventurePreferences } from './AdventurePreferences';
import type { FormPartProps, WorldSetup } from './newSaveForm';
import { ProtagonistCard } from './ProtagonistCard';
import { StartingValues } from './StartingValues';

/**
 * Used by both the counter and the field's maxLength, so the limit shown and the limit enforced
 * stay the same.
 */
const NOTE_LIMIT = 1000;

interface NewSaveSetupProps extends Omit<FormPartProps, 'world'> {
  setup: WorldSetup;
  title: string;
  /**
   * An empty string means no error, and the alert is then not drawn.
   */
  error: string;
  /**
   * While true, the confirm button is disabled and shows a spinner, so a second press cannot call
   * onConfirm again.
   */
  starting: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** The last page before a story begins. Everything on it may stay as it is. */
export function NewSaveSetup({
  setup,
  title,
  form,
  update,
  error,
  starting,
  onClose,
  onConfirm,
}: NewSaveSetupProps) {
  // Props shared by the protagonist and starting value sections, which need only the world. The
  // preferences get the whole setup instead, since they read the model lists from it.
  const part = { world: setup.world, form, update };
  return (
    <View style={styles.startWorldSetup}>
      <View style={styles.startWorldSetupHeader}>
        <View style={styles.flex}>
          <Text style={styles.startWorldSetupKicker}>
            {t('创建个人存档', 'Create your personal save')}
          </Text>
          <Text role="heading" style={styles.startWorldSetupTitle}>
            {title}
          </Text>
        </View>
        <CloseButton onPress={onClose} style={styles.startWorldSetupClose} />
      </View>
      <ProtagonistCard {...part} />
      <StartingValues {...part} />
      <PlayerNote note={form.note} onChange={(note) => update({ note })} />
      <AdventurePreferences setup={setup} form={form} update={update} />
      {error !== '' && (
        <Text role="alert" style={styles.startWorldError}>
          {error}
        </Text>
      )}
      <Pressable
        role="button"
        aria-label={t('确认并开始新存档', 'Confirm and start new save')}
        aria-busy={starting}
        aria-disabled={starting}
        disabled={starting}
        onPress={onConfirm}
        style={({ pressed }) => [
          styles.startWorldPrimary,
          pressed && styles.pressed,
          starting && ownStyles.starting,
        ]}
      >
        {starting ? (
          <ActivityIndicator color="#fff" />
        ) : (
          <Text style={styles.startWorldPrimaryText}>
            {t('确认并开始新存档', 'Confirm and start new save')}
          </Text>
        )}
      </Pressable>
    </View>
  );
}

/** What the player wants the writer of the story to know. */
function PlayerNote({ note, onChange }: { note: string; onChange: (note: string) => void }) {
  // The counter shows note.length, which counts UTF-16 units and not visible characters: two
  // letters and one emoji outside the basic plane read as 4/1000.
  const title = t('本局备注（可选）', 'Notes for this run (optional)');
  return (
    <View style={styles.startWorldCard}>
      <View style={styles.startWorldSectionRow}>
        <Text role="heading" style={styles.startWorldSection}>
          {title}
        </Text>
        <Text style={styles.startWorldCounter}>
          {note.length}/{NOTE_LIMIT}
        </Text>
      </View>
      <TextInput
        multiline
        aria-label={title}
        value={note}
        onChangeText={onChange}
        maxLength={NOTE_LIMIT}
        style={[styles.input, styles.startWorldNote, growingField]}
      />
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  starting: { opacity: 0.5 },
}));
