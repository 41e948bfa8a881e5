import { screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HrModule } from '../hrModule';
import { TimesheetDetailsScreen } from './TimesheetDetailsScreen';

const draft = { id: 3, version: 1, statusSelect: 1, fromDate: '2026-03-02', toDate: '2026-03-08' };

const open = (lines: () => unknown, sheet: object = draft) =>
  renderInApp(<TimesheetDetailsScreen route={{ params: { timesheetId: 3 } }} />, {
    modules: [HrModule],
    state: { appConfig: { timesheet: { needValidation: true } } },
    server: {
      'POST Timesheet/3/fetch': () => found(sheet),
      'POST TimesheetLine/search': lines,
      'PUT timesheet/status': () => Promise.reject({ status: 500 }),
    },
  });

test.each([
  ['has said so', () => found(), 'Delete'],
  ['has sent lines', () => found({ id: 9, comments: 'Weld' }), 'Cancel'],
])('a draft is deleted only when it is empty: the server %s', async (_, lines, button) => {
  await open(lines);
  expect(await screen.findByLabelText('Send')).toBeTruthy();
  const offered = ['Delete', 'Cancel'].filter((name) => screen.queryByText(name));
  expect(offered).toEqual([button]);
});

test.each([
  ['have not come', () => new Promise(() => {})],
  ['could not be read', () => Promise.reject(new Error())],
])('nothing is offered for a draft whose lines %s', async (_, lines) => {
  await open(lines);
  await screen.findByText('Draft');
  expect(screen.queryByLabelText('Send')).toBeNull();
  expect(screen.queryByText('Delete')).toBeNull();
});

test('a refusal that fails keeps its reason', async () => {
  await open(() => found(), { ...draft, statusSelect: 2, employee: { managerUser: { id: 1 } } });
  await userEvent.press(await screen.findByLabelText('Refuse'));
  await userEvent.type(screen.getByLabelText('Reason for refusal'), 'Friday is missing');
  await userEvent.press(screen.getByLabelText('Ok'));
  expect(screen.getByLabelText('Reason for refusal').props.value).toBe('Friday is missing');
});
