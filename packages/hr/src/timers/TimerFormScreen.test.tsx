import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Toast } from '@yav/core';
import { found, renderInApp, type SentRequest } from '@yav/core/testing';
import { HrModule } from '../hrModule';
import { TimerFormScreen } from './TimerFormScreen';
import { fetchTimerById } from './timerActions';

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
const another = { ...timer, id: 9, updatedDuration: 12_900, comments: 'Another' };

type Options = { params?: object; isMultipleTimerEnabled?: boolean; server?: object };

const open = ({ params, isMultipleTimerEnabled = false, server }: Options = {}) =>
  renderInApp(
    <>
      <TimerFormScreen route={{ params }} />
      <Toast />
    </>,
    {
      modules: [HrModule],
      state: {
        appConfig: {
          timesheet: { isMultipleTimerEnabled },
          mobileSettings: { fieldsToShowOnTimesheet: ['product'] },
        },
        // Opened before, in another drawer entry.
        hr_timer: { timer: another },
      },
      server: {
        'POST TSTimer/9/fetch': () => found(another),
        'POST TSTimer/search': () => found(timer),
        'POST TSTimer/4/fetch': () => found(timer),
        ...server,
      },
    },
  );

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

/** Clocks and stores as the server does; while it can't be reached, the form is the only one to know its timer. */
function serveTimer() {
  const server = { isReachable: true, stored: timer };
  const change = (changes: object) => {
    server.stored = { ...server.stored, ...changes, version: server.stored.version + 1 };
    return { object: {} };
  };
  const script = {
    'POST TSTimer/4/fetch': () =>
      server.isReachable ? found(server.stored) : Promise.reject(new Error()),
    'POST Product/search': () => found({ id: 11, fullName: 'Workshop', code: 'WORK' }),
    'PUT timesheet/timer/status/4': () => change({ statusSelect: STOPPED, updatedDuration: 90 }),
    'PUT timesheet/timer/update/4': ({ body }: SentRequest) =>
      change({ comments: body.comments, product: { id: body.productId, fullName: 'Workshop' } }),
  };
  return Object.assign(server, { script });
}

const getUpdates = (requests: SentRequest[]) =>
  requests.filter(({ url }) => url.includes('timer/update'));

test.each([
  ['its timer is held', false],
  ['another menu has put its timer there', true],
])(
  'a stop keeps what was typed, and the time that the server has counted, where %s',
  async (_, isLost) => {
    const server = serveTimer();
    const { requests, store } = await open({ server: server.script });
    await userEvent.type(await screen.findByLabelText('Comments'), ' now');
    if (isLost) {
      server.isReachable = false;
      await act(() => store.dispatch(fetchTimerById({ timerId: another.id })));
      server.isReachable = true;
    }
    await userEvent.press(screen.getByLabelText('Finish'));
    await screen.findByText('Select timers');
    const [update] = getUpdates(requests);
    expect(update.body).toMatchObject({ id: 4, version: 2, comments: 'Mine now', duration: 90 });
    // It is written without a zone: a server in another one would move it.
    expect(update.body).not.toHaveProperty('startDateTime');
  },
);

test('what was typed goes out as the stop has left the timer, though its reading gets lost', async () => {
  const server = serveTimer();
  let isLost = false;
  const { requests } = await open({
    server: {
      ...server.script,
      'PUT timesheet/timer/status/4': () => {
        isLost = true;
        return server.script['PUT timesheet/timer/status/4']();
      },
      'POST TSTimer/4/fetch': () => {
        if (!isLost) return found(server.stored);
        isLost = false;
        return new Promise(() => {});
      },
    },
  });
  await userEvent.type(await screen.findByLabelText('Comments'), ' now');
  jest.useFakeTimers();
  await fireEvent.press(screen.getByLabelText('Finish'));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  expect(getUpdates(requests)[0].body).toMatchObject({ version: 2, duration: 90 });
});

test('a timer whose last changes were refused is not declared without them', async () => {
  const refuse = () => Promise.reject({ status: 500 });
  await open({ server: { ...serveTimer().script, 'PUT timesheet/timer/update/4': refuse } });
  await userEvent.type(await screen.findByLabelText('Comments'), ' now');
  await userEvent.press(screen.getByLabelText('Finish'));
  await screen.findByText('Finished');
  expect(screen.queryByText('Select timers')).toBeNull();
  expect(screen.getByDisplayValue('Mine now')).toBeTruthy();
});

test('a save changes the timer of its form, or nothing while that cannot be read', async () => {
  const server = serveTimer();
  const { requests, store } = await open({ server: server.script });
  await userEvent.type(await screen.findByLabelText('Comments'), ' now');
  server.isReachable = false;
  await act(() => store.dispatch(fetchTimerById({ timerId: another.id })));
  await userEvent.press(screen.getByLabelText('Save'));
  await screen.findByText('Your last entry was not saved.');
  expect(getUpdates(requests)).toEqual([]);

  server.isReachable = true;
  await userEvent.press(screen.getByLabelText('Save'));
  expect(getUpdates(requests).map(({ body }) => body)).toMatchObject([
    { id: 4, version: 1, comments: 'Mine now', duration: 60 },
  ]);
});

test('what a stop has saved is nothing to lose', async () => {
  await open({
    params: { idTimerToUpdate: 4 },
    isMultipleTimerEnabled: true,
    server: serveTimer().script,
  });
  await userEvent.press((await screen.findAllByLabelText('Clear'))[0]);
  await userEvent.type(screen.getByLabelText('Activity'), 'Work');
  await screen.findByDisplayValue('Workshop');
  await userEvent.press(screen.getByLabelText('Finish'));
  await screen.findByText('Finished');
  await userEvent.press(screen.getByLabelText('Reset'));
  expect(screen.queryByText(/^Current changes will be lost/)).toBeNull();
});
