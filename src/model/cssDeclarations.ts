/*
 * Turns a block of CSS declarations into the style object that native widgets take. Each
 * declaration is split at its first colon, its property looked up in a table of readers, its
 * references followed and its value read. What a reader accepts is merged in text order, so the
 * last accepted value wins and a refused one changes nothing. The exported readers follow
 * references themselves, so they can also be given a value as it was written.
 */
import { resolveCSSValue } from './cssReferences';
import { leadingNumber, parsePx, parseRem, solidBackgroundColor, solidColor } from './cssValues';
import type { CssVariables } from './cssVariables';
import { positiveNumber } from './unknown';
import type { FontWeight, JustifyContent, WidgetStyle } from './widgetStyles';
import { withoutMissing } from './withoutMissing';

/** The fields that a value sets; one that holds nothing was not accepted. */
type PropertyReader = (value: string, variables: CssVariables) => WidgetStyle;

/**
 * A map and not a plain object, so that a property called "constructor" finds nothing. The readers
 * run after the module has loaded, which lets them use helpers defined further down.
 */
const PROPERTIES = new Map<string, PropertyReader>([
  ['color', (value) => ({ color: solidColor(value) })],
  ['background', (value) => ({ backgroundColor: solidBackgroundColor(value) })],
  ['background-color', (value) => ({ backgroundColor: solidBackgroundColor(value) })],
  ['border', parseBorder],
  ['border-color', (value) => ({ borderColor: solidColor(value) })],
  ['border-width', (value) => ({ borderWidth: parseSize(value) })],
  ['border-radius', (value) => ({ borderRadius: parseSize(value) })],
  ['padding', parsePadding],
  ['line-height', (value) => ({ lineHeight: parseLineHeight(value) })],
  ['font-family', (value, variables) => ({ fontFamily: parseFontFamily(value, variables) })],
  ['font-size', (value) => ({ fontSize: positiveNumber(parsePx(value) ?? parseRem(value)) })],
  ['font-weight', (value) => ({ fontWeight: parseFontWeight(value) })],
  ['gap', (value) => ({ gap: parseSize(value) })],
  ['margin-top', (value) => ({ marginTop: parsePx(value) })],
  ['margin-bottom', (value) => ({ marginBottom: parsePx(value) })],
  ['letter-spacing', (value) => ({ letterSpacing: parsePx(value) })],
  ['opacity', (value) => ({ opacity: leadingNumber(value) })],
  ['width', (value) => ({ width: parseSize(value) })],
  ['height', (value) => ({ height: parseSize(value) })],
  ['min-height', (value) => ({ minHeight: parseSize(value) })],
  ['min-width', (value) => ({ minWidth: parseSize(value) })],
  ['justify-content', (value) => ({ justifyContent: parseJustifyContent(value) })],
  ['box-shadow', (value) => ({ boxShadow: value === 'none' ? [] : value })],
]);

const JUSTIFY_CONTENT: JustifyContent[] = [
  'flex-start',
  'flex-end',
  'center',
  'space-between',
  'space-around',
  'space-evenly',
];

/**
 * Returns the list's own entry, which has the narrow type without a cast; a value such as "left"
 * gives undefined.
 */
const parseJustifyContent = (value: string) =>
  JUSTIFY_CONTENT.find((alignment) => alignment === value);

/** The native style of a block of declarations. Most widgets take no shadow from a creator. */
export function declarationsToStyle(
  block: string,
  variables: CssVariables,
  withShadow = false,
): WidgetStyle {
  const style: WidgetStyle = {};
  for (const declaration of block.split(';')) {
    const colon = declaration.indexOf(':');
    // Also skips the empty piece after a final semicolon.
    if (colon < 0) continue;
    // The property is compared in lower case, while the value keeps its case: "COLOR: Red" sets
    // "Red".
    const property = declaration.slice(0, colon).trim().toLowerCase();
    const read = PROPERTIES.get(property);
    const value = declaration.slice(colon + 1).trim();
    if (read === undefined || value === '' || (property === 'box-shadow' && !withShadow)) continue;
    // The declaration is dropped whole, so an earlier value of the same property stays.
    if (value.includes('color-mix') || value.includes('backdrop-filter')) continue;
    // Fields without a value must go before the merge, because Object.assign also copies
    // undefined: "color: red; color: 12px" has to stay red.
    Object.assign(style, withoutMissing(read(resolveCSSValue(value, variables), variables)));
  }
  return style;
}

