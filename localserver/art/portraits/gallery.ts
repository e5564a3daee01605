import { seedFrom } from '../noise';
import type { Scenery } from '../scenery';
import type { Drawing } from '../svg';
import { beings } from './beings';
import { cast } from './cast';
import { backdrop, portrait } from './portrait';
import { stranger } from './stranger';

/** Whoever is known by this name in a world, or somebody new. */
export function portraitOf(scenery: Scenery, world: string, name: string): Drawing {
  const seed = seedFrom(`${world}/${name}`);
  const being = beings[world]?.[name];
  if (being) return backdrop(scenery, seed) + being;
  return portrait(scenery, seed, cast[world]?.[name] ?? stranger(seed));
}
