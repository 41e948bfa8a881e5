/*
 * Checks the date and duration functions, for the most part through one table of computed results
 * and expected values. The functions in the table run while it is built, before its tests start,
 * so one that throws there stops the whole file and not just its row. The current time and the
 * console warnings need tests of their own.
 */
import {
  calculateDiff,
  diffDate,
  formatDate,
  formatDateTime,
  getEndOfDay,
  getNextMonth,
  getNowDateZonesISOString,
  getPreviousMonth,
  getStartOfDay,
  incrementDate,
  isDate,
  isDateTime,
} from './calendar';
import { formatDuration, formatDurationPattern } from './durations';

type Call = [name: string, result: unknown, expected: unknown];

// Months in new Date count from 0. 31 January plus a month asks for 31 February 2025, which is 3
// March. 108,000,000 ms are 30 hours: "30" where the pattern names no days, "01d 06h" where it
// does.
test.each<Call>([
  ['a date alone is that day', formatDate('2025-05-03', 'DD/MM/YYYY DD'), '03/05/2025 DD'],
  ['no date, no text', formatDate(null, 'DD/MM/YYYY'), ''],
  ['a text that is no date', formatDateTime('2025-13-45T99:00', 'DD/MM/YYYY HH:mm'), ''],
  [
    'a time without a zone is local',
    formatDateTime('2025-05-03T00:07:00', 'MM/DD/YYYY HH:mm'),
    '05/03/2025 00:07',
  ],
  ['isDate of a date with a zone', isDate('2025-05-03T10:00:00.123Z'), true],
  ['isDate of a day that there is not', isDate('2025-02-30'), false],
  ['isDate of a number', isDate(5), false],
  ['isDateTime of a date alone', isDateTime('2025-05-03'), false],
  ['a duration', formatDuration(359_999), '99:59:59'],
  ['a duration in days', formatDuration(90_061, 'dd:hh:mm:ss'), '01:01:01:01'],
  ['no duration', formatDuration(), '00:00:00'],
  ['an unknown format', formatDuration(59, 'mm:ss'), undefined],
  ['a pattern', formatDurationPattern(3_661_000, 'HH:mm:ss'), '01:01:01'],
  ['a pattern without days', formatDurationPattern(108_000_000, 'HH:mm:ss'), '30:00:00'],
  ['a pattern with days', formatDurationPattern(108_000_000, 'ddd HHhmm'), '01d 06h00'],
  ['a pattern without hours', formatDurationPattern(3_661_000, 'mm:ss'), '01:01'],
  ['the month after 31 January', getNextMonth(new Date(2025, 0, 31)), new Date(2025, 2, 3)],
  ['the month before 31 March', getPreviousMonth(new Date(2024, 2, 31)), new Date(2024, 2, 2)],
  ['the day after 31 December', incrementDate(new Date(2025, 11, 31, 9), 1), new Date(2026, 0, 1)],
  ['days, both counted', diffDate(new Date(2025, 2, 28), new Date(2025, 3, 2)), 6],
  ['the start of a day', getStartOfDay('2025-05-03').toISOString(), '2025-05-03T00:00:00.000Z'],
  ['its end', getEndOfDay('2025-05-03T23:00:00Z').toISOString(), '2025-05-04T00:00:00.000Z'],
])('%s', (_name, result, expected) => {
  // toEqual compares dates by their time; toBe would fail, since each is an object of its own.
  expect(result).toEqual(expected);
});

// The current time is different on each run, so only the shape and the zero milliseconds are
// checked.
test('now is taken to the whole second', () => {
  expect(getNowDateZonesISOString()).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.000$/);
});

test('an end just before the start is a clock that runs ahead, more than that is told', () => {
  // Counts the warnings and keeps them out of the test's output.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const start = Date.parse('2025-05-03T10:00:10Z');

  expect(calculateDiff(start, start + 1_500)).toBe(1_500);
  expect(calculateDiff(start, start - 3_000)).toBe(0);
  // Has to come before the 10-second case: 3 seconds lie within the tolerance of 5, and 10 don't,
  // though both give 0.
  expect(warn).not.toHaveBeenCalled();
  expect(calculateDiff(start, start - 10_000)).toBe(0);
  expect(warn).toHaveBeenCalledTimes(1);
});
