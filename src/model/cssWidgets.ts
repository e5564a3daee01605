import { declarationsToStyle } from './cssDeclarations';
import { cssRules, withoutComments } from './cssParse';
import {
  normalizeSelector,
  selectorMatches,
  selectorScore,
  selectorSubjects,
} from './cssSelectors';
import type { CssVariables } from './cssVariables';
import type { ShellPreset } from './shellPresets';
import {
  mergeWidgetStyles,
  type WidgetKey,
  type WidgetStyle,
  type WidgetStyles,
} from './widgetStyles';
import { withoutMissing } from './withoutMissing';

/** The classes by which a rule names each part of the play screen. */
const WIDGET_CLASSES: [WidgetKey, string[]][] = [
  ['dialogueButton', ['.qx-character-dialogue-trigger']],
  ['dialogueIcon', ['.qx-dialogue-button__icon']],
  ['dialogueProfile', ['.qx-character-profile__dialogue']],
  [
    'narrativeCard',
    ['.qx-shell-mobile-card-flow .qx-adv-narrative', '.qx-adv-panel .qx-adv-narrative'],
  ],
  ['narrativeText', ['.qx-adv-narrative']],
  ['choiceSection', ['.qx-adv-choices']],
  ['choiceSectionLabel', ['.qx-adv-choices__label']],
  ['choiceRow', ['.qx-adv-choice']],
  ['choiceText', ['.qx-adv-choice__text']],
  ['choiceMark', ['.qx-adv-choice__mark']],
  ['choiceEchoCost', ['.qx-adv-choice__echo-cost', '.qx-adv-input__echo-cost']],
  ['input', ['.qx-adv-input']],
  ['sendButton', ['.qx-adv-input__send']],
  ['locationBadge', ['.qx-adv-narrative__location-pill']],
];

/** Variables that stand for a declaration on a dialogue part, under whatever the rules say. */
const DIALOGUE_VARIABLES: [WidgetKey, [property: string, variable: string][]][] = [
  [
    'dialogueButton',
    [
      ['gap', '--qx-dialogue-button-gap'],
      ['min-height', '--qx-dialogue-button-height'],
      ['min-width', '--qx-dialogue-button-min-width'],
      ['padding', '--qx-dialogue-button-padding'],
      ['border-color', '--qx-dialogue-button-border'],
      ['border-radius', '--qx-dialogue-button-radius'],
      ['background-color', '--qx-dialogue-button-bg'],
      ['color', '--qx-dialogue-button-text'],
      ['font-size', '--qx-dialogue-button-font-size'],
      ['box-shadow', '--qx-dialogue-button-shadow'],
    ],
  ],
  ['dialogueIcon', [['width', '--qx-dialogue-button-icon-size']]],
  [
    'dialogueProfile',
    [
      ['padding', '--qx-dialogue-profile-padding'],
      ['justify-content', '--qx-dialogue-profile-align'],
    ],
  ],
];

/** States that the phone does not draw. One of them drops the whole selector list. */
const STATES = [':hover', ':focus', ':disabled', '::placeholder'];

/**
 * The styles that a creator's rules give the play screen. The strongest rule of a part decides; a
 * weaker one after it is ignored whole, an equal or stronger one is laid over it.
 */
export function parseRules(
  css: string,
  variables: CssVariables,
  preset: ShellPreset,
): WidgetStyles {
  const widgets: WidgetStyles = {};
  const bestScores = new Map<WidgetKey, number>();
  for (const rule of cssRules(withoutComments(css))) {
    // Most rules of a large sheet are about other things; this look at them is the cheapest.
    if (!rule.selector.includes('qx-')) continue;
    if (STATES.some((state) => rule.selector.includes(state))) continue;
    const selector = normalizeSelector(rule.selector);
    const keys = selector.includes('@') ? [] : widgetsNamedBy(selector);
    if (keys.length === 0) continue;
    const score = selectorScore(selector, preset);
    const style = declarationsToStyle(rule.block, variables, true);
    for (const key of keys) {
      const accepted = acceptedBy(key, style);
      if (Object.keys(accepted).length === 0 || score < (bestScores.get(key) ?? 0)) continue;
      bestScores.set(key, score);
      widgets[key] = { ...widgets[key], ...accepted };
    }
  }
  return mergeWidgetStyles(dialogueVariableStyles(variables), widgets);
}

const isDialoguePart = (key: WidgetKey) => key.startsWith('dialogue');

/** A dialogue part is named only by a rule that is about it, not about something inside it. */
function widgetsNamedBy(selector: string): WidgetKey[] {
  const subjects = selectorSubjects(selector);
  return WIDGET_CLASSES.filter(([key, classNames]) =>
    classNames.some((name) => selectorMatches(name, isDialoguePart(key) ? subjects : selector)),
  ).map(([key]) => key);
}

/** Only dialogue parts take a shadow, and the story text takes nothing but text fields. */
function acceptedBy(key: WidgetKey, style: WidgetStyle): WidgetStyle {
  if (isDialoguePart(key)) return style;
  if (key === 'narrativeText') return narrativeTextStyleOnly(style);
  const { boxShadow, ...withoutShadow } = style;
  return withoutShadow;
}

export const narrativeTextStyleOnly = (style: WidgetStyle): WidgetStyle =>
  withoutMissing({
    color: style.color,
    fontFamily: style.fontFamily,
    fontSize: style.fontSize,
    fontWeight: style.fontWeight,
    letterSpacing: style.letterSpacing,
    lineHeight: style.lineHeight,
    opacity: style.opacity,
  });

function dialogueVariableStyles(variables: CssVariables): WidgetStyles {
  const widgets: WidgetStyles = {};
  for (const [key, sources] of DIALOGUE_VARIABLES) {
    const declarations = sources.flatMap(([property, name]) => {
      const value = variables.get(name);
      return value ? [`${property}:${value}`] : [];
    });
    if (declarations.length > 0) {
      widgets[key] = declarationsToStyle(declarations.join(';'), variables, true);
    }
  }
  return widgets;
}
