import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '../locale/text';
import type { ReadingTheme } from '../model/readingThemes';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { radii, spacing } from '../theme/tokens';
import { inkOnAccent } from './accentInk';
import { ThemedButton } from './ThemedButton';
import { ThemedDialog } from './ThemedDialog';
import { buildTimeSkipAction, type TimeSkipUnit } from './timeSkipAction';

interface TimeSkipSheetProps {
  theme: ReadingTheme;
  onClose: () => void;
  /** Takes the skip as an action of the player. */
  onSkip: (action: string) => void;
}

const UNITS: { id: TimeSkipUnit; label: () => string }[] = [
  { id: 'day', label: () => t('天', 'days') },
  { id: 'month', label: () => t('月', 'months') },
  { id: 'year', label: () => t('年', 'years') },
];

/** The number pad would otherwise meet the sheet on its way in. */
const FOCUS_AFTER_MS = 280;

/** Lets the story's clock run on instead of choosing an action. Mounted while it is open. */
export function TimeSkipSheet({ theme, onClose, onSkip }: TimeSkipSheetProps) {
  const [amount, setAmount] = useState('1');
  const [unit, setUnit] = useState<TimeSkipUnit>('day');
  const field = useRef<TextInput>(null);
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    Keyboard.dismiss();
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  function close() {
    Keyboard.dismiss();
    onClose();
  }

  function submit() {
    const action = buildTimeSkipAction(Number(amount), unit);
    if (action === undefined) return;
    close();
    onSkip(action);
  }

  const title = t('跳时间', 'Skip time');
  const label = [styles.label, { color: theme.textMuted }];
  const box = { borderColor: theme.choiceBorder, backgroundColor: theme.choiceBg };
  return (
    <ThemedDialog
      title={title}
      theme={theme}
      onClose={close}
      groundStyle={styles.ground}
      style={[styles.sheet, { marginBottom: 12 + bottom }]}
    >
      <Text role="heading" style={[styles.title, { color: theme.chromeText }]}>
        {title}
      </Text>
      <Text style={label}>{t('时长', 'Duration')}</Text>
      <TextInput
        ref={field}
        aria-label={t('数量', 'Amount')}
        value={amount}
        onChangeText={setAmount}
        inputMode="numeric"
        maxLength={5}
        selectTextOnFocus
        returnKeyType="go"
        onSubmitEditing={submit}
        style={[styles.field, box, { color: theme.chromeText, outlineColor: theme.accent }]}
      />
      <Text style={label}>{t('单位', 'Unit')}</Text>
      <View role="radiogroup" style={styles.row}>
        {UNITS.map(({ id, label: unitLabel }) => {
          const isChosen = id === unit;
          return (
            <Pressable
              key={id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => setUnit(id)}
              style={[
                styles.unit,
                box,
                isChosen && { borderColor: theme.accent, backgroundColor: theme.accent },
              ]}
            >
              <Text
                style={[
                  styles.unitText,
                  { color: isChosen ? inkOnAccent(theme) : theme.chromeText },
                ]}
              >
                {unitLabel()}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <View style={[styles.row, styles.buttons]}>
        <ThemedButton
          label={t('取消', 'Cancel')}
          theme={theme}
          onPress={close}
          style={styles.button}
        />
        <ThemedButton
          label={t('跳转', 'Go')}
          theme={theme}
          filled
          onPress={submit}
          style={styles.button}
        />
      </View>
    </ThemedDialog>
  );
}

const styles = makeLiveStyles(() => ({
  ground: {
    justifyContent: 'flex-end',
    padding: 0,
    paddingHorizontal: 12,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  sheet: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: spacing.sm,
    padding: spacing.lg,
    borderRadius: radii.xl,
  },
  title: { marginBottom: spacing.xs, fontSize: 18, lineHeight: 25, fontWeight: '800' },
  label: { fontSize: 13, lineHeight: 18, fontWeight: '600' },
  field: {
    minHeight: 48,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderRadius: radii.md,
    fontSize: 17,
    fontWeight: '700',
  },
  row: { flexDirection: 'row', gap: spacing.sm },
  unit: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radii.md,
  },
  unitText: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  buttons: { marginTop: spacing.md, gap: 12 },
  button: { flex: 1 },
}));
