import type { Locator, Page } from 'playwright-core';
import type { Bench, Row } from './Bench.ts';
import { findButton, logIn, openBareRows, timePress } from './journeys.ts';
import { MODULE_JOURNEYS, type ModuleJourney } from './moduleJourneys.ts';
import type { PageBench, SlowPage } from './openBrowser.ts';
import { median, summarize } from './statistics.ts';

const TIMES = 3;
/** A record opens in a moment: one time alone tells little. */
const OPENINGS = 2;

declare const bench: PageBench;

const settle = (page: Page) => page.evaluate(() => bench.whenQuiet());

const LABELS = {
  list: 'opening a list',
  details: 'opening details',
  form: 'opening a form, to its first field',
};
type Kind = keyof typeof LABELS;
const KINDS = Object.keys(LABELS) as Kind[];
type Opening = { kind: Kind; module: string; app: number; bare: number };

const findShown = (page: Page, text: string) =>
  findButton(page, text)
    .or(page.getByText(text, { exact: true }).filter({ visible: true }))
    .last();

async function press(page: Page, name: string) {
  await findShown(page, name).click();
  await settle(page);
}

/** Opens the list of plain rows from the drawer, for the first time. */
async function timeBareList({ browser, bareUrl }: Bench) {
  const { page, close } = await browser.openSlowPage(bareUrl);
  await findButton(page, 'Show navigation menu').click();
  await settle(page);
  const time = await timePress(page, page.getByText('Records', { exact: true }), 'Rows');
  await close();
  return time;
}

/** Opens the details of a plain row, and goes back. */
async function timeBareDetails({ page }: SlowPage) {
  const row = page.getByText('Row 1', { exact: true }).first();
  const time = await timePress(page, row, 'Details of Row 1');
  await settle(page);
  await page.getByLabel(/back$/i).last().click();
  await settle(page);
  return time;
}

type Time = (kind: Kind, button: Locator, text: string) => Promise<unknown>;

/** Opens the module's list from the drawer; `time` is given the press that counts. */
async function openList(page: Page, { module, menu, title = menu }: ModuleJourney, time: Time) {
  await press(page, 'Menu');
  await press(page, module);
  // A module with a screen to begin with closes the drawer.
  if ((await findButton(page, menu).count()) === 0) await press(page, 'Menu');
  await time('list', findButton(page, menu), title);
}

/** Opens a record of the list and a form, and goes back to the list. */
async function openRecord(page: Page, { row, details = row, form }: ModuleJourney, time: Time) {
  const openForm = async () => {
    if (!form) return;
    for (const name of form.presses.slice(0, -1)) await press(page, name);
    await time('form', findShown(page, form.presses.at(-1)!), form.shows);
    await press(page, 'Back');
  };

  if (form?.isInList) await openForm();
  await time('details', page.getByText(row, { exact: true }).last(), details);
  if (!form?.isInList) await openForm();
  await press(page, 'Back');
}

/** A new login finds no screen open, but the code of all of them loaded. */
async function logInAgain(slowPage: SlowPage, url: string, session: string) {
  for (const name of ['Menu', 'User', 'Log out', 'Create a session']) {
    await press(slowPage.page, name);
  }
  await logIn(slowPage, url, session);
}

function toRow(kind: Kind, openings: Opening[]): Row {
  const ofKind = Map.groupBy(
    openings.filter((opening) => opening.kind === kind),
    ({ module }) => module,
  );
  const modules = [...ofKind].map(([name, pairs]) => ({ name, ...summarize(pairs) }));
  const slowest = modules.toSorted((a, b) => b.ratio - a.ratio)[0];
  return {
    measure: LABELS[kind],
    app: median(modules.map(({ app }) => app)),
    bare: median(modules.map(({ bare }) => bare)),
    ratio: median(modules.map(({ ratio }) => ratio)),
    unit: 'ms',
    goal: { ratio: 1.5 },
    note: `median of ${modules.length} modules; slowest: ${slowest.name}, ${slowest.ratio.toFixed(2)}`,
  };
}

/** What each module opens, beside the same kind of screen change in the bare app. */
export async function measureModules(bench: Bench): Promise<Row[]> {
  const bare = await openBareRows(bench);
  const app = await bench.browser.openSlowPage(bench.appUrl);
  const { page } = app;
  await logIn(app, bench.appUrl);

  const openUntimed: Time = async (_kind, button) => {
    await button.click();
    await settle(page);
  };
  // The first time loads the code, and counts for nothing.
  for (const journey of MODULE_JOURNEYS) {
    await openList(page, journey, openUntimed);
    await openRecord(page, journey, openUntimed);
  }

  const openings: Opening[] = [];
  for (let turn = 1; turn <= TIMES; turn++) {
    await logInAgain(app, bench.appUrl, `Bench ${turn}`);
    const bareList = await timeBareList(bench);
    for (const journey of MODULE_JOURNEYS) {
      const { module } = journey;
      const times: { kind: Kind; app: number }[] = [];
      const time: Time = async (kind, button, text) => {
        times.push({ kind, app: await timePress(page, button, text) });
        await settle(page);
      };
      const pair = (bare: number) => {
        for (const { kind, app } of times.splice(0)) openings.push({ module, kind, app, bare });
      };
      await openList(page, journey, time);
      pair(bareList);
      // The bare app opens its details again and again: the app's count from the second time too.
      await openRecord(page, journey, openUntimed);
      for (let opening = 1; opening <= OPENINGS; opening++) {
        await openRecord(page, journey, time);
        pair(await timeBareDetails(bare));
      }
    }
  }
  await app.close();
  await bare.close();
  return KINDS.map((kind) => toRow(kind, openings));
}
