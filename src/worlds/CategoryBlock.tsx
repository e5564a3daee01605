import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import type { AbilityCategory, AbilityOption, AbilityPick } from '../model/abilityCatalog';
import { addCustomAbilityPick, pickRangeLabel, toggleAbilityPick } from '../model/abilityPicks';
import { formatVarDeltaChip, openingVariableLabel } from '../model/openingVariables';
import type { PlayerVariables } from '../model/playerConfig';
import { firstText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { FilterChip } from '../ui/FilterChip';
import { styles } from '../ui/styles';

interface CategoryBlockProps {
  category: AbilityCategory;
  picks: AbilityPick[];
  onChange: (picks: AbilityPick[]) => void;
  variableSchemaVars?: PlayerVariables;
  /** In place of the category's own name. */
  heading?: string;
}

/** One question of the starting choices, with its answers. */
export function CategoryBlock({
  category,
  picks,
  onChange,
  variableSchemaVars,
  heading,
}: CategoryBlockProps) {
  const [openOption, setOpenOption] = useState<string>();
  const { id, options, selection } = category;
  const { min, max } = selection;
  const own = picks.filter((pick) => pick.category === id);
  const range = pickRangeLabel(min, max);
  const opened = options.find((option) => option.id === openOption);
  return (
    <View style={ownStyles.block}>
      <View style={ownStyles.header}>
        <Text role="heading" style={ownStyles.heading}>
          {heading ?? t(category.label, firstText(category.labelEn, category.label))}
        </Text>
        <Text style={ownStyles.range}>
          {t(range.zh, range.en)} · {own.length}/{max}
        </Text>
      </View>
      {category.description !== undefined && (
        <Text style={styles.sectionHint}>{category.description}</Text>
      )}
      <View style={styles.startWorldModelRow}>
        {options.map((option) => (
          <View key={option.id} style={ownStyles.option}>
            <FilterChip
              label={optionDisplayName(category, option)}
              selected={own.some((pick) => pick.option_id === option.id)}
              onPress={() => onChange(toggleAbilityPick(picks, id, option.id, max, min))}
            />
            {hasDetails(option) && (
              <DetailsButton
                name={optionDisplayName(category, option)}
                open={option === opened}
                onPress={() => setOpenOption(option === opened ? undefined : option.id)}
              />
            )}
          </View>
        ))}
        {own
          .filter((pick) => !pick.option_id)
          .map((pick, index) => (
            <FilterChip
              key={index}
              selected
              label={`× ${pick.name}`}
              onPress={() => onChange(picks.filter((other) => other !== pick))}
            />
          ))}
      </View>
      {opened && <OptionDetails option={opened} vars={variableSchemaVars} />}
      {category.allow_custom && (
        <CustomEntry
          category={category}
          onAdd={(name) => {
            const next = addCustomAbilityPick(picks, id, name, max);
            if (next !== picks) onChange(next);
            return next !== picks;
          }}
        />
      )}
    </View>
  );
}

/** Every world has the same gender question, with names in the creator's language. */
function optionDisplayName({ kind }: AbilityCategory, { name, profile_value }: AbilityOption) {
  const genders: Record<string, string> = {
    male: t('男性', 'Male'),
    female: t('女性', 'Female'),
    intersex: t('双性', 'Intersex'),
    nonbinary: t('非二元', 'Non-binary'),
    agender: t('无性别', 'Agender'),
  };
  return (kind === 'gender' && genders[profile_value?.toLowerCase() ?? '']) || name;
}

const addedAmounts = ({ player_vars_delta }: AbilityOption) =>
  Object.entries(player_vars_delta ?? {}).filter(([, amount]) => amount !== 0);

const hasDetails = (option: AbilityOption): boolean =>
  option.description !== '' ||
  addedAmounts(option).length > 0 ||
  option.player_vars_set !== undefined;

function DetailsButton(props: { name: string; open: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={t(`查看${props.name}详情`, `View details for ${props.name}`)}
      aria-expanded={props.open}
      hitSlop={{ top: 8, right: 4, bottom: 8 }}
      onPress={props.onPress}
      style={ownStyles.details}
    >
      <Ionicons
        name="information-circle-outline"
        size={18}
        color={props.open ? colors.primary : colors.muted}
      />
    </Pressable>
  );
}

/** What an option is, and what it does to the values at the start. */
function OptionDetails({ option, vars }: { option: AbilityOption; vars?: PlayerVariables }) {
  const inEnglish = getAppLocale() === 'en';
  return (
    <View style={ownStyles.detailsBox}>
      {option.description !== '' && <Text style={styles.sectionHint}>{option.description}</Text>}
      <View style={ownStyles.effects}>
        {addedAmounts(option).map(([id, amount]) => (
          <Text key={id} style={[ownStyles.effect, amount < 0 && ownStyles.loss]}>
            {formatVarDeltaChip(id, amount, vars?.[id], inEnglish)}
          </Text>
        ))}
        {Object.entries(option.player_vars_set ?? {}).map(([id, value]) => (
          <Text key={id} style={ownStyles.effect}>
            {openingVariableLabel(id, vars?.[id], inEnglish)} = {value}
          </Text>
        ))}
      </View>
    </View>
  );
}

interface CustomEntryProps {
  category: AbilityCategory;
  /** Whether the entry was taken: a full category takes no more. */
  onAdd: (name: string) => boolean;
}

/** An answer in the player's own words. */
function CustomEntry({ category, onAdd }: CustomEntryProps) {
  const [draft, setDraft] = useState('');
  const isGender = category.kind === 'gender';
  const placeholder =
    category.custom_placeholder ??
    (isGender
      ? t('填写性别或希望使用的称谓', 'Enter a gender or preferred form of address')
      : t('自填能力名称', 'Custom ability name'));
  const isBlank = draft.trim() === '';
  const add = () => {
    if (!isBlank && onAdd(draft)) setDraft('');
  };
  return (
    <View style={ownStyles.custom}>
      <TextInput
        aria-label={placeholder}
        value={draft}
        onChangeText={setDraft}
        onSubmitEditing={add}
        maxLength={isGender ? 30 : 40}
        placeholder={placeholder}
        placeholderTextColor={colors.muted}
        returnKeyType="done"
        style={[styles.input, ownStyles.customInput]}
      />
      <Pressable
        role="button"
        aria-disabled={isBlank}
        disabled={isBlank}
        onPress={add}
        style={[ownStyles.add, isBlank && styles.disabledButton]}
      >
        <Text style={ownStyles.addText}>{t('添加', 'Add')}</Text>
      </Pressable>
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  block: { gap: 10 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: spacing.sm,
  },
  heading: { color: colors.textSoft, fontSize: 13, lineHeight: 19, fontWeight: '700' },
  range: { color: colors.muted, fontSize: 12, lineHeight: 18 },
  option: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  details: { width: 28, height: 36, alignItems: 'center', justifyContent: 'center' },
  detailsBox: {
    gap: spacing.sm,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.surfaceSoft,
  },
  effects: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  effect: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: colors.surfaceHighlight,
    color: colors.primary,
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '700',
  },
  loss: { backgroundColor: 'rgba(248,113,113,0.14)', color: '#f87171' },
  custom: { flexDirection: 'row', gap: spacing.sm },
  customInput: { flex: 1, minWidth: 0, minHeight: 44, paddingVertical: 8, fontSize: 14 },
  add: {
    minWidth: 60,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.borderStrong,
    borderRadius: 12,
    backgroundColor: colors.surfaceHighlight,
  },
  addText: { color: colors.primary, fontSize: 14, lineHeight: 20, fontWeight: '700' },
}));
