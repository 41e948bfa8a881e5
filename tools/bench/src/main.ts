/*
 * Runs the benches from the command line: it serves the two builds, opens one browser, hands both
 * to each chosen measure in turn, and prints the rows they return as one table. Measures run one
 * after the other, so none takes processor time from another. Servers and browser stay open until
 * the last one has ended.
 */
import { parseArgs } from 'node:util';
import { StandInControl, startStandInServer } from '@yav/stand-in-server';
import type { Bench, Row } from './Bench.ts';
import { measureBytecode } from './measureBytecode.ts';
import { measureLogin } from './measureLogin.ts';
import { measureModules } from './measureModules.ts';
import { measureScrolling } from './measureScrolling.ts';
import { measureStart } from './measureStart.ts';
import { measureTyping } from './measureTyping.ts';
import { openBrowser } from './openBrowser.ts';
import { printTable } from './printTable.ts';

const text = { type: 'string' } as const;
const { app, bare, only } = parseArgs({ options: { app: text, bare: text, only: text } }).values;
if (!app || !bare) throw new Error('Name the builds with --app and --bare.');

/**
 * Port 0 lets the system pick a free port, so the addresses have to be read from the started
 * servers.
 */
const start = (folder: string, bulkDeliveries = 0) =>
  startStandInServer({ port: 0, webRoot: `${folder}/web`, quiet: true, bulkDeliveries });

/**
 * As many deliveries as the bare app has rows at most, so that both lists can be scrolled equally
 * far.
 */
const appServer = await start(app, 5000);
const bareServer = await start(bare);
const browser = await openBrowser(process.env.CHROMIUM ?? '/usr/bin/chromium');
const bench: Bench = {
  browser,
  appUrl: appServer.url,
  bareUrl: bareServer.url,
  control: new StandInControl(appServer.url),
  builds: { app, bare },
};

const MEASURES = {
  start: measureStart,
  bytecode: measureBytecode,
  login: measureLogin,
  scrolling: measureScrolling,
  typing: measureTyping,
  modules: measureModules,
};

const rows: Row[] = [];
for (const [name, measure] of Object.entries(MEASURES)) {
  // `--only start,login` runs these two. Names must match the keys exactly, without a space after
  // the comma.
  if (only && !only.split(',').includes(name)) continue;
  const started = Date.now();
  // A measure that fails adds no rows, and the others still run and reach the table.
  try {
    rows.push(...(await measure(bench)));
    console.log(`${name}: ${Math.round((Date.now() - started) / 1000)} s`);
  } catch (failure) {
    console.error(`${name} came to no result:`, failure);
  }
}
await browser.close();
await Promise.all([appServer.close(), bareServer.close()]);
printTable(rows);
