/*
 * Shows one chapter of a novel as a scrolling page with a fixed button below it for writing the
 * next. `useNovel` supplies the chapter, the running task and the Echo balance, while
 * `useStoryExport` supplies the export and its progress. The reading preferences belong to the
 * caller: the size buttons report a change upwards, and the new size comes back as a prop that
 * restyles the prose. A running task blocks refreshing and writing, whereas exporting is blocked
 * by its own progress alone.
 */
import { useLayoutEffect, useMemo, useRef } from 'react';
import { ActivityIndicator, Pressable, ScrollView, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { formatEchoAmount } from '../model/echoCosts';
import type { ReaderTarget } from '../model/readerTarget';
import {
  READING_FONT_SIZE_OPTIONS,
  resolveReadingProseTypography,
  type ReadingDisplay,
} from '../model/readingDisplay';
import { useAppTheme } from '../theme/AppThemeProvider';
import { PrimaryButton } from '../ui/buttons';
import { PositionedImage } from '../ui/CoverImage';
import { ExportProgressModal } from '../ui/ExportProgressModal';
import { styles } from '../ui/styles';
import { useCoverUrl } from '../ui/useCoverUrl';
import { StoryProse } from './StoryProse';
import { useNovel } from './useNovel';
import { useStoryExport } from './useStoryExport';

interface NovelPageProps {
  target: ReaderTarget;
  user: AccountUser;
  readingPrefs: ReadingDisplay;
  /**
   * Receives just the fields that change, here `font_size`; the caller has to merge them into the
   * rest.
   */
  onReadingPrefsChange: (change: Partial<ReadingDisplay>) => void;
}

/** A novel at one of its chapters. */
export function NovelPage({ target, user, readingPrefs, onReadingPrefsChange }: NovelPageProps) {
  // `view` is undefined until there is a chapter to show, so the page below must render without
  // it. `task` is undefined while nothing runs, and its value `writing` picks the label of the
  // main button.
  const { view, task, echo, reload, writeNextChapter } = useNovel(target, user);
  const { exportProgress, exportStory, cancelExport } = useStoryExport(target);
  const { colors } = useAppTheme();
  // Without a picture the reference is an empty string, and the hero image is left out whenever
  // the resulting `uri` is empty.
  const cover = useCoverUrl(view?.imageUrl ?? '', { placeholder: false });
  // `||` rather than `??`, so that an empty title falls through as well: first the loaded title,
  // then the one the target came with, then the general word. The export is given this same title.
  const title = view?.title || target.title || t('故事', 'Story');
  const proseStyle = useMemo(
    () => ({
      ...styles.readerText,
      ...resolveReadingProseTypography(readingPrefs),
      color: colors.reading,
    }),
    [readingPrefs, colors],
  );

  // Whoever asks for the next chapter stands at the end of the last one.
  const scroll = useRef<ScrollView>(null);
  // Runs before the new text is painted, so the reader does not see the new chapter at the old
  // scroll position. It depends on the text itself: a refresh that brings back an identical body
  // leaves the reader where they are.
  useLayoutEffect(() => scroll.current?.scrollTo({ y: 0, animated: false }), [view?.body]);

  // Stepping through the sizes relies on the options being listed from small to large.
  const sizes = READING_FONT_SIZE_OPTIONS.map(({ id }) => id);
  // This is -1 if the stored size is not among the options. Then A- looks up index -2 and is
  // disabled, while A+ looks up index 0 and leads back to the first option.
  const size = sizes.indexOf(readingPrefs.font_size);
  // Looking past either end of the list gives undefined, which disables the button. With three
  // sizes and the last one chosen, `size` is 2: A+ looks up index 3 and is disabled, A- looks up
  // index 1 and stays usable. The press handler reads the same index, so an enabled button has a
  // size to report.
  const sizeButton = (label: string, name: string, step: number) => (
    <SmallButton
      label={label}
      name={name}
      disabled={sizes[size + step] === undefined}
      onPress={() => onReadingPrefsChange({ font_size: sizes[size + step] })}
    />
  );

  return (
    <View style={styles.flex}>
      <ScrollView ref={scroll} contentContainerStyle={styles.readerContent}>
        {echo.lowBalance && (
          <View style={styles.balanceBanner}>
            <Text style={styles.balanceBannerText}>
              {t(
                `回响余额偏低（${formatEchoAmount(echo.balance)}），可在「我的」签到或充值。`,
                `Low Echo balance (${formatEchoAmount(echo.balance)}). Check in or top up in Profile.`,
              )}
            </Text>
          </View>
        )}
        {cover.uri !== '' && (
          <PositionedImage
            source={{ uri: cover.uri }}
            onError={cover.onError}
            style={styles.readerHeroImage}
          />
        )}
        <Text style={styles.readerMeta}>{view?.meta ?? t('小说', 'Novel')}</Text>
        <Text role="heading" style={styles.readerTitle}>
          {title}
        </Text>
        <View style={styles.readerActionRow}>
          <SmallButton
            label={t('导出正文', 'Export text')}
            disabled={exportProgress !== undefined}
            onPress={() => void exportStory(title)}
          />
          <SmallButton
            label={t('刷新', 'Refresh')}
            disabled={task !== undefined}
            onPress={() => void reload()}
          />
          {sizeButton('A-', t('缩小文字', 'Smaller text'), -1)}
          {sizeButton('A+', t('放大文字', 'Larger text'), 1)}
          {task && <ActivityIndicator color={colors.primary} />}
        </View>
        {view && (
          <View>
            <StoryProse text={view.body} style={proseStyle} />
          </View>
        )}
      </ScrollView>
      <View style={styles.choiceDock}>
        <PrimaryButton
          label={
            task === 'writing' ? t('写作中…', 'Writing...') : t('写下章', 'Write next chapter')
          }
          disabled={task !== undefined}
          onPress={() => void writeNextChapter()}
        />
      </View>
      <ExportProgressModal
        progress={exportProgress}
        theme={{
          background: colors.surfaceSolid,
          text: colors.text,
          textMuted: colors.muted,
          accent: colors.primary,
        }}
        onCancel={cancelExport}
      />
    </View>
  );
}

interface SmallButtonProps {
  label: string;
  /** For a screen reader, where the label is only a sign. */
  name?: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `name` falls back to the label, so just the buttons whose label is a sign, such as A-, need to
 * pass one.
 */
const SmallButton = ({ label, name = label, disabled, onPress }: SmallButtonProps) => (
  <Pressable
    role="button"
    aria-label={name}
    aria-disabled={disabled}
    disabled={disabled}
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [
      styles.readerSmallButton,
      pressed && styles.pressed,
      disabled && styles.disabledButton,
    ]}
  >
    <Text style={styles.readerSmallButtonText}>{label}</Text>
  </Pressable>
);
