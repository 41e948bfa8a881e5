import { type CDPSession, chromium, type Page } from 'playwright-core';

const PHONE = { width: 390, height: 844 };
const CPU_SLOWDOWN = 4;

export type SlowPage = {
  page: Page;
  devtools: CDPSession;
  /** Without a rate: as slow as a cheap phone. */
  setSlowdown: (rate?: number) => Promise<void>;
  close: () => Promise<void>;
};

/** Runs in the page, before its own code. Times are those of `performance.now()`. */
function watchPage() {
  let pressedAt: number | undefined;
  addEventListener('click', (event) => (pressedAt = event.timeStamp), true);

  const count = (text: string) => {
    const found = document.evaluate(
      `count(//*[text()="${text}" or @placeholder="${text}"])`,
      document,
    );
    return found.numberValue;
  };
  const whenTrue = (isTrue: () => boolean) =>
    new Promise<number>((resolve) => {
      const look = () => {
        if (!isTrue()) {
          requestAnimationFrame(look);
          return;
        }
        // The frame that draws it ends before the next message is handled.
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => resolve(performance.now());
        port2.postMessage(null);
      };
      requestAnimationFrame(look);
    });
  const whenDrawn = (text: string) => whenTrue(() => count(text) > 0);
  const fromPressTo = async (text: string, copies = 1) => {
    pressedAt = undefined;
    const drawnAt = await whenTrue(() => pressedAt !== undefined && count(text) >= copies);
    return drawnAt - pressedAt!;
  };

  Object.assign(globalThis, { bench: { whenDrawn, fromPressTo } });
}

export type PageBench = {
  /** Time since the page was opened. */
  whenDrawn: (text: string) => Promise<number>;
  /** Time from the next press to the text; where it is shown already, to so many copies of it. */
  fromPressTo: (text: string, copies?: number) => Promise<number>;
};

export async function openBrowser(executablePath: string) {
  const browser = await chromium.launch({
    executablePath,
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--enable-precise-memory-info',
    ],
  });

  /** A phone of its own: nothing cached, nothing stored, a slow processor. */
  async function openSlowPage(url: string): Promise<SlowPage> {
    const context = await browser.newContext({ viewport: PHONE });
    const page = await context.newPage();
    page.setDefaultTimeout(60_000);
    page.on('pageerror', (error) => console.error('The page failed:', error.message));
    await page.addInitScript(watchPage);
    const devtools = await context.newCDPSession(page);
    const setSlowdown = async (rate = CPU_SLOWDOWN) => {
      await devtools.send('Emulation.setCPUThrottlingRate', { rate });
    };
    await setSlowdown();
    await page.goto(url, { waitUntil: 'commit' });
    return { page, devtools, setSlowdown, close: () => context.close() };
  }

  return { openSlowPage, close: () => browser.close() };
}

export type Browser = Awaited<ReturnType<typeof openBrowser>>;
