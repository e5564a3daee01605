import type { Server } from 'node:http';

import { createAdaptorServer } from '@hono/node-server';

import { apiHost, creatorHost, mainHost } from './hosts';
import type { LocalApp } from './request';
import { firstState, READY_ACCOUNTS } from './seed/firstState';
import { publishSeedPages } from './seed/openingPages';
import { openStore, type Store } from './store';

export interface LocalServerOptions {
  /** Host A; the next two ports are host B and the creators' pages. */
  port: number;
  /** Folder of the app's built page, if host A is to serve it. */
  webRoot?: string;
  /** Without a file the state ends with the server. */
  stateFile?: string;
  /** Forget the stored state and begin anew. */
  fresh?: boolean;
  quiet?: boolean;
}

export interface LocalServer {
  origin: string;
  hosts: [a: string, b: string];
  /** Ready to sign in with. */
  account: { email: string; password: string };
  stop: () => Promise<void>;
}

/** Only this machine gets in, unless a phone on the same network is to play too. */
const HOST = process.env.SORBIX_HOST ?? '127.0.0.1';
const NAMELESS_HOSTS = ['127.0.0.1', '0.0.0.0', '::'];

/** The server that the app plays against on one's own machine. */
export async function startLocalServer({
  port,
  webRoot,
  stateFile,
  fresh = false,
  quiet = false,
}: LocalServerOptions): Promise<LocalServer> {
  const log = quiet ? () => undefined : (line: string) => console.log(line);
  const apps: LocalApp[] = [];
  const servers: Server[] = [];
  const closeAll = () => Promise.all(servers.map(close));
  let store: Store;
  try {
    for (const place of [0, 1, 2]) {
      servers.push(await listen(port + place, (request, env) => apps[place]!.fetch(request, env)));
    }
    // Only with the ports in hand: a second server must not touch the files of the first.
    store = openStore({
      stateFile,
      fresh,
      firstState: firstState(),
      creatorPort: port + 2,
      log,
    });
    publishSeedPages(store);
  } catch (error) {
    await closeAll();
    throw error;
  }
  apps.push(mainHost(store, webRoot), apiHost(store, 'B'), creatorHost(store));

  const name = NAMELESS_HOSTS.includes(HOST) ? 'localhost' : HOST;
  const addressOf = (place: number) => `http://${name}:${port + place}`;
  return {
    origin: addressOf(0),
    hosts: [addressOf(0), addressOf(1)],
    account: READY_ACCOUNTS.en,
    stop: async () => {
      await closeAll();
      store.close();
    },
  };
}

type Answer = Parameters<typeof createAdaptorServer>[0]['fetch'];

function listen(port: number, fetch: Answer): Promise<Server> {
  const server = createAdaptorServer({ fetch }) as Server;
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      const hint = `Port ${port} is already taken. End the program that uses it, or choose another.`;
      reject(isTaken ? new Error(hint) : error);
    });
    server.listen(port, HOST, () => resolve(server));
  });
}

/** Open streams would keep a polite close waiting. */
const close = (server: Server): Promise<void> =>
  new Promise((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });
