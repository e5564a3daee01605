/*
 * Changes a stored save in place through two routes, both of which open only a save of the caller.
 * A settings request passes through `withConsequences`, which turns it into the fields that have
 * to change together, and the answer gives all settings as they then stand. A characters request
 * replaces the whole list, in the save and in the states kept for its earlier pages.
 */
import type { AdventureSession, SessionSettings } from '../src/model/adventureSession';
import { recordsOf } from '../src/model/unknown';
import { withoutMissing } from '../src/model/withoutMissing';
import { resolveWritingPreferences } from '../src/model/writingPreferences';
import { modelById } from './models';
import { bodyOf, type LocalApp } from './request';
import { openSave } from './saves';
import type { Store } from './store';

/** What a player changes about a save outside the story: its settings and its characters. */
export function addSaveSettings(app: LocalApp, { state }: Store): void {
  const save = '/v2/adventure/sessions/:save';

  app.patch(`${save}/image-model`, async (c) => {
    const { record } = openSave(state, c);
    const change: SessionSettings = await bodyOf(c);
    Object.assign(record, withConsequences(change));
    return c.json(settingsOf(record));
  });

  app.patch(`${save}/entities`, async (c) => {
    const { record, states = {} } = openSave(state, c);
    record.entities = recordsOf((await bodyOf(c)).entities);
    // What players make of their characters outlives a rollback.
    for (const past of Object.values(states)) past.entities = record.entities;
    return c.json({ entities: record.entities });
  });
}

/** A model brings its price, a writing style its pacing. */
function withConsequences(change: SessionSettings): SessionSettings {
  const { platform_model_id, writing_preferences } = change;
  // A change of model is answered alone: other settings in the same request are not taken over.
  // The price comes from the model found, not from the request.
  if (platform_model_id !== undefined) {
    const { id, cost_credits } = modelById(platform_model_id);
    return { platform_model_id: id, platform_model_cost: cost_credits };
  }
  if (writing_preferences !== undefined) {
    const { pacing } = resolveWritingPreferences(writing_preferences);
    return { writing_preferences, narrative_pacing: pacing, output_length: pacing };
  }
  // The body is cut down to known settings first. Those that were not sent must go, or
  // `Object.assign` would write undefined over stored values.
  return withoutMissing(settingsOf(change));
}

const settingsOf = (record: AdventureSession): SessionSettings => ({
  platform_model_id: record.platform_model_id,
  platform_model_cost: record.platform_model_cost,
  preferred_image_model_id: record.preferred_image_model_id,
  narrative_pacing: record.narrative_pacing,
  output_length: record.output_length,
  writing_preferences: record.writing_preferences,
  branch_prediction_enabled: record.branch_prediction_enabled,
  player_note: record.player_note,
});
