export function median(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b);
  const middle = sorted.length / 2;
  return (sorted[Math.ceil(middle) - 1] + sorted[Math.floor(middle)]) / 2;
}

/** Two figures of nothing are alike; anything is endlessly more than nothing. */
const getRatio = (app: number, bare: number) => (app === bare ? 1 : app / bare);

export type Comparison = { app: number; bare: number; ratio: number };

/**
 * The medians of both apps' figures, and of the ratios of those that were measured one after the
 * other: a busy machine hits both.
 */
export function summarize(pairs: { app: number; bare: number }[]): Comparison {
  return {
    app: median(pairs.map(({ app }) => app)),
    bare: median(pairs.map(({ bare }) => bare)),
    ratio: median(pairs.map(({ app, bare }) => getRatio(app, bare))),
  };
}

/** Measures both apps in turns. */
export async function compare(
  times: number,
  measureApp: (turn: number) => Promise<number>,
  measureBare: (turn: number) => Promise<number>,
): Promise<Comparison> {
  const pairs: { app: number; bare: number }[] = [];
  for (let turn = 0; turn < times; turn++) {
    pairs.push({ app: await measureApp(turn), bare: await measureBare(turn) });
  }
  return summarize(pairs);
}
