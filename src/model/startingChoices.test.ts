/*
 * Checks how a stored catalog of starting choices is read in its two modes: strict, for saving and
 * for players, and draft, for a creator who is still typing. Most tests send a raw catalog through
 * the normalizer and compare what survives, covering limits, repeated ids, selections and the
 * effects of options. The last tables cover the switches built on the strict reading, and the
 * slugs for ids.
 */
import type { AbilityCatalog, AbilityCategory } from './abilityCatalog';
import { exampleCatalog, exampleCategory, exampleOption } from './abilityCatalogExamples';
import { slugId } from './slugId';
import {
  catalogEnabled,
  catalogForPersist,
  catalogRuntimeEnabled,
  normalizeAbilityCatalog,
  pickCategories,
} from './startingChoices';

/**
 * Draft mode: incomplete rows and typed blanks survive here, while the same input without the
 * option loses them.
 */
const draftOf = (value: unknown) => normalizeAbilityCatalog(value, { preserveIncomplete: true });
const idsOf = (rows: { id: string }[]) => rows.map(({ id }) => id);

/** Every field in use, in the order in which a catalog is stored. */
const fullCatalog = {
  enabled: true,
  categories: [
    {
      id: 'origin',
      label: '出身',
      description: 'Where from? ',
      custom_placeholder: 'Say it',
      kind: 'origin',
      labelEn: 'Origin',
      selection: { mode: 'pick', min: 1, max: 2 },
      allow_custom: true,
      system_kind: 'gender',
      controls_start_point: true,
      options: [
        {
          id: 'noble',
          name: 'Noble',
          description: '',
          timeline_node_id: 'event_1',
          profile_value: 'noble',
          player_vars_delta: { gold: 0 },
          player_vars_set: { fame: -1.5 },
          npc_metric_effects: [{ entity_id: 'npc', metric_id: 'trust', op: 'add', value: 3 }],
        },
      ],
    },
  ],
  max_abilities: 2.5,
};

test('a sound catalog comes out unchanged, in either mode, down to the order of its fields', () => {
  expect(JSON.stringify(normalizeAbilityCatalog(fullCatalog))).toBe(JSON.stringify(fullCatalog));
  expect(JSON.stringify(draftOf(fullCatalog))).toBe(JSON.stringify(fullCatalog));
});

test.each([undefined, null, 'catalog', [fullCatalog]])('%p is an empty catalog, off', (value) => {
  expect(draftOf(value)).toEqual({ enabled: false, categories: [], max_abilities: 40 });
});

describe('what is saved, and what a creator keeps on the screen', () => {
  const many = <Row>(count: number, row: (id: string) => Row) =>
    Array.from({ length: count }, (_, index) => row(`r${index}`));
  // Each case gives its title, the categories, the shape after saving and the shape in draft mode.
  // Categories are sifted before any option claims its id, so the unlabelled "a" does not use up
  // "x". The ids " a " and "a" clash only when saving, which trims them.
  const cases: [string, AbilityCategory[], string, string][] = [
    [
      'a category without a label is not saved, and frees the ids of its options',
      [
        exampleCategory('a', { label: ' ', options: [exampleOption('x')] }),
        exampleCategory('b', { options: [exampleOption('x')] }),
      ],
      'b:x',
      'a:x b:x',
    ],
    [
      'of two categories with one id the first stays whole',
      [
        exampleCategory('a', { options: [exampleOption('x')] }),
        exampleCategory(' a ', { options: [exampleOption('y')] }),
      ],
      'a:x',
      'a:x  a :y',
    ],
    [
      'an option id counts once in the whole catalog',
      [
        exampleCategory('a', { options: [exampleOption('x')] }),
        exampleCategory('b', { options: [exampleOption('x'), exampleOption('y')] }),
      ],
      'a:x b:y',
      'a:x b:x,y',
    ],
    [
      'an option without a name is not saved',
      [exampleCategory('a', { options: [exampleOption('x', { name: '' }), exampleOption('y')] })],
      'a:y',
      'a:x,y',
    ],
  ];

  test.each(cases)('%s', (_, categories, saved, onScreen) => {
    // Writes a catalog as category:option,option with a blank between categories. The double blank
    // expected above comes from the untrimmed id " a ".
    const shape = (catalog: AbilityCatalog) =>
      catalog.categories.map(({ id, options }) => `${id}:${idsOf(options)}`).join(' ');
    expect(shape(catalogForPersist(exampleCatalog(...categories)))).toBe(saved);
    expect(shape(draftOf(exampleCatalog(...categories)))).toBe(onScreen);
  });

  test('typing keeps its blanks until the save, which a second save does not change', () => {
    // The limit for a name is 40 characters, so the cut falls right after the blank: 39 letters
    // and the blank stay in the draft, and saving trims that blank as well.
    const name = `${'n'.repeat(39)} tail`;
    const typed = exampleCatalog(exampleCategory('a', { options: [exampleOption('x', { name })] }));
    expect(draftOf(typed).categories[0]?.options[0]?.name).toBe(`${'n'.repeat(39)} `);
    const saved = catalogForPersist(typed);
    expect(saved.categories[0]?.options[0]?.name).toBe('n'.repeat(39));
    expect(catalogForPersist(saved)).toEqual(saved);
  });

  // The limits apply before incomplete rows are dropped. Of 30 categories 24 are read, the
  // nameless one goes and 23 remain; no later category moves up to fill the gap. "big" shifts from
  // index 3 to 2.
  test('only the first 24 categories and 200 options are looked at', () => {
    const options = many(201, exampleOption);
    const categories = many(30, exampleCategory);
    categories[2] = exampleCategory('nameless', { label: '' });
    categories[3] = exampleCategory('big', { options });
    const saved = catalogForPersist(exampleCatalog(...categories)).categories;
    expect(saved).toHaveLength(23);
    expect(saved[2]?.options).toHaveLength(200);
  });
});

