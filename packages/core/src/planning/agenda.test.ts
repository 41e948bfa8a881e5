import {
  createAgendaItems,
  createAgendaSchedule,
  filterMarkedDates,
  shouldRenderDetailsCard,
} from './agendaItems';
import { updateAgendaItems } from './updateAgendaItems';

const translator = { t: () => 'HH:mm' };
const record = (startDate: string, endDate: string) => [{ id: 7, startDate, endDate }];
const SHOWN = { from: new Date(2026, 1, 15), to: new Date(2026, 3, 15) };
const split = (startDate: string, endDate: string) =>
  createAgendaItems(record(startDate, endDate), translator, SHOWN);

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) }));
afterEach(() => jest.useRealTimers());

test('a record stands on each day that it covers', () => {
  expect(split('2026-03-02T09:00', '2026-03-02T11:30')).toEqual([
    { id: '7', date: '2026-03-02T11:30', startHour: '09:00', endHour: '11:30', data: undefined },
  ]);
  expect(
    split('2026-03-02T17:00', '2026-03-04T09:00').map(
      ({ id, startHour, endHour, isFullDayEvent }) =>
        [id, startHour, endHour, isFullDayEvent].join(' '),
    ),
  ).toEqual(['7_1 17:00 - ', '7_2   true', '7_3 - 09:00 ']);
});

test('a record with one date stands there, and one without any nowhere', () => {
  const [id, date] = [7, '2026-03-02T09:00'];
  const items = [
    { id, startDate: date },
    { id, startDate: null, endDate: date },
    { id, startDate: 'soon', endDate: date },
    { id },
  ];
  expect(createAgendaItems(items, translator, SHOWN).map((item) => item.date)).toEqual([
    date,
    date,
    date,
  ]);
});

test('a record without a near end fills the shown days alone', () => {
  const days = split('2020-02-28T17:00', '9999-12-31T09:00');
  expect(days).toHaveLength(62);
  expect([days[1].id, days[60].id]).toEqual(['7_2180', '7_2239']);
  expect([days[1].date, days[60].date].map((day) => new Date(day))).toEqual([SHOWN.from, SHOWN.to]);
});

test.each([
  ['that has ended', '2026-03-02T09:00', '2026-03-04T09:00', [false, false, true]],
  ['that runs', '2026-03-09T09:00', '2026-03-11T09:00', [false, true, false]],
  ['to come', '2026-03-12T09:00', '2026-03-14T09:00', [true, false, false]],
])('a record %s shows its details once', (_, start, end, expected) => {
  expect(split(start, end).map(shouldRenderDetailsCard)).toEqual(expected);
});

test('the schedule titles its months and drops what lies outside it', () => {
  const items = [
    ...split('2026-03-02T09:00', '2026-03-02T11:30'),
    ...split('2020-01-01T09:00', '2020-01-01T10:00'),
  ];
  const schedule = createAgendaSchedule(items, 1);
  expect(schedule['2026-02-28'][0].name).toBe('2026-2-startOfMonth');
  expect(schedule['2020-01-01']).toBeUndefined();
  const marks = filterMarkedDates(schedule);
  expect([marks['2026-02-28'].marked, marks['2026-03-02'].marked]).toEqual([false, true]);
});

test.each([
  ['a fresh record takes the head', [{ id: 2, name: 'new' }], undefined, ['new', 'one']],
  ['a failed fetch changes nothing', [null], undefined, ['one', 'two']],
  [
    'fresh records answer for their time',
    [],
    { fromDate: '2026-01-01', toDate: '2026-02-01', fieldName: 'date' },
    ['two'],
  ],
])('%s', (_, fresh, searchDates, expected) => {
  const list = [
    { id: 1, name: 'one', date: '2026-01-10' },
    { id: 2, name: 'two', date: '2026-02-10' },
  ];
  expect(updateAgendaItems(list, fresh as any, { searchDates }).map(({ name }) => name)).toEqual(
    expected,
  );
});
