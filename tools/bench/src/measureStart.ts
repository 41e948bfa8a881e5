import type { Bench, Row } from './Bench.ts';
import { timeStart, WAY_IN } from './journeys.ts';
import { compare } from './statistics.ts';

export async function measureStart(bench: Bench): Promise<Row[]> {
  const figures = await compare(
    7,
    () => timeStart(bench, bench.appUrl, WAY_IN),
    () => timeStart(bench, bench.bareUrl, '0 rows'),
  );
  return [{ measure: 'cold start', ...figures, unit: 'ms', goal: 1.3, goalIsRatio: true }];
}
