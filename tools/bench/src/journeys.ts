import type { Page } from 'playwright-core';
import type { Bench } from './Bench.ts';
import type { PageBench, SlowPage } from './openBrowser.ts';

declare const bench: PageBench;

export const WAY_IN = 'Session name';
const USER_NAME = 'Alice Martin';

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).first().click();

/** Time from the opening of the page to the text on its first screen. */
export async function timeStart({ browser }: Bench, url: string, text: string) {
  const { page, close } = await browser.openSlowPage(url);
  const time = await page.evaluate((wanted) => bench.whenDrawn(wanted), text);
  await close();
  return time;
}

/** Logs in; gives the time from the press to the profile drawn. */
export async function logIn({ page }: SlowPage, url: string) {
  await page.getByPlaceholder(WAY_IN).fill('Bench');
  await page.getByPlaceholder('Url').fill(url);
  await page.getByPlaceholder('Username').fill('demo');
  await page.getByPlaceholder('Password').fill('demo');
  await press(page, 'Login');
  return page.evaluate((name) => bench.untilDrawn(name), USER_NAME);
}

export async function openDeliveries({ browser, appUrl }: Bench): Promise<SlowPage> {
  const slowPage = await browser.openSlowPage(appUrl);
  await logIn(slowPage, appUrl);
  await press(slowPage.page, 'Menu');
  await press(slowPage.page, 'Customer delivery');
  await slowPage.page.getByText('DEL00101').waitFor();
  return slowPage;
}

export async function openBareRows({ browser, bareUrl }: Bench): Promise<SlowPage> {
  const slowPage = await browser.openSlowPage(bareUrl);
  await press(slowPage.page, 'Show navigation menu');
  await slowPage.page.getByText('Records', { exact: true }).click();
  await slowPage.page.getByText('Row 1', { exact: true }).waitFor();
  return slowPage;
}
