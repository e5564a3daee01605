/*
 * Checks the way from a stored choice and a save to what the protagonist card shows. The choice is
 * first cleaned on its own, then combined with variables and values into a card, and at last
 * single entries are turned into text and a bar flag. Most inputs are deliberately untidy, with
 * blanks, repeats, unknown ids or values of the wrong type, since stored data is read as unknown.
 */
import {
  cardStatEntryShowsBar,
  formatCardStatEntryValue,
  listCardStatEntries,
  listStatEntries,
  normalizeCardStats,
} from './cardStats';
import type { PlayerVariables, PlayerVariableSpec, VariableSchema } from './playerConfig';

const variables = (...ids: string[]): PlayerVariables =>
  Object.fromEntries(ids.map((id) => [id, {}]));

describe('the choice for the protagonist card', () => {
  // In the first case ' hp ' is trimmed into a repeat of 'hp', so 'mp' takes the second place and
  // 'a' is cut off by the limit of two. Only the primaries that were kept are barred from the
  // second list, so 'a' returns there, and 'e' is the fifth and falls away.
  test.each([
    [
      'names each variable once, two first and four more',
      { primary: ['hp', ' hp ', 'mp', 'a'], secondary: ['mp', 'a', 'b', 'c', 'd', 'e'] },
      { primary: ['hp', 'mp'], secondary: ['a', 'b', 'c', 'd'] },
    ],
    [
      'leaves out what is no variable',
      { primary: ['gone', '', 4], secondary: ['hp'] },
      { primary: [], secondary: ['hp'] },
    ],
    ['is none when no variable is left', { primary: ['gone'], secondary: 'hp' }, undefined],
    ['is none when it is no record', ['hp'], undefined],
  ])('%s', (_, stored, choice) => {
    const vars = variables('hp', 'mp', 'a', 'b', 'c', 'd', 'e');
    expect(normalizeCardStats(stored, vars)).toEqual(choice);
  });

  test('may name anything while no variables are given', () => {
    // Without variables there is nothing to check 'x' against, so it passes; an empty record of
    // variables would reject it.
    expect(normalizeCardStats({ primary: ['x'] })).toEqual({ primary: ['x'], secondary: [] });
  });
});

describe('the protagonist card', () => {
  // One more than the 18 that are listed. The choice is checked against all nineteen, so 'v19'
  // gets through there and drops out when ids are matched with entries.
  const nineteen = variables(...Array.from({ length: 19 }, (_, index) => `v${index + 1}`));
  const cases: [string, VariableSchema, string[], string[]][] = [
    ['shows the first six variables', { vars: nineteen }, ['v1', 'v2'], ['v3', 'v4', 'v5', 'v6']],
    [
      'shows what the creator chose, in that order',
      { vars: nineteen, card_stats: { primary: ['v9'], secondary: ['v8', 'v2'] } },
      ['v9'],
      ['v8', 'v2'],
    ],
    [
      'shows the first six when the choice names no variable',
      { vars: nineteen, card_stats: { primary: ['gone'] } },
      ['v1', 'v2'],
      ['v3', 'v4', 'v5', 'v6'],
    ],
    [
      'knows eighteen variables, not the nineteenth',
      { vars: nineteen, card_stats: { primary: ['v19', 'v18'] } },
      ['v18'],
      [],
    ],
    ['shows the values of a save whose world defines no variables', {}, ['luck'], []],
  ];

  test.each(cases)('%s', (_, schema, primary, secondary) => {
    // The saved 'luck' appears just in the last case: as soon as the schema defines variables, the
    // keys come from there and other saved values are ignored.
    const card = listCardStatEntries({ player_vars: { luck: 3 } }, schema);
    expect(card.primary.map((entry) => entry.key)).toEqual(primary);
    expect(card.secondary.map((entry) => entry.key)).toEqual(secondary);
  });
});

describe('a stat reads', () => {
  const bar: PlayerVariableSpec = { display: 'bar', max: 100 };
  // The text '40' is read as the number 40. Words, a missing value and a record become NaN, which
  // rules out a bar; words are then shown as they are, the other two as a dash.
  const cases: [string, PlayerVariableSpec, unknown, string, boolean][] = [
    ['a bar with its maximum', bar, '40', '40/100', true],
    ['a bar without a maximum as its number', { display: 'bar' }, 40, '40', true],
    ['a badge as its number, whatever the maximum', { display: 'pill', max: 100 }, 40, '40', false],
    ['a text as it stands', bar, 'Mist Harbour', 'Mist Harbour', false],
    ['a switch as 1', {}, true, '1', false],
    ['a switch that is off as 0', {}, false, '0', false],
    ['a missing value as a dash', bar, undefined, '-', false],
    ['a record as a dash', bar, { nested: 1 }, '-', false],
  ];

  test.each(cases)('%s', (_, spec, value, text, showsBar) => {
    const [entry] = listStatEntries({ player_vars: { stat: value } }, { vars: { stat: spec } });
    expect(formatCardStatEntryValue(entry!)).toBe(text);
    expect(cardStatEntryShowsBar(entry!)).toBe(showsBar);
  });
});

test('a stat is named by its first label, else by its id', () => {
  const vars = { hp: { label: '生命', labelEn: 'Health' }, mp: { labelEn: 'Mana' } };
  // 'Mana' is passed over because the name falls back from the label straight to the id.
  expect(listStatEntries({}, { vars }).map((entry) => entry.label)).toEqual(['生命', 'mp']);
});
