import { globSync, statSync } from 'node:fs';
import type { Bench, Row } from './Bench.ts';
import { getPackage, readPieces } from './sourceMaps.ts';

const GOAL = { ratio: 2.4 };
const FRAME = ['core', 'ui'];

function findFiles(build: string) {
  const files = globSync(`${build}/android/_expo/**/*.hbc`);
  if (files.length === 0) throw new Error(`${build} holds no Android bytecode.`);
  return files;
}

const readSize = (files: string[]) =>
  files.reduce((sum, file) => sum + statSync(file).size / 1e6, 0);

/** How much of the instructions is made of each package; what is of none stands under "". */
function readShares(files: string[]) {
  const sizes = new Map<string, number>();
  let total = 0;
  for (const file of files) {
    const pieces = readPieces(file);
    for (const [index, { column, source }] of pieces.entries()) {
      const size = (pieces[index + 1]?.column ?? column) - column;
      const name = getPackage(source) ?? '';
      sizes.set(name, (sizes.get(name) ?? 0) + size);
      total += size;
    }
  }
  return [...sizes].map(([name, size]) => ({ name, share: size / total }));
}

/** The whole app, then each module's part of it: texts and names are counted by the instructions. */
export function measureBytecode({ builds }: Bench): Row[] {
  const files = findFiles(builds.app);
  const app = readSize(files);
  const bare = readSize(findFiles(builds.bare));
  const modules = readShares(files)
    .filter(({ name }) => name !== '' && !FRAME.includes(name))
    .sort((a, b) => b.share - a.share);
  return [
    { measure: 'Android bytecode', app, bare, ratio: app / bare, unit: 'MB', goal: GOAL },
    ...modules.map(({ name, share }) => ({
      measure: `  of it ${name}`,
      app: share * app * 1000,
      unit: 'kB',
      note: `${(100 * share).toFixed(1)} %`,
    })),
  ];
}
