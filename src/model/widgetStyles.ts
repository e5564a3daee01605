/**
 * Native styles of the play screen's parts, as a world's creator or an appearance pack asks for
 * them. Plain data in the shape that the views take; one CSS pixel is one point.
 */
export interface WidgetStyle {
  color?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  padding?: number;
  paddingVertical?: number;
  paddingHorizontal?: number;
  paddingTop?: number;
  paddingRight?: number;
  paddingBottom?: number;
  paddingLeft?: number;
  /** In points, or a bare factor below 10 as the creator wrote it. */
  lineHeight?: number;
  fontFamily?: string;
  fontSize?: number;
  fontWeight?: FontWeight;
  gap?: number;
  marginTop?: number;
  marginBottom?: number;
  letterSpacing?: number;
  opacity?: number;
  width?: number;
  height?: number;
  minHeight?: number;
  minWidth?: number;
  justifyContent?: JustifyContent;
  /** A CSS shadow as written; the empty list stands for no shadow. */
  boxShadow?: string | never[];
}

export type FontWeight =
  'normal' | '100' | '200' | '300' | '400' | '500' | '600' | '700' | '800' | '900';

export type JustifyContent =
  'flex-start' | 'flex-end' | 'center' | 'space-between' | 'space-around' | 'space-evenly';

export type WidgetKey =
  | 'dialogueButton'
  | 'dialogueIcon'
  | 'dialogueProfile'
  | 'narrativeCard'
  | 'narrativeText'
  | 'choiceSection'
  | 'choiceSectionLabel'
  | 'choiceRow'
  | 'choiceText'
  | 'choiceMark'
  | 'choiceEchoCost'
  | 'input'
  | 'sendButton'
  | 'locationBadge';

/** Only the parts that something styles are there. */
export type WidgetStyles = Partial<Record<WidgetKey, WidgetStyle>>;

/** Lays one set of styles over another: part by part, and within a part field by field. */
export function mergeWidgetStyles(base: WidgetStyles, overlay: WidgetStyles): WidgetStyles {
  const merged = { ...base };
  for (const key of Object.keys(overlay) as WidgetKey[]) {
    merged[key] = { ...base[key], ...overlay[key] };
  }
  return merged;
}
