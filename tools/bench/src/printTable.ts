import type { Row } from './Bench.ts';

const format = (value: number) => (value < 10 ? value.toFixed(1) : Math.round(value).toString());

function toCells({ measure, app, bare, unit, goal, goalIsRatio, note = '' }: Row): string[] {
  const ratio = bare ? app / bare : undefined;
  const reached = goalIsRatio ? (ratio ?? app) : app;
  return [
    measure,
    `${format(app)} ${unit}`,
    bare === undefined ? '' : `${format(bare)} ${unit}`,
    ratio === undefined ? '' : ratio.toFixed(2),
    `at most ${goal}${goalIsRatio ? ' times' : ` ${unit}`}`,
    reached <= goal ? 'yes' : 'no',
    note,
  ];
}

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
