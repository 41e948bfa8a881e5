import { globSync, statSync } from 'node:fs';
import type { Row } from './Bench.ts';

const readSize = (folder: string) =>
  globSync(`${folder}/_expo/**/*.hbc`).reduce((sum, file) => sum + statSync(file).size / 1e6, 0);

export const measureBytecode = (app: string, bare: string): Row => ({
  measure: 'Android bytecode',
  app: readSize(app),
  bare: readSize(bare),
  unit: 'MB',
  goal: 1.6,
  goalIsRatio: true,
});
