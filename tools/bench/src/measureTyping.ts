/*
 * Measures how long typing a letter in a search blocks the page. Each turn scrolls the list to
 * load more rows, then types a text letter by letter, with a trace around each letter. The longest
 * task of each trace is kept, and the median over the letters is the turn's figure.
 */
import type { Bench, Row } from './Bench.ts';
import { openBareRows, openDeliveries } from './journeys.ts';
import type { SlowPage } from './openBrowser.ts';
import { compare, median } from './statistics.ts';

const NB_PAGES = 10;

type TraceEvent = { name: string; pid: number; tid: number; dur?: number; args?: any };

/** The longest task, in milliseconds, that the page's own thread ran during `work`. */
async function findLongestTask({ devtools }: SlowPage, work: () => Promise<unknown>) {
  const events: TraceEvent[] = [];
  const collect = ({ value }: { value: unknown[] }) => events.push(...(value as TraceEvent[]));
  // The events arrive in batches once tracing ends, so this listener has to stay until
  // `Tracing.tracingComplete`.
  devtools.on('Tracing.dataCollected', collect);
  await devtools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: { includedCategories: ['toplevel', 'devtools.timeline'] },
  });
  await work();
  // Listening starts before `Tracing.end` is sent; otherwise the event could come first and the
  // wait would never end.
  const completed = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await completed;
  devtools.off('Tracing.dataCollected', collect);

  // Only the page's own thread handles its keys.
  const key = events.find(
    ({ name, args }) => name === 'EventDispatch' && args.data.type === 'input',
  );
  // Thread numbers are compared together with the process, as the trace covers the other processes
  // of the browser too.
  const tasks = events.filter(
    ({ name, pid, tid }) => name.endsWith('RunTask') && pid === key?.pid && tid === key.tid,
  );
  // Trace durations are in microseconds: 62000 becomes 62 ms, which is over the goal of 50. An
  // event without a duration counts as 0.
  return Math.max(...tasks.map(({ dur = 0 }) => dur)) / 1000;
}

type Search = { slowPage: SlowPage; placeholder: string; text: string };

/** The longest task that a letter costs, in the middle of the text. */
async function typeText({ slowPage, placeholder, text }: Search) {
  const { page } = slowPage;
  const input = page.getByPlaceholder(placeholder).first();
  await input.focus();
  const longest: number[] = [];
  for (const letter of text) {
    longest.push(
      await findLongestTask(slowPage, async () => {
        await page.keyboard.type(letter);
        // The wait is inside the traced work, so what the app does shortly after the key is caught
        // too.
        await page.waitForTimeout(700);
      }),
    );
  }
  // The next turn types into the same field and needs it empty, with the full list drawn again.
  await input.fill('');
  await page.waitForTimeout(2000);
  return median(longest);
}

async function loadRows({ page }: SlowPage) {
  for (let pages = 0; pages < NB_PAGES; pages++) {
    // The wheel acts on what lies under the pointer, so the pointer must be over the list.
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(300);
  }
}

export async function measureTyping(bench: Bench): Promise<Row[]> {
  const app = { slowPage: await openDeliveries(bench), placeholder: 'Ref', text: 'DEL001' };
  const bare = { slowPage: await openBareRows(bench), placeholder: 'Search', text: 'Row 1' };
  const type = async (search: Search) => {
    // Done before the first trace starts, so loading these pages is not counted as typing.
    await loadRows(search.slowPage);
    return typeText(search);
  };
  const figures = await compare(
    5,
    () => type(app),
    () => type(bare),
  );
  await app.slowPage.close();
  await bare.slowPage.close();
  return [
    { measure: 'typing in a search: longest task', ...figures, unit: 'ms', goal: { figure: 50 } },
  ];
}
