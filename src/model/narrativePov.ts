import { trimmedText } from './unknown';

/** Whose eyes the story is told through. */
export type NarrativePov = 'first_person' | 'second_person' | 'third_person';

/** The server names it in Chinese, whatever language the app speaks. */
const POV_LABELS: Record<NarrativePov, string> = {
  first_person: '第一人称',
  second_person: '第二人称',
  third_person: '第三人称',
};

const FIRST_PERSON = ['第一人称', 'first_person', 'first'];
const THIRD_PERSON = ['第三人称', 'third_person', 'third'];

export function fromApiPov(value: unknown): NarrativePov {
  const name = trimmedText(value);
  if (FIRST_PERSON.includes(name)) return 'first_person';
  return THIRD_PERSON.includes(name) ? 'third_person' : 'second_person';
}

export const toApiPov = (value: unknown): string => POV_LABELS[fromApiPov(value)];
