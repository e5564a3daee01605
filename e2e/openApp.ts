import assert from 'node:assert/strict';
import { accessSync, constants } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join } from 'node:path';
import type { TestContext } from 'node:test';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';

import type { FaultRule } from '../localserver/faultRules';
import { startLocalServer, type LocalServer } from '../localserver/server';

interface AppOptions {
  /** The device's language. */
  locale?: string;
  /** Signs in with the ready account before the journey begins. */
  signedIn?: boolean;
}

export interface App {
  page: Page;
  context: BrowserContext;
  server: LocalServer;
}

/** The built app in a browser of a phone's size, with a local server and a state of its own. */
export async function openApp(
  t: TestContext,
  { locale = 'en-US', signedIn = false }: AppOptions = {},
): Promise<App> {
  const server = await startServer();
  const browser = await launchBrowser();
  t.after(async () => {
    await browser.close();
    await server.stop();
  });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  const crashes: Error[] = [];
  page.on('pageerror', (error) => crashes.push(error));
  t.after(() => assert.deepEqual(crashes, [], 'the page threw no error'));

  await page.goto(server.origin);
  await page.getByRole('tab').first().waitFor();
  if (signedIn) await signIn(page, server);
  return { page, context, server };
}

/** The built app on a local server with a state of its own. */
export const startServer = async (): Promise<LocalServer> =>
  startLocalServer({
    port: await freePorts(),
    webRoot: join(__dirname, '../.cache/web'),
    quiet: true,
  });

export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    // Chromium refuses to start as root with its sandbox.
    chromiumSandbox: process.getuid?.() !== 0,
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
  });

/** In the language that the app shows. */
export async function signIn(page: Page, { account }: LocalServer): Promise<void> {
  await page.getByRole('tab').last().click();
  await page.locator('input[type=email]').fill(account.email);
  await page.locator('input[type=password]').fill(account.password);
  await page.locator('input[type=password]').press('Enter');
  await page.getByRole('tab', { name: /^(Me|我)$/ }).waitFor();
}

/** Faults on request: the rules replace those before; none ends them. */
export const stageFaults = (server: LocalServer, rules: FaultRule[]): Promise<string> =>
  askServer(server, 'PUT', '/__local/faults', rules);

export async function askServer(
  { origin }: LocalServer,
  method: string,
  path: string,
  body: unknown,
): Promise<string> {
  const headers = { 'Content-Type': 'application/json' };
  const answer = await fetch(origin + path, { method, headers, body: JSON.stringify(body) });
  assert.ok(answer.ok, `${path} answered ${answer.status}`);
  return answer.text();
}

/** Chromium from the setting CHROMIUM, or by one of its names on the PATH. */
function findChromium(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        continue;
      }
    }
  }
  throw new Error('Journeys need Chromium: install it, or name it in the setting CHROMIUM.');
}

/** The first of three neighbouring ports that nobody uses. */
async function freePorts(): Promise<number> {
  for (;;) {
    const first = 20_000 + Math.floor(Math.random() * 12_000);
    const free = await Promise.all([first, first + 1, first + 2].map(isFree));
    if (free.every(Boolean)) return first;
  }
}

const isFree = (port: number): Promise<boolean> =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });
