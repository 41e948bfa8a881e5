import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { type ScreenName, uncheckedScreen } from '@yav/core';
import { found, renderInApp, type ServerScript } from '@yav/core/testing';
import { Text } from '@yav/ui';
import { AppState } from 'react-native';
import { businessModules } from './businessModules';

const MONDAY_EVENING = new Date(2026, 2, 2, 17);
const TUESDAY_MORNING = new Date(2026, 2, 3, 8);
const HOUR = 3_600_000;

/** Opens a screen on Monday; gives what leaves it there, and brings its user back on Tuesday. */
async function openOnMonday(name: ScreenName, params?: object, server: ServerScript = {}) {
  jest.useFakeTimers({ now: MONDAY_EVENING, advanceTimers: true });
  const { navigation } = await renderInApp(<Text>The list</Text>, {
    modules: businessModules,
    server: { 'POST TSTimer/search': () => found(), ...server },
  });
  await act(() => navigation.navigate(uncheckedScreen(name), params));
  return async () => {
    await act(() => navigation.navigate('TestedScreen'));
    jest.setSystemTime(TUESDAY_MORNING);
    await act(() => navigation.goBack());
  };
}

const findMonday = () => screen.findByText(/^03\/02\/2026/);
const findTuesday = () => screen.findByText(/^03\/03\/2026/);
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

afterEach(() => jest.useRealTimers());

test.each<[ScreenName, object]>([
  ['TimesheetLineFormScreen', { timesheetId: 2 }],
  ['ExpenseLineFormScreen', {}],
  ['TaskFormScreen', { isCreation: true, project: { id: 1 } }],
  ['EquipmentFormView', { isCreation: true }],
  ['ActiveTimerFormScreen', {}],
])('%s, left untouched on Monday, is for Tuesday by then', async (name, params) => {
  const comeBackOnTuesday = await openOnMonday(name, params);
  await findMonday();
  await comeBackOnTuesday();
  await findTuesday();
});

test('an event that nobody has begun is proposed for the next hour', async () => {
  const comeBackOnTuesday = await openOnMonday('EventFormScreen', {});
  await screen.findByText('03/02/2026 18:00');
  await comeBackOnTuesday();
  await screen.findByText('03/03/2026 08:00');
  await screen.findByText('03/03/2026 09:00');
});

test('what was begun on Monday was spent on Monday, until it is given up', async () => {
  const comeBackOnTuesday = await openOnMonday('ExpenseLineFormScreen');
  await findMonday();
  await type('Comments', 'Lunch');
  await comeBackOnTuesday();
  await findMonday();
  await userEvent.press(screen.getByLabelText('Reset'));
  await userEvent.press(screen.getByLabelText('Ok'));
  await findTuesday();
});

test('what a save has sent keeps its time, also when it is refused after the return', async () => {
  let refuse = () => {};
  const refusal = new Promise((resolve) => {
    refuse = () => resolve({ status: -1, data: { message: 'Locked' } });
  });
  const comeBackOnTuesday = await openOnMonday(
    'EventFormScreen',
    {},
    {
      'PUT db.Event': () => refusal,
    },
  );
  await screen.findByText('03/02/2026 17:00');
  await type('Subject', 'Offer');
  await userEvent.press(screen.getByLabelText('Save'));
  await comeBackOnTuesday();
  await act(async () => refuse());
  expect(screen.getByText('03/02/2026 17:00')).toBeTruthy();
});

test('a timer starts when it is started, also one that was described on Monday', async () => {
  const comeBackOnTuesday = await openOnMonday('ActiveTimerFormScreen');
  await findMonday();
  await type('Comments', 'Wheels');
  await comeBackOnTuesday();
  await findTuesday();
  expect(screen.getByLabelText('Comments').props.value).toBe('Wheels');
});

test.each<[ScreenName, string | null, string]>([
  ['EventPlanningScreen', null, 'Tue 3 Mar 2026'],
  ['OperationOrderPlanningScreen', null, 'Tue 3 Mar 2026'],
  ['EventPlanningScreen', 'Thu 5 Mar 2026', 'Thu 5 Mar 2026'],
])('%s, left on Monday after a press on %p, opens on %s', async (name, pressed, day) => {
  const comeBackOnTuesday = await openOnMonday(name);
  await screen.findByRole('button', { selected: true, name: 'Mon 2 Mar 2026' });
  if (pressed) await userEvent.press(screen.getByLabelText(pressed));
  await comeBackOnTuesday();
  await screen.findByRole('button', { selected: true, name: day });
});

test('the list of timers tells how long they have run by now', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const timerStartDateT = new Date(2026, 2, 2, 16).toISOString();
  const comeBackOnTuesday = await openOnMonday('TimerListScreen', undefined, {
    'POST TSTimer/search': () => found({ id: 4, statusSelect: 2, timerStartDateT }),
  });
  await screen.findByText('1.00 h');
  await comeBackOnTuesday();
  await screen.findByText('16.00 h');

  jest.setSystemTime(TUESDAY_MORNING.getTime() + 2 * HOUR);
  for (const state of ['background', 'active'] as const) {
    await act(async () => {
      for (const [, change] of listen.mock.calls) change(state);
    });
  }
  await screen.findByText('18.00 h');
});
