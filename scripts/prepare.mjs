/**
 * What `npm start` and `npm test` need before they can run, each step only when something changed.
 * Plain JavaScript without packages: it runs on a machine that has nothing but Node.
 */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');
export const webRoot = join(root, '.cache/web');

/** Ends the command with one clear sentence. */
export function stop(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

/** Runs a program and resolves to its exit code and everything it printed. */
export function run(program, args, { env = {}, show = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(program, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout?.on('data', (data) => (output += data));
    child.stderr?.on('data', (data) => (output += data));
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

export const toolPath = (name) => join(root, 'node_modules/.bin', name);
export const runTool = (name, args, options) => run(toolPath(name), args, options);

/** A fingerprint of files and folders, by content: a checkout changes every date. */
function fingerprint(paths) {
  const hash = createHash('sha256');
  const add = (path) => {
    const full = join(root, path);
    if (!existsSync(full)) return;
    const entries = tryReadFolder(full);
    if (entries) for (const name of entries.sort()) add(join(path, name));
    else if (!/\.test\.tsx?$/.test(path)) hash.update(path).update(readFileSync(full));
  };
  paths.forEach(add);
  return hash;
}

function tryReadFolder(path) {
  try {
    return readdirSync(path);
  } catch {
    return null;
  }
}

const readStamp = (path) => (existsSync(path) ? readFileSync(path, 'utf8') : '');

export async function installPackages() {
  const major = Number(process.versions.node.split('.')[0]);
  if (major < 20) stop(`Sorbix needs Node 20 or later; this is Node ${process.versions.node}.`);
  const stamp = join(root, 'node_modules/.installed');
  const wanted = fingerprint(['package.json', 'package-lock.json']).digest('hex');
  if (readStamp(stamp) === wanted) return;
  console.log('Installing packages (once, about a minute) …');
  const { code, output } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code !== 0) stop(`The packages could not be installed:\n${output}`);
  writeFileSync(stamp, wanted);
}

export const EXPO_ENV = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Builds the app for the browser unless the present build was made from the same sources. */
export async function buildWebApp() {
  const stamp = join(root, '.cache/web.stamp');
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const sources = ['src', 'assets', 'public', 'app.json', 'package-lock.json'];
  const wanted = fingerprint([...sources, 'metro.config.js', 'babel.config.js'])
    .update(JSON.stringify(settings.sort()))
    .digest('hex');
  if (existsSync(join(webRoot, 'index.html')) && readStamp(stamp) === wanted) return;
  console.log('Building the app for the browser …');
  mkdirSync(dirname(stamp), { recursive: true });
  rmSync(stamp, { force: true });
  const { code, output } = await runTool(
    'expo',
    ['export', '--platform', 'web', '--output-dir', webRoot],
    { env: EXPO_ENV },
  );
  if (code !== 0) stop(`The app could not be built:\n${output}`);
  writeFileSync(stamp, wanted);
}
