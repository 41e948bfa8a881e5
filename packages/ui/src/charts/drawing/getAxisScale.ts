const MAX_SECTIONS = 5;
const EMPTY_AXIS = 10;
const ROUND_STEPS = [1, 2, 2.5, 5, 10];

export type AxisScale = {
  /** The values that are written along the axis, the lowest first. */
  ticks: number[];
  /** Where a value stands between the lowest (0) and the highest (1) tick. */
  getPlace: (value: number) => number;
};

/** An axis in round steps that holds zero and every value. */
export function getAxisScale(values: number[]): AxisScale {
  const lowest = values.reduce((low, value) => Math.min(low, value), 0);
  const highest = values.reduce((high, value) => Math.max(high, value), 0);
  const range = highest - lowest || EMPTY_AXIS;

  const leastStep = range / MAX_SECTIONS;
  const magnitude = 10 ** Math.floor(Math.log10(leastStep));
  const factor = ROUND_STEPS.find((round) => round * magnitude >= leastStep) ?? 10;
  const step = factor * magnitude;

  const first = Math.floor(lowest / step);
  const last = Math.ceil((lowest + range) / step);
  const ticks = Array.from({ length: last - first + 1 }, (_, index) =>
    // Sums of decimals end in long tails: 0.30000000000000004.
    Number(((first + index) * step).toPrecision(12)),
  );

  return { ticks, getPlace: (value) => (value / step - first) / (last - first) };
}
