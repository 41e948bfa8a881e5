import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp, type SentRequest } from '@yav/core/testing';
import { CrmModule } from '@yav/crm';
import { InterventionModule } from '../interventionModule';
import { fetchRange } from '../survey/questionSlice';
import { InterventionDetailsScreen } from './InterventionDetailsScreen';

const [PLANNED, STARTED, SUSPENDED, FINISHED] = [20, 30, 40, 50];
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

const open = (statusSelect: number, server = {}) =>
  renderInApp(<InterventionDetailsScreen interventionId={7} />, {
    modules: [CrmModule, InterventionModule],
    // Another drawer entry shows this one.
    state: { intervention_intervention: { intervention: { id: 9, sequence: 'INT9' } } },
    server: {
      'POST Intervention/7/fetch': () =>
        found({
          id: 7,
          version: 3,
          sequence: 'INT7',
          statusSelect,
          totalDuration: 60 * 60,
          lastStartDateTime: minutesAgo(5),
        }),
      ...server,
    },
  });

/** A large time is shown once its room is known. */
async function layOutClock() {
  const sample = screen.getByText('00d 00h00');
  const layout = { nativeEvent: { layout: { width: 300 } } };
  await fireEvent(sample.parent!.parent!, 'layout', layout);
  await fireEvent(sample, 'layout', layout);
}

const enabledButtons = () =>
  ['Start', 'Pause', 'Finish', 'Survey'].filter((name) =>
    screen.queryByRole('button', { name, disabled: false }),
  );

test.each([
  [PLANNED, 'Ready', '00d 01h00', ['Start']],
  [STARTED, 'In progress', '00d 01h05', ['Pause', 'Finish', 'Survey']],
  [SUSPENDED, 'Paused', '00d 01h00', ['Start', 'Survey']],
  [FINISHED, 'Finished', '00d 01h00', ['Survey']],
])('an intervention in status %d offers what can follow', async (status, label, time, buttons) => {
  await open(status);
  expect(await screen.findAllByText(label)).toBeTruthy();
  await layOutClock();
  expect(screen.getByText(time)).toBeTruthy();
  expect(enabledButtons()).toEqual(buttons);
  expect(screen.queryByText('INT9')).toBeNull();
});

test('the survey keeps its ranges while another one is looked at in another menu', async () => {
  const { store, navigation } = await open(STARTED, {
    'POST InterventionRange/search': ({ body }: SentRequest) => {
      const id = JSON.stringify(body).includes('"value":7') ? 7 : 8;
      return found(
        ...['a', 'b'].map((part, n) => ({ id: id * 10 + n, rangeVal: { title: id + part } })),
      );
    },
    'POST InterventionQuestion/search': () => found({ id: 1, title: 'Leaks?' }),
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Survey' }));
  await userEvent.press(await screen.findByRole('button', { name: 'Next', disabled: false }));
  await screen.findByText('7b');
  await act(async () => navigation.navigate('InterventionsHistoryScreen'));
  await act(async () => store.dispatch(fetchRange({ interventionId: 8 }) as any));
  await act(async () => navigation.goBack());
  expect(await screen.findByText('7b')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Previous', disabled: false })).toBeTruthy();
});

test('the running period counts once while a pause is under way, and after a refusal', async () => {
  let refuse = () => {};
  const refusal = new Promise((resolve) => {
    refuse = () => resolve({ status: -1, data: { title: 'Error', message: 'Locked' } });
  });
  const { requests } = await open(STARTED, { 'PUT status/7': () => refusal });
  await screen.findByText('In progress');
  await layOutClock();
  await userEvent.press(screen.getByLabelText('Pause'));
  expect(screen.getByText('In progress')).toBeTruthy();
  expect(enabledButtons()).toEqual(['Survey']);
  expect(screen.getByText('00d 01h05')).toBeTruthy();

  await act(async () => refuse());
  await screen.findByRole('button', { name: 'Pause', disabled: false });
  expect(screen.getByText('00d 01h05')).toBeTruthy();
  expect(requests.find(({ method }) => method === 'PUT')?.body).toEqual({
    toStatus: SUSPENDED,
    version: 3,
    dateTime: expect.stringMatching(/^[\d-]+T[\d:.]+$/),
  });
});

test('a pause that the server has taken stays one when the network goes right after', async () => {
  let isOffline = false;
  const pause = () => {
    isOffline = true;
    return { status: 0 };
  };
  const record = { id: 7, statusSelect: STARTED, lastStartDateTime: minutesAgo(5) };
  await open(STARTED, {
    'PUT status/7': pause,
    'POST Intervention/7/fetch': () => (isOffline ? Promise.reject(new Error()) : found(record)),
  });
  await screen.findByText('In progress');
  await userEvent.press(screen.getByLabelText('Pause'));
  await screen.findByRole('button', { name: 'Start', disabled: false });
  expect(screen.getByText('Paused')).toBeTruthy();
});
