/*
 * Answers two lists of portraits: the built-in ones, open to everyone, and those of a world's
 * owner, for signed-in players. Neither route changes the state.
 */
import { notFound } from './refusal';
import { countIn, signedIn, type LocalApp } from './request';
import { SYSTEM_CATEGORIES, SYSTEM_PORTRAITS } from './seed/portraits';
import type { Store } from './store';

/** Ready-made portraits: the service's own, and what creators lend to their players. */
export function addPortraits(app: LocalApp, { state }: Store): void {
  app.get('/v2/avatar-library', (c) => {
    const category = c.req.query('category');
    // No category means all portraits; an unknown one gives an empty list, not an error. The limit
    // is applied after this filter.
    const assets = SYSTEM_PORTRAITS.filter(
      ({ category_key }) => category === undefined || category_key === category,
    );
    return c.json({
      assets: assets.slice(0, countIn(c, 'limit', 500)),
      categories: SYSTEM_CATEGORIES,
    });
  });

  app.get('/v2/creator-portrait-library/worlds/:world/player-pool-assets', (c) => {
    signedIn(c);
    const id = c.req.param('world');
    // Either of a world's two ids finds it.
    const world = state.worlds.find(
      ({ record }) => record.bible_id === id || record.world_id === id,
    );
    if (!world) throw notFound();
    // Portraits are matched by the world's owner, so all worlds of one creator lend the same set.
    const lent = state.portraits.filter(({ owner }) => owner === world.owner);
    return c.json({ items: lent.map(({ record }) => record) });
  });
}
