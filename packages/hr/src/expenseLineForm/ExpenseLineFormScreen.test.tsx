import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp, type ServerScript } from '@yav/core/testing';
import { View } from 'react-native';
import type { ExpenseLineRecord } from '../expenseLines/ExpenseLineRecord';
import { HrModule } from '../hrModule';

const car = { id: 1, name: 'Car' };
const van = { id: 2, name: 'Van' };
const trip: ExpenseLineRecord = {
  id: 7,
  version: 3,
  expenseDate: '2026-03-02',
  fromCity: 'Nantes',
  toCity: 'Rennes',
  distance: 120,
  kilometricTypeSelect: 1,
  kilometricAllowParam: van,
};
const meal: ExpenseLineRecord = {
  id: 8,
  version: 1,
  expenseDate: '2026-03-02',
  expenseProduct: { id: 5, name: 'Meal' },
  totalAmount: '14.90',
  justificationMetaFile: { id: 40, fileName: 'meal.pdf' },
};

type Params = { expenseLine?: ExpenseLineRecord; idExpense?: number; modeExpense?: 'kilometric' };

async function open(
  params: Params = {},
  server: ServerScript = {},
  employeeVehicleList: object[] = [{ kilometricAllowParam: car }],
) {
  const app = await renderInApp(<View />, {
    modules: [HrModule],
    state: {
      user: {
        user: {
          id: 1,
          code: 'admin',
          employee: { id: 9, employeeVehicleList },
        },
      },
      appConfig: {
        expense: { computeDistanceWithWebService: true },
        mobileSettings: { isKilometricExpenseLineAllowed: true },
      },
      // What an earlier form has left.
      distance: { distance: 999, needUpdateDistance: true, fromCity: 'Paris' },
      kilometricAllowParam: { kilometricAllowParamList: [car] },
    },
    server: {
      'POST kilometric/distance': () => ({ codeStatus: 200, object: { distance: 113 } }),
      'POST KilometricAllowParam/search': async ({ body }) => {
        await new Promise((resolve) => setTimeout(resolve, 300));
        return found(...[car, van].filter(({ id }) => JSON.stringify(body).includes(`[${id}]`)));
      },
      ...server,
    },
  });
  await act(() => app.navigation.navigate('ExpenseLineFormScreen', params));
  await screen.findByLabelText('Comments');
  const written = () =>
    app.requests.filter(({ url, method }) => /expense-line/.test(url) && method !== 'GET');
  const distances = () => app.requests.filter(({ url }) => url.includes('kilometric/distance'));
  return { ...app, written, distances };
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
const save = () => userEvent.press(screen.getByLabelText('Save'));
const shownDistance = () => screen.getByLabelText('Distance').props.value;

test('a stored way keeps its distance and its allowance until the user changes a city', async () => {
  const { distances, written } = await open({ expenseLine: trip });
  await pause();
  expect(distances()).toEqual([]);
  expect(shownDistance()).toMatch(/^120/);

  await type('Arriving city', 'Vannes');
  await pause();
  expect(distances().map(({ body }) => body)).toEqual([{ fromCity: 'Nantes', toCity: 'Vannes' }]);
  expect(shownDistance()).toMatch(/^113/);

  await type('Distance', '118');
  await fireEvent(screen.getByLabelText('Distance'), 'blur');
  await pause();
  await save();
  expect(distances()).toHaveLength(1);
  expect(written()[0].body).toMatchObject({
    id: 7,
    version: 3,
    expenseId: null,
    distance: 118,
    kilometricAllowParamId: 2,
    expenseLineType: 'kilometric',
    justificationMetaFileId: null,
  });
});

test('a way saved right after typing is sent with its own distance, in the only vehicle', async () => {
  const { written, getRoute } = await open({ modeExpense: 'kilometric' });
  await type('Starting city', 'Nantes');
  await type('Arriving city', 'Rennes');
  await userEvent.press(screen.getByLabelText('Type'));
  await userEvent.press(screen.getByText('Round Trip'));
  await save();
  expect(written()[0].body).toMatchObject({
    fromCity: 'Nantes',
    toCity: 'Rennes',
    distance: 113,
    kilometricTypeSelect: 2,
    kilometricAllowParamId: 1,
    employeeId: 9,
  });
  expect(getRoute().name).toBe('TestedScreen');
});

test('a typed distance gives way to that of other cities only once its user has seen it', async () => {
  const { written } = await open({ expenseLine: trip });
  await type('Distance', '118');
  await fireEvent(screen.getByLabelText('Distance'), 'blur');
  await type('Arriving city', 'Vannes');
  await save();
  expect(written()).toEqual([]);
  expect(shownDistance()).toMatch(/^113/);
  await userEvent.press(screen.getByLabelText('Ok'));
  await save();
  expect(written()[0].body).toMatchObject({ toCity: 'Vannes', distance: 113 });
});

test('an emptied distance gives way to that of the cities without a question', async () => {
  const { written } = await open({ expenseLine: trip });
  await type('Distance', '');
  await fireEvent(screen.getByLabelText('Distance'), 'blur');
  await type('Arriving city', 'Vannes');
  await save();
  expect(written()[0].body).toMatchObject({ toCity: 'Vannes', distance: 113 });
});

test('a way on another day is paid by the vehicle of that day, also if it is saved at once', async () => {
  const { written } = await open({ expenseLine: trip }, {}, [
    { kilometricAllowParam: van, endDate: '2026-03-02' },
    { kilometricAllowParam: car, startDate: '2026-03-03' },
  ]);
  await userEvent.press(screen.getByText('03/02/2026'));
  await userEvent.press(screen.getByText('3'));
  await userEvent.press(screen.getByLabelText('Confirm'));
  await save();
  await waitFor(() => expect(written()).toHaveLength(1));
  expect(written()[0].body).toMatchObject({
    expenseDate: '2026-03-03',
    kilometricAllowParamId: 1,
  });
});

test.each([
  ['found', {}, 'Car'],
  ['searched', { 'POST KilometricAllowParam/search': () => new Promise(() => {}) }, ''],
])(
  'a way that nobody has begun is proposed for the day of his return, its only vehicle being %s',
  async (_, server, vehicle) => {
    jest.useFakeTimers({ now: new Date(2026, 2, 2, 17), advanceTimers: true });
    const { navigation } = await open({ modeExpense: 'kilometric' }, server);
    await screen.findAllByDisplayValue(vehicle);
    await act(() => navigation.navigate('TestedScreen'));
    jest.setSystemTime(new Date(2026, 2, 3, 8));
    await act(() => navigation.goBack());
    await screen.findByText('03/03/2026');
    await screen.findAllByDisplayValue(vehicle);
    jest.useRealTimers();
  },
);

test('a way that the server does not know is saved with the old distance only deliberately', async () => {
  const unknown = { response: { status: 500, data: { codeStatus: 500, messageStatus: 'Where?' } } };
  const { written } = await open(
    { expenseLine: trip },
    { 'POST kilometric/distance': () => Promise.reject(unknown) },
  );
  await type('Arriving city', 'Nowhere');
  await save();
  expect(written()).toEqual([]);
  await screen.findAllByText(/^Distance is not known for Nantes – Nowhere/);
  await userEvent.press(screen.getByLabelText('Ok'));
  await save();
  expect(written()[0].body).toMatchObject({ toCity: 'Nowhere', distance: 120 });
});

test('a way that could not be asked for stays due while another line is entered', async () => {
  let isReachable = false;
  const { written, navigation } = await open(
    { expenseLine: trip },
    {
      'POST kilometric/distance': () =>
        isReachable ? { codeStatus: 200, object: { distance: 428 } } : Promise.reject(new Error()),
    },
  );
  await type('Arriving city', 'Lille');
  await pause();
  isReachable = true;
  await act(() =>
    navigation.dispatch({ type: 'PUSH', payload: { name: 'ExpenseLineFormScreen' } }),
  );
  await act(() => navigation.goBack());
  await save();
  expect(written()[0].body).toMatchObject({ toCity: 'Lille', distance: 428 });
});

test('a receipt is only taken out of the line, and a refusal keeps what was typed', async () => {
  const { requests, written, getRoute } = await open(
    { expenseLine: meal },
    { 'PUT expense-line/update': () => Promise.reject({ status: 500 }) },
  );
  await type('Comments', 'With a customer');
  await userEvent.press(screen.getByLabelText('Delete file'));
  await save();
  expect(written()[0].body).toMatchObject({ id: 8, justificationMetaFileId: null });
  expect(requests.some(({ method }) => method === 'DELETE')).toBe(false);
  expect(getRoute().name).toBe('ExpenseLineFormScreen');
  expect(screen.getByLabelText('Comments').props.value).toBe('With a customer');
});

test('a new line of a report is created once, also if the report does not take it', async () => {
  const { written, requests, getRoute } = await open(
    { modeExpense: 'kilometric', idExpense: 12 },
    {
      'POST expense-line': () => ({ codeStatus: 200, object: { expenseLineId: 31 } }),
      'PUT expense/add-line/12': () => Promise.reject({ status: 400 }),
    },
  );
  await type('Starting city', 'Nantes');
  await type('Arriving city', 'Rennes');
  await userEvent.press(screen.getByLabelText('Type'));
  await userEvent.press(screen.getByText('One-Way'));
  await save();
  expect(written()).toHaveLength(1);
  const addition = requests.find(({ url }) => url.includes('add-line'));
  expect(addition?.body).toMatchObject({ expenseLineIdList: [31] });
  expect(getRoute().name).toBe('TestedScreen');
});
