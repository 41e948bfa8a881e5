import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createServerAction } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import { FormScreen } from './FormScreen';
import { formConfigsProvider } from './formConfigsProvider';
import { formReducer } from './formSlice';
import type { FormScreenAction } from './useScreenActions';

let mockIsFocused = true;
const mockFocusListeners = new Set<() => void>();
const mockNavigation = {
  isFocused: () => mockIsFocused,
  pop: jest.fn(),
  navigate: jest.fn(),
  addListener: (_event: 'focus', listener: () => void) => {
    mockFocusListeners.add(listener);
    return () => mockFocusListeners.delete(listener);
  },
};
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('../screens/useNavigation', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../device/showToastMessage');
jest.mock('../server/traceError', () => ({ traceError: async () => {} }));
jest.mock('../permissions/usePermitted', () => ({
  usePermitted: () => ({ hidden: false, readonly: false, canCreate: true, canDelete: true }),
  useFieldPermitted: () => ({ hidden: false, readonly: false }),
}));

const TICKETS: Record<number, object> = {
  1: { id: 1, version: 1, subject: 'Brake' },
  2: { id: 2, version: 1, subject: 'Wheel' },
};
const reply = (...data: object[]) => ({ status: 200, data: { status: 0, data } });
const answerWrite = jest.fn();

type Ticket = { id?: number; subject?: string };
const fetchTicket = createServerAction<{ idTicket: number }, Ticket>('ticket/fetch', {
  fetchFunction: async ({ idTicket }) => reply(TICKETS[idTicket]),
  action: 'Base_SliceAction_RefreshRecord',
  responseOptions: { isArrayResponse: false },
});
const saveTicket = createServerAction<{ ticket: Ticket }>('ticket/save', {
  fetchFunction: async ({ ticket }) => answerWrite(ticket),
  action: 'Base_SliceAction_UpdateRecord',
  isWrite: true,
});

const place = {
  storeKey: 'ticket',
  record: 'ticket',
  loading: 'loadingTicket',
  fetchRecord: fetchTicket,
  idName: 'idTicket',
};

type TicketFormProps = { idTicket?: number; afterCreation?: FormScreenAction['after'] };

function TicketForm({ idTicket, afterCreation = 'reset' }: TicketFormProps) {
  return (
    <FormScreen<Ticket>
      formKey="ticket"
      place={place}
      id={idTicket}
      getCreationValue={({ team }: any) => ({ team })}
      actions={[
        {
          key: 'create-ticket',
          type: 'create',
          write: (ticket) => saveTicket({ ticket }),
          after: afterCreation,
        },
        {
          key: 'update-ticket',
          type: 'update',
          write: (ticket) => saveTicket({ ticket }),
          after: ({ navigate }, { id }) => navigate('TicketDetailsScreen' as any, { idTicket: id }),
        },
        {
          key: 'close',
          type: 'custom',
          titleKey: 'Base_Close',
          write: (ticket) => saveTicket({ ticket }),
        },
      ]}
    />
  );
}

async function open(idTicket?: number, afterCreation?: FormScreenAction['after']) {
  const store = configureStore({
    reducer: combineReducers({
      form: formReducer,
      team: (team = 'A', { type }: { type: string }) => (type === 'team B' ? 'B' : team),
      ticket: createServerSlice('ticket', {
        records: { ticket: { action: fetchTicket, loading: 'loadingTicket' } },
      }),
    }),
  });
  const view = () => (
    <Provider store={store}>
      <TicketForm idTicket={idTicket} afterCreation={afterCreation} />
    </Provider>
  );
  const { rerender } = await render(view());
  const redraw = () => rerender(view());
  const comeBack = async () => {
    mockIsFocused = true;
    await act(async () => {
      for (const listener of [...mockFocusListeners]) listener();
    });
    await redraw();
  };
  return { store, redraw, comeBack };
}

const subject = () => screen.getByLabelText('Subject').props.value;
const typeSubject = (text: string) => fireEvent.changeText(screen.getByLabelText('Subject'), text);
async function save() {
  await fireEvent.press(screen.getByLabelText('Base_FormAction_Save'));
  // The first check of a form reads the validation library.
  await act(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
}

beforeEach(() => {
  mockIsFocused = true;
  jest.clearAllMocks();
  answerWrite.mockReset().mockResolvedValue(reply());
  formConfigsProvider.init({
    ticket: { fields: { subject: { titleKey: 'Subject' as any, type: 'string', required: true } } },
  });
});

test('a new record is written once it is complete; the form is emptied when the server has it', async () => {
  const { store } = await open();
  await save();
  expect(answerWrite).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('Base_OK'));

  await typeSubject('Chain');
  await act(async () => {
    store.dispatch({ type: 'team B' });
  });
  answerWrite.mockRejectedValueOnce({ response: { status: 500, data: {} } });
  await save();
  expect(subject()).toBe('Chain');
  await save();
  expect(answerWrite.mock.calls).toEqual(Array(2).fill([{ subject: 'Chain', team: 'B' }]));
  expect(subject() ?? '').toBe('');
});

test('a stored record is edited as its own, whatever the store holds meanwhile', async () => {
  const { store } = await open(1);
  expect(subject()).toBe('Brake');
  await typeSubject('Brakes');
  mockIsFocused = false;
  await act(() => store.dispatch(fetchTicket({ idTicket: 2 })));
  expect(subject()).toBe('Brakes');
  mockIsFocused = true;
  await save();
  expect(answerWrite).toHaveBeenCalledWith({ ...TICKETS[1], subject: 'Brakes' });
  expect(mockNavigation.navigate).toHaveBeenCalledWith('TicketDetailsScreen', { idTicket: 1 });
});

test('while a record is read again, its save waits for the version that comes', async () => {
  const { store } = await open(1);
  await typeSubject('Chain');
  const read = { arg: { idTicket: 1 }, requestId: 'after a write' };
  await act(async () => {
    store.dispatch(fetchTicket.pending(read.requestId, read.arg));
  });
  await save();
  expect(answerWrite).not.toHaveBeenCalled();

  await act(async () => {
    const ticket = { id: 1, version: 2, subject: 'Brake' };
    store.dispatch(fetchTicket.fulfilled(ticket, read.requestId, read.arg, { outcome: 'done' }));
  });
  await save();
  expect(answerWrite).toHaveBeenCalledWith({ id: 1, version: 2, subject: 'Chain' });
});

test('a user who has gone elsewhere stays there, and finds the form closed later', async () => {
  const { redraw, comeBack } = await open(1);
  answerWrite.mockImplementation(async () => {
    mockIsFocused = false;
    return reply();
  });
  await fireEvent.press(screen.getByText('Base_Close'));
  await redraw();
  expect(mockNavigation.pop).not.toHaveBeenCalled();
  await comeBack();
  expect(mockNavigation.pop).toHaveBeenCalledTimes(1);
});

test('a form that stays below the screen that follows it does not create its record again', async () => {
  const { redraw, comeBack } = await open(undefined, ({ navigate }) =>
    navigate('TicketListScreen' as any),
  );
  await typeSubject('Chain');
  await save();
  expect(mockNavigation.navigate).toHaveBeenCalledWith('TicketListScreen');
  mockIsFocused = false;
  await redraw();
  await comeBack();
  expect(subject() ?? '').toBe('');
});
