import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fail, isThere, root, run } from './shell.mjs';

const SOURCES = ['app', 'packages', 'package-lock.json'];
const NO_SOURCES = new Set([
  'node_modules',
  'dist',
  'android',
  'ios',
  '.expo',
  'gallery',
  // Made anew by whatever runs the bundler.
  'generated',
]);

function newestChange(path) {
  const info = statSync(path);
  if (!info.isDirectory()) return info.mtimeMs;
  const changes = readdirSync(path)
    .filter((name) => !NO_SOURCES.has(name))
    .map((name) => newestChange(join(path, name)));
  return Math.max(0, ...changes);
}

function isNewest(file) {
  if (!isThere(file)) return false;
  const built = statSync(join(root, file)).mtimeMs;
  return SOURCES.every((path) => newestChange(join(root, path)) < built);
}

/** Builds the app into app/dist/, unless nothing has changed since. `lastFile` is written last. */
export async function exportApp(platform, lastFile, options = '') {
  if (isNewest(`app/dist/${platform}/${lastFile}`)) return;

  console.log(`Building the app for ${platform} ...`);
  const { code, output } = await run(
    `expo export --platform ${platform} --output-dir dist/${platform} ${options}`,
    { cwd: 'app', quiet: true },
  );
  if (code !== 0) {
    console.error(output);
    fail(`The app could not be built for ${platform}: see above.`);
  }
}
