import type { AdventureTurn } from './adventureSession';
import type { OpenSave } from './openSave';

/**
 * While a new page is written, an empty one stands in its place at the end of the save and is the
 * page on screen.
 */
export function ensureAdventureGeneratingPlaceholder(save: OpenSave): OpenSave {
  if (save.turns.at(-1)?._placeholder) return save;
  const placeholder: AdventureTurn = {
    turn_index: save.turns.length,
    segment: '',
    choices: [],
    user_input: null,
    _placeholder: true,
  };
  return { ...save, turns: [...save.turns, placeholder], current_page: save.turns.length };
}

/** The same, after the player has answered the newest page. */
export function appendAdventureGeneratingTurn(
  save: OpenSave,
  user_input: string,
  input_type: string,
): OpenSave {
  const newest = save.turns.at(-1);
  const answered = newest ? [{ ...newest, user_input, input_type }] : [];
  return ensureAdventureGeneratingPlaceholder({
    ...save,
    turns: [...save.turns.slice(0, -1), ...answered],
  });
}

/** The page did not come: the one before it is the newest again, and open for an answer. */
export function removeAdventureGeneratingTurn(save: OpenSave): OpenSave {
  if (!save.turns.at(-1)?._placeholder) return save;
  const [earlier, newest] = [save.turns.slice(0, -2), save.turns.at(-2)];
  const turns = newest ? [...earlier, { ...newest, user_input: null, input_type: null }] : [];
  return { ...save, turns, current_page: Math.max(0, turns.length - 1) };
}
