/*
 * Tests the clock that an operation shows to one user, and how the planning merges a new answer
 * into what it holds. The module's models are merged first because the clock looks its statuses up
 * by name, and the time is frozen so that a work period without an end has an exact length.
 */
import { mergeModuleModels, StopwatchType } from '@yav/core';
import { ManufacturingModule } from '../manufacturingModule';
import { OperationOrder } from './OperationOrder';
import type { WorkPeriod } from './OperationOrderRecord';
import { gatherPlannedOperations } from './operationOrderSlice';

const { Ready, InProgress, Paused, Finished } = StopwatchType.status;
const [PLANNED, RUNS, STAND_BY, FINISHED, MERGED] = [3, 4, 5, 6, 7];
const [ANNA, BEN] = [1, 2];
const MINUTE = 60_000;

beforeAll(() => {
  mergeModuleModels([ManufacturingModule]);
  jest.useFakeTimers({ now: new Date('2024-03-15T10:00:00Z') });
});

/**
 * Counts in minutes before now: from 40 to 20 is a period of 20 minutes, and without `to` it still
 * runs.
 */
const worked = (user: number, from: number, to?: number): WorkPeriod => ({
  startedBy: { id: user },
  startingDateTime: new Date(Date.now() - from * MINUTE).toISOString(),
  stoppingDateTime: to === undefined ? null : new Date(Date.now() - to * MINUTE).toISOString(),
});

// The periods are given as user, start and end, and the last column is in minutes. The running
// clock adds 10, 20 and 5 to 35; the finished one passes over its periods and turns 90 seconds
// into 1.5 minutes.
test.each([
  ['not begun, whatever is left of before', PLANNED, [[ANNA, 9, 5]], Ready, 0],
  [
    'running',
    RUNS,
    [
      [ANNA, 60, 50],
      [ANNA, 40, 20],
      [ANNA, 5],
    ],
    InProgress,
    35,
  ],
  [
    'paused by the user',
    RUNS,
    [
      [ANNA, 60, 50],
      [ANNA, 40, 20],
    ],
    Paused,
    30,
  ],
  ['run by another one only', RUNS, [[BEN, 60]], Ready, 0],
  [
    'paused',
    STAND_BY,
    [
      [ANNA, 60, 50],
      [BEN, 60, 50],
    ],
    Paused,
    10,
  ],
  ['finished', FINISHED, [[ANNA, 60, 50]], Finished, 1.5],
])('the clock of an operation that is %s', (_, statusSelect, periods, status, minutes) => {
  const operationOrderDurationList = periods.map(([user, from, to]) => worked(user, from, to));
  const operation = { statusSelect, operationOrderDurationList, realDuration: '90' };
  expect(OperationOrder.getTimerState(operation, ANNA)).toEqual({
    status,
    time: minutes * MINUTE,
  });
});

test('an operation that nobody works on has no clock', () => {
  // A merged operation ends in the branch that warns, which would clutter the test's output.
  jest.spyOn(console, 'warn').mockImplementation();
  expect(OperationOrder.getTimerState({ statusSelect: MERGED }, ANNA)).toEqual({});
});

test('the planning forgets what was moved or removed, but only where it has looked', () => {
  // Around 15 March only the first two start within a month. The answer lacks the first, so it
  // goes; the third starts in July and the fourth has no start, so both stay.
  const held = [
    { id: 1, plannedStartDateT: '2024-03-01T08:00:00+01:00' },
    { id: 2, plannedStartDateT: '2024-03-02T08:00:00Z' },
    { id: 3, plannedStartDateT: '2024-07-01T08:00:00Z' },
    { id: 4, plannedEndDateT: '2024-07-01T08:00:00Z' },
  ];
  const moved = { id: 2, plannedStartDateT: '2024-03-20T08:00:00Z' };
  const ids = gatherPlannedOperations([moved], held, new Date(2024, 2, 15));
  expect(ids).toEqual([moved, held[2], held[3]]);
});
