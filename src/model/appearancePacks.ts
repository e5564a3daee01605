/*
 * Chooses a built-in look for a play configuration and lays it over the styles the play already
 * has. The resolver turns the untyped configuration into a pack id or undefined, and the apply
 * step accepts either, so its result can be passed straight on. A pack replaces layout, opacity
 * and card outright, while widgets are merged and the theme changes only in its accent and
 * borders.
 */
import type { ReadingTheme } from './readingThemes';
import { normalizeShellPreset, type ShellPreset } from './shellPresets';
import { isRecord, recordOf, trimmedText } from './unknown';
import { mergeWidgetStyles, type WidgetStyles } from './widgetStyles';

/** A built-in look that a world can carry instead of, or on top of, its own CSS. */
export interface NativeAppearancePack {
  /**
   * Must equal the entry's key in the table: a named pack is found by this field, but applied by
   * looking up the key. The types do not catch a mismatch.
   */
  id: NativeAppearancePackId;
  /**
   * Replaces the play's own layout. Only a pack chosen by name can change it, since the layout
   * fallback picks a pack with the same one.
   */
  shellPreset: ShellPreset;
  accentOverride?: string;
  /**
   * Counts only beside an accentOverride, and colours the input and panel borders as well as the
   * choices.
   */
  choiceBorderOverride?: string;
  bgImageOpacity: number;
  /** The story text sits on a card. */
  useNarrativeCard: boolean;
  /**
   * Merged field by field into the play's widgets: a radius of 16 here beats the creator's 4,
   * while a colour the pack does not set stays.
   */
  widgets: WidgetStyles;
}

/**
 * A new id needs an entry in the table, which the Record type enforces. Until the resolver's
 * switch returns it too, a configuration reaches it only by name.
 */
export type NativeAppearancePackId =
  | 'official-immersive-default'
  | 'official-quickwear-glass'
  | 'official-xianxia-gold-cards'
  | 'native-plain-starter';

/**
 * The plain starter sets neither override colour, so it leaves the theme as it is; no layout leads
 * to it either.
 */
export const NATIVE_APPEARANCE_PACKS: Record<NativeAppearancePackId, NativeAppearancePack> = {
  'official-immersive-default': {
    id: 'official-immersive-default',
    shellPreset: 'immersive-bottom',
    accentOverride: '#a78bfa',
    choiceBorderOverride: 'rgba(167,139,250,0.38)',
    bgImageOpacity: 0.28,
    useNarrativeCard: false,
    widgets: {
      narrativeText: { fontSize: 16, lineHeight: 28, letterSpacing: 0.2 },
      choiceRow: { borderRadius: 14, borderWidth: 1, paddingVertical: 14, paddingHorizontal: 14 },
      choiceMark: { fontSize: 14 },
      input: { borderRadius: 14, borderWidth: 1 },
      sendButton: { borderRadius: 12 },
      locationBadge: {
        borderRadius: 999,
        borderWidth: 1,
        paddingHorizontal: 12,
        paddingVertical: 6,
      },
    },
  },
  'official-quickwear-glass': {
    id: 'official-quickwear-glass',
    shellPreset: 'three-column',
    accentOverride: '#7dd3fc',
    choiceBorderOverride: 'rgba(125,211,252,0.42)',
    bgImageOpacity: 0.2,
    useNarrativeCard: true,
    widgets: {
      narrativeCard: {
        borderRadius: 18,
        borderWidth: 1,
        paddingHorizontal: 16,
        paddingVertical: 16,
      },
      narrativeText: { fontSize: 15, lineHeight: 27 },
      choiceRow: { borderRadius: 16, borderWidth: 1, paddingVertical: 14, paddingHorizontal: 14 },
      input: { borderRadius: 16, borderWidth: 1 },
      sendButton: { borderRadius: 14 },
      locationBadge: {
        borderRadius: 12,
        borderWidth: 1,
        paddingHorizontal: 10,
        paddingVertical: 5,
      },
    },
  },
  'official-xianxia-gold-cards': {
    id: 'official-xianxia-gold-cards',
    shellPreset: 'mobile-card-flow',
    accentOverride: '#d4af37',
    choiceBorderOverride: 'rgba(212,175,55,0.45)',
    bgImageOpacity: 0.24,
    useNarrativeCard: true,
    widgets: {
      narrativeCard: {
        borderRadius: 16,
        borderWidth: 1,
        paddingHorizontal: 18,
        paddingVertical: 16,
      },
      narrativeText: { fontSize: 16, lineHeight: 28, letterSpacing: 0.4 },
      choiceRow: { borderRadius: 16, borderWidth: 1.5, paddingVertical: 15, paddingHorizontal: 15 },
      choiceMark: { fontSize: 13 },
      input: { borderRadius: 16, borderWidth: 1.5 },
      sendButton: { borderRadius: 14 },
      locationBadge: {
        borderRadius: 999,
        borderWidth: 1,
        paddingHorizontal: 10,
        paddingVertical: 4,
      },
    },
  },
  'native-plain-starter': {
    id: 'native-plain-starter',
    shellPreset: 'mobile-card-flow',
    bgImageOpacity: 0.18,
    useNarrativeCard: false,
    widgets: {
      narrativeText: { fontSize: 16, lineHeight: 28 },
      choiceRow: { borderRadius: 12, borderWidth: 1, paddingVertical: 14, paddingHorizontal: 14 },
      input: { borderRadius: 12, borderWidth: 1 },
      sendButton: { borderRadius: 12 },
      locationBadge: {
        borderRadius: 999,
        borderWidth: 1,
        paddingHorizontal: 12,
        paddingVertical: 6,
      },
    },
  },
};

