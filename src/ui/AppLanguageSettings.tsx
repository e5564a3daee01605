/*
 * Offers the interface language as three radio tiles, reading and writing the preference through
 * the locale hook. The note under the title is made from both the preference and the locale in
 * use.
 */
import { View } from 'react-native';

import { useAppLocale } from '../locale/AppLocaleProvider';
import { localeLabel, localePreferenceLabel } from '../locale/effectiveLocale';
import { t } from '../locale/text';
import { ChoiceTile } from './ChoiceTile';
import { SettingsBlock } from './SettingsBlock';

/**
 * Tiles appear in this order; 'system' gets its own label, as it names no language.
 */
const CHOICES = ['system', 'zh', 'en'] as const;

export function AppLanguageSettings() {
  const { locale, preference, setPreference } = useAppLocale();
  const title = t('界面语言', 'UI language');
  return (
    <SettingsBlock title={title} note={localePreferenceLabel(preference, locale)}>
      <View role="radiogroup" aria-label={title} style={{ flexDirection: 'row', gap: 10 }}>
        {CHOICES.map((id) => (
          <ChoiceTile
            key={id}
            label={id === 'system' ? t('跟随系统', 'Follow system') : localeLabel(id)}
            selected={preference === id}
            onPress={() => setPreference(id)}
          />
        ))}
      </View>
    </SettingsBlock>
  );
}
