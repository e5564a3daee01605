/** @jest-environment node */
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ask, signIn } from './askServer';
import { startLocalServer, type LocalServer, type LocalServerOptions } from './server';

/** Three free ports for each of Jest's workers. */
const port = 21_000 + Number(process.env.JEST_WORKER_ID ?? 0) * 10;

/**
 * Shared by all tests here: folder is new for each test, and server is whatever start launched
 * last, so that afterEach can stop it even when a test fails halfway.
 */
let folder: string;
let server: LocalServer | undefined;

async function start(options: Partial<LocalServerOptions> = {}): Promise<LocalServer> {
  // The old server has to be gone first, because the next one asks for the same three ports.
  await server?.stop();
  server = await startLocalServer({ port, quiet: true, ...options });
  return server;
}

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'sorbix-test-'));
});

afterEach(async () => {
  await server?.stop();
  server = undefined;
  rmSync(folder, { recursive: true });
});

test('refusals, staged faults and unknown paths can all be read by a browser', async () => {
  const { origin } = await start();
  // No host is named in this fault, unlike in the check-in test below.
  const faults = [{ path: '/health', status: 429, headers: { 'Retry-After': '61' } }];
  await ask(`${origin}/__local/faults`, { method: 'PUT', body: faults });

  // Promise.all keeps the order of the paths, so the statuses can be compared by position: no
  // token, staged fault, unknown path.
  const answers = await Promise.all(
    ['/auth/me', '/health', '/v2/unknown'].map((path) => ask(origin + path)),
  );
  expect(answers.map(({ status }) => status)).toEqual([401, 429, 404]);
  for (const { headers, answer } of answers) {
    expect(headers).toMatchObject({
      'access-control-allow-origin': '*',
      'access-control-expose-headers': 'X-User-Id,Retry-After,Content-Disposition',
    });
    expect(answer.detail).toEqual(expect.any(String));
  }
  expect(answers[1]?.headers['retry-after']).toBe('61');

  const preflight = await ask(`${origin}/auth/me`, { method: 'OPTIONS' });
  expect(preflight.status).toBe(204);
  expect(preflight.headers['access-control-allow-headers']).toContain('X-Qx-Locale');
});

test('what one host has done is known to the other, also when its answer was lost', async () => {
  const { hosts, ...started } = await start();
  const [a, b] = hosts;
  const token = await signIn({ hosts, ...started });
  // With drop 'after' the check-in is carried out and only its answer gets lost, which is why
  // claimable must be false afterwards.
  const faults = [{ path: '/auth/credits/checkin', host: 'A', drop: 'after' }];
  await ask(`${a}/__local/faults`, { method: 'PUT', body: faults });

  const { answer: lost } = await ask(`${a}/auth/credits/checkin`, { method: 'POST', token });
  expect(lost).toBeUndefined();

  const { answer: status } = await ask(`${b}/auth/credits/status`, { token });
  const { answer: me } = await ask(`${a}/auth/me`, { token });
  expect(status.claimable).toBe(false);
  // Equal totals from B and A show that both hosts work on one state.
  expect(status.total_spendable).toBe(me.total_spendable);
});

test('a restart loses nothing, and a damaged file is set aside', async () => {
  const stateFile = join(folder, 'state.json');
  const first = await start({ stateFile });
  const token = await signIn(first);
  await ask(`${first.origin}/auth/me`, { method: 'PATCH', token, body: { nickname: 'Mara' } });

  const second = await start({ stateFile });
  expect((await ask(`${second.origin}/auth/me`, { token })).answer.nickname).toBe('Mara');

  await second.stop();
  // Already stopped by hand, so start must not stop it a second time.
  server = undefined;
  // JSON cut off in the middle, written only once no server is using the file.
  writeFileSync(stateFile, '{"accounts": [');
  const third = await start({ stateFile });
  expect((await ask(`${third.origin}/auth/me`, { token })).status).toBe(401);
  expect(readdirSync(folder)).toContainEqual(expect.stringMatching(/^state\.json\.damaged-/));
});

test('a taken port is named, and the server that holds it keeps its files', async () => {
  const stateFile = join(folder, 'state.json');
  const { origin, ...first } = await start({ stateFile });
  const token = await signIn({ origin, ...first });
  // Called directly, since start would stop the first server. Asking from port - 1 makes the first
  // listen succeed and the second meet the taken port, so the failure comes midway. With fresh
  // set, opening the store too early would discard the first server's state.
  const second = startLocalServer({ port: port - 1, stateFile, fresh: true, quiet: true });
  await expect(second).rejects.toThrow(`Port ${port} is already taken`);
  expect((await ask(`${origin}/auth/me`, { token })).status).toBe(200);
});
