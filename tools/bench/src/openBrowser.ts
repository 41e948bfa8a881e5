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

declare const scheduler: { postTask: (task: () => void, given: { priority: string }) => void };

/** Runs in the page, before its own code. Times are those of `performance.now()`. */
function watchPage() {
  const QUIET_MS = 300;
  let pressedAt: number | undefined;
  addEventListener('click', (event) => (pressedAt = event.timeStamp), true);

  const count = (text: string) => {
    const found = document.evaluate(
      `count(//*[text()="${text}" or @placeholder="${text}"])`,
      document,
    );
    return found.numberValue;
  };
  const CONTENT = { subtree: true, childList: true, characterData: true };
  /** Looks only when the page has got or lost something: looking takes time that is measured. */
  const whenTrue = (isTrue: () => boolean) =>
    new Promise<number>((resolve, reject) => {
      setTimeout(() => reject(new Error('What was waited for never came.')), 30_000);
      let isDue = true;
      const observer = new MutationObserver(() => (isDue = true));
      observer.observe(document, CONTENT);
      const look = () => {
        if (!isDue || !isTrue()) {
          isDue = false;
          requestAnimationFrame(look);
          return;
        }
        observer.disconnect();
        // Handled next after the frame that draws it, before what the app has in its queue.
        scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' });
      };
      requestAnimationFrame(look);
    });
  const whenDrawn = (text: string) => whenTrue(() => count(text) > 0);
  const fromPressTo = async (text: string, copies: number) => {
    pressedAt = undefined;
    const drawnAt = await whenTrue(() => pressedAt !== undefined && count(text) >= copies);
    return drawnAt - pressedAt!;
  };

  const whenQuiet = () =>
    new Promise<void>((resolve) => {
      const settle = () => {
        observer.disconnect();
        resolve();
      };
      let timer = setTimeout(settle, QUIET_MS);
      // Stripes and clocks never rest.
      setTimeout(settle, 5 * QUIET_MS);
      const observer = new MutationObserver(() => {
        clearTimeout(timer);
        timer = setTimeout(settle, QUIET_MS);
      });
      observer.observe(document, { subtree: true, childList: true, attributes: true });
    });

  Object.assign(globalThis, { bench: { count, whenDrawn, fromPressTo, whenQuiet } });
}

export type PageBench = {
  /** Time since the page was opened. */
  whenDrawn: (text: string) => Promise<number>;
  /** How often the text stands in the page. */
  count: (text: string) => number;
  /** Time from the next press to so many copies of the text. */
  fromPressTo: (text: string, copies: number) => Promise<number>;
  /** Until nothing moves or changes any more, but not for long. */
  whenQuiet: () => Promise<void>;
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
  async function openSlowPage(url: string, watchMore?: () => void): Promise<SlowPage> {
    const context = await browser.newContext({ viewport: PHONE });
    const page = await context.newPage();
    page.setDefaultTimeout(60_000);
    page.on('pageerror', (error) => console.error('The page failed:', error.message));
    await page.addInitScript(watchPage);
    if (watchMore) await page.addInitScript(watchMore);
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
