import type { Locator, Page } from 'playwright-core';
import type { Bench } from './Bench.ts';
import type { PageBench, SlowPage } from './openBrowser.ts';

declare const bench: PageBench;

export const WAY_IN = 'Session name';
const USER_NAME = 'Alice Martin';

export const findButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** Presses, and gives the time until the text, or one more copy of it, is drawn. */
export async function timePress(page: Page, button: Locator, text: string) {
  const copies = await page.evaluate((wanted) => bench.count(wanted), text);
  const [time] = await Promise.all([
    // Watching begins before the press: the browser's remote control is slower than the app.
    page.evaluate(([wanted, count]) => bench.fromPressTo(wanted, count), [
      text,
      copies + 1,
    ] as const),
    button.click(),
  ]);
  return time;
}

/** Time from the opening of the page to the text on its first screen. */
export async function timeStart({ browser }: Bench, url: string, text: string) {
  const { page, close } = await browser.openSlowPage(url);
  const time = await page.evaluate((wanted) => bench.whenDrawn(wanted), text);
  await close();
  return time;
}

/** Logs in; gives the time from the press to the profile drawn. */
export async function logIn({ page }: SlowPage, url: string, session = 'Bench') {
  await page.getByPlaceholder(WAY_IN).fill(session);
  await page.getByPlaceholder('Url').fill(url);
  await page.getByPlaceholder('Username').fill('demo');
  await page.getByPlaceholder('Password').fill('demo');
  // Nobody types that fast; the app uses the time.
  await page.waitForTimeout(2000);
  return timePress(page, findButton(page, 'Login'), USER_NAME);
}

export async function openDeliveries({ browser, appUrl }: Bench): Promise<SlowPage> {
  const slowPage = await browser.openSlowPage(appUrl);
  await logIn(slowPage, appUrl);
  for (const name of ['Menu', 'Stock', 'Menu', 'Customer delivery']) {
    await findButton(slowPage.page, name).click();
  }
  await slowPage.page.getByText('DEL00101').waitFor();
  return slowPage;
}

export async function openBareRows({ browser, bareUrl }: Bench): Promise<SlowPage> {
  const slowPage = await browser.openSlowPage(bareUrl);
  await findButton(slowPage.page, 'Show navigation menu').click();
  await slowPage.page.getByText('Records', { exact: true }).click();
  await slowPage.page.getByText('Row 1', { exact: true }).waitFor();
  return slowPage;
}
