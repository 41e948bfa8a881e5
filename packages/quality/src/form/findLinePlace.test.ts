import { findLinePlace } from './findLinePlace';

const line = (id: number, sample: number, planLine: number) => ({
  id,
  controlEntrySample: { id: sample },
  controlPlanLine: { id: planLine },
});
// The second sample lacks the line of a characteristic.
const LINES = [line(1, 11, 21), line(2, 11, 22), line(3, 12, 21), line(4, 13, 21), line(5, 13, 22)];

test.each([
  ['sample', {}, { line: 1, next: 2, place: 'first' }],
  ['sample', { sampleId: 13 }, { line: 4, previous: 3, next: 5, place: 'first' }],
  ['sample', { sampleId: 99 }, { line: 1, next: 2, place: 'first' }],
  ['sample', { lineId: 2 }, { line: 2, previous: 1, next: 3, place: 'last' }],
  // Back to the first line of the group before.
  ['sample', { lineId: 3 }, { line: 3, previous: 1, next: 4, place: 'only' }],
  ['sample', { lineId: 5 }, { line: 5, previous: 4, place: 'last' }],
  ['characteristic', { lineId: 4 }, { line: 4, previous: 3, next: 2, place: 'last' }],
  ['characteristic', { lineId: 5 }, { line: 5, previous: 2, place: 'last' }],
] as const)('by %s, from %o', (selectedMode, from, expected) => {
  const found = findLinePlace(LINES, { selectedMode, ...from })!;
  const { isFirstItem, isLastItem } = found;
  expect({
    line: found.line.id,
    previous: found.previous?.id,
    next: found.next?.id,
    place: isFirstItem ? (isLastItem ? 'only' : 'first') : isLastItem && 'last',
  }).toEqual({ previous: undefined, next: undefined, ...expected });
});
