import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { serveStatic } from '@hono/node-server/serve-static';
import { compress } from 'hono/compress';

import { notFound } from './refusal';
import type { LocalApp } from './request';

/** Paths of the server's own: what is unknown there is missing, never the app's page. */
const OWN_PATHS =
  /^\/(auth|byok|economy|payments|sessions|uploads|v2|media|bg-images|adventure-themes|adventure-comm|pay|__local)(\/|$)/;

/** Files whose name changes with their content. */
const HASHED = /[-.][0-9a-f]{32}\./;

/** The app's built page. It comes last: every other path has had its chance. */
export function addWebPage(app: LocalApp, webRoot: string): void {
  app.use(async (c, next) => {
    if (OWN_PATHS.test(c.req.path)) throw notFound();
    await next();
  });
  app.use(compress());
  app.use(
    serveStatic({
      root: webRoot,
      onFound: (path, c) => {
        const isPage = path.endsWith('.html');
        const forLong = 'public, max-age=31536000, immutable';
        c.header('Cache-Control', isPage ? 'no-store' : HASHED.test(path) ? forLong : 'no-cache');
      },
    }),
  );
  // A link into the app is the app's own business; a file that is gone is not.
  app.get('*', (c) => {
    if (/\.\w+$/.test(c.req.path)) throw notFound();
    c.header('Cache-Control', 'no-store');
    return c.html(readFileSync(join(webRoot, 'index.html'), 'utf8'));
  });
}
