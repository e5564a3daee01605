/** `npm run bench`: measures how quick the built app is, in a slowed browser. */
import { buildWebApp, installPackages, run } from './prepare.mjs';

await installPackages();
await buildWebApp();
const measuring = ['--import', 'tsx', 'e2e/bench/main.ts'];
const { code } = await run(process.execPath, measuring, { show: true });
process.exit(code);
