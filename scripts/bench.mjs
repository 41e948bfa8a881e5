import { join } from 'node:path';
import { chromium } from './chromium.mjs';
import { install } from './install.mjs';
import { fail, root, run } from './shell.mjs';

const BARE_APP = 'tools/bench/bare-app';

async function build(platform, cwd) {
  console.log(`Building ${cwd} for ${platform} ...`);
  // With source maps, as a release is built: without them the bytecode holds their lines.
  const command = `expo export --source-maps --platform ${platform} --output-dir dist/${platform}`;
  const { code, output } = await run(command, { cwd, quiet: true });
  if (code !== 0) {
    console.error(output);
    fail(`${cwd} could not be built for ${platform}: see above.`);
  }
}

await install();
const browser = await chromium();
await build('web', 'app');
await build('android', 'app');
await build('web', BARE_APP);
await build('android', BARE_APP);

console.log('Measuring: some minutes, best on a machine that does nothing else ...\n');
const folders = `--app "${join(root, 'app/dist')}" --bare "${join(root, BARE_APP, 'dist')}"`;
await run(`node tools/bench/src/main.ts ${folders}`, { more: { CHROMIUM: browser } });
