import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';

/** What no user should ever read: keys of texts, and values that were never there. */
const RAW_TEXT =
  /\b[A-Z][A-Za-z]+_[A-Z]\w*|\b(?:undefined|null|NaN|Invalid date)\b|\[object |\{\{/g;

const PATIENCE_MS = 30_000;

/** All that can be read on the screen in front, and what screen readers say beside it. */
const readScreen = (page: Page) =>
  // A page that is stuck never answers: looking for its body fails then.
  page.locator('body').evaluate(() => {
    const isShown = (element: Element | null) =>
      element?.checkVisibility({ visibilityProperty: true }) === true &&
      !element.closest('[aria-hidden=true]');
    const texts: string[] = [];
    const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (nodes.nextNode()) {
      const { parentElement, textContent } = nodes.currentNode;
      if (isShown(parentElement) && textContent?.trim()) texts.push(textContent);
    }
    const labels = [...document.querySelectorAll('[aria-label], [placeholder]')]
      .filter(isShown)
      .map((element) => element.getAttribute('aria-label') ?? element.getAttribute('placeholder'));
    return { texts, labels, hasPage: document.querySelector('iframe') !== null };
  });

const isEmpty = ({ texts, hasPage }: { texts: string[]; hasPage: boolean }) =>
  texts.length < 2 && !hasPage;

/** Notes what goes wrong on a page: errors, raw texts and screens that tell nothing. */
export function watchPage(page: Page) {
  const faults: string[] = [];
  let place = 'the start';
  let unanswered = 0;
  let asked = 0;
  const note = (fault: string) => faults.push(`${place}: ${fault}`);
  const count = (change: number) => () => {
    unanswered += change;
  };
  page.on('request', count(1));
  page.on('request', () => {
    asked += 1;
  });
  page.on('requestfinished', count(-1));
  page.on('requestfailed', count(-1));
  // A rejection that nobody handles is one of these, too.
  page.on('pageerror', (error) => note(String(error)));
  page.on('console', (message) => {
    const text = message.text();
    if (message.type() === 'error' && !text.startsWith('Failed to load')) note(text);
  });

  async function settle() {
    const end = Date.now() + PATIENCE_MS;
    for (let quiet = 0; quiet < 3; ) {
      if (Date.now() > end) return note('never stops asking the server');
      const before = asked;
      await wait(40);
      // Screens that answer each other may have each answer at once.
      quiet = unanswered > 0 || asked > before ? 0 : quiet + 1;
    }
  }

  return {
    faults,
    /** Looks at the screen once the server has answered all that it was asked. */
    async look(name: string, refusal?: RegExp) {
      place = name;
      await settle();
      // One text is the title. Rows are drawn a moment after they came.
      let screen = await readScreen(page);
      for (let turns = 0; turns < 30 && isEmpty(screen); turns += 1) {
        await wait(100);
        screen = await readScreen(page);
      }
      if (isEmpty(screen)) note('is empty');
      const { texts, labels } = screen;
      const raw = [...texts, ...labels].join('\n').match(RAW_TEXT);
      if (raw) note(`shows ${raw.join(', ')}`);
      for (const text of texts) if (refusal?.test(text)) note(text);
    },
  };
}
