/*
 * Asks the server for map suggestions, orders a batch of maps, waits for it and suggests places to
 * show on a map. The batch id from the order is what the polling needs. Answers are read as
 * unknown data and rebuilt field by field, so callers get the declared shapes whatever else the
 * server sends.
 */
import type { MapBatchStatus, MapPlan, MapPlanSuggestion } from '../model/mapPlan';
import { firstText, recordOf, recordsOf, textOf, trimmedText } from '../model/unknown';
import { answeredId } from './answers';
import { apiFetch } from './apiFetch';
import { ADVENTURE_IMAGE_MODEL_FALLBACK_ID as DEFAULT_MODEL } from './modelCatalogues';
import { pause } from './pause';
import { sendJson } from './sendJson';

/** Maps that the server suggests for a world and draws several at a time. */

const POLL_MS = 2000;
/**
 * With a pause of two seconds after each question this makes three minutes, plus the time the
 * requests take.
 */
const MAX_POLLS = 90;

/** The most maps that one batch draws. */
export const MAX_SELECTABLE_MAPS = 5;

export async function planMaps(world: {
  worldSetting?: string;
  genres?: string[];
  existingLabels?: string[];
  modelId?: string;
}): Promise<MapPlanSuggestion[]> {
  // Missing details are sent as empty values, so the request always has the same fields.
  const answer = await sendJson('POST', '/v2/plan-maps', {
    world_setting: world.worldSetting ?? '',
    genres: world.genres ?? [],
    existing_labels: world.existingLabels ?? [],
    model_id: world.modelId ?? DEFAULT_MODEL,
  });
  // Suggestions start unselected. One without a label is dropped, while one without a kind stays
  // and becomes "medium".
  return recordsOf(recordOf(answer).suggestions)
    .map(({ id, label, kind, prompt }) => ({
      id: textOf(id),
      label: textOf(label),
      kind: firstText(kind) || 'medium',
      prompt: textOf(prompt),
      selected: false,
    }))
    .filter(({ label }) => label !== '');
}

/** Orders the maps and gives the batch's id. */
export async function generateMapsBatch({
  maps,
  modelId = DEFAULT_MODEL,
}: {
  maps: MapPlan[];
  modelId?: string;
}): Promise<string> {
  // Only these four fields of a plan go to the server. The number of maps is not checked against
  // `MAX_SELECTABLE_MAPS` here.
  const answer = await sendJson('POST', '/v2/generate-maps-batch', {
    maps: maps.map(({ id, label, kind, prompt }) => ({ id, label, kind, prompt })),
    model_id: modelId,
  });
  return answeredId(answer, 'batch_id');
}

/** Waits for a batch; `onUpdate` hears of every answer on the way. */
export async function pollMapBatch(
  batchId: string,
  onUpdate?: (batch: MapBatchStatus) => void,
): Promise<MapBatchStatus> {
  // A request that fails ends the waiting at once; it is not tried again here.
  for (let polls = 0; polls < MAX_POLLS; polls += 1) {
    const batch = mapBatchFrom(await apiFetch(`/v2/map-batches/${batchId}`));
    // Called before the check for the end, so the listener hears of the final answer too.
    onUpdate?.(batch);
    const hasEnded = batch.status === 'done' || batch.status === 'partial';
    // The items can end the waiting before the batch's own status does: "running" with one item
    // done and one failed is returned. A batch without items is returned at once as well.
    if (hasEnded || !batch.items.some(({ status }) => status === 'pending')) return batch;
    // The pause follows the question, so a batch that is already drawn is returned without delay.
    await pause(POLL_MS);
  }
  throw new Error('Map generation timed out');
}

function mapBatchFrom(answer: unknown): MapBatchStatus {
  const { status, items } = recordOf(answer);
  return {
    status: textOf(status),
    items: recordsOf(items).map((item) => ({
      status: textOf(item.status),
      label: textOf(item.label),
      kind: textOf(item.kind),
      prompt: textOf(item.prompt),
      storage_key: textOf(item.storage_key),
      url: textOf(item.url),
    })),
  };
}

/** Places that a map could show. */
export async function suggestMapLocations(map: {
  mapLabel: string;
  worldSetting?: string;
  genres?: string[];
  existingLabels?: string[];
  count?: number;
}): Promise<{ label: string; blurb: string }[]> {
  // `||` makes a count of 0 ask for three places too, not only a missing one.
  const answer = await sendJson('POST', '/v2/suggest-map-locations', {
    map_label: map.mapLabel,
    world_setting: map.worldSetting ?? '',
    genres: map.genres ?? [],
    existing_labels: map.existingLabels ?? [],
    count: map.count || 3,
  });
  // The filter sees the trimmed label, and a place without a blurb is kept.
  return recordsOf(recordOf(answer).suggestions)
    .map(({ label, blurb }) => ({ label: trimmedText(label), blurb: trimmedText(blurb) }))
    .filter(({ label }) => label !== '');
}
