/*
 * Draws the reader's top controls: back, the Echo balance, page turning, the page number and a
 * menu. The page and the background view belong to the parent; the controls only report what was
 * pressed and are redrawn from the props that come back. The one state kept here is which overlay
 * is open, the page jump or the menu. Pages count from 0 in props and callbacks and from 1 on
 * screen.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState, type ReactNode } from 'react';
import { Pressable, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '../locale/text';
import { formatEchoAmount } from '../model/echoCosts';
import type { ReadingTheme } from '../model/readingThemes';
import { linearGradient } from '../platform/linearGradient';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { themeColorWithAlpha } from '../theme/themeColors';
import { EchoIcon } from '../ui/echoIcons';
import { styles } from '../ui/styles';
import { isLightSurface } from './lightSurface';
import { MoreMenu } from './MoreMenu';
import { PageJumpDialog } from './PageJumpDialog';

interface AdventureReaderChromeProps {
  theme: ReadingTheme;
  balance: number;
  /** From 0. */
  currentPage: number;
  /**
   * May be 0: both page arrows and the jump are then disabled.
   */
  totalPages: number;
  /** While a page is being written, none is turned. */
  jumpDisabled: boolean;
  /** The picture behind the story is being looked at. */
  backgroundFocus: boolean;
  /**
   * Not called while the background is in focus: the back button then leaves that view first, and
   * a second press leaves the reader.
   */
  onBack: () => void;
  onShowPage: (page: number) => void;
  /**
   * Reached in two ways: from the menu entry, and from the back button while the background is in
   * focus.
   */
  onToggleBackgroundFocus: () => void;
  onExport: () => void;
}

/** The row of small controls that floats over the top of the page. */
export function AdventureReaderChrome({
  theme,
  balance,
  currentPage,
  totalPages,
  jumpDisabled,
  backgroundFocus,
  onBack,
  onShowPage,
  onToggleBackgroundFocus,
  onExport,
}: AdventureReaderChromeProps) {
  // One value for both overlays, so they can't be open together; undefined means neither is.
  const [open, setOpen] = useState<'menu' | 'jump'>();
  const close = () => setOpen(undefined);
  // Page 2 of 7 reads "3/7". With no pages yet the total is raised to 1, which gives "1/1" instead
  // of "1/0".
  const pages = `${currentPage + 1}/${Math.max(1, totalPages)}`;
  const ink = { color: theme.chromeText };
  // The ground of the controls follows the lightness of the page, not of the picture behind it:
  // whitish over a light theme, a dark tint over others, so that the theme's ink stays legible on
  // it.
  const surface = {
    borderColor: theme.chromeBorder,
    backgroundColor: isLightSurface(theme.background)
      ? 'rgba(255,255,255,0.88)'
      : 'rgba(0,0,0,0.4)',
  };

  // `page` is the page to go to, not the current one. Its range check stops the arrows at both
  // ends: on page 0 the left one aims at -1, and on page 6 of 7 the right one aims at 7, so each
  // is disabled there.
  const pager = (glyph: string, label: string, page: number) => {
    const disabled = jumpDisabled || page < 0 || page >= totalPages;
    return (
      <ChromeButton
        label={label}
        disabled={disabled}
        onPress={() => onShowPage(page)}
        style={[styles.advChromeIconBtn, surface]}
      >
        <Text style={[styles.advChromePagerText, disabled ? { color: theme.textMuted } : ink]}>
          {glyph}
        </Text>
      </ChromeButton>
    );
  };

  // "box-none" lets touches between the controls through to the story below; the overlay would
  // otherwise swallow them.
  return (
    <View pointerEvents="box-none" style={styles.advChromeOverlay}>
      {/* The story fades out on its way up, so that its lines do not run into the controls. */}
      {!backgroundFocus && <View aria-hidden style={[ownStyles.veil, veil(theme)]} />}
      <View pointerEvents="box-none" style={styles.advChromeSingleRow}>
        <ChromeButton
          label={t('返回', 'Back')}
          onPress={backgroundFocus ? onToggleBackgroundFocus : onBack}
          style={[styles.advChromeBack, surface]}
        >
          <Ionicons name="chevron-back" size={16} color={theme.chromeText} />
          <Text style={[styles.advChromeBackText, ink]}>{t('返回', 'Back')}</Text>
        </ChromeButton>
        <View pointerEvents="box-none" style={styles.advChromeToolsInline}>
          <View
            role="img"
            aria-label={t(`剩余回响 ${balance}`, `Remaining Echoes ${balance}`)}
            style={[styles.advChromeBalanceChip, surface]}
          >
            <EchoIcon size={12} />
            <Text numberOfLines={1} style={[styles.advChromeChipText, ink]}>
              {formatEchoAmount(balance)}
            </Text>
          </View>
          {pager('‹', t('上一页', 'Previous page'), currentPage - 1)}
          {pager('›', t('下一页', 'Next page'), currentPage + 1)}
          <ChromeButton
            label={t(`跳转页码 ${pages}`, `Jump to page ${pages}`)}
            disabled={jumpDisabled || totalPages <= 1}
            onPress={() => setOpen('jump')}
            style={[styles.advChromePageChip, surface]}
          >
            <Text style={[styles.advChromeChipText, ink]}>{pages}</Text>
          </ChromeButton>
          <ChromeButton
            label={t('更多', 'More')}
            onPress={() => setOpen('menu')}
            style={[styles.advChromeIconBtn, surface]}
          >
            <Text style={[styles.advChromeMore, ink]}>⋯</Text>
          </ChromeButton>
        </View>
      </View>
      {open === 'jump' && (
        <PageJumpDialog
          theme={theme}
          currentPage={currentPage}
          totalPages={totalPages}
          onPageJump={onShowPage}
          onClose={close}
        />
      )}
      {open === 'menu' && (
        <MoreMenu
          theme={theme}
          entries={[
            {
              label: t('查看背景', 'View background'),
              isOn: backgroundFocus,
              onPress: onToggleBackgroundFocus,
            },
            { label: t('导出文本', 'Export text'), onPress: onExport },
          ]}
          onClose={close}
        />
      )}
    </View>
  );
}

interface ChromeButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The label is spoken in place of the children, which are often a bare glyph. `hitSlop` widens the
 * touch area beyond the small drawing, less at the sides, where neighbours stand close. The
 * pressed and disabled styles come after the caller's and so override it.
 */
const ChromeButton = ({ label, disabled = false, onPress, style, children }: ChromeButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-disabled={disabled}
    disabled={disabled}
    hitSlop={{ top: 8, bottom: 8, left: 3, right: 3 }}
    onPress={onPress}
    style={({ pressed }) => [
      style,
      pressed && styles.pressed,
      disabled && styles.advChromeBtnDisabled,
    ]}
  >
    {children}
  </Pressable>
);

/**
 * The stops carry no positions, so CSS spreads them evenly from top to bottom: over the height of
 * 62 the alpha is 0.96 at the top, 0.9 at 31 and 0 at the lower edge. The page's own colour at
 * alpha 0 ends the fade without a change of tint.
 */
const veil = ({ background }: ReadingTheme) =>
  linearGradient([0.96, 0.9, 0].map((alpha) => themeColorWithAlpha(background, alpha)).join());

/**
 * The veil lies over the story, so it must take no touches: text under it can still be pressed and
 * scrolled.
 */
const ownStyles = makeLiveStyles(() => ({
  veil: { position: 'absolute', top: 0, right: 0, left: 0, height: 62, pointerEvents: 'none' },
}));
