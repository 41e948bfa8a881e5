import type { Bench, Row } from './Bench.ts';
import { openBareRows, openDeliveries } from './journeys.ts';
import type { SlowPage } from './openBrowser.ts';
import { compare } from './statistics.ts';

const NB_ROWS = 5000;
const FIRST_ROWS = 1000;
const BRISK_THUMB = { speed: 2, longest: 8_000 };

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

const scrollTo = ({ page }: SlowPage, nbRows: number, { speed = 30, longest = 600_000 } = {}) =>
  page.evaluate(scroll, { nbRows, speed, longest });

/** Thousands of rows come page by page: on the slow processor that would take many minutes. */
async function loadRows(slowPage: SlowPage) {
  const { devtools, setSlowdown } = slowPage;
  await setSlowdown(1);
  await scrollTo(slowPage, FIRST_ROWS);
  await devtools.send('Network.enable');
  const loaded = countLoaded(slowPage);
  const memoryBefore = await readMemory(slowPage);
  await scrollTo(slowPage, NB_ROWS);
  const growth = (await readMemory(slowPage)) - memoryBefore;
  await devtools.send('Network.disable');
  await setSlowdown();
  return { growth, records: loaded.size };
}

/** The share of slow frames on the way up, then on the way down. */
async function countSlowFrames(slowPage: SlowPage) {
  const frames = await scrollTo(slowPage, 0, BRISK_THUMB);
  frames.push(...(await scrollTo(slowPage, NB_ROWS, BRISK_THUMB)));
  return (100 * frames.filter((length) => length > 32).length) / frames.length;
}

export async function measureScrolling(bench: Bench): Promise<Row[]> {
  const app = await openDeliveries(bench);
  const bare = await openBareRows(bench);
  const appMemory = await loadRows(app);
  const bareMemory = await loadRows(bare);
  const figures = await compare(
    5,
    () => countSlowFrames(app),
    () => countSlowFrames(bare),
  );
  await app.close();
  await bare.close();
  return [
    {
      measure: `${NB_ROWS} rows: frames over 32 ms`,
      ...figures,
      unit: '%',
      goal: { ratio: 1 },
    },
    {
      measure: `memory from row ${FIRST_ROWS} to ${NB_ROWS}`,
      app: appMemory.growth,
      bare: bareMemory.growth,
      unit: 'MB',
      note: `no goal: it grows with the records, ${appMemory.records.toFixed(1)} MB of text here`,
    },
  ];
}
