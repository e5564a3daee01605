/*
 * Draws one category of the starting choices: a heading with a counter, a chip for each option,
 * and a text field where own entries are allowed. The picks are not kept here. A press works out a
 * new list from `picks` and hands it to `onChange`, and the chips change once the parent passes
 * that list back. The block's only state is which option has its details open.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AbilityCategory, AbilityOption, AbilityPick } from '../model/abilityCatalog';
import { addCustomAbilityPick, pickRangeLabel, toggleAbilityPick } from '../model/abilityPicks';
import type { PlayerVariables } from '../model/playerConfig';
import { firstText, looseText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { FilterChip } from '../ui/FilterChip';
import { styles } from '../ui/styles';
import { CustomEntry } from './CustomEntry';
import { DetailsButton, hasDetails, OptionDetails } from './OptionDetails';

interface CategoryBlockProps {
  category: AbilityCategory;
  /**
   * The picks of all categories, not only of this one. Each list given to `onChange` is built from
   * this whole list, so the answers to other questions are not lost.
   */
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
  // One id for the whole block, so opening the details of one option closes those of another.
  const [openOption, setOpenOption] = useState<string>();
  const { id, options, selection } = category;
  const { min, max } = selection;
  // Feeds the counter and the selected chips. If two of five picks belong here and `max` is 3, the
  // header ends in 2/3.
  const own = picks.filter((pick) => pick.category === id);
  const range = pickRangeLabel(min, max);
  // Looked up afresh at each draw, so an id that is no longer among the options simply opens
  // nothing. The result is an element of `options` itself, which is why the buttons below can
  // compare with `===`.
  const opened = options.find((option) => option.id === openOption);
  // A pick without an `option_id` is the player's own entry and gets a chip after the options.
  // Pressing it removes that very object, not its name, so of two entries with equal names only
  // the pressed one goes.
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
            // Getting the same array back means that nothing was added. The parent is then not
            // called, and `CustomEntry` receives false and keeps the draft in its field.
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
  // Built at each call, because `t` picks the words when it is called; a map made once at module
  // level would keep the language of that moment.
  const genders = new Map([
    ['male', t('男性', 'Male')],
    ['female', t('女性', 'Female')],
    ['intersex', t('双性', 'Intersex')],
    ['nonbinary', t('非二元', 'Non-binary')],
    ['agender', t('无性别', 'Agender')],
  ]);
  // Another kind of category, or a gender value that is not in the map, falls through to the
  // option's own name.
  return (kind === 'gender' && genders.get(looseText(profile_value))) || name;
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
}));
