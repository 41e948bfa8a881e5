import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { type ScreenName, uncheckedScreen } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from '@yav/ui';
import { AppState, type AppStateStatus } from 'react-native';
import { businessModules } from './businessModules';

const running = { id: 4, statusSelect: 2, timerStartDateT: new Date(2026, 2, 2, 16).toISOString() };

/** Opens a screen in the evening of a Monday; its user comes back to it the next morning. */
async function leaveOvernight(
  name: ScreenName,
  params?: object,
  spendEvening = async () => {},
  timers: object[] = [],
) {
  jest.useFakeTimers({ now: new Date(2026, 2, 2, 17), advanceTimers: true });
  const { navigation } = await renderInApp(<Text>The list</Text>, {
    modules: businessModules,
    server: { 'POST TSTimer/search': () => found(...timers) },
  });
  await act(() => navigation.navigate(uncheckedScreen(name), params));
  await screen.findAllByText(/^(2|03.02.2026.*|1.00 h)$/);
  await spendEvening();
  await act(() => navigation.navigate('TestedScreen'));
  jest.setSystemTime(new Date(2026, 2, 3, 8));
  await act(() => navigation.goBack());
}

const isShown = (text: RegExp) => screen.queryAllByText(text).length > 0;

afterEach(() => jest.useRealTimers());

test.each<[ScreenName, object | undefined, string | null, 'Monday' | 'Tuesday']>([
  ['EventFormScreen', {}, null, 'Tuesday'],
  ['TimesheetLineFormScreen', { timesheetId: 2 }, null, 'Tuesday'],
  ['ExpenseLineFormScreen', {}, null, 'Tuesday'],
  ['TaskFormScreen', { isCreation: true, project: { id: 1 } }, null, 'Tuesday'],
  ['EquipmentFormView', { isCreation: true }, null, 'Tuesday'],
  ['ActiveTimerFormScreen', undefined, null, 'Tuesday'],
  // What was spent on Monday stays there, but a timer starts when it is started.
  ['ExpenseLineFormScreen', {}, 'Comments', 'Monday'],
  ['ActiveTimerFormScreen', undefined, 'Comments', 'Tuesday'],
])('%s, opened on Monday with %p, typed in: %p, is for %s', async (name, params, field, day) => {
  await leaveOvernight(name, params, async () => {
    if (field) await fireEvent.changeText(screen.getByLabelText(field), 'Lunch');
  });
  expect([isShown(/03.02.2026/), isShown(/03.03.2026/)]).toEqual([
    day === 'Monday',
    day === 'Tuesday',
  ]);
});

test.each<[ScreenName, string | null, string]>([
  ['EventPlanningScreen', null, 'Tue 3 Mar 2026'],
  ['OperationOrderPlanningScreen', null, 'Tue 3 Mar 2026'],
  ['EventPlanningScreen', 'Thu 5 Mar 2026', 'Thu 5 Mar 2026'],
])('%s, left on Monday after a press on %p, opens on %s', async (name, pressed, day) => {
  await leaveOvernight(name, undefined, async () => {
    if (pressed) await userEvent.press(screen.getByLabelText(pressed));
  });
  expect(screen.getByRole('button', { selected: true, name: day })).toBeTruthy();
});

test('the list of timers tells how long they have run by now', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await leaveOvernight('TimerListScreen', undefined, undefined, [running]);
  expect(screen.getByText('16.00 h')).toBeTruthy();

  jest.setSystemTime(new Date(2026, 2, 3, 10));
  const changePhone = (state: AppStateStatus) =>
    act(async () => {
      for (const [, change] of listen.mock.calls) change(state);
    });
  await changePhone('background');
  await changePhone('active');
  expect(screen.getByText('18.00 h')).toBeTruthy();
});
