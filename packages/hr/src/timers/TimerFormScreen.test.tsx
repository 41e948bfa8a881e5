import { screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HrModule } from '../hrModule';
import { TimerFormScreen } from './TimerFormScreen';

const RUNNING = 2;
const STOPPED = 4;
const timer = {
  id: 4,
  version: 1,
  statusSelect: RUNNING,
  startDateTime: '2026-03-02T08:00:00Z',
  duration: 60,
  updatedDuration: 60,
  product: { id: 8, fullName: 'Design' },
  comments: 'Mine',
};

type Options = { params?: object; isMultipleTimerEnabled?: boolean; server?: object };

const open = ({ params, isMultipleTimerEnabled = false, server }: Options = {}) =>
  renderInApp(<TimerFormScreen route={{ params }} />, {
    modules: [HrModule],
    state: {
      appConfig: { timesheet: { isMultipleTimerEnabled } },
      // Opened before, in another drawer entry.
      hr_timer: { timer: { ...timer, id: 9, comments: 'Another' } },
    },
    server: {
      'POST TSTimer/search': () => found(timer),
      'POST TSTimer/4/fetch': () => found(timer),
      ...server,
    },
  });

const isStartOffered = () => screen.queryByLabelText('Start') !== null;

test('nothing can be done until the timer that was asked for is there', async () => {
  let answer = (_: unknown) => {};
  await open({
    params: { idTimerToUpdate: 4 },
    isMultipleTimerEnabled: true,
    server: {
      'POST TSTimer/4/fetch': () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    },
  });
  expect(screen.queryByDisplayValue('Another')).toBeNull();
  expect(screen.queryByLabelText('Pause')).toBeNull();
  expect(isStartOffered()).toBe(false);
  answer(found(timer));
  expect(await screen.findByDisplayValue('Mine')).toBeTruthy();
});

test('a second timer is offered only when surely none runs', async () => {
  let answer = (): unknown => Promise.reject(new Error());
  await open({ server: { 'POST TSTimer/search': () => answer() } });
  await screen.findByLabelText('Try again');
  expect(isStartOffered()).toBe(false);

  answer = () => found();
  await userEvent.press(screen.getByLabelText('Try again'));
  expect(await screen.findByLabelText('Start')).toBeTruthy();
});

test.each([
  ['the stop succeeds', () => ({ object: {} }), true],
  ['the stop is refused', () => Promise.reject({ status: 500 }), false],
])('a timer is declared once %s', async (_, stop, isDeclared) => {
  let isStopped = false;
  await open({
    server: {
      'PUT timesheet/timer/status/4': () => {
        isStopped = isDeclared;
        return stop();
      },
      'POST TSTimer/4/fetch': () =>
        found({ ...timer, statusSelect: isStopped ? STOPPED : RUNNING }),
    },
  });
  await userEvent.press(await screen.findByLabelText('Finish'));
  await screen.findByText(isDeclared ? 'Finished' : 'In progress');
  expect(screen.queryByText('Select timers') !== null).toBe(isDeclared);
});

test('a stop keeps what was typed, and the time that the server has counted', async () => {
  let stored = timer;
  const { requests } = await open({
    server: {
      'POST TSTimer/4/fetch': () => found(stored),
      'PUT timesheet/timer/status/4': () => {
        stored = { ...timer, version: 2, statusSelect: STOPPED, updatedDuration: 90 };
        return { object: {} };
      },
    },
  });
  await userEvent.type(await screen.findByLabelText('Comments'), ' now');
  await userEvent.press(screen.getByLabelText('Finish'));
  await screen.findByText('Select timers');
  const update = requests.find(({ url }) => url.includes('timer/update/4'));
  expect(update?.body).toMatchObject({ version: 2, comments: 'Mine now', duration: 90 });
  // It is written without a zone: a server in another one would move it.
  expect(update?.body).not.toHaveProperty('startDateTime');
});
