import { availableParallelism } from 'node:os';
import { buildAndroid } from './buildAndroid.mjs';
import { buildWeb } from './buildWeb.mjs';
import { chromium } from './chromium.mjs';
import { install } from './install.mjs';
import { run } from './shell.mjs';

const names = process.argv.slice(2).filter((name) => !name.startsWith('--'));
const isQuick = process.argv.includes('--quick');
const totals = { passed: 0, failed: 0 };

const COUNTS = {
  jest: { passed: /^Tests:.*?(\d+) passed/m, failed: /^Tests:.*?(\d+) failed/m },
  node: { passed: /^. pass (\d+)/m, failed: /^. fail (\d+)/m },
};

const read = (output, pattern) => Number(output.match(pattern)?.[1] ?? 0);

/** Runs one step. A tool with tests of its own adds their number, any other counts as one. */
async function step(name, command, { counts, ...options } = {}) {
  const started = Date.now();
  const { code, output } = await run(command, { quiet: true, ...options });
  const passed = counts ? read(output, counts.passed) : Number(code === 0);
  const failed = counts ? read(output, counts.failed) : Number(code !== 0);
  totals.passed += passed;
  totals.failed += code !== 0 ? Math.max(failed, 1) : failed;

  const seconds = ((Date.now() - started) / 1000).toFixed(1);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'}  ${name} (${seconds} s)`);
  if (code !== 0) console.log(output);
}

const checks = () => [
  step('format and lint', 'biome ci --colors=off --error-on-warnings .'),
  step('imports', 'node scripts/lintImports.mjs'),
  step('types', 'tsc --noEmit'),
  step('units and components', 'jest', { counts: COUNTS.jest }),
  step('stand-in server', 'node --test "tools/**/*.test.ts"', { counts: COUNTS.node }),
];

const HERMES_FOLDERS = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' };
const hermes = `hermes-compiler/hermesc/${HERMES_FOLDERS[process.platform]}/hermesc`;

const androidChecks = () => [
  // The journeys run these scripts as they stand: the phone's own engine has to take them, too.
  step(
    'Android scripts',
    `../node_modules/${hermes} -w -O0 -emit-binary -out dist/android/index.hbc dist/android/_expo/static/js/android/*.js`,
    { cwd: 'app' },
  ),
  step('Android project', 'expo prebuild --platform android --clean --no-install', {
    cwd: 'app',
    more: { CI: '1' },
  }),
];

// Each journey has a browser and a server of its own: more than the cores can carry run out of time.
const journeysAtOnce = Math.min(4, Math.ceil(availableParallelism() / 2));

const followJourneys = (files, browser) =>
  step('journeys', `node --test --test-force-exit --test-concurrency=${journeysAtOnce} ${files}`, {
    counts: COUNTS.node,
    more: { CHROMIUM: browser },
  });

await install();
if (isQuick) {
  await Promise.all(checks());
} else if (names.length > 0) {
  const browser = await chromium();
  await buildWeb();
  if (names.includes('phone')) await buildAndroid();
  await followJourneys(names.map((name) => `e2e/${name}.test.ts`).join(' '), browser);
} else {
  const browser = await chromium();
  await Promise.all([...checks(), buildWeb()]);
  await buildAndroid();
  await Promise.all(androidChecks());
  await followJourneys('"e2e/**/*.test.ts"', browser);
}

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed === 0 ? 0 : 1);
