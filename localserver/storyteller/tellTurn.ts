import type { AppLocale } from '../../src/locale/text';
import type {
  AdventureSession,
  AdventureTurn,
  ContentBlock,
  SaveMilestone,
  SessionSlices,
} from '../../src/model/adventureSession';
import { tellAction } from './actions';
import { leaveOpen, tellAside, tellTyped } from './asides';
import { gameOf, storyMemoryOf, type Game } from './game';
import { meantChoice } from './meantChoice';
import { refreshOffers } from './offers';
import { retell } from './retell';
import { after, followChoice, openChoices, openScene, tellStart, type Told } from './scenes';
import type { Story } from './storyFormat';

export interface TurnRequest {
  /** The save as it stood before this page: its pages end with the one that is answered. */
  save: AdventureSession;
  input: string;
  story: Story;
  locale: AppLocale;
  /** Decides what is left to chance, so that the same request gives the same page. */
  seed: string;
  /** The save with the page that this one replaces. */
  replaced?: AdventureSession;
}

export interface TurnResult {
  turn: AdventureTurn;
  /** Those that the page has changed: others may change while it is written. */
  slices: SessionSlices;
  /** Milestones that this page has brought. */
  reached: SaveMilestone[];
}

/** Plays one turn: the state goes in, the next page and the new state come out. */
export function tellTurn(request: TurnRequest): TurnResult {
  const { save, input, replaced } = request;
  const game = gameOf(save, request);
  // What the old page told is not told again.
  if (replaced) game.memory.told = storyMemoryOf(replaced).told ?? [];
  const told = tell(game, input.trim());
  const isWritten = !openScene(game).isEpisode && game.memory.asides === 0;
  const { title, paragraphs } = replaced && isWritten ? after([tellAside(game)], told) : told;
  const choices = openChoices(game);
  refreshOffers(game);
  return {
    turn: {
      turn_index: game.page,
      title,
      ...proseOf(paragraphs),
      choices: choices.map(({ text }) => text),
      choice_hints: choices.map(({ hint }) => hint),
      user_input: null,
      input_type: null,
      log_entry: {
        index: game.page,
        location: game.slices.player_ui.scene?.location_short,
        title,
        decision: input,
        ...game.log,
      },
    },
    slices: changedSlices(replaced ?? save, {
      ...game.slices,
      unlock_state: { ...game.slices.unlock_state, story: game.memory },
    }),
    reached: game.reached,
  };
}

function tell(game: Game, input: string): Told {
  if (game.memory.scene === '') return tellStart(game);
  const action = tellAction(game, input);
  if (action) return action;
  if (input === '') return leaveOpen(game, [tellAside(game, ['wait'])]);

  const choices = openChoices(game);
  const chosen = choices.find(({ text }) => text === input);
  if (chosen) return followChoice(game, chosen);
  // Players also type what they could have chosen. Their own words open the page then.
  const meant = meantChoice(input, choices);
  return meant
    ? after([retell(input, game.locale).text], followChoice(game, meant))
    : tellTyped(game, input);
}

const changedSlices = (before: SessionSlices, after: SessionSlices): SessionSlices =>
  Object.fromEntries(
    Object.entries(after).filter(
      ([slice, value]) =>
        JSON.stringify(value) !== JSON.stringify(before[slice as keyof SessionSlices]),
    ),
  );

const SPOKEN = /^<([^>]+)> /;

/** Pages with marked speech are sent as blocks. */
function proseOf(paragraphs: string[]): Pick<AdventureTurn, 'segment' | 'content_blocks'> {
  if (!paragraphs.some((paragraph) => SPOKEN.test(paragraph))) {
    return { segment: paragraphs.join('\n\n') };
  }
  const content_blocks = paragraphs.map((paragraph): ContentBlock => {
    const [mark = '', speaker] = SPOKEN.exec(paragraph) ?? [];
    const text = paragraph.slice(mark.length);
    return speaker ? { type: 'dialogue', speaker, text } : { type: 'narration', text };
  });
  return { content_blocks };
}
