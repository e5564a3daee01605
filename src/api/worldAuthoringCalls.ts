import type { PlayerConfig, VariableSchema } from '../model/playerConfig';
import { firstText, numberFrom, recordOf } from '../model/unknown';
import type { AdventureWorld, ReferenceKnowledge } from '../model/world';
import type { WorldPatchBody } from '../model/worldPatch';
import type { WritingPreferences } from '../model/writingPreferences';
import { answeredId, answeredRecord } from './answers';
import { apiFetch } from './apiFetch';
import { sendJson } from './sendJson';
import { worldPath } from './worldCalls';

export interface NewWorldRequest {
  audience_mode?: string;
  /** "第一人称", "第二人称" or "第三人称". */
  pov?: string;
  narrative_pacing?: string;
  /** The pacing again, for older servers. */
  output_length?: string;
}

export interface GenerateWorldRequest extends NewWorldRequest {
  initial_direction: string;
  writing_style?: string;
  writing_preferences?: Partial<WritingPreferences>;
  is_public: false;
  locale: string;
  enable_ip_research: boolean;
}

export interface CreatedWorld {
  world_id: string;
  title: string;
}

export const adventureCreateBlankWorld = (body: NewWorldRequest = {}): Promise<CreatedWorld> =>
  createWorld('/v2/adventure/worlds/blank', body);

/** May take minutes. */
export const adventureGenerateWorld = (body: GenerateWorldRequest): Promise<CreatedWorld> =>
  createWorld('/v2/adventure/worlds/generate', body);

async function createWorld(path: string, body: object): Promise<CreatedWorld> {
  const answer = await sendJson('POST', path, body);
  const { state, title } = recordOf(answer);
  return {
    world_id: answeredId(answer, 'world_id', 'id'),
    title: firstText(recordOf(state).title, title),
  };
}

export async function adventurePatchWorld(worldId: string, body: WorldPatchBody): Promise<void> {
  await sendJson('PATCH', worldPath(worldId), body);
}

export async function adventureDeleteWorld(worldId: string): Promise<void> {
  await sendJson('DELETE', worldPath(worldId));
}

/** How many saves were started from the world. */
export async function adventureGetLinkedSaveCount(worldId: string): Promise<number> {
  const { count } = recordOf(await apiFetch(`${worldPath(worldId)}/linked-save-count`));
  return Math.max(0, numberFrom(count) ?? 0);
}

export interface AdaptThemeRequest {
  theme_config: PlayerConfig;
  mode: 'schema_only';
  refresh: true;
  /** What the world's draft says of itself. */
  bible_context: object;
}

/** Lets the server propose variables and character fields that fit the world. Stores nothing. */
export async function adventureAdaptTheme(
  worldId: string,
  body: AdaptThemeRequest,
): Promise<VariableSchema> {
  const answer = await sendJson('POST', `${worldPath(worldId)}/adapt-theme`, body);
  return answeredRecord(recordOf(recordOf(answer).player_config).variable_schema);
}

export interface ResearchAnswer {
  bible_id: string;
  /** Both records are whole: they take the place of the world's own. */
  reference_knowledge: ReferenceKnowledge;
  ip_research_meta: NonNullable<AdventureWorld['ip_research_meta']>;
}

/** Looks up the work that a world builds on and merges its timeline into the world's. Takes long. */
export async function storyBibleResearchEnrich(
  bibleId: string,
  {
    merge = true,
    title,
    description,
  }: { merge?: boolean; title?: string; description?: string } = {},
): Promise<ResearchAnswer> {
  const path = `/v2/story-bibles/${encodeURIComponent(bibleId)}/research-enrich`;
  const answer = recordOf(await sendJson('POST', path, { merge, title, description }));
  return {
    bible_id: firstText(answer.bible_id, bibleId),
    reference_knowledge: answeredRecord(answer.reference_knowledge),
    ip_research_meta: recordOf(answer.ip_research_meta),
  };
}
