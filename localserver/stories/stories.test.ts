/*
 * Plays stories turn by turn through tellTurn and judges the pages that come out. Each written
 * story is searched from its first page through every open choice, and the results are compared
 * with its plot and with the endings its world promises. A second test compares the conditions in
 * texts and choices with that plot. The last one types free text into the seed worlds of both
 * languages and looks for repeated paragraphs. The helpers share one StoredSave, which play edits
 * in place.
 */
import type { AppLocale } from '../../src/locale/text';
import { adventureTurnProse } from '../../src/model/adventureProse';
import type { AdventureSession } from '../../src/model/adventureSession';
import { newSave } from '../newSave';
import { addPage } from '../saveRecord';
import { worldsOf } from '../seed/worldSeeds';
import type { StoredSave, StoredWorld } from '../state';
import { isMet } from '../storyteller/scenes';
import { gameOf, storyMemoryOf } from '../storyteller/game';
import { tellTurn } from '../storyteller/tellTurn';
import { storyOf, writtenStories } from './library';

const worlds = [...worldsOf('en', (_zh, en) => en, String), ...worldsOf('zh', (zh) => zh, String)];
const worldOf = (id: string): StoredWorld => worlds.find(({ record }) => record.world_id === id)!;

/**
 * Tells one turn and writes it into the given save, so whoever still needs the earlier state must
 * copy it first. The seed is made of the input and the number of turns so far, which makes a run
 * repeatable while the same words typed later draw a different chance.
 */
function play(world: StoredWorld, save: StoredSave, input: string) {
  const story = storyOf(save.record, world.record, world.locale);
  const seed = `${input}${save.record.turns?.length}`;
  const result = tellTurn({ save: save.record, input, story, locale: world.locale, seed });
  addPage(save, result.turn, result.slices);
  return result;
}

/**
 * The empty input stands for no choice yet and brings the first page.
 */
const begin = (world: StoredWorld): StoredSave => {
  const save: StoredSave = { owner: 'me', record: newSave('save', world, {}) };
  play(world, save, '');
  return save;
};

const openScene = (save: AdventureSession): string => storyMemoryOf(save).scene ?? '';

/** Where a story stands, as far as it decides what can still be chosen. */
function situation(world: StoredWorld, { record }: StoredSave): string {
  const story = storyOf(record, world.record, world.locale);
  const game = gameOf(record, { story, locale: world.locale, seed: '' });
  const choices = Object.values(story.plot.pages).flatMap((page) => Object.values(page.choices));
  // One string that serves as a key: the open scene, then true or false for the needs of each
  // choice in the plot. Two saves with different histories but the same key count as one place.
  return [openScene(record), ...choices.map(({ needs }) => isMet(game, needs))].join(' ');
}

describe.each(Object.keys(writtenStories))('the story of %s', (id) => {
  const world = worldOf(id);
  const { plot, texts } = writtenStories[id]!;

  test('every choice can be made, and every way comes to an ending and goes on', () => {
    const seen = new Set<string>();
    const made = new Set<string>();
    const endings = new Set<string>();
    // Goes depth first. Without the seen set, ways that meet again would be walked once for each
    // way of reaching them, and a loop in the plot would never end.
    const visit = (save: StoredSave) => {
      const here = situation(world, save);
      // A scene outside "pages." means that the written plot is over and episodes have taken its
      // place, so the way ends here.
      if (seen.has(here) || !openScene(save.record).startsWith('pages.')) return;
      seen.add(here);
      const page = save.record.turns!.at(-1)!;
      const prose = adventureTurnProse(page);
      expect(prose.length).toBeGreaterThan(world.locale === 'en' ? 400 : 130);
      // Catches a condition mark or a {person} that was left in the prose.
      expect(prose).not.toMatch(/[[\]{}]|undefined/);
      expect(page.choices!.length).toBeGreaterThan(1);
      for (const choice of page.choices!) {
        // play changes the save, so each choice needs its own copy to start from the same page.
        const next = structuredClone(save);
        const { reached } = play(world, next, choice);
        for (const milestone of reached) {
          if (milestone.is_ending) endings.add(milestone.id!);
        }
        // The past holds page ids as well as "page.choice" entries; the dot tells them apart, so
        // this finds the choice just made even if a page was noted after it.
        made.add(storyMemoryOf(next.record).past!.findLast((past) => past.includes('.'))!);
        visit(next);
      }
    };
    visit(begin(world));

    const written = Object.entries(plot.pages).flatMap(([page, { choices }]) =>
      Object.keys(choices).map((choice) => `${page}.${choice}`),
    );
    // Sorted on both sides, because the search makes the choices in another order than the plot
    // lists them.
    expect([...made].sort()).toEqual(written.sort());
    const promised = world.record.player_config?.milestones_system?.items ?? [];
    expect(endings.size).toBe(promised.filter(({ is_ending }) => is_ending).length);
  });

  test('every condition names a past that can happen', () => {
    const pasts = Object.entries(plot.pages).flatMap(([page, { choices }]) => [
      page,
      ...Object.keys(choices).map((choice) => `${page}.${choice}`),
    ]);
    // Gathers the names that conditions ask for. A paragraph that begins with "[not page.choice]"
    // yields "page.choice", and the m flag finds such marks at the start of any line, not just of
    // the text.
    const asked = [
      ...[
        ...Object.values(texts.pages).map(({ text }) => text),
        ...texts.asides.map(([, text]) => text),
      ].flatMap((text) =>
        Array.from(text.matchAll(/^\[(?:not )?([\w.]+)\]/gm), ([, past]) => past),
      ),
      ...Object.values(plot.pages).flatMap(({ choices }) =>
        Object.values(choices).flatMap(({ needs }) => needs?.any ?? []),
      ),
    ];
    // Comparing the leftovers with an empty list makes a failure show the wrong names themselves.
    expect(asked.filter((past) => !pasts.includes(past!))).toEqual([]);
  });
});

const TYPED: Record<AppLocale, string[]> = {
  en: [
    'I look under the table',
    'Who are you?',
    'Open the door',
    'I wait until it gets dark',
    'I give them my coat',
    'sing',
    'I run outside',
    'What is that noise?',
    'I sit down and think',
    'Hello!',
  ],
  zh: [
    '我看看桌子底下',
    '你是谁？',
    '打开门',
    '我等到天黑',
    '我把外套给对方',
    '唱歌',
    '我跑到外面去',
    '那是什么声音？',
    '我坐下来想了想',
    '你好！',
  ],
};

test.each(worlds.map((world) => [world.record.world_id, world] as const))(
  'ten typed turns in a row bring ten new pages in %s',
  (_id, world) => {
    const save = begin(world);
    for (const input of TYPED[world.locale]) play(world, save, input);
    // The first page counts too, so more than 30 paragraphs over eleven pages means nearly three a
    // page.
    const paragraphs = save.record.turns!.flatMap((turn) => adventureTurnProse(turn).split('\n\n'));
    expect(paragraphs.length).toBeGreaterThan(30);
    expect(new Set(paragraphs).size).toBe(paragraphs.length);
    expect(paragraphs.join()).not.toMatch(/[{}]|undefined/);
  },
);
