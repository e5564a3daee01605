import { memo } from 'react';
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AbilityCatalog, AbilityPick } from '../model/abilityCatalog';
import type { PlayerVariables } from '../model/playerConfig';
import { normalizeAbilityCatalog, pickCategories } from '../model/startingChoices';
import { useAppTheme } from '../theme/AppThemeProvider';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { styles } from '../ui/styles';
import { CategoryBlock } from './CategoryBlock';

interface AbilityPickerProps {
  catalog: AbilityCatalog | undefined;
  picks: AbilityPick[];
  onChange: (picks: AbilityPick[]) => void;
  /** The world's variables, which name what an option changes. */
  variableSchemaVars?: PlayerVariables;
}

/**
 * The choices with which a player begins a save: first the gender, then what the creator asks. There
 * can be hundreds of them, so they are not drawn anew for every letter typed elsewhere in a form.
 */
export const AbilityPicker = memo(function AbilityPicker({
  catalog,
  picks,
  onChange,
  variableSchemaVars,
}: AbilityPickerProps) {
  useAppTheme();
  const categories = pickCategories(catalog);
  const gender = categories.find(({ kind }) => kind === 'gender');
  const others = categories.filter(({ kind }) => kind !== 'gender');
  if (categories.length === 0) return null;

  const block = { picks, onChange, variableSchemaVars };
  const limit = normalizeAbilityCatalog(catalog).max_abilities;
  // The limit counts the gender too; a player who reads "selected" thinks of the choices below.
  const count = picks.filter(({ category }) => category !== gender?.id).length;
  return (
    <View style={ownStyles.picker}>
      {gender && <CategoryBlock {...block} category={gender} heading={t('性别', 'Gender')} />}
      {others.length > 0 && (
        <View>
          <Text role="heading" style={styles.startWorldSection}>
            {t('开局选择', 'Starting choices')}
          </Text>
          <Text style={styles.sectionHint}>
            {t(
              `已选 ${count} 项，世界总上限 ${limit} 项。`,
              `${count} selected; world limit ${limit}.`,
            )}
          </Text>
        </View>
      )}
      {others.map((category) => (
        <CategoryBlock key={category.id} {...block} category={category} />
      ))}
    </View>
  );
});

const ownStyles = makeLiveStyles(() => ({
  picker: { gap: spacing.lg },
}));