/** The pack of a play configuration: the one it names, or else the one of its layout. */
export function resolveNativeAppearancePackId(config: unknown): NativeAppearancePackId | undefined {
  // Null would throw at the first property read below.
  if (!isRecord(config)) return undefined;
  const meta = recordOf(config.meta);
  const named = trimmedText(meta.preset_id);
  // Searches the ids instead of indexing the table, so an inherited name such as "toString"
  // matches nothing. A missing or unknown name falls through to the layout.
  const pack = Object.values(NATIVE_APPEARANCE_PACKS).find(({ id }) => id === named);
  if (pack !== undefined) return pack.id;
  // A layout without a case here leaves the switch and yields undefined, so a new one needs its
  // own case.
  switch (normalizeShellPreset(recordOf(config.shell).preset)) {
    case 'immersive-bottom':
      return 'official-immersive-default';
    case 'three-column':
      return 'official-quickwear-glass';
    case 'mobile-card-flow':
      // Card flow is also what a missing or unknown layout reads as, so the layout alone proves
      // nothing: only worlds marked as presets get the gold cards.
      return meta.origin === 'preset' ? 'official-xianxia-gold-cards' : undefined;
  }
}

/** How a play screen looks before a pack is applied. */
export interface StyledPlay {
  theme: ReadingTheme;
  widgets: WidgetStyles;
  shellPreset: ShellPreset;
  bgImageOpacity: number;
}

/**
 * Without a pack the play passes through and only the card flag is added. With one, the pack's
 * values win wherever both have a say.
 */
export function applyNativeAppearancePack(
  packId: NativeAppearancePackId | undefined,
  play: StyledPlay,
): StyledPlay & { useNarrativeCard: boolean } {
  if (packId === undefined) {
    // Any card style counts, even an empty object, because only undefined means that the creator
    // styled none.
    return { ...play, useNarrativeCard: play.widgets.narrativeCard !== undefined };
  }
  const pack = NATIVE_APPEARANCE_PACKS[packId];
  // Built field by field without spreading the play, so a field added to StyledPlay must be
  // carried over here too.
  return {
    theme: withPackColors(play.theme, pack),
    widgets: mergeWidgetStyles(play.widgets, pack.widgets),
    shellPreset: pack.shellPreset,
    bgImageOpacity: pack.bgImageOpacity,
    useNarrativeCard: pack.useNarrativeCard,
  };
}

/**
 * Returns the same theme object when there is nothing to change, else a copy, so the theme passed
 * in is never altered.
 */
function withPackColors(theme: ReadingTheme, pack: NativeAppearancePack): ReadingTheme {
  const { accentOverride: accent, choiceBorderOverride: border } = pack;
  if (accent === undefined) return theme;
  // Spreading an undefined border would wipe the theme's own three border colours, hence the
  // separate return.
  if (border === undefined) return { ...theme, accent };
  // One colour serves all three borders: the gold pack puts rgba(212,175,55,0.45) on choices,
  // input and panel.
  return { ...theme, accent, choiceBorder: border, inputBorder: border, panelBorder: border };
}
