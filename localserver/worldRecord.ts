/*
 * Shapes stored world records for the app: one function completes a full record with fields
 * computed from its other fields, the other cuts a record down to what a list entry needs and
 * joins the owner's current name. Both build new objects and leave the record they are given
 * unchanged, though nested values are shared with it.
 */
import type { AppLocale } from '../src/locale/text';
import { listOf } from '../src/model/unknown';
import type { AdventureWorld } from '../src/model/world';
import { adventureCategoryLabel } from '../src/model/worldCategories';
import type { ServerState, StoredWorld } from './state';

/** Fields that players' screens read and no request sends: the server fills them from the others. */
export function withDerivedFields<World extends AdventureWorld>(
  world: World,
  locale: AppLocale,
): World {
  const { player_config = {}, category_ids } = world;
  const entities = world.initial_entities ?? [];
  return {
    ...world,
    entities,
    initial_entities: entities,
    categories: listOf(category_ids)
      .map(String)
      .map((id) => ({ id, label: adventureCategoryLabel(id, locale === 'en') })),
    ability_catalog: player_config.ability_catalog,
    initial_player_variables: { vars: player_config.variable_schema?.vars ?? {} },
    player_customization: player_config.player_customization,
    device_enabled: player_config.device_enabled ?? true,
  };
}

/**
 * A field reaches list entries only when it is named here; one that the record lacks becomes
 * undefined, which JSON leaves out.
 */
const LIST_FIELDS = [
  'world_id',
  'id',
  'bible_id',
  'title',
  'blurb',
  'description',
  'genres',
  'categories',
  'category_ids',
  'cover_image_url',
  'cover_thumbnail_url',
  'cover_animated',
  'play_count',
  'avg_rating',
  'rating_count',
  'favorite_count',
  'total_turn_count',
] as const;

/** A world as lists show it. The author's name is looked up: people rename themselves. */
export function listForm(state: ServerState, { owner, record }: StoredWorld): AdventureWorld {
  // An owner without an account still gives a usable entry, with an empty name and public id 0.
  const author = state.accounts.find(({ id }) => id === owner);
  return {
    ...Object.fromEntries(LIST_FIELDS.map((field) => [field, record[field]])),
    author: author?.nickname ?? '',
    author_public_id: author?.public_id ?? 0,
  };
}
