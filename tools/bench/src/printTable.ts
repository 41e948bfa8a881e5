/*
 * Prints benchmark rows to the console as one aligned text table. Each row becomes seven strings,
 * the goal is judged on the way, and a column gets as wide as its longest cell, headings included.
 */
import type { Row } from './Bench.ts';

/**
 * The limit is tested before rounding: 9.96 prints as "10.0", 10.4 as "10".
 */
const format = (value: number) => (value < 10 ? value.toFixed(1) : Math.round(value).toString());

/**
 * Against a ratio goal, a row without a ratio compares as NaN and so says "no".
 */
function toGoalCells({ app, ratio = Number.NaN, unit, goal }: Row): [string, string] {
  if (!goal) return ['', ''];
  const isReached = 'ratio' in goal ? ratio <= goal.ratio : app <= goal.figure;
  const limit = 'ratio' in goal ? `${goal.ratio} times` : `${goal.figure} ${unit}`;
  return [`at most ${limit}`, isReached ? 'yes' : 'no'];
}

const toCells = (row: Row): string[] => [
  row.measure,
  `${format(row.app)} ${row.unit}`,
  row.bare === undefined ? '' : `${format(row.bare)} ${row.unit}`,
  row.ratio === undefined ? '' : row.ratio.toFixed(2),
  ...toGoalCells(row),
  row.note ?? '',
];

export function printTable(rows: Row[]): void {
  const head = ['measure', 'app', 'bare app', 'ratio', 'goal', 'reached', ''];
  const lines = [head, ...rows.map(toCells)];
  const widths = head.map((_, column) => Math.max(...lines.map((line) => line[column].length)));
  for (const line of lines) {
    console.log(
      line
        .map((cell, column) => cell.padEnd(widths[column]))
        .join('  ')
        .trimEnd(),
    );
  }
}
