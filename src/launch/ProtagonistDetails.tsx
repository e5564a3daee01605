/*
 * Draws a collapsible part of the new-save form with optional facts about the protagonist, and a
 * button that opens an editor for the whole roster. Nothing typed is kept here: the fields read
 * from `form` and report through `update`, which gets only the keys that changed. Which of them
 * appear depends on the world, asked through `mayEditField`. The one piece of local state is
 * whether the roster editor is open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { CharacterPanelModal } from '../characters/CharacterPanelModal';
import { t } from '../locale/text';
import { recordOf } from '../model/unknown';
import { workAssetsFrom, worldBibleId, worldHasProgressionSystem } from '../model/worldFields';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { styles } from '../ui/styles';
import { Fold } from './Fold';
import { changesFromRoster, rosterToEdit, type FormPartProps } from './newSaveForm';
import { mayEditField, type ProtagonistField } from './openToPlayer';
import { SetupField } from './SetupField';

/**
 * The fold is drawn if the world opens at least one of these to the player. A field drawn below
 * but missing from this list would vanish with the fold in a world that opens nothing else.
 */
const DETAILS: ProtagonistField[] = [
  'goal',
  'personality',
  'starting_items',
  'advanced',
  'portrait',
];

/** For players who want to spend time on their protagonist, and on everybody else. */
export function ProtagonistDetails({ world, form, update }: FormPartProps) {
  // Stands before the early return below, because React needs the same hooks in the same order on
  // each render.
  const [editsRoster, setEditsRoster] = useState(false);
  const mayEdit = (field: ProtagonistField) => mayEditField(world, field);
  // Compared with `true` itself, so a missing flag, or a value such as `1`, leaves the power open.
  // When it holds, the power field is not drawn and the roster editor gets `identity` and
  // `power_level` as locked fields, so that the level cannot be changed by that way round.
  const keepsPower = recordOf(world.player_customization).lock_protagonist_power === true;
  // A world that opens none of them does not even show the title of the fold. With only `portrait`
  // open, the fold holds just the roster button.
  if (!DETAILS.some(mayEdit)) return null;
  return (
    <Fold
      title={t('主角详细设定', 'Protagonist details')}
      open={form.detailsOpen}
      onToggle={(detailsOpen) => update({ detailsOpen })}
    >
      {mayEdit('goal') && (
        <SetupField
          grows
          label={t('核心目标（可选）', 'Core goal (optional)')}
          value={form.goal}
          onChangeText={(goal) => update({ goal })}
        />
      )}
      {mayEdit('personality') && (
        <SetupField
          multiline
          label={t('角色简介（可选）', 'Character profile (optional)')}
          value={form.personality}
          onChangeText={(personality) => update({ personality })}
        />
      )}
      {mayEdit('starting_items') && (
        <SetupField
          multiline
          label={t('初始道具，每行一个', 'Starting items, one per line')}
          value={form.startingItems}
          onChangeText={(startingItems) => update({ startingItems })}
        />
      )}
      {mayEdit('advanced') && (
        <View style={ownStyles.pair}>
          <View style={ownStyles.half}>
            <SetupField
              label={t('年龄', 'Age')}
              value={form.age}
              onChangeText={(age) => update({ age })}
            />
          </View>
          {worldHasProgressionSystem(world) && !keepsPower && (
            <View style={ownStyles.half}>
              <SetupField
                label={t('实力等级', 'Power level')}
                value={form.powerLevel}
                onChangeText={(powerLevel) => update({ powerLevel })}
              />
            </View>
          )}
        </View>
      )}
      {(mayEdit('advanced') || mayEdit('portrait')) && (
        <RosterButton onPress={() => setEditsRoster(true)} />
      )}
      <CharacterPanelModal
        visible={editsRoster}
        entities={rosterToEdit(form)}
        worldId={worldBibleId(world)}
        workPortraitAssets={workAssetsFrom(world.images)}
        lockedFields={keepsPower ? ['identity', 'power_level'] : []}
        onClose={() => setEditsRoster(false)}
        onSave={(roster) => update(changesFromRoster(form, roster))}
      />
    </Fold>
  );
}

/**
 * Only asks for the editor. The edited roster comes back through the modal's `onSave`, where
 * `changesFromRoster` turns it into form changes, so the fields and the roster end up in the same
 * `form`.
 */
function RosterButton({ onPress }: { onPress: () => void }) {
  const label = t('编辑完整角色、配角与立绘', 'Edit full roster and portraits');
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.filterChip,
        styles.filterChipActive,
        ownStyles.rosterButton,
        pressed && styles.pressed,
      ]}
    >
      <Ionicons name="people" size={16} color={colors.primary} />
      <Text style={[styles.filterChipText, styles.filterChipTextActive]}>{label}</Text>
    </Pressable>
  );
}

/**
 * `half` takes an equal share of the row. Without the power field, the age field is the only child
 * and fills the whole width.
 */
const ownStyles = makeLiveStyles(() => ({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  rosterButton: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
}));
