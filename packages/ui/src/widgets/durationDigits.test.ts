import { formatDurationArrayToSeconds, formatDurationSecondsToArray } from './durationDigits';

test.each([
  [0, [0, 0, 0, 0, 0]],
  [5_400, [0, 0, 1, 3, 0]],
  [5_430, [0, 0, 1, 3, 0]],
  [3_599_940, [9, 9, 9, 5, 9]],
])('%d seconds are the digits %j', (seconds, digits) => {
  expect(formatDurationSecondsToArray(seconds)).toEqual(digits);
  expect(formatDurationArrayToSeconds(digits)).toBe(seconds - (seconds % 60));
});

test('a missing digit counts as 0', () => {
  expect(formatDurationArrayToSeconds([0, 0, 1])).toBe(3_600);
});

test.each([
  [3_600_000, [9, 9, 9, 5, 9]],
  [-60, [0, 0, 0, 0, 0]],
])('%d seconds are shown as near as five digits can', (seconds, digits) => {
  expect(formatDurationSecondsToArray(seconds)).toEqual(digits);
});