export function parseBorder(value: string, variables: CssVariables): WidgetStyle {
  const border = resolveCSSValue(value, variables);
  if (border === 'none') return {};
  // The colour is all the remaining text, since it may hold spaces: "1px solid rgba(0, 0, 0, 0.1)"
  // splits into "1px" and the whole rgba().
  const [, width, color] = /^(\S+)\s+(?:solid|dashed)\s+(.+)$/is.exec(border) ?? [];
  if (width === undefined || color === undefined) {
    // The whole text is tried as a size and as a colour: "1.5px" sets the width, "red" the colour,
    // and "1px dotted red" neither.
    return { borderWidth: parseSize(border), borderColor: solidColor(border) };
  }
  const borderWidth = parseSize(width);
  // A width that cannot be used takes the colour with it: "-1px solid red" sets nothing.
  return borderWidth === undefined
    ? {}
    : { borderWidth, borderColor: resolveCSSValue(color, variables) };
}

export function parsePadding(value: string, variables: CssVariables): WidgetStyle {
  // One part more than the longest form has, because a longer list sets nothing.
  const parts = resolveCSSValue(value, variables).split(/\s+/, 5);
  // A refused part keeps its place as undefined, so "auto 4px" still sets the horizontal padding
  // to 4.
  const [first, second, third, fourth] = parts.map(parseSpace);
  // Counts the parts as written, whether accepted or not. Three or five parts set nothing.
  switch (parts.length) {
    case 1:
      return { padding: first };
    case 2:
      return { paddingVertical: first, paddingHorizontal: second };
    case 4:
      return {
        paddingTop: first,
        paddingRight: second,
        paddingBottom: third,
        paddingLeft: fourth,
      };
    default:
      return {};
  }
}

/**
 * The first family that a value names. A system family is left to the reader's own fonts, and a
 * reference that led nowhere is no name.
 */
export function parseFontFamily(value: string, variables: CssVariables): string | undefined {
  const [first = ''] = resolveCSSValue(value, variables).split(',', 1);
  const family = first.trim().replace(/^['"]/, '').replace(/['"]$/, '');
  // Later families are not tried: "system-ui, Georgia" gives undefined and not Georgia.
  return family === '' || /system-ui|sans-serif|var\(/i.test(family) ? undefined : family;
}

/** A length in pixels that cannot be negative. */
const parseSize = (value: string) => notNegative(parsePx(value));

/**
 * Padding also takes rem, 16 pixels each, where parseSize takes pixels alone.
 */
const parseSpace = (value: string) => notNegative(parsePx(value) ?? parseRem(value));

const notNegative = (length: number | undefined) =>
  length !== undefined && length >= 0 ? length : undefined;

/** A height in points, or a bare factor as the creator wrote it: the reader multiplies. */
function parseLineHeight(value: string): number | undefined {
  const points = parsePx(value);
  // A length in pixels is settled here, even when refused, so "-24px" gets no second reading as a
  // factor.
  if (points !== undefined) return positiveNumber(points);
  const factor = positiveNumber(leadingNumber(value));
  // A bare number from 10 up is refused: "1.6" passes as a factor, "24" sets nothing.
  return factor !== undefined && factor < 10 ? factor : undefined;
}

function parseFontWeight(value: string): FontWeight | undefined {
  const weight = value === 'bold' ? '700' : value;
  // The whole value must match, so "bolder" is refused although it begins with "bold".
  return isFontWeight(weight) ? weight : undefined;
}

/** The platform draws a weight between the hundreds as a regular one. */
const isFontWeight = (value: string): value is FontWeight => /^(?:\d+|normal)$/.test(value);
