/*
 * Draws the fields for the player's character, leaving out those the world does not open, and
 * sends each edit up through update. Most fields hang on mayEdit alone, but the name also appears
 * when the creator wrote none, and gender needs a further check of the world. Starting choices and
 * the free special ability have separate conditions, the latter showing only while the ability
 * catalog is not enabled for play.
 */
import { useCallback, useMemo } from 'react';
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AbilityPick } from '../model/abilityCatalog';
import { characterFieldMaxLength } from '../model/characterFields';
import { onceEach } from '../model/onceEach';
import { catalogRuntimeEnabled } from '../model/startingChoices';
import { listOf, recordOf, textOf, trimmedText } from '../model/unknown';
import { worldAbilityCatalog, worldEntitiesFromApi } from '../model/worldFields';
import { FilterChip } from '../ui/FilterChip';
import { Segmented } from '../ui/Segmented';
import { styles } from '../ui/styles';
import { AbilityPicker } from '../worlds/AbilityPicker';
import { changesFromPicks, protagonistOf, type FormPartProps } from './newSaveForm';
import {
  genderCategoryOf,
  mayEditField,
  offersStartingChoices,
  openingVariables,
  type ProtagonistField,
} from './openToPlayer';
import { ProtagonistDetails } from './ProtagonistDetails';
import { SetupField } from './SetupField';
import { SetupGroup } from './SetupGroup';

/** Who the player will be, as far as the world's creator leaves it open. */
export function ProtagonistCard({ world, form, update }: FormPartProps) {
  const mayEdit = (field: ProtagonistField) => mayEditField(world, field);
  // Read for the name alone. The name is required, so a world that closes the field but holds no
  // written name, or only blanks, must still show it.
  const written = protagonistOf(worldEntitiesFromApi(world));
  const catalog = worldAbilityCatalog(world);
  // Kept until the world changes, so that typing in another field does not hand the picker a new
  // value on each render.
  const variables = useMemo(() => openingVariables(world), [world]);
  // Picks are not written to the form alone: changesFromPicks works out from the world which form
  // changes go with them. The callback stays the same as long as update and world do.
  const onPicksChange = useCallback(
    (picks: AbilityPick[]) => update(changesFromPicks(world, picks)),
    [update, world],
  );
  // The empty gender value is a choice of its own, Keep, and not a sign that nothing has been
  // selected yet.
  return (
    <View style={styles.startWorldCard}>
      <Text role="heading" style={styles.startWorldSection}>
        {t('主角设定', 'Protagonist')}
      </Text>
      {(mayEdit('name') || trimmedText(written?.name) === '') && (
        <SetupField
          label={t('主角名称（必填）', 'Protagonist name (required)')}
          value={form.name}
          onChangeText={(name) => update({ name })}
          maxLength={characterFieldMaxLength(form.name, 20)}
          autoComplete="off"
        />
      )}
      {mayEdit('gender') && !genderCategoryOf(world) && (
        <SetupGroup label={t('性别', 'Gender')}>
          <Segmented
            value={form.gender}
            options={[
              { value: '', label: t('不改', 'Keep') },
              { value: 'male', label: t('男', 'Male') },
              { value: 'female', label: t('女', 'Female') },
            ]}
            onChange={(gender) => update({ gender })}
          />
        </SetupGroup>
      )}
      {mayEdit('appearance') && (
        <SetupField
          multiline
          label={t('外貌（可选）', 'Appearance (optional)')}
          value={form.appearance}
          onChangeText={(appearance) => update({ appearance })}
        />
      )}
      {offersStartingChoices(world) && (
        <AbilityPicker
          catalog={catalog}
          picks={form.picks}
          onChange={onPicksChange}
          variableSchemaVars={variables}
        />
      )}
      {!catalogRuntimeEnabled(catalog) && mayEdit('special_ability') && (
        <SpecialAbility
          presets={listOf(recordOf(world.player_customization).ability_presets)}
          value={form.specialAbility}
          onChange={(specialAbility) => update({ specialAbility })}
        />
      )}
      <ProtagonistDetails world={world} form={form} update={update} />
    </View>
  );
}

interface SpecialAbilityProps {
  /**
   * Raw values from the world, which may be of any type until textOf has turned them into strings.
   */
  presets: unknown[];
  value: string;
  /**
   * Receives the complete new text from chip and field alike, so pressing a preset replaces
   * whatever was typed.
   */
  onChange: (value: string) => void;
}

function SpecialAbility({ presets, value, onChange }: SpecialAbilityProps) {
  // The text itself serves as the key, so Fly, Fly, Heal gives two chips. It is also the React key
  // below, which has to be unique within the row.
  const offered = onceEach(presets.map(textOf), (preset) => preset);
  // Nothing records that a preset was pressed; a chip is marked only while the field holds exactly
  // its text. After choosing Fly, typing on to Flying unmarks it.
  return (
    <>
      {offered.length > 0 && (
        <View style={styles.startWorldModelRow}>
          {offered.map((preset) => (
            <FilterChip
              key={preset}
              label={preset}
              selected={preset === value}
              onPress={() => onChange(preset)}
            />
          ))}
        </View>
      )}
      <SetupField
        grows
        label={t('特殊能力（可选）', 'Special ability (optional)')}
        value={value}
        onChangeText={onChange}
      />
    </>
  );
}
