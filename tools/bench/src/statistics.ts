export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** The median of what `measure` gives; both apps take turns, so that a busy machine hits both. */
export async function compare(
  times: number,
  measureApp: (turn: number) => Promise<number>,
  measureBare: (turn: number) => Promise<number>,
) {
  const app: number[] = [];
  const bare: number[] = [];
  for (let turn = 0; turn < times; turn++) {
    app.push(await measureApp(turn));
    bare.push(await measureBare(turn));
  }
  return { app: median(app), bare: median(bare) };
}
