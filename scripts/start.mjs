/** `npm start`: sets up what is missing, builds what has changed, serves the app and its server. */
import { spawn } from 'node:child_process';
import { buildWebApp, installPackages, root, webRoot } from './prepare.mjs';

await installPackages();
await buildWebApp();

const server = spawn(
  process.execPath,
  ['--import', 'tsx', 'localserver/main.ts', '--web', webRoot, ...process.argv.slice(2)],
  { cwd: root, stdio: 'inherit' },
);
// Ctrl-C reaches both; this process waits until the server has written its state.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
