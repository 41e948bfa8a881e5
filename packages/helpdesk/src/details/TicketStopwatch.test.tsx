/*
 * Drives the whole ticket screen against a faked server to check the stopwatch, its buttons and
 * the plain buttons that replace it. The open helper sets ticket 7 with timer 8 and two periods;
 * each test changes the status, the timer, the configuration or single answers.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HelpDeskModule } from '../helpDeskModule';
import { TicketDetailsScreen } from './TicketDetailsScreen';

/**
 * The ids are arbitrary, and WAITING is left out of the configuration on purpose of the table
 * below: it is a status that no rule recognises.
 */
const [NEW, IN_PROGRESS, RESOLVED, CLOSED, WAITING] = [1, 2, 3, 4, 5];
const [STANDS, RUNS] = [0, 1];

const helpdesk = {
  defaultTicketStatus: { id: NEW },
  inProgressTicketStatus: { id: IN_PROGRESS },
  resolvedTicketStatus: { id: RESOLVED },
  closedTicketStatus: { id: CLOSED },
  manageTimer: true,
};
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
/**
 * One period of 60 minutes and one that has run for 5 and has no end: 65 minutes in all, shown as
 * 01:05.
 */
const periods = [
  { id: 1, startDateT: minutesAgo(100), endDateT: minutesAgo(40) },
  { id: 2, startDateT: minutesAgo(5), endDateT: null },
];

/**
 * Entries in server come last, so a test can replace any of the default answers.
 */
const open = (ticketStatus: number, { timer = RUNS, config = {}, server = {} } = {}) =>
  renderInApp(<TicketDetailsScreen route={{ params: { idTicket: 7 } }} />, {
    modules: [HelpDeskModule],
    state: { appConfig: { helpdesk: { ...helpdesk, ...config } } },
    server: {
      'POST Ticket/7/fetch': () =>
        found({ id: 7, version: 3, ticketStatus: { id: ticketStatus }, timerList: [{ id: 8 }] }),
      'POST Timer/8/fetch': () => found({ id: 8, statusSelect: timer }),
      'POST TimerHistory/search': () => found(...periods),
      ...server,
    },
  });

/**
 * Keeps the order of this list, which the expected arrays below must follow.
 */
const enabledButtons = () =>
  ['Start', 'Pause', 'Finish', 'Cancel', 'Resolve', 'Close', 'Edit'].filter((name) =>
    screen.queryByRole('button', { name, disabled: false }),
  );

// Each row holds ticket status, timer status, the label shown and the buttons that can be pressed.
// The timer matters only in progress: standing, it reads as paused and cannot be finished.
test.each([
  [NEW, STANDS, 'Ready', ['Start', 'Edit']],
  [IN_PROGRESS, RUNS, 'In progress', ['Pause', 'Finish', 'Cancel', 'Close', 'Edit']],
  [IN_PROGRESS, STANDS, 'Paused', ['Start', 'Cancel', 'Close', 'Edit']],
  [RESOLVED, STANDS, 'Finished', ['Close', 'Edit']],
  [CLOSED, STANDS, 'Finished', []],
  [WAITING, STANDS, 'Ready', ['Start', 'Close', 'Edit']],
])(
  'a ticket in status %d with timer %d offers what can follow',
  async (status, timer, label, buttons) => {
    await open(status, { timer });
    await screen.findByText(label);
    expect(enabledButtons()).toEqual(buttons);
    // The seconds are left open, since the second period goes on while the test runs.
    expect(screen.getByText(/^01:05:/)).toBeTruthy();
  },
);

test('without timers a ticket is started and resolved by plain buttons', async () => {
  const { requests } = await open(IN_PROGRESS, { config: { manageTimer: false } });
  await userEvent.press(await screen.findByText('Resolve'));
  // The version comes from the fetched ticket; the time is that of the press, so only its type is
  // checked.
  const change = requests.find(({ method }) => method === 'PUT');
  expect(change).toMatchObject({
    url: expect.stringContaining('ws/yav/ticket/7'),
    body: { targetStatus: 'stop', version: 3, dateTime: expect.any(String) },
  });
});

test('no press counts before the last one is answered and read, and a refusal undoes it', async () => {
  // The answer is held back until refuse is called, which leaves time to look at the screen while
  // the write is under way.
  let refuse = () => {};
  const refusal = new Promise((resolve) => {
    refuse = () => resolve({ status: -1, data: { title: 'Error', message: 'Locked' } });
  });
  const { requests } = await open(IN_PROGRESS, { server: { 'PUT ticket/7': () => refusal } });
  await screen.findByText('In progress');
  await userEvent.press(screen.getByLabelText('Cancel'));
  // The stopwatch shows the wanted state at once, and everything but Edit is locked until the
  // answer.
  expect(screen.getByText('Canceled')).toBeTruthy();
  expect(enabledButtons()).toEqual(['Edit']);

  await act(async () => refuse());
  await screen.findByText('In progress');
  expect(screen.getByText(/^01:05:/)).toBeTruthy();
  // Only the write has a url that ends this way; the read ends in fetch.
  expect(requests.filter(({ url }) => url.endsWith('ticket/7'))).toHaveLength(1);
});

const lost = () => ({ status: -1, data: { title: 'Error', message: 'Oops' } });

test('a clock that could not be read shows no state, and is read at the next try', async () => {
  // The wide return type lets a later answer differ in shape from the first.
  const timer = jest.fn((): object => lost());
  await open(IN_PROGRESS, { server: { 'POST Timer/8/fetch': timer } });
  const retry = await screen.findByText('Try again');
  // An unread clock must not pass for one that is ready to start.
  expect(screen.queryByText('Ready')).toBeNull();
  timer.mockReturnValue(found({ id: 8, statusSelect: RUNS }));
  await userEvent.press(retry);
  await screen.findByText('In progress');
});

test('a clock that is stopped stays so when only its history can be read again', async () => {
  const timer = jest.fn((): object => found({ id: 8, statusSelect: RUNS }));
  await open(IN_PROGRESS, {
    server: { 'POST Timer/8/fetch': timer, 'PUT ticket/7': () => found() },
  });
  await screen.findByText('In progress');
  // From here on the timer fails while its history still answers, so the clock as a whole cannot
  // be read again.
  timer.mockImplementation(lost);
  await userEvent.press(screen.getByLabelText('Pause'));
  // Once on opening and once after the write, which proves that the failing read did take place.
  expect(timer).toHaveBeenCalledTimes(2);
  expect(await screen.findByText('Paused')).toBeTruthy();
});
