import { parseArgs } from 'node:util';
import { StandInControl, startStandInServer } from '@yav/stand-in-server';
import type { Bench, Row } from './Bench.ts';
import { measureBytecode } from './measureBytecode.ts';
import { measureLogin } from './measureLogin.ts';
import { measureOpening } from './measureOpening.ts';
import { measureScrolling } from './measureScrolling.ts';
import { measureStart } from './measureStart.ts';
import { measureTyping } from './measureTyping.ts';
import { openBrowser } from './openBrowser.ts';
import { printTable } from './printTable.ts';

/** The folders of the two apps' builds, each with a `web` and an `android` inside. */
const { values } = parseArgs({ options: { app: { type: 'string' }, bare: { type: 'string' } } });
const { app, bare } = values;
if (!app || !bare) throw new Error('Name the builds with --app and --bare.');

const start = (folder: string, bulkDeliveries = 0) =>
  startStandInServer({ port: 0, webRoot: `${folder}/web`, quiet: true, bulkDeliveries });

const appServer = await start(app, 5000);
const bareServer = await start(bare);
const browser = await openBrowser(process.env.CHROMIUM ?? '/usr/bin/chromium');
const bench: Bench = {
  browser,
  appUrl: appServer.url,
  bareUrl: bareServer.url,
  control: new StandInControl(appServer.url),
};

const rows: Row[] = [];
for (const measure of [
  measureStart,
  () => [measureBytecode(app, bare)],
  measureLogin,
  measureScrolling,
  measureTyping,
  measureOpening,
]) {
  try {
    rows.push(...(await measure(bench)));
  } catch (failure) {
    console.error(`${measure.name || 'A measure'} came to no result:`, failure);
  }
}
await browser.close();
await Promise.all([appServer.close(), bareServer.close()]);
printTable(rows);
