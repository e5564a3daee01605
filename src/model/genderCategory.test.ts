/*
 * Checks that a catalog ends up with one gender question, put first and merged from whatever
 * questions of that sort it had, and that the protagonist's own gender is among its options. It
 * also checks that running the step on its own result changes nothing more, which an editor that
 * applies it repeatedly relies on.
 */
import type { AbilityCategory, AbilityOption } from './abilityCatalog';
import { exampleCatalog, exampleCategory, exampleOption } from './abilityCatalogExamples';
import { ensureSystemGenderCategory } from './genderCategory';
import type { RosterEntity } from './rosterEntity';
import { catalogForPersist, normalizeAbilityCatalog } from './startingChoices';

/**
 * A roster of one, marked as protagonist by the flag and not by a role.
 */
const hero = (gender: string) => [{ is_protagonist: true, gender }];
const gendered = (id: string, ...options: AbilityOption[]) =>
  exampleCategory(id, { kind: 'gender', options });
const optionIds = (category?: AbilityCategory) => category?.options.map(({ id }) => id);
/**
 * The ids of the built-in options in their expected order, which the comparisons below depend on.
 */
const builtIn = ['male', 'female', 'intersex', 'nonbinary', 'agender'].map((id) => `gender_${id}`);

test('a catalog without a gender question gets one, first of all, and is switched on', () => {
  const off = { enabled: false, categories: [exampleCategory('a')] };
  const { enabled, categories } = ensureSystemGenderCategory(off);
  expect(enabled).toBe(true);
  expect(categories.map(({ id }) => id)).toEqual(['gender', 'a']);
  expect(categories[0]).toMatchObject({
    label: '性别',
    kind: 'gender',
    system_kind: 'gender',
    selection: { mode: 'pick', min: 1, max: 1 },
    allow_custom: true,
  });
  expect(optionIds(categories[0])).toEqual(builtIn);
});

/**
 * Two options for the same gender, one given only a name and the other a profile value, which
 * ranks higher in the merge. The third means neither.
 */
const m = exampleOption('m', { name: '男' });
const male = exampleOption('male', { profile_value: 'male' });
const fox = exampleOption('fox');

/**
 * Each row holds a title, the questions given and the option ids expected in the first question
 * afterwards. The question with the id sex is given no kind here and is merged all the same. In
 * the row with a repeated id, the better-marked option is turned away because fox has that id
 * already, so it cannot replace m either.
 */
const merges: [string, AbilityCategory[], string[]][] = [
  [
    'several questions become one, the first',
    [exampleCategory('a'), gendered('who', m), exampleCategory('sex', { options: [fox] })],
    ['m', 'fox'],
  ],
  [
    'a better-marked option takes the place of the first',
    [gendered('who', m, fox, male)],
    ['male', 'fox'],
  ],
  [
    'of equally good ones the first stays',
    [gendered('who', male, { ...male, id: 'm2' })],
    ['male'],
  ],
  [
    'an option with a repeated id stays out',
    [gendered('who', m, fox, { ...male, id: 'fox' })],
    ['m', 'fox'],
  ],
  [
    'options without ids give way to the built-in ones',
    [gendered('who', exampleOption(''))],
    builtIn,
  ],
  [
    'a built-in id that another question uses gets a number',
    [gendered('who'), exampleCategory('b', { options: [exampleOption('gender_male')] })],
    ['gender_male_2', ...builtIn.slice(1)],
  ],
];

test.each(merges)('%s', (_, given, expected) => {
  const { categories } = ensureSystemGenderCategory(exampleCatalog(...given));
  expect(optionIds(categories[0])).toEqual(expected);
  expect(categories.filter(({ kind }) => kind === 'gender')).toHaveLength(1);
});

test("a new option stays while its name passes through another gender's word", () => {
  const { categories } = ensureSystemGenderCategory(exampleCatalog());
  const asTyped = (name: string) =>
    exampleCatalog({
      ...categories[0]!,
      options: [...categories[0]!.options, exampleOption('new', { name })],
    });
  // The name is tried as it grows letter by letter. At "m" it could be read as male, and merging
  // it then would take the option away from under the person typing.
  for (const name of ['', 'm', 'mermaid']) {
    const typed = ensureSystemGenderCategory(asTyped(name)).categories[0];
    expect(typed?.options.at(-1)).toMatchObject({ id: 'new', name });
  }
});

describe("the protagonist's own gender", () => {
  // Gives the name and profile value of what was added for the roster. The slice skips male and
  // the options passed in, so an empty list means that nothing was added.
  const added = (roster: RosterEntity[], ...options: AbilityOption[]) =>
    ensureSystemGenderCategory(exampleCatalog(gendered('who', male, ...options)), roster)
      .categories[0]?.options.slice(1 + options.length)
      .map(({ name, profile_value }) => [name, profile_value]);

  test.each([
    ['is added when no option has it', hero(' Foxfolk '), [['Foxfolk', 'Foxfolk']]],
    ['is cut to 40 characters', hero('x'.repeat(50)), [['x'.repeat(40), 'x'.repeat(40)]]],
    ['is not added when an option means the same', hero('男'), []],
    [
      'is read from a role in any capitals',
      [{ role: 'The PROTAGONIST', gender: 'Fox' }],
      [['Fox', 'Fox']],
    ],
    [
      'not from the identity beside another role',
      [{ role: 'Rival', identity: '主角', gender: 'Fox' }],
      [],
    ],
    [
      "not from the protagonist's sister",
      [{ role: '主角的妹妹', gender: 'Fox' }, ...hero('男')],
      [],
    ],
  ])('%s', (_, roster, options) => {
    // The sister's role contains the word for protagonist but does not count. The hero after her
    // is male, which an option covers already, so nothing is added.
    expect(added(roster)).toEqual(options);
  });

  test('is not added beside an option that differs only in capitals', () => {
    expect(added(hero('Fox'), fox)).toEqual([]);
  });
});

// Inputs whose first pass changes much or meets a limit. In the second, the cut at 40 falls just
// after a blank, which would be lost on a later reading if it were kept.
test.each([
  ['a long gender', exampleCatalog(), hero('x'.repeat(50))],
  ['a gender with a blank at the cut', exampleCatalog(), hero(`${'x'.repeat(39)} tail`)],
  ['an old question', exampleCatalog(gendered('', male), exampleCategory('gender')), hero('Fox')],
  [
    'a question that is full',
    exampleCatalog(
      gendered('who', ...Array.from({ length: 200 }, (_, i) => exampleOption(`o${i}`))),
    ),
    hero('Fox'),
  ],
])('the editor comes to rest after one replacement: %s', (_, catalog, roster) => {
  const first = ensureSystemGenderCategory(catalog, roster);
  const stored = normalizeAbilityCatalog(first, { preserveIncomplete: true });
  // Compared as text, so the order of the fields counts too. A second pass must give just what
  // normalising the first result gives.
  expect(JSON.stringify(ensureSystemGenderCategory(first, roster))).toBe(JSON.stringify(stored));
  // The same must hold after the form meant for saving has been read back.
  expect(ensureSystemGenderCategory(catalogForPersist(first), roster)).toEqual(stored);
});

test('a full catalog keeps all its questions', () => {
  // With 24 questions there is no room for another, so the catalog comes back equal, without a
  // gender question, instead of losing one of its own.
  const full = exampleCatalog(...Array.from({ length: 24 }, (_, i) => exampleCategory(`c${i}`)));
  expect(ensureSystemGenderCategory(full)).toEqual(full);
});
