import { fileURLToPath } from 'node:url';
import { StandInControl, startStandInServer } from '@yav/stand-in-server';
import { type BrowserContext, chromium, type Page } from 'playwright-core';

const WEB_ROOT =
  process.env.WEB_ROOT ?? fileURLToPath(new URL('../../app/dist/web', import.meta.url));
const PHONE = { width: 390, height: 844 };

export type App = {
  url: string;
  page: Page;
  context: BrowserContext;
  control: StandInControl;
  /** Takes the server away, as a dead network does. */
  stopServer: () => Promise<void>;
  close: () => Promise<void>;
};

/** Starts a server of its own with the app, and opens it in a browser the size of a phone. */
export async function openApp(): Promise<App> {
  const server = await startStandInServer({ port: 0, webRoot: WEB_ROOT, quiet: true });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  });
  const context = await browser.newContext({ viewport: PHONE, hasTouch: true });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  page.on('pageerror', (error) => console.error('The page failed:', error));
  await page.goto(server.url);

  return {
    url: server.url,
    page,
    context,
    control: new StandInControl(server.url),
    stopServer: () => server.close(),
    close: async () => {
      await browser.close();
      await server.close();
    },
  };
}
