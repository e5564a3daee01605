import type { AdventureSession, AdventureTurn, SessionSlices } from '../src/model/adventureSession';
import { workAssetsFrom } from '../src/model/worldFields';
import { defaultModel } from './models';
import type { StoredSave, StoredWorld } from './state';
import { slicesOf } from './storyteller/game';

/** A save begins with its own copy of the world: later edits of the world do not reach it. */
export function saveOfWorld(id: string, { record: world }: StoredWorld): StoredSave['record'] {
  const model = defaultModel();
  return structuredClone({
    id,
    session_id: id,
    world_id: world.world_id,
    bible_id: world.bible_id,
    source_world_id: world.world_id,
    title: world.title,
    world_title: world.title,
    cover_image_url: world.cover_image_url,
    cover_thumbnail_url: world.cover_thumbnail_url,
    opening_scene: world.opening_scene,
    narrative_pacing: world.narrative_pacing ?? 'balanced',
    output_length: world.narrative_pacing ?? 'balanced',
    writing_preferences: world.writing_preferences,
    platform_model_id: model.id,
    platform_model_cost: model.cost_credits,
    preferred_image_model_id: world.preferred_image_model_id ?? 'sana',
    player_config: world.player_config,
    entities: world.initial_entities,
    images: workAssetsFrom(world.images),
    turns: [],
    pending_task: null,
  });
}

/** Puts a page into a save, after the answer to the page before, with the state that it leaves. */
export function addPage(
  save: StoredSave,
  page: AdventureTurn,
  slices: SessionSlices,
  answered?: AdventureTurn,
): void {
  const index = page.turn_index ?? 0;
  const turns = (save.record.turns ?? []).slice(0, index);
  if (answered) turns[index - 1] = answered;
  Object.assign(save.record, slices, { turns: [...turns, page] });
  save.states = { ...save.states, [index]: slicesOf(save.record) };
}

/** Counts follow from the pages; they stand nowhere else. */
export function withPageCounts<Save extends AdventureSession>(save: Save): Save {
  const turn_count = save.turns?.length ?? 0;
  return { ...save, turn_count, current_page: Math.max(0, turn_count - 1) };
}

/** Pages at the end of a save that are sent whole: the newest one, and what a player looks back at. */
const WHOLE_PAGES = 3;

/** A save as it is sent. The app asks for the text of an earlier page when that page shows. */
export function sentSave<Save extends AdventureSession>(save: Save): Save {
  const firstWhole = (save.turns?.length ?? 0) - WHOLE_PAGES;
  const turns = save.turns?.map((turn, index) => (index < firstWhole ? lightPage(turn) : turn));
  return withPageCounts({ ...save, turns });
}

/** A save may hold hundreds of these: what is empty or stands elsewhere in it stays behind too. */
function lightPage({ log_entry = {}, ...page }: AdventureTurn): AdventureTurn {
  const { location, index, title, decision, ...changes } = log_entry;
  return {
    ...page,
    segment: undefined,
    content_blocks: undefined,
    choice_hints: undefined,
    log_entry: {
      location,
      ...Object.fromEntries(Object.entries(changes).filter(([, texts]) => texts.length > 0)),
    },
    is_lightweight: true,
  };
}
