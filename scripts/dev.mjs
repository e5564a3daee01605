/**
 * `npm run dev`: the app with live reload in the browser, beside its local server.
 * `npm run android`: the same on a phone or emulator, for people who have the Android SDK.
 */
import { spawn } from 'node:child_process';
import { EXPO_ENV, installPackages, root, toolPath } from './prepare.mjs';

const API = 'http://localhost:8080';
const onPhone = process.argv.includes('--android');

await installPackages();

const { CI, ...expoEnv } = EXPO_ENV; // CI would switch the live reload off.
const start = (program, args, env) =>
  spawn(program, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } });

const server = start(process.execPath, ['--import', 'tsx', 'localserver/main.ts'], {});
const app = onPhone
  ? start(toolPath('expo'), ['run:android', '--port', '8090'], expoEnv)
  : start(toolPath('expo'), ['start', '--web', '--port', '8090'], {
      ...expoEnv,
      EXPO_PUBLIC_PRODUCTION_API_BASE: API,
      EXPO_PUBLIC_PRODUCTION_API_FALLBACK_BASE: 'http://localhost:8081',
      EXPO_PUBLIC_SITE_ORIGIN: API,
      EXPO_PUBLIC_DOWNLOAD_ORIGIN: API,
      EXPO_PUBLIC_OPENING_PAGE_ORIGIN: API,
      EXPO_PUBLIC_SUPABASE_URL: API,
      EXPO_PUBLIC_SUPABASE_ANON_KEY: 'local',
    });

// Whichever ends first takes the other along.
const end = () => [server, app].forEach((child) => child.kill('SIGTERM'));
for (const child of [server, app]) child.on('exit', end);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);