// A maximum below the minimum is raised to it, so 3 and 1 become 3 and 3, and it is never less
// than 1. The maximum "many" counts as 0 and then rises to the minimum of 2. Mode "none" discards
// the minimum, and fractions are kept.
test.each([
  [undefined, { min: 0, max: 1 }],
  [
    { min: 3, max: 1 },
    { min: 3, max: 3 },
  ],
  [
    { min: 0, max: 0 },
    { min: 0, max: 1 },
  ],
  [
    { min: '2', max: 'many' },
    { min: 2, max: 2 },
  ],
  [
    { min: -1, max: 2.5 },
    { min: 0, max: 2.5 },
  ],
  [
    { mode: 'none', min: 2 },
    { min: 0, max: 1 },
  ],
])('the selection %j reads as %j', (selection, expected) => {
  // Id and label are needed here, as the strict reading would drop the category and its selection
  // with it.
  const { categories } = normalizeAbilityCatalog({
    categories: [{ id: 'a', label: 'a', selection }],
  });
  expect(categories[0]?.selection).toEqual({ mode: 'pick', ...expected });
});

// 0 counts as no limit given and reads as 40, while -3 is a number and is clamped to 1.
test.each([
  [0, 40],
  [undefined, 40],
  ['many', 40],
  [-3, 1],
  [55, 40],
])('a limit of %p picks reads as %p', (max_abilities, limit) => {
  expect(normalizeAbilityCatalog({ max_abilities }).max_abilities).toBe(limit);
});

describe('what an option does', () => {
  // Draft mode lets the option through without an id or a name, so a case needs to state its
  // effects only.
  const effectsOf = (option: object) =>
    draftOf({ categories: [{ options: [option] }] }).categories[0]?.options[0];

  test('at most 8 variables; blanks around an id do not make a second one', () => {
    // Both spellings of gold trim to one id and the later value, 2, replaces the first. Text that
    // is no number and a blank id are skipped, but an amount of 0 is kept.
    const player_vars_delta = { ' gold ': 1, gold: '2', luck: 'high', ' ': 1, zero: 0 };
    expect(effectsOf({ player_vars_delta })?.player_vars_delta).toEqual({ gold: 2, zero: 0 });
    const ten = Object.fromEntries([...'abcdefghij'].map((id) => [id, 1]));
    expect(Object.keys(effectsOf({ player_vars_set: ten })?.player_vars_set ?? {})).toHaveLength(8);
  });

  test('of the first 12 metric effects the valid ones, whole, each target once', () => {
    const effect = (metric_id: string, value: unknown, op = 'set') => ({
      entity_id: 'npc',
      metric_id,
      op,
      value,
    });
    // Of these 15 effects the first 12 are read: four written out and "a" to "h". The one without
    // a metric and the second "set" on trust fall away, which leaves 10. "add" on trust is a
    // target of its own.
    const given = [
      effect('', 1),
      effect('trust', 2.5),
      effect('trust', 9),
      effect('trust', -2.5, 'add'),
      ...[...'abcdefghijk'].map((id) => effect(id, 1)),
    ];
    const kept = effectsOf({ npc_metric_effects: given })?.npc_metric_effects;
    // Halves round upwards, so 2.5 becomes 3 and -2.5 becomes -2.
    expect(kept?.slice(0, 2)).toEqual([effect('trust', 3), effect('trust', -2, 'add')]);
    expect(kept).toHaveLength(10);
  });
});

// An explicit true counts as switched on even with nothing to choose, but players see the catalog
// only if it has a usable category. Without the field, one usable category is enough. The last
// category has neither options nor custom entries, so it is shown but asks nothing.
test.each([
  ['a catalog switched on but empty', exampleCatalog(), true, false, []],
  [
    'one that never said',
    { categories: [{ id: 'a', label: 'a', allow_custom: 1 }] },
    true,
    true,
    ['a'],
  ],
  ['one switched off', { ...fullCatalog, enabled: false }, false, false, []],
  ['a category for the story only', exampleCatalog(exampleCategory('a')), true, true, []],
])('%s: switched on %p, shown to players %p, asking %p', (_, catalog, on, onForPlayers, asked) => {
  expect(catalogEnabled(catalog)).toBe(on);
  expect(catalogRuntimeEnabled(catalog)).toBe(onForPlayers);
  expect(idsOf(pickCategories(catalog))).toEqual(asked);
});

// A run of blanks becomes one underscore and the hyphen stays. Full-width punctuation is removed,
// and a slug left empty falls back to "ability".
test.each([
  ['  Wind   Walker! ', 'wind_walker'],
  ['御剑 Lv-2', '御剑_lv-2'],
  ['！？', 'ability'],
  [undefined, 'ability'],
])('the slug of %p is %p', (text, slug) => {
  expect(slugId(text)).toBe(slug);
});
