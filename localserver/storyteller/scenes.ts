/*
 * Moves the game through its plot and returns the title and paragraphs to show. Following a choice
 * records it, applies its changes and then enters the next page or episode, which sets the scene,
 * the people, the time and the place before its own changes apply. The functions share one Game
 * and alter its memory and slices in place, so their order matters. The scene name left in memory
 * decides which choices are open on the next turn.
 */
import { entityIds } from '../../src/model/rosterRules';
import { numberFrom } from '../../src/model/unknown';
import { seedFrom } from '../art/noise';
import { paragraphsOf, pickFragment, standing, withNames } from './fragments';
import {
  changeBond,
  changeItem,
  changeVariable,
  moveTo,
  openPin,
  passTime,
  reachMilestone,
  unlockPerson,
} from './changes';
import { peopleAround, type Game } from './game';
import { bringNews } from './news';
import { narrate } from './retell';
import type { Changes, Needs, PlotChoice, Scene } from './storyFormat';

/** A page before it takes the form that the app reads. */
export interface Told {
  title: string;
  paragraphs: string[];
}

export interface OpenChoice {
  id: string;
  text: string;
  hint: string;
}

/** The scene whose choices are open: a page of the plot, or an episode. */
export function openScene({ memory }: Game): { isEpisode: boolean; id: string } {
  // The name is a kind and an id, such as "pages.cellar". An id must not contain a dot itself,
  // since whatever follows it would be lost here.
  const [kind, id = ''] = memory.scene.split('.');
  return { isEpisode: kind === 'episodes', id };
}

/** What the player can choose now. */
export function openChoices(game: Game): OpenChoice[] {
  const { plot, texts } = game.story;
  const { isEpisode, id } = openScene(game);
  if (isEpisode) {
    return Object.entries(texts.episodes[id]?.choices ?? {}).map(([choice, [text]]) => ({
      id: choice,
      text: withNames(text, game),
      hint: '',
    }));
  }
  const choices: Record<string, PlotChoice> = plot.pages[id]?.choices ?? {};
  return Object.entries(choices)
    .filter(([, { needs }]) => isMet(game, needs))
    .map(([choice]) => {
      const written = texts.pages[id]?.choices[choice] ?? '';
      const [text, hint = ''] = typeof written === 'string' ? [written] : written;
      return { id: choice, text, hint };
    });
}

/**
 * All conditions that are given must hold, and a choice without needs is open. A variable the
 * player lacks counts as 0, so a least value of 0 is met, while an empty `any` list never is.
 */
export function isMet({ memory, slices }: Game, { item, vars = {}, any }: Needs = {}): boolean {
  const { inventory, player_vars } = slices.player_ui;
  return (
    (item === undefined || inventory?.some(({ id }) => id === item) === true) &&
    (any === undefined || any.some((past) => memory.past.includes(past))) &&
    Object.entries(vars).every(([id, least]) => (numberFrom(player_vars?.[id]) ?? 0) >= least)
  );
}

/**
 * A start that is no page is taken as an episode; tellEpisode leaves that one out later, so the
 * opening does not return.
 */
export function tellStart(game: Game): Told {
  const { start, pages } = game.story.plot;
  return start in pages ? tellPage(game, start) : enterEpisode(game, start);
}

/** Goes where a choice leads. */
export function followChoice(game: Game, { id: choiceId, text }: OpenChoice): Told {
  const { plot, texts } = game.story;
  const { isEpisode, id } = openScene(game);
  // Recorded before anything else is told, so the conditions of the page that follows can already
  // see this choice.
  game.memory.past.push(`${id}.${choiceId}`);
  if (!isEpisode) {
    const choice = plot.pages[id]!.choices[choiceId]!;
    applyChanges(game, choice);
    if (choice.to !== 'open') return tellPage(game, choice.to);
    // The choice's own days pass here with the hour unchanged; entering the episode then adds the
    // episode's days and may set another hour.
    passTime(game, choice.days ?? 0, game.memory.hour);
    return after([narrate(text, game.locale)], tellEpisode(game));
  }
  applyChanges(game, plot.episodes[id]!.choices[choiceId]!);
  const [, outcome] = texts.episodes[id]!.choices[choiceId]!;
  // The outcome is evaluated first, while memory still holds the people of the finished episode.
  // tellEpisode replaces them, so telling it earlier could put another person's name into the
  // outcome.
  return after(paragraphsOf(withNames(outcome, game)), tellEpisode(game));
}

