import type { Bench, Row } from './Bench.ts';
import { openBareRows, openDeliveries } from './journeys.ts';
import type { SlowPage } from './openBrowser.ts';

const NB_ROWS = 5000;
const FIRST_ROWS = 1000;
const BRISK_THUMB = { speed: 2, longest: 20_000 };

/** The speed in pixels per millisecond. */
type ScrollOptions = { nbRows: number; speed: number; longest: number };

/** Scrolls down until the list has so many rows, or back up; gives the length of each frame. */
function scroll({ nbRows, speed, longest }: ScrollOptions): Promise<number[]> {
  const LONGEST_STILLSTAND_MS = 5000;
  const list = [...document.querySelectorAll('div')]
    .filter((div) => ['auto', 'scroll'].includes(getComputedStyle(div).overflowY))
    .sort((a, b) => b.scrollHeight - a.scrollHeight)[0];
  // Both lists load pages of ten rows; the first ones tell how high a row is.
  const state = globalThis as { rowHeight?: number };
  state.rowHeight ??= list.scrollHeight / 10;
  const end = state.rowHeight * nbRows;
  const direction = Math.sign(end - list.scrollTop);

  return new Promise((resolve) => {
    const frames: number[] = [];
    const start = performance.now();
    let last = start;
    let lastMove = start;
    const step = () => {
      const now = performance.now();
      const length = now - last;
      frames.push(length);
      last = now;
      const before = list.scrollTop;
      list.scrollTop += direction * speed * Math.min(length, 50);
      if (list.scrollTop !== before) lastMove = now;
      const isThere = (end - list.scrollTop) * direction <= list.clientHeight;
      const isStuck = now - lastMove > LONGEST_STILLSTAND_MS;
      if (isThere || isStuck || now - start > longest) resolve(frames);
      else requestAnimationFrame(step);
    };
    requestAnimationFrame(step);
  });
}

async function readMemory({ devtools }: SlowPage) {
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return usedSize / 1e6;
}

/** Adds up what the page loads, in megabytes of text. */
function countLoaded({ devtools }: SlowPage) {
  const loaded = { size: 0 };
  devtools.on('Network.dataReceived', ({ dataLength }) => (loaded.size += dataLength / 1e6));
  return loaded;
}

async function scrollThrough(slowPage: SlowPage) {
  const { page, devtools, setSlowdown, close } = slowPage;
  const scrollTo = (nbRows: number, { speed = 30, longest = 600_000 } = {}) =>
    page.evaluate(scroll, { nbRows, speed, longest });

  const frames = await scrollTo(FIRST_ROWS, BRISK_THUMB);
  // Thousands of rows come page by page: on the slow processor that would take many minutes.
  await setSlowdown(1);
  await scrollTo(FIRST_ROWS);
  await devtools.send('Network.enable');
  const loaded = countLoaded(slowPage);
  const memoryBefore = await readMemory(slowPage);
  await scrollTo(NB_ROWS);
  const growth = (await readMemory(slowPage)) - memoryBefore;
  const records = loaded.size;
  await devtools.send('Network.disable');
  await setSlowdown();
  frames.push(...(await scrollTo(0, BRISK_THUMB)));
  await close();

  return {
    slow: (100 * frames.filter((length) => length > 32).length) / frames.length,
    growth,
    records,
  };
}

export async function measureScrolling(bench: Bench): Promise<Row[]> {
  const app = await scrollThrough(await openDeliveries(bench));
  const bare = await scrollThrough(await openBareRows(bench));
  return [
    {
      measure: `${NB_ROWS} rows: frames over 32 ms`,
      app: app.slow,
      bare: bare.slow,
      unit: '%',
      goal: 1,
      goalIsRatio: true,
    },
    {
      measure: `memory from row ${FIRST_ROWS} to ${NB_ROWS}`,
      app: app.growth,
      bare: bare.growth,
      unit: 'MB',
      goal: 1,
      goalIsRatio: true,
      note: `the app keeps the ${app.records.toFixed(1)} MB of records that it loads meanwhile`,
    },
  ];
}
