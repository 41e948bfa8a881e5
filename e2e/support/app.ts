import assert from 'node:assert/strict';
import { afterEach, beforeEach } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { StandInControl, type StandInOptions, startStandInServer } from '@yav/stand-in-server';
import { type BrowserContextOptions, chromium, type Locator, type Page } from 'playwright-core';

const WEB_ROOT =
  process.env.WEB_ROOT ?? fileURLToPath(new URL('../../app/dist/web', import.meta.url));
const PHONE = { width: 390, height: 844 };
const BROWSER_SETTINGS = [
  '--disable-background-networking',
  '--disable-component-update',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
];

type App = {
  url: string;
  page: Page;
  control: StandInControl;
  /** Takes the server away, as a dead network does. */
  stopServer: () => Promise<void>;
  close: () => Promise<void>;
};

/** What the running test drives. */
export let app: App;

/** Starts a server of its own with the app, and opens it in a browser the size of a phone. */
export async function openApp(
  phone: BrowserContextOptions = {},
  parts: Pick<StandInOptions, 'modules'> = {},
): Promise<App> {
  const server = await startStandInServer({ port: 0, webRoot: WEB_ROOT, quiet: true, ...parts });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: BROWSER_SETTINGS,
    // On a machine without a language, such as a bare container, downloads would lose their accents.
    env: { ...process.env, LC_ALL: 'C.UTF-8' },
  });
  const context = await browser.newContext({ viewport: PHONE, hasTouch: true, ...phone });
  // Whoever scrolls or types without a rest leaves the browser no idle moment: nothing may wait for one.
  await context.addInitScript(() => {
    globalThis.requestIdleCallback = () => 0;
  });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.goto(server.url);

  return {
    url: server.url,
    page,
    control: new StandInControl(server.url),
    stopServer: () => server.close(),
    close: async () => {
      await browser.close();
      await server.close();
      assert.deepEqual(errors, [], 'The page failed.');
    },
  };
}

/**
 * Gives each test of the file a fresh app, led to where the tests begin. `phone` tells what is special
 * about the phone: its time zone, for one.
 */
export function openAppForEachTest(
  prepare?: () => Promise<void>,
  phone: BrowserContextOptions = {},
) {
  beforeEach(async () => {
    app = await openApp(phone);
    await prepare?.();
  });
  afterEach(() => app.close());
}

export const button = (name: string) => app.page.getByRole('button', { name, exact: true });

export const press = (name: string) => button(name).click();

/** The modules whose first menu, a dashboard of the server, opens as soon as the module is picked. */
const WITH_FIRST_SCREEN = ['Stock'];

/** The last that a login reads of the server's own menus. */
const isServerMenuRead = () =>
  performance.getEntriesByType('resource').some(({ name }) => name.includes('MobileWebView'));

/** Goes to a menu of a module through the drawer. */
export async function openMenu(module: string, menu: string) {
  const hasFirstScreen = WITH_FIRST_SCREEN.includes(module);
  if (hasFirstScreen) await app.page.waitForFunction(isServerMenuRead);
  await press('Menu');
  await press(module);
  if (hasFirstScreen) await press('Menu');
  await press(menu);
}

/** On a phone the drawer is pulled out over any screen. */
export const pullOutDrawer = () =>
  app.page
    .locator('[aria-label="Menu"]')
    .first()
    .evaluate((toggle: HTMLElement) => toggle.click());

/** Waits until the text is there to be read. */
export const seen = (text: string) =>
  app.page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();

/**
 * Waits until no message covers what lies below it: one that has just slid in would take the press.
 * Unlike the bands and notices that are part of a screen, a message can be pressed itself.
 */
export const messageGone = () =>
  app.page.locator('[role=alert][tabindex]').waitFor({ state: 'detached' });

/** Types a text that only one record has into a field of records, which then chooses that one. */
export async function choose(field: Locator, text: string, found = text) {
  await field.fill(text);
  await field.and(field.page().locator(`[readonly][value="${found}"]`)).waitFor();
}

/** Waits until the server holds the value: some writes are shown before they are answered. */
export async function stored(read: () => Promise<unknown>, value: unknown) {
  const end = Date.now() + 15_000;
  while ((await read()) !== value && Date.now() < end) await setTimeout(50);
  assert.equal(await read(), value);
}

type Login = { username?: string; password?: string; session?: string };

/** Creates a connection session and connects with it. */
export async function logIn(
  { username = 'demo', password, session = 'Atelier' }: Login = {},
  { page, url }: Pick<App, 'page' | 'url'> = app,
) {
  await page.getByPlaceholder('Session name').fill(session);
  await page.getByPlaceholder('Url').fill(url);
  await page.getByPlaceholder('Username').fill(username);
  await page.getByPlaceholder('Password').fill(password ?? username);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
}

/** A scan of the hardware scanner. */
export const scan = (value: string) =>
  app.page.evaluate(
    (detail) => {
      globalThis.dispatchEvent(new CustomEvent('yav:scan', { detail }));
    },
    { value, type: 'LABEL-TYPE-CODE128' },
  );
