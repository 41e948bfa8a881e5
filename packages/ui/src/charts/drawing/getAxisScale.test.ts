/*
 * Checks the ticks and places of an axis, and the short texts written beside it. Zero is on the
 * axis even when the values are all losses.
 */
import { getAxisScale } from './getAxisScale';
import { getShortNumber } from './getShortNumber';

test.each([
  ['nothing', [], [0, 2, 4, 6, 8, 10]],
  ['whole numbers', [12, 22], [0, 5, 10, 15, 20, 25]],
  ['fractions', [0.3], [0, 0.1, 0.2, 0.3]],
  ['losses and gains', [-30, 60], [-40, -20, 0, 20, 40, 60]],
  ['only losses', [-5], [-5, -4, -3, -2, -1, 0]],
])('an axis for %s has round steps', (_, values, ticks) => {
  const scale = getAxisScale(values);
  expect(scale.ticks).toEqual(ticks);
  expect(scale.getPlace(ticks[0])).toBe(0);
  // Close to 1 is enough: 0.3 / 0.1 gives 2.9999999999999996 in floating point.
  expect(scale.getPlace(ticks[ticks.length - 1])).toBeCloseTo(1);
});

test.each([
  [9999, '9999'],
  [12_500, '12.5k'],
  [-1_250_000, '-1.25M'],
  [0, '0'],
  [0.00025, '2.5e-4'],
  [2e18, '2e+18'],
])('%s is written beside an axis as %s', (value, text) => {
  expect(getShortNumber(value)).toBe(text);
});
