/*
 * Checks chapter generation on records built in memory, without a server or a store. One test
 * grows a bee ledger novel to twenty chapters in both languages, the other reads a single chapter
 * of a novel with its own entities.
 */
import type { AppLocale } from '../src/locale/text';
import { nextChapter } from './novelChapters';
import type { StoredNovel } from './state';

/**
 * The fields are merged one level deep, so passing a record replaces the whole default record.
 */
const novel = (locale: AppLocale, fields: Partial<StoredNovel> = {}): StoredNovel => ({
  owner: 'me',
  locale,
  record: { session_id: 'novel', opening: 'It began with rain.', chapters: [] },
  ...fields,
});

test.each(['en', 'zh'] as const)(
  'a novel goes on for a long time without repeating itself (%s)',
  (locale) => {
    const begun = novel(locale, { is_first: true });
    // The generator looks at the length of this list, so each push is what moves the next call on.
    for (let count = 0; count < 20; count += 1) begun.record.chapters!.push(nextChapter(begun));
    const { chapters = [] } = begun.record;
    expect(chapters.map(({ chapter_num }) => chapter_num)).toEqual(
      chapters.map((_, place) => place + 1),
    );
    // Titles have to differ over the first 11 chapters only, while the prose must differ in all
    // 20.
    expect(new Set(chapters.slice(0, 11).map(({ title }) => title)).size).toBe(11);
    expect(new Set(chapters.map(({ prose }) => prose)).size).toBe(20);
  },
);

test('another novel is told with its own people', () => {
  const ada = { entity_id: 'ada', type: 'character', name: 'Ada' };
  const hero = { entity_id: 'hero', is_protagonist: true, name: 'Kim' };
  const own = novel('en');
  own.record.entities = [hero, ada];
  const { title, prose } = nextChapter(own);
  expect(title).not.toBe('');
  expect(prose).toMatch(/^It began with rain\./);
  expect(prose).toContain('Ada');
  // A leftover brace or the word undefined would show a name slot that was not filled.
  expect(prose).not.toMatch(/[{}]|undefined/);
});
