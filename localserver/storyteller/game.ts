import type { AppLocale } from '../../src/locale/text';
import type {
  AdventureSession,
  SaveMilestone,
  SessionSlices,
  TurnLogEntry,
} from '../../src/model/adventureSession';
import type { PlayerUiState } from '../../src/model/playState';
import type { PlayerConfig } from '../../src/model/playerConfig';
import type { RosterEntity } from '../../src/model/rosterEntity';
import {
  entityIds,
  entityName,
  hasCharacterAppeared,
  isUnlockedCharacter,
  worldCastEntities,
} from '../../src/model/rosterRules';
import { recordOf } from '../../src/model/unknown';
import type { Say } from '../seed/worldSeed';
import type { Hour, Story } from './storyFormat';

/** What the story knows of itself. It travels in `unlock_state`, so that rollbacks and copies keep it. */
export interface StoryMemory {
  /** The scene whose choices are open: "pages.<id>" or "episodes.<id>". */
  scene: string;
  /** Entity ids of the people at hand. */
  people: string[];
  /** Pages that were read, and "page.choice" of every choice. */
  past: string[];
  /** Fragments that were told, newest last. */
  told: string[];
  /** Turns since the scene began that left it open. */
  asides: number;
  /** Entity ids of those who have left the story. */
  gone: string[];
  day: number;
  hour: Hour;
}

/**
 * The play state while one page is told: a copy of the save's, edited in place. The log says in the
 * player's language what has changed.
 */
export interface Game {
  story: Story;
  /** Decides what is left to chance. */
  seed: string;
  locale: AppLocale;
  t: Say;
  config: PlayerConfig;
  /** Index of the page that is being told. */
  page: number;
  slices: SessionSlices & { player_ui: PlayerUiState; entities: RosterEntity[] };
  memory: StoryMemory;
  log: Required<Omit<TurnLogEntry, 'index' | 'location' | 'title' | 'decision'>>;
  /** Milestones of this page. */
  reached: SaveMilestone[];
}

const SLICES = [
  'player_ui',
  'entities',
  'images',
  'unlock_state',
  'forum_state',
  'communication_state',
  'milestone_state',
  'player_agenda',
] as const satisfies (keyof SessionSlices)[];

/** A copy of the play state that a save holds. */
export const slicesOf = (save: AdventureSession): SessionSlices =>
  structuredClone(Object.fromEntries(SLICES.map((slice) => [slice, save[slice]])));

export const storyMemoryOf = (save: SessionSlices): Partial<StoryMemory> =>
  recordOf(save.unlock_state?.story);

export function gameOf(
  save: AdventureSession,
  { story, locale, seed }: Pick<Game, 'story' | 'locale' | 'seed'>,
): Game {
  const slices = slicesOf(save);
  return {
    story,
    seed,
    locale,
    t: (zh, en) => (locale === 'zh' ? zh : en),
    config: save.player_config ?? {},
    page: save.turns?.length ?? 0,
    slices: { ...slices, player_ui: slices.player_ui ?? {}, entities: slices.entities ?? [] },
    memory: {
      scene: '',
      people: [],
      past: [],
      told: [],
      asides: 0,
      gone: [],
      day: 1,
      hour: 'dusk',
      ...storyMemoryOf(slices),
    },
    log: {
      currency_changes: [],
      stat_changes: [],
      inventory_changes: [],
      bond_changes: [],
      character_state_changes: [],
    },
    reached: [],
  };
}

/** Those of the cast who can appear on a page. */
export const peopleAround = ({ slices, memory }: Game): RosterEntity[] =>
  worldCastEntities(slices.entities).filter(
    (entity) =>
      isUnlockedCharacter(entity) &&
      hasCharacterAppeared(entity) &&
      !entityIds(entity).some((id) => memory.gone.includes(id)),
  );

/** Somebody of the cast, by any id or by name. */
export const personOf = (game: Game, id: string): RosterEntity | undefined =>
  worldCastEntities(game.slices.entities).find(
    (entity) => entityIds(entity).includes(id) || entityName(entity) === id,
  );
