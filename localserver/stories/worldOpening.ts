import type { AppLocale } from '../../src/locale/text';
import type { AdventureSession } from '../../src/model/adventureSession';
import { findProtagonistEntity, worldCastEntities } from '../../src/model/rosterRules';
import { firstText, trimmedText } from '../../src/model/unknown';
import type { AdventureWorld } from '../../src/model/world';

/** Creators write pages of background; the first page takes as much as a reader wants to hear. */
const MOST_SETTING = { en: 420, zh: 150 };

/** The first page of a world that has no written story, from what its creator wrote about it. */
export function openingOf(
  save: AdventureSession,
  world: AdventureWorld | undefined,
  locale: AppLocale,
): { title?: string; text?: string } {
  const scene = save.opening_scene ?? {};
  const where = firstText(scene.scene_description, scene.setting, scene.situation);
  const setting = beginningOf(firstText(world?.world_setting, world?.novel_bible), locale);
  const what = firstText(scene.immediate_trigger, scene.hook, scene.conflict);
  const paragraphs = [where, setting, companyOf(save, locale), aimOf(save, locale), what];
  if (where === '' && setting === '') return {};
  return {
    title: firstText(scene.location, save.title),
    text: paragraphs.filter(Boolean).join('\n\n'),
  };
}

/** Whole sentences, as many as fit; at least one. */
function beginningOf(text: string, locale: AppLocale): string {
  const sentences = text.replace(/\s+/g, ' ').match(/[^.!?。！？]+[.!?。！？”」]*\s*/g) ?? [];
  let taken = '';
  for (const sentence of sentences) {
    if (taken !== '' && taken.length + sentence.length > MOST_SETTING[locale]) break;
    taken += sentence;
  }
  return taken.trim();
}

/** Who is there, as far as the eye can tell. */
function companyOf({ entities = [] }: AdventureSession, locale: AppLocale): string {
  const [first, second] = worldCastEntities(entities).filter(
    ({ appearance, is_unlocked }) => trimmedText(appearance) !== '' && is_unlocked !== false,
  );
  if (!first) return '';
  const t = (zh: string, en: string) => (locale === 'zh' ? zh : en);
  const company = [
    t(
      `你不是一个人。${first.name}也在：${first.appearance}`,
      `You are not alone. ${first.name} is here. ${first.appearance}`,
    ),
    second &&
      t(
        `还有${second.name}：${second.appearance}`,
        `And there is ${second.name}. ${second.appearance}`,
      ),
  ];
  return company.filter(Boolean).join(t('', ' '));
}

/** What the player made of the protagonist counts from the first page. */
function aimOf({ entities = [] }: AdventureSession, locale: AppLocale): string {
  const goal = trimmedText(findProtagonistEntity(entities)?.goal);
  if (goal === '') return '';
  return locale === 'zh' ? `你心里只有一件事：${goal}` : `There is one thing on your mind. ${goal}`;
}
