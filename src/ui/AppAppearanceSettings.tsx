/*
 * Lets the player choose the app's light or dark mode and its palette. Both choices are read from
 * and written to the app theme hook, so nothing is kept here and a press takes effect through the
 * provider. Each group is a radiogroup of ChoiceTile, with a small drawing of the result as the
 * tile's child.
 */
import { View } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import { useAppTheme } from '../theme/AppThemeProvider';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { APP_PALETTE_OPTIONS } from '../theme/palettes';
import { colors, radii, spacing } from '../theme/tokens';
import { ChoiceTile } from './ChoiceTile';
import { SettingsBlock } from './SettingsBlock';

/** What each mode looks like, whatever theme is active now. */
const MODE_PREVIEWS = [
  { id: 'light', bg: '#f7f5fa', fg: '#252032', muted: '#9a94b0' },
  { id: 'dark', bg: '#0d0b18', fg: '#eae6f7', muted: '#6f6890' },
] as const;

export function AppAppearanceSettings() {
  const { preference, palette, setPreference, setPalette } = useAppTheme();
  // Built on each render, because t has to run again for a new language to show. The keys must
  // match the ids in MODE_PREVIEWS, which index this object.
  const modeLabels = { light: t('浅色', 'Light'), dark: t('深色', 'Dark') };
  // Palette options carry their own two names, so the language is chosen here instead of through
  // t. Any locale other than 'en' gets the Chinese name.
  const inEnglish = getAppLocale() === 'en';
  return (
    <SettingsBlock
      title={t('外观', 'Appearance')}
      note={t('调整菜单与创作界面的背景', 'Adjust backgrounds for menus and creation screens')}
    >
      <View role="radiogroup" aria-label={t('外观', 'Appearance')} style={styles.row}>
        {MODE_PREVIEWS.map(({ id, bg, fg, muted }) => (
          <ChoiceTile
            key={id}
            label={modeLabels[id]}
            selected={preference === id}
            onPress={() => setPreference(id)}
          >
            <View style={[styles.preview, { backgroundColor: bg }]}>
              <View style={[styles.bar, { width: '62%', backgroundColor: fg }]} />
              <View style={[styles.bar, { width: '86%', backgroundColor: muted }]} />
              <View style={[styles.bar, { width: '48%', backgroundColor: muted }]} />
            </View>
          </ChoiceTile>
        ))}
      </View>
      <SettingsBlock.Heading>{t('色系', 'Palette')}</SettingsBlock.Heading>
      <View role="radiogroup" aria-label={t('色系', 'Palette')} style={styles.grid}>
        {APP_PALETTE_OPTIONS.map((option) => (
          <ChoiceTile
            key={option.id}
            label={inEnglish ? option.labelEn : option.labelZh}
            selected={palette === option.id}
            onPress={() => setPalette(option.id)}
            style={styles.paletteTile}
          >
            <View style={styles.swatch}>
              <View style={[styles.half, { backgroundColor: option.swatch }]} />
              <View style={[styles.half, { backgroundColor: option.darkSwatch }]} />
              <View style={[styles.accent, { backgroundColor: option.accent }]} />
            </View>
          </ChoiceTile>
        ))}
      </View>
    </SettingsBlock>
  );
}

/**
 * Three palette tiles and two gaps fill a row exactly: 3 × 31.6% + 2 × 2.6% = 100%. Change one
 * share and the other must follow, or the third tile wraps. Below a grid width of about 304 the
 * minWidth of 96 takes over and fewer tiles fit. paletteTile also undoes the flex: 1 of
 * ChoiceTile, so a last row that is not full keeps its tile width.
 */
const styles = makeLiveStyles(() => ({
  row: { flexDirection: 'row', gap: 10 },
  preview: {
    width: '100%',
    height: 62,
    justifyContent: 'center',
    gap: 7,
    paddingHorizontal: spacing.md,
    borderRadius: radii.sm,
    borderWidth: 1,
    borderColor: colors.border,
  },
  bar: { height: 5, borderRadius: 3 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, columnGap: '2.6%' },
  paletteTile: { flexGrow: 0, flexBasis: 'auto', width: '31.6%', minWidth: 96 },
  swatch: {
    width: '100%',
    height: 34,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: radii.sm,
    borderWidth: 1,
    borderColor: colors.border,
  },
  half: { flex: 1 },
  accent: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.6)',
  },
}));
