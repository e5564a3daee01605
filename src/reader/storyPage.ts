import type { AdventureTurn } from '../model/adventureSession';
import { isOnNewestPage, type OpenSave } from '../model/openSave';
import { firstText, trimmedText } from '../model/unknown';

export const shownTurn = (save: OpenSave): AdventureTurn | undefined =>
  save.turns[save.current_page];

/** The newest page takes an action, until it has one. */
export const isOpenForAction = (save: OpenSave): boolean =>
  isOnNewestPage(save) && trimmedText(shownTurn(save)?.user_input) === '';

/** Where and when the page takes place. */
export function locationLabel(save: OpenSave): string {
  const page = shownTurn(save);
  // The scene is that of the newest page: on an earlier one it would name a place still to come.
  const now = isOnNewestPage(save) ? save : undefined;
  const scene = now?.player_ui?.scene;
  const time = firstText(scene?.story_time, now?.story_time);
  const place = firstText(scene?.location_short, page?.log_entry?.location);
  const parts = new Set([time, place].filter((part) => part !== ''));
  return firstText(scene?.location_label, [...parts].join(' · '), page?.title);
}
