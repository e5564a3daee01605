/*
 * Shows the written parts of a profile: a line of short facts, the goal in a box, then longer
 * texts and relations as paragraphs. Whatever is missing becomes an empty string first and is
 * filtered out or skipped before drawing, so no blank lines appear.
 */
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import type { RosterEntity } from '../model/rosterEntity';
import { entityRelations, speciesDisplayLabel } from '../model/rosterRules';
import { trimmedText } from '../model/unknown';
import { styles } from '../ui/styles';

const MOST_RELATIONS = 8;

interface CharacterSummaryProps {
  entity: RosterEntity;
  isProtagonist: boolean;
}

/** What is known of a character, as far as somebody has written it. */
export function CharacterSummary({ entity, isProtagonist }: CharacterSummaryProps) {
  // Tested before the label is added; otherwise a missing age would leave a bare "Age: " that the
  // filter lets through.
  const age = trimmedText(entity.age);
  const facts = [
    speciesDisplayLabel(entity.species),
    trimmedText(entity.gender),
    age && t(`年龄：${age}`, `Age: ${age}`),
  ].filter(Boolean);
  const goal = trimmedText(entity.goal);
  // Only the protagonist's ability is told here; for others the empty string drops out below.
  const ability = isProtagonist ? trimmedText(entity.special_ability) : '';
  const texts = [
    ability && t(`特殊能力：${ability}`, `Special ability: ${ability}`),
    ...[entity.appearance, entity.personality, entity.notes].map(trimmedText),
    ...entityRelations(entity).slice(0, MOST_RELATIONS).map(relationText),
  ].filter(Boolean);
  return (
    <>
      {facts.length > 0 && <Text style={styles.advCharRole}>{facts.join(' · ')}</Text>}
      {goal !== '' && (
        <View style={styles.advCharGoalBox}>
          <Text style={styles.advCharGoalText}>{t(`目标：${goal}`, `Goal: ${goal}`)}</Text>
        </View>
      )}
      {texts.map((text, place) => (
        <Text key={place} style={styles.advCharDesc}>
          {text}
        </Text>
      ))}
    </>
  );
}

/**
 * Target "Wren" with label "rival" gives "Relationship: Wren · rival", and one of them alone
 * stands without the dot. With neither, the result is empty and the caller's filter removes it.
 */
function relationText({ target, label }: { target?: string; label?: string }): string {
  const person = [target, label].map(trimmedText).filter(Boolean).join(' · ');
  return person && t(`关系：${person}`, `Relationship: ${person}`);
}
