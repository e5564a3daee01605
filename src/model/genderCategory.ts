import type { AbilityCatalog, AbilityCategory, AbilityOption } from './abilityCatalog';
import { inferCategoryKind } from './categoryKind';
import { cutTrimmed } from './cutText';
import { freeId } from './freeId';
import type { RosterEntity } from './rosterEntity';
import {
  MAX_CATEGORIES,
  MAX_OPTIONS_PER_CATEGORY,
  normalizeAbilityCatalog,
  optionIdsOf,
} from './startingChoices';
import { firstText, looseText, recordsOf } from './unknown';

export const SYSTEM_GENDER_CATEGORY_ID = 'gender';

const GENDERS = [
  { value: 'male', name: '男性', words: ['male', 'm', '男', '男性', '雄'] },
  { value: 'female', name: '女性', words: ['female', 'f', '女', '女性', '雌'] },
  { value: 'intersex', name: '双性', words: ['intersex', '双性'] },
  { value: 'nonbinary', name: '非二元', words: ['nonbinary', 'non-binary', '非二元'] },
  { value: 'agender', name: '无性别', words: ['agender', '无性别'] },
];

/**
 * Switches the catalog on and gives it exactly one gender question, the first of all, made from the
 * gender questions that the creator had. Applied to its own result it changes nothing: the editor
 * calls it after every edit and would never come to rest otherwise.
 */
export function ensureSystemGenderCategory(
  catalog: unknown,
  entities?: readonly RosterEntity[] | null,
): AbilityCatalog {
  const draft = normalizeAbilityCatalog(catalog, { preserveIncomplete: true });
  const asked = draft.categories.filter(asksForGender);
  const others = draft.categories.filter((category) => !asksForGender(category));
  // In a full catalog one more question would push out the creator's last one.
  if (others.length === MAX_CATEGORIES) return { ...draft, enabled: true };

  const [kept] = asked;
  const gender = {
    ...kept,
    // The editor locks both, and a world is not saved while one of them is missing or repeated.
    id: freeId(firstText(kept?.id, SYSTEM_GENDER_CATEGORY_ID), new Set(others.map(({ id }) => id))),
    label: firstText(kept?.label, '性别'),
    kind: 'gender',
    system_kind: 'gender',
    selection: { mode: 'pick', min: 1, max: 1 },
    allow_custom: kept?.allow_custom ?? true,
    options: genderOptions(asked, optionIdsOf(draft.categories), authoredGender(entities)),
  };
  // Normalised again for the order of the fields: the editor compares catalogs as text.
  return normalizeAbilityCatalog(
    { ...draft, enabled: true, categories: [gender, ...others] },
    { preserveIncomplete: true },
  );
}

/**
 * One list from the options of several questions. Each canonical gender stands once, where it first
 * occurred, with the best-marked option for it. An option without an id of its own stays out: it
 * would block the save or be lost with it.
 */
export function mergeGenderOptionsFromCategories(
  categories: readonly AbilityCategory[],
): AbilityOption[] {
  const merged = new Map<string, AbilityOption>();
  for (const option of categories.flatMap(({ options }) => options)) {
    const gender =
      canonicalGender(option) ?? JSON.stringify([option.profile_value, option.name].map(looseText));
    const earlier = merged.get(gender);
    const idTaken = [...merged.values()].some(
      (other) => other !== earlier && other.id === option.id,
    );
    if (option.id.trim() === '' || idTaken) continue;
    if (!earlier || genderOptionPreference(option) < genderOptionPreference(earlier)) {
      merged.set(gender, option);
    }
  }
  return [...merged.values()];
}

/** Lower is better: marked with the canonical value, recognised by another word, unknown. */
export function genderOptionPreference(option: AbilityOption): 0 | 1 | 2 {
  const canonical = canonicalGender(option);
  if (canonical === undefined) return 2;
  return looseText(option.profile_value) === canonical ? 0 : 1;
}

/** Whether the gender written into the protagonist is already on offer. */
export function authoredGenderAlreadyCovered(
  text: string,
  options: readonly AbilityOption[],
): boolean {
  if (text === '') return true;
  const canonical = canonicalGenderProfileValue(text);
  return options.some((option) =>
    canonical === undefined
      ? [option.name, option.profile_value].map(looseText).includes(looseText(text))
      : canonicalGender(option) === canonical,
  );
}

const asksForGender = (category: AbilityCategory): boolean =>
  category.system_kind === 'gender' || inferCategoryKind(category) === 'gender';

function genderOptions(
  asked: readonly AbilityCategory[],
  takenIds: ReadonlySet<string>,
  authored: string,
): AbilityOption[] {
  const own = isSettled(asked) ? withOwnIds(asked[0]) : mergeGenderOptionsFromCategories(asked);
  const options = own.length > 0 ? own : builtInOptions(takenIds);
  if (
    authoredGenderAlreadyCovered(authored, options) ||
    options.length >= MAX_OPTIONS_PER_CATEGORY
  ) {
    return options;
  }
  const id = freeId('gender_authored', takenIds);
  return [...options, { id, name: authored, description: '', profile_value: authored }];
}

/**
 * The options of the app's own question are not merged again. That would happen at every letter of
 * the creator's, and a new "mermaid" would vanish at its "m", which means "male".
 */
const isSettled = (asked: readonly AbilityCategory[]): asked is [AbilityCategory] =>
  asked.length === 1 && asked[0]?.system_kind === 'gender';

const withOwnIds = ({ options }: AbilityCategory): AbilityOption[] =>
  options.filter(
    ({ id }, index) => id.trim() !== '' && options.findIndex((other) => other.id === id) === index,
  );

const builtInOptions = (takenIds: ReadonlySet<string>): AbilityOption[] =>
  GENDERS.map(({ value, name }) => ({
    id: freeId(`gender_${value}`, takenIds),
    name,
    description: '',
    profile_value: value,
  }));

function authoredGender(entities?: readonly RosterEntity[] | null): string {
  const roster = recordsOf(entities);
  const protagonist =
    roster.find(({ is_protagonist }) => is_protagonist === true) ??
    roster.find(({ role, identity }) => /主角|protagonist/i.test(firstText(role, identity)));
  return cutTrimmed(protagonist?.gender, 40);
}

const canonicalGender = (option: AbilityOption): string | undefined =>
  canonicalGenderProfileValue(option.profile_value) ?? canonicalGenderProfileValue(option.name);

const canonicalGenderProfileValue = (text: unknown): string | undefined =>
  GENDERS.find(({ words }) => words.includes(looseText(text)))?.value;
