/*
 * Runs small sheets through the parser and compares the parts and fields that come out. The tests
 * go from the selectors that name a part, through the scores that settle clashing rules, to the
 * fields that a part accepts and the variables that lie beneath the rules.
 */
import { parseRules } from './cssWidgets';
import type { ShellPreset } from './shellPresets';

const none = new Map<string, string>();
const widgets = (css: string, preset: ShellPreset = 'mobile-card-flow') =>
  parseRules(css, none, preset);

test.each([
  ['an exact class', '.qx-adv-choice', ['choiceRow']],
  ['a class inside another', '.qx-adv-runtime  .qx-adv-choice', ['choiceRow']],
  ['a class with a state of its own', '.qx-adv-choice-gold', ['choiceRow']],
  ['several parts at once', '.qx-adv-choice__text,\n.qx-adv-input', ['choiceText', 'input']],
  ['no part of a longer word', '.qx-adv-choicest', []],
  [
    'the story text and its card',
    '.qx-adv-panel .qx-adv-narrative',
    ['narrativeCard', 'narrativeText'],
  ],
  ['a dialogue button', '.card > .qx-character-dialogue-trigger', ['dialogueButton']],
  ['nothing inside a dialogue button', '.qx-character-dialogue-trigger span', []],
  ['no state that a phone lacks, for the whole list', '.qx-adv-choice, .qx-adv-input:focus', []],
  ['nothing behind an import', "@import 'a.css'; .qx-adv-choice", []],
  ['a rule in a media query', '@media (width > 9px) { .qx-adv-choice', ['choiceRow']],
])('a rule styles %s: %s', (_promise, selector, keys) => {
  // The template adds the block, so the media row opens one brace more than it closes and must
  // still be read. Comparing arrays makes the order of the keys count too.
  expect(Object.keys(widgets(`${selector} { color: red }`))).toEqual(keys);
});

/**
 * With the card flow shell active, plain scores 14, runtime 30 + 20 = 50, cardFlow 41 + 200 = 241
 * and columns only its length of 37.
 */
const plain = '.qx-adv-choice';
const runtime = '.qx-adv-runtime .qx-adv-choice';
const cardFlow = '.qx-shell-mobile-card-flow .qx-adv-choice';
const columns = '.qx-shell-three-column .qx-adv-choice';

test.each([
  [
    'the later of two equal rules wins',
    `${plain}{color:red} ${plain}{color:blue}`,
    { color: 'blue' },
  ],
  ['the longer selector wins', `${runtime}{color:red} ${plain}{color:blue}`, { color: 'red' }],
  [
    'the rule of the active shell wins',
    `${cardFlow}{color:red} ${columns}.qx-adv-runtime{color:blue}`,
    { color: 'red' },
  ],
  [
    'a stronger rule keeps the fields that it does not set; a weaker one after it is ignored whole',
    `${plain}{color:red;padding:4px} ${cardFlow}{color:blue} ${runtime}{font-size:9px}`,
    { color: 'blue', padding: 4 },
  ],
  [
    'a rule that gives nothing does not count',
    `${cardFlow}{color:12px} ${plain}{color:red}`,
    { color: 'red' },
  ],
])('priority: %s', (_promise, css, choiceRow) => {
  // In the fourth row blue at 241 covers red at 14 and the padding stays; the font size at 50 is
  // then dropped. In the last row 12px gives no colour, so 241 is not recorded and 14 is enough.
  expect(widgets(css)).toEqual({ choiceRow });
});

test('a rule for another shell still counts by its length', () => {
  // Under three-column the first rule loses its 200 but keeps its length of 41, which still beats
  // 14.
  const css = `${cardFlow}{color:blue} ${plain}{color:red}`;
  expect(widgets(css, 'three-column')).toEqual({ choiceRow: { color: 'blue' } });
});

test.each([
  [
    'a dialogue part takes a shadow',
    '.qx-character-dialogue-trigger{box-shadow:0 1px red}',
    { dialogueButton: { boxShadow: '0 1px red' } },
  ],
  [
    'or none',
    '.qx-character-dialogue-trigger{box-shadow:none}',
    { dialogueButton: { boxShadow: [] } },
  ],
  ['other parts take no shadow', '.qx-adv-choice{box-shadow:0 1px red}', {}],
  [
    'the story text takes text fields only',
    '.qx-adv-narrative{padding:4px;opacity:0.5}',
    { narrativeText: { opacity: 0.5 } },
  ],
])('fields: %s', (_promise, css, styles) => {
  // The strict comparison also fails on a field that is present but undefined.
  expect(widgets(css)).toStrictEqual(styles);
});

test('dialogue variables lie under the rules', () => {
  const variables = new Map([
    ['--qx-dialogue-button-text', 'red'],
    ['--qx-dialogue-button-height', '40px'],
    ['--qx-dialogue-button-border', '1px solid red'],
    ['--qx-dialogue-button-icon-size', 'large'],
    ['--qx-dialogue-profile-align', 'center'],
  ]);
  const css = '.qx-character-dialogue-trigger{color:blue}';
  // The icon size yields no field, yet its part appears as an empty object, because a part is set
  // as soon as one of its variables has a value.
  expect(parseRules(css, variables, 'mobile-card-flow')).toStrictEqual({
    dialogueButton: { color: 'blue', minHeight: 40 },
    dialogueIcon: {},
    dialogueProfile: { justifyContent: 'center' },
  });
});
