import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fail, isThere, root, run } from './shell.mjs';

const SOURCES = ['app', 'packages', 'package-lock.json'];
const NO_SOURCES = new Set(['node_modules', 'dist', 'android', 'ios', '.expo', 'gallery']);

/** Where the browser build lies. */
export const WEB_ROOT = join(root, 'app/dist/web');

function newestChange(path) {
  const info = statSync(path);
  if (!info.isDirectory()) return info.mtimeMs;
  const changes = readdirSync(path)
    .filter((name) => !NO_SOURCES.has(name))
    .map((name) => newestChange(join(path, name)));
  return Math.max(0, ...changes);
}

function isBuilt() {
  if (!isThere('app/dist/web/index.html')) return false;
  const built = statSync(join(WEB_ROOT, 'index.html')).mtimeMs;
  return SOURCES.every((path) => newestChange(join(root, path)) < built);
}

export async function buildWeb() {
  if (isBuilt()) return;

  console.log('Building the app for the browser ...');
  const { code, output } = await run('expo export --platform web --output-dir dist/web', {
    cwd: 'app',
    quiet: true,
  });
  if (code !== 0) {
    console.error(output);
    fail('The app could not be built for the browser: see above.');
  }
}
