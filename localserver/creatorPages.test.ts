/** @jest-environment node */
import { request } from 'node:http';
import { text } from 'node:stream/consumers';

import { startLocalServer } from './server';

const port = 23_000 + Number(process.env.JEST_WORKER_ID ?? 0) * 10;

/** Names that end in "localhost" lead to this machine in browsers; here they are written out. */
const ask = (address: string) =>
  new Promise<{ type?: string; body: string }>((resolve, reject) => {
    const call = request(address.replace('ugc.localhost', 'localhost'), { agent: false });
    call.on('error', reject);
    call.on('response', async (response) =>
      resolve({ type: response.headers['content-type'], body: await text(response) }),
    );
    call.end();
  });

test('a world opens with a page that has an origin of its own and speaks with the app', async () => {
  const server = await startLocalServer({ port, quiet: true });
  try {
    const world = await ask(`${server.origin}/v2/adventure/worlds/night-ferry-zh`);
    const { entry_url, ugc_origin } = JSON.parse(world.body).welcome_page;
    expect(server.hosts).not.toContain(ugc_origin);
    expect(entry_url.startsWith(`${ugc_origin}/w/night-ferry-zh/`)).toBe(true);

    const page = await ask(entry_url);
    const [bridge, own] = [page.body.indexOf('./bridge.js'), page.body.indexOf('./main.js')];
    expect(bridge).toBeGreaterThan(0);
    expect(own).toBeGreaterThan(bridge);
    // A browser runs a module only when it is served as one.
    expect((await ask(new URL('./main.js', entry_url).href)).type).toMatch(/javascript/);
  } finally {
    await server.stop();
  }
});
