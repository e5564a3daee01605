/*
 * Reduces a world to the plain data that a creator's opening page receives. Each field is picked
 * by name, so anything else in the world stays out until it is added here. Lists go through
 * recordsOf, and helpers below shape one entry each; absent texts become null or pass through
 * textOf.
 */
import { recordOf, recordsOf, textOf, type UnknownRecord } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { worldAbilityCatalog } from '../model/worldFields';

/** No page needs more people than that. */
const MOST_CHARACTERS = 24;

/** What a creator's opening page learns of its world. Its pictures are references, as stored. */
export interface PublicWorldPayload {
  worldId: string;
  title: string;
  blurb: unknown;
  coverUrl: unknown;
  publicWorldview: unknown;
  characters: { id: string; name: string; summary: unknown; imageUrl: unknown }[];
  abilities: {
    categoryId: string;
    categoryName: string;
    options: { optionId: string; label: string; description: unknown }[];
  }[];
  /**
   * Describes the variables without their default or current values.
   */
  initialVariableDefs: { key: string; label: string; type?: string; enumValues?: string[] }[];
}

export function publicWorldPayload(world: AdventureWorld): PublicWorldPayload {
  // The first real list wins even when it is empty, so an empty entities hides initial_entities.
  const cast = [world.entities, world.initial_entities].find(Array.isArray);
  const variables = recordOf(recordOf(world.initial_player_variables).vars);
  return {
    worldId: textOf(world.world_id || world.id),
    title: textOf(world.title),
    blurb: world.blurb || world.description || null,
    coverUrl: world.cover_image_url || null,
    publicWorldview: world.world_setting || null,
    characters: recordsOf(cast).slice(0, MOST_CHARACTERS).map(publicCharacter),
    abilities: recordsOf(worldAbilityCatalog(world)?.categories).map(publicCategory),
    initialVariableDefs: Object.entries(variables).map(([key, spec]) =>
      publicVariable(key, recordOf(spec)),
    ),
  };
}

/**
 * The name serves as the last resort for an id, so two unnamed, id-less characters can't be told
 * apart by it.
 */
const publicCharacter = (entity: UnknownRecord) => ({
  id: textOf(entity.id || entity.entity_id || entity.name),
  name: textOf(entity.name),
  summary: entity.summary || entity.description || entity.personality || null,
  imageUrl: entity.image_url || entity.portrait_url || null,
});

/**
 * The label falls back to the id, so a category or option without a name can still be shown.
 */
const publicCategory = (category: UnknownRecord) => ({
  categoryId: textOf(category.id || category.categoryId),
  categoryName: textOf(category.name || category.label || category.id),
  options: recordsOf(category.options).map((option) => ({
    optionId: textOf(option.id || option.optionId),
    label: textOf(option.label || option.name || option.id),
    description: option.description || null,
  })),
});

/**
 * An absent type or enum becomes undefined, not null, which matches the optional fields of the
 * payload.
 */
const publicVariable = (key: string, spec: UnknownRecord) => ({
  key,
  label: textOf(spec.label || key),
  type: textOf(spec.type) || undefined,
  enumValues: Array.isArray(spec.enum) ? spec.enum.map(textOf) : undefined,
});
