import { globSync, statSync } from 'node:fs';
import type { Row } from './Bench.ts';

function readSize(build: string) {
  const files = globSync(`${build}/android/_expo/**/*.hbc`);
  if (files.length === 0) throw new Error(`${build} holds no Android bytecode.`);
  return files.reduce((sum, file) => sum + statSync(file).size / 1e6, 0);
}

export const measureBytecode = (app: string, bare: string): Row => ({
  measure: 'Android bytecode',
  app: readSize(app),
  bare: readSize(bare),
  unit: 'MB',
  goal: 1.6,
  goalIsRatio: true,
});
