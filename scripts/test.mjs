/**
 * `npm test`: sets up what is missing and runs every check, side by side where that is quicker.
 * It is quiet when all is well. A check that tests things one by one is counted by them, the
 * others count as one.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { buildWebApp, EXPO_ENV, installPackages, root, run, runTool } from './prepare.mjs';

let passed = 0;
let failed = 0;

function report(name, startedAt, { good, bad, output }) {
  passed += good;
  failed += bad;
  const seconds = ((Date.now() - startedAt) / 1000).toFixed(0);
  console.log(`${bad === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (bad > 0) console.log(output.trimEnd().replace(/^/gm, '  '));
}

async function check(name, job) {
  const startedAt = Date.now();
  const { code, output } = await job();
  report(name, startedAt, { good: code === 0 ? 1 : 0, bad: code === 0 ? 0 : 1, output });
}

async function checkEach(name, job, count) {
  const startedAt = Date.now();
  const { code, output } = await job();
  const { good, bad } = count(output);
  // A run that broke off before its first test has failed too.
  report(name, startedAt, { good, bad: Math.max(bad, code === 0 ? 0 : 1), output });
}

const numberIn = (output, pattern) => Number(pattern.exec(output)?.[1] ?? 0);

const unitTests = () =>
  checkEach(
    'unit tests',
    () => runTool('jest', ['--silent']),
    (output) => ({
      good: numberIn(output, /^Tests:.*?(\d+) passed/m),
      bad: numberIn(output, /^Tests:.*?(\d+) failed/m),
    }),
  );

const journeys = async () => {
  await buildWebApp();
  const files = readdirSync(join(root, 'e2e')).filter((name) => name.endsWith('.journey.ts'));
  await checkEach(
    'journeys in the browser',
    () =>
      run(process.execPath, [
        '--import',
        'tsx',
        '--test',
        '--test-reporter=tap',
        ...files.map((name) => join('e2e', name)),
      ]),
    (output) => ({
      good: numberIn(output, /^# pass (\d+)/m),
      bad: numberIn(output, /^# fail (\d+)/m),
    }),
  );
};

const androidBundle = () =>
  check('Android bundle', () =>
    runTool('expo', ['export', '--platform', 'android', '--output-dir', '.cache/android'], {
      env: EXPO_ENV,
    }),
  );

await installPackages();
await Promise.all([
  check('types', () => runTool('tsc', ['--noEmit'])),
  check('lint', () => runTool('eslint', ['.', '--max-warnings=0'])),
  check('format', () => runTool('prettier', ['--check', '--log-level=warn', '.'])),
  check('import rules', () => runTool('depcruise', ['src', 'localserver', 'e2e'])),
  unitTests(),
]);
await journeys();
await androidBundle();

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
