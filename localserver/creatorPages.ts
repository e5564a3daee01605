import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { serveStatic } from '@hono/node-server/serve-static';

import type { AdventureWorld, WelcomePage } from '../src/model/world';
import type { LocalApp, LocalContext } from './request';
import type { Store } from './store';

/**
 * Published pages of creators: files under world, kind and revision. They are programs of
 * strangers, so they also have an origin of their own where nothing else answers.
 */
export function addCreatorPages(app: LocalApp, { pages }: Store): void {
  app.get('/w/*', serveStatic({ root: pages, rewriteRequestPath: (path) => path.slice(2) }));
  app.get(
    '/welcome-ugc/w/*',
    serveStatic({ root: pages, rewriteRequestPath: (path) => path.slice('/welcome-ugc/w'.length) }),
  );
}

const BRIDGE = 'bridge.js';

/** Puts an opening page where apps load it from, with the script that speaks with them. */
export function publishOpeningPage(
  { pages }: Store,
  { world_id = '', welcome_page }: AdventureWorld,
  files: Record<string, string>,
): void {
  const folder = join(pages, world_id, 'opening', welcome_page?.revision_id ?? '');
  mkdirSync(folder, { recursive: true });
  const bridge = readFileSync(join(__dirname, 'openingBridge.js'), 'utf8');
  for (const [name, text] of Object.entries({ ...files, [BRIDGE]: bridge })) {
    const withBridge = text.replace('<head>', `<head><script src="./${BRIDGE}"></script>`);
    writeFileSync(join(folder, name), name === 'index.html' ? withBridge : text);
  }
}

/** The opening page of a world, under the address at which the asking device finds it. */
export function servedWelcomePage(
  c: LocalContext,
  { creatorPort }: Store,
  { world_id, welcome_page }: AdventureWorld,
): WelcomePage | undefined {
  if (!welcome_page?.revision_id) return welcome_page;
  const { hostname } = new URL(c.req.url);
  // The app takes plain loopback names for its own host, where the page would share an origin.
  const isThisMachine = hostname === 'localhost' || hostname === '127.0.0.1';
  const ugc_origin = `http://${isThisMachine ? 'ugc.localhost' : hostname}:${creatorPort}`;
  const path = `/w/${world_id}/opening/${welcome_page.revision_id}/index.html`;
  return { ...welcome_page, ugc_origin, entry_url: ugc_origin + path };
}
