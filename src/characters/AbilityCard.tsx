/*
 * Shows the player's abilities as one card with a block for each category.
 * `groupAbilitiesByCategory` joins the held abilities with the catalog; the card picks the
 * language of the headings and marks the entries whose status is 'locked'. It keeps no state, so
 * it simply follows its props.
 */
import { Text, View } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import type { AbilityCatalog } from '../model/abilityCatalog';
import { groupAbilitiesByCategory } from '../model/heldAbilities';
import type { PlayerAbility } from '../model/playState';
import { firstText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { styles } from '../ui/styles';

interface AbilityCardProps {
  abilities: PlayerAbility[] | undefined;
  catalog: AbilityCatalog | undefined;
}

/** What the player can do, by category; nothing while there is nothing to tell. */
export function AbilityCard({ abilities, catalog }: AbilityCardProps) {
  const groups = groupAbilitiesByCategory(abilities, catalog);
  // Without this return the heading would stand above an empty card.
  if (groups.length === 0) return null;
  // Only the group headings depend on this: English tries `labelEn` first and passes `label` as
  // the second choice, while any other locale takes `label` as it is. Names and descriptions are
  // shown as they come.
  const inEnglish = getAppLocale() === 'en';
  return (
    <View style={styles.advCharCard}>
      <Text role="heading" style={styles.advCharName}>
        {t('能力', 'Abilities')}
      </Text>
      {groups.map(({ categoryId, label, labelEn, items }) => (
        <View key={categoryId} style={ownStyles.group}>
          <Text style={styles.advCharTierText}>
            {inEnglish ? firstText(labelEn, label) : label}
          </Text>
          {items.map(({ id, name, description, status }) => (
            <View key={id ?? name}>
              <Text style={[styles.advCharDesc, ownStyles.name]}>
                {name}
                {status === 'locked' && (
                  <Text style={styles.advCharRole}> {t('未解锁', 'Locked')}</Text>
                )}
              </Text>
              {description && <Text style={styles.advCharRole}>{description}</Text>}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  group: { gap: spacing.xs },
  name: { fontWeight: '700' },
}));
