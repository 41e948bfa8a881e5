/**
 * Shortens a number for an axis: plain below 10000, then with a unit and four significant digits,
 * and with an exponent from 1e16 or for tiny fractions. Units run from large to small, since the
 * first that fits is taken.
 */
const UNITS: [number, string][] = [
  [1e12, 'T'],
  [1e9, 'G'],
  [1e6, 'M'],
  [1e3, 'k'],
];
const LONGEST_PLAIN_NUMBER = 10_000;
const SHORTEST_PLAIN_FRACTION = 0.01;
const LARGEST_WITH_UNIT = 1e16;

/** "1250000" has no room beside an axis: "1.25M" has. */
export function getShortNumber(value: number): string {
  const size = Math.abs(value);
  if (size >= LARGEST_WITH_UNIT || (size > 0 && size < SHORTEST_PLAIN_FRACTION)) {
    return value.toExponential();
  }
  const unit = size < LONGEST_PLAIN_NUMBER ? undefined : UNITS.find(([factor]) => size >= factor);

  return unit ? `${Number((value / unit[0]).toPrecision(4))}${unit[1]}` : `${value}`;
}
