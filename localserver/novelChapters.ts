/*
 * Composes the next chapter of a novel from prepared texts and leaves appending it to the caller.
 * The number of chapters already in the record is the cursor that picks the texts, so a result has
 * to be appended before the next call, or the same chapter number comes again. A novel marked
 * is_first goes through the bee ledger texts; another one gets two episodes told with its own
 * entities. Both ways end in a title and prose, which nextChapter numbers and trims.
 */
import type { AppLocale } from '../src/locale/text';
import type { NovelChapter, NovelSession } from '../src/model/novelSession';
import type { StoredNovel } from './state';
import { anywhereEn } from './stories/anywhere/en';
import { anywhereZh } from './stories/anywhere/zh';
import { beeLedgerEn } from './stories/beeLedger/en';
import type { NovelTexts, Part } from './stories/beeLedger/novelTexts';
import { beeLedgerZh } from './stories/beeLedger/zh';
import { storyOf } from './stories/library';
import { withNames } from './storyteller/fragments';
import { gameOf } from './storyteller/game';
import { narrate } from './storyteller/retell';

const beeLedger: Record<AppLocale, NovelTexts> = { en: beeLedgerEn, zh: beeLedgerZh };
const anywhere = { en: anywhereEn, zh: anywhereZh };

/** The chapter that follows what a novel has. */
export function nextChapter({ locale, is_first, record }: StoredNovel): NovelChapter {
  // A record without a chapter list counts as having none, so its first chapter gets number 1.
  const written = record.chapters?.length ?? 0;
  const { title, prose } = is_first
    ? beeChapter(beeLedger[locale], written)
    : chapterAnywhere(record, locale, written);
  return { chapter_num: written + 1, title, prose: prose.trim() };
}

/** After the written chapters each one delivers another letter, in another season. */
function beeChapter({ chapters, openings, scenes, endings }: NovelTexts, written: number): Part {
  // Position past the fixed chapters: if there were five of them and seven chapters were written,
  // this would be 2. A negative value means a fixed chapter is still due.
  const later = written - chapters.length;
  if (later < 0) return chapters[written]!;
  // Each list wraps at its own length, so lists of different lengths pair up anew for longer: with
  // 4 scenes and 3 openings the same pair returns after 12 chapters. An empty list would break the
  // lookup.
  const { title, prose } = scenes[later % scenes.length]!;
  const parts = [openings[later % openings.length]!, prose, endings[later % endings.length]!];
  return { title, prose: parts.map((part) => part.trim()).join('\n\n') };
}

/** Two scenes that can happen in any world, with the novel's own people. */
function chapterAnywhere(record: NovelSession, locale: AppLocale, written: number): Part {
  // The opening episode is taken out here so that it never enters the rotation.
  const { opening, ...episodes } = anywhere[locale].episodes;
  const scenes = Object.values(episodes);
  const game = gameOf(
    { entities: record.entities },
    { story: storyOf({}, undefined, locale), locale, seed: '' },
  );
  // Each chapter uses two neighbouring scenes: chapter 1 takes 0 and 1, chapter 2 takes 2 and 3.
  // With five scenes, chapter 3 would take 4 and then wrap to 0.
  const told = [0, 1].map((place) => {
    const { text, choices } = scenes[(written * 2 + place) % scenes.length]!;
    // Both scenes of a chapter use the choice at the same position, and every scene needs at least
    // three choices for this index to hold.
    const [deed, outcome] = Object.values(choices)[written % 3]!;
    return [text, narrate(deed, locale), outcome].map((part) => part.trim()).join('\n\n');
  });
  // The novel's own opening stands before the first chapter alone. Later chapters add no entry, so
  // the join leaves no empty paragraph in front.
  const beginning = written === 0 ? [record.opening ?? ''] : [];
  return {
    title: scenes[(written * 2) % scenes.length]!.title,
    prose: withNames([...beginning, ...told].join('\n\n'), game),
  };
}
