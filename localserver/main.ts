/*
 * Starts the local server from command line options, prints where and how to sign in, and stops
 * the server on an interrupt or termination signal.
 */
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { startLocalServer } from './server';

/** `tsx localserver/main.ts [--port 8080] [--web <folder of the built page>] [--fresh]` */
async function main(): Promise<void> {
  // An empty PORT also falls back to 8080. An unknown option throws, which ends in the catch
  // below.
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: process.env.PORT || '8080' },
      web: { type: 'string' },
      fresh: { type: 'boolean', default: false },
    },
  });
  const server = await startLocalServer({
    port: Number(values.port),
    webRoot: values.web,
    stateFile: join(__dirname, '..', '.localserver', 'state.json'),
    fresh: values.fresh,
  });
  const { email, password } = server.account;
  console.log(`\nSorbix: ${server.origin}\nSign in as ${email} with the password ${password}\n`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // The process exits only after stop has finished. A repeat of the same signal meets no handler
    // and ends it at once.
    process.once(signal, () => void server.stop().then(() => process.exit()));
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
