import { globSync, readFileSync } from 'node:fs';
import type { Bench } from './Bench.ts';
import { WAY_IN } from './journeys.ts';
import type { PageBench } from './openBrowser.ts';
import { readPieces } from './sourceMaps.ts';

declare const bench: PageBench;
declare const startedFiles: { id: number; time: number }[];

/** A built file defines each source file in a line of its own: its code, its number, what it needs. */
const DEFINITION = /^__d\(.*\},(\d+),[[{]/;

function readFileNames(build: string) {
  const names = new Map<number, string>();
  for (const file of globSync(`${build}/web/_expo/**/*.js`)) {
    const pieces = readPieces(file).filter(({ source }) => source);
    const sources = new Map(pieces.map(({ line, source }) => [line, source]));
    for (const [line, code] of readFileSync(file, 'utf8').split('\n').entries()) {
      const id = code.match(DEFINITION)?.[1];
      const source = sources.get(line);
      if (id && source) names.set(Number(id), source);
    }
  }
  return names;
}

/** Runs in the page, before its own code: notes each file that is run. */
function watchFiles() {
  type Run = (...given: unknown[]) => unknown;
  const started: { id: number; time: number }[] = [];
  let define: ((run: Run, id: number, ...more: unknown[]) => void) | undefined;
  const defineWatched = (run: Run, id: number, ...more: unknown[]) =>
    define?.(
      (...given) => {
        started.push({ id, time: performance.now() });
        return run(...given);
      },
      id,
      ...more,
    );
  Object.defineProperty(globalThis, '__d', {
    get: () => define && defineWatched,
    set: (given) => (define = given),
  });
  Object.assign(globalThis, { startedFiles: started });
}

/** The source files of the app that have run when its first screen stands. */
export async function listStartedFiles({ browser, appUrl, builds }: Bench) {
  const names = readFileNames(builds.app);
  const { page, close } = await browser.openSlowPage(appUrl, watchFiles);
  const ids = await page.evaluate(async (wayIn) => {
    const drawnAt = await bench.whenDrawn(wayIn);
    return startedFiles.filter(({ time }) => time < drawnAt).map(({ id }) => id);
  }, WAY_IN);
  await close();
  return ids.map((id) => names.get(id));
}
