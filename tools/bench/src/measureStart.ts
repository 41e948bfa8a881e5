/*
 * Compares the cold start of the two apps, then counts the source files of modules that the app
 * has already run when its first screen stands. The files are listed in a start of their own, so
 * watching them does not slow the timed ones.
 */
import type { Bench, Row } from './Bench.ts';
import { timeStart, WAY_IN } from './journeys.ts';
import { listStartedFiles } from './listStartedFiles.ts';
import { getPackage } from './sourceMaps.ts';
import { compare } from './statistics.ts';

const FRAME = ['core', 'ui'];

export async function measureStart(bench: Bench): Promise<Row[]> {
  const figures = await compare(
    9,
    () => timeStart(bench, bench.appUrl, WAY_IN),
    () => timeStart(bench, bench.bareUrl, '0 rows'),
  );
  const packages = (await listStartedFiles(bench)).map(getPackage);
  // Drops files of no package and those of the frame. Three files of two modules count as 3, while
  // the note names each module once.
  const ofModules = packages.filter((name) => name && !FRAME.includes(name));
  return [
    { measure: 'cold start', ...figures, unit: 'ms', goal: { ratio: 1.3 } },
    {
      measure: 'files of modules run by then',
      app: ofModules.length,
      unit: 'files',
      goal: { figure: 0 },
      note: [...new Set(ofModules)].join(', '),
    },
  ];
}
