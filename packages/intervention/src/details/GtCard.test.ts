import { getGtColor } from './GtCard';

const [PLANNED, STARTED] = [20, 30];
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

test.each([
  ['secondaryColor', { interventionStatus: PLANNED }],
  ['errorColor', { interventionStatus: PLANNED, maxDate: inDays(-0.1) }],
  ['cautionColor', { interventionStatus: PLANNED, maxDate: inDays(3) }],
  ['progressColor', { interventionStatus: PLANNED, maxDate: inDays(10) }],
  ['successColor', { interventionStatus: STARTED, maxDate: inDays(-1), realGt: 4, plannedGt: 4 }],
  ['errorColor', { interventionStatus: STARTED, maxDate: inDays(1), realGt: 5, plannedGt: 4 }],
  ['successColor', { interventionStatus: STARTED, maxDate: inDays(1), realGt: 5 }],
])('%s for %j', (color, time) => {
  expect(getGtColor({ ...time, gtStatus: STARTED })).toBe(color);
});