/** The next part of a page, with what comes before it. */
export const after = (paragraphs: string[], next: Told): Told => ({
  ...next,
  paragraphs: [...paragraphs, ...next.paragraphs],
});

function tellPage(game: Game, id: string): Told {
  const { title, text, situation, news } = game.story.texts.pages[id]!;
  game.memory.past.push(id);
  enter(game, `pages.${id}`, game.story.plot.pages[id]!);
  const { player_ui } = game.slices;
  player_ui.scene = { ...player_ui.scene, situation_one_liner: situation };
  if (news) bringNews(game, news);
  return { title, paragraphs: standing(paragraphsOf(text), game) };
}

/** One of the small scenes. Those about certain people belong to this world and go first. */
export function tellEpisode(game: Game): Told {
  const { episodes, start } = game.story.plot;
  const around = peopleAround(game).flatMap(entityIds);
  const peopleOf = (id: string) => episodes[id]?.people ?? [];
  // An episode that names nobody passes `every` on its empty list and is possible whoever is
  // around.
  const possible = Object.keys(episodes).filter(
    (id) => id !== start && peopleOf(id).every((person) => around.includes(person)),
  );
  const id = pickFragment(
    game,
    possible,
    (name) => `episodes.${name}`,
    (name) => peopleOf(name).length,
  );
  // The assertion relies on the plot having, besides its start, an episode that fits the people
  // around, such as one that names nobody.
  return enterEpisode(game, id!);
}

function enterEpisode(game: Game, id: string): Told {
  const { title, text } = game.story.texts.episodes[id]!;
  enter(game, `episodes.${id}`, game.story.plot.episodes[id]!);
  return { title, paragraphs: paragraphsOf(withNames(text, game)) };
}

function enter(game: Game, name: string, scene: Scene<Changes>): void {
  const { memory, story } = game;
  memory.scene = name;
  // tellTurn takes a page scene with no asides as freshly written, so the count has to start again
  // with each scene.
  memory.asides = 0;
  // The people are set before the changes are applied, because a bond with "person" goes to the
  // first of them. The copy keeps memory from sharing an array with the plot.
  memory.people = [...(scene.people ?? somebody(game, name))];
  passTime(game, scene.days ?? 0, scene.hour ?? memory.hour);
  if (scene.place !== undefined) {
    const [short, full] = story.texts.places[scene.place] ?? [''];
    moveTo(game, short, full, story.plot.places[scene.place]?.pin);
  }
  applyChanges(game, scene);
}

/** Where a scene names nobody, the cast takes turns. */
function somebody(game: Game, scene: string): string[] {
  const around = peopleAround(game);
  // With three people and a seed of 10, page 2 gives index 0 and page 3 index 1. With nobody
  // around the index is NaN, and the scene gets an empty list.
  const person = around[(seedFrom(scene) + game.page) % around.length];
  return person ? entityIds(person).slice(0, 1) : [];
}

function applyChanges(game: Game, changes: Changes): void {
  const { plot, texts } = game.story;
  const { vars = {}, items = {}, bonds = {}, milestone, unlocks, leaves = [], opens } = changes;
  const [firstVariable = ''] = Object.keys(game.config.variable_schema?.vars ?? {});
  for (const [id, change] of Object.entries(vars)) {
    changeVariable(game, id === 'first' ? firstVariable : id, change);
  }
  for (const [id, change] of Object.entries(items)) {
    // An item without a text in this language goes by its id and has no notes.
    const [name = id, notes] = texts.items[id] ?? [];
    changeItem(game, { id, name, notes, ...plot.items[id] }, change);
  }
  for (const [id, change] of Object.entries(bonds)) {
    changeBond(game, id === 'person' ? (game.memory.people[0] ?? '') : id, change);
  }
  if (milestone !== undefined) reachMilestone(game, milestone);
  if (unlocks !== undefined) unlockPerson(game, unlocks);
  if (opens !== undefined) openPin(game, opens);
  game.memory.gone.push(...leaves);
}
