import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { updateProductLocker } from '../products/productSlice';
import { searchStockLocationLine } from '../stockLocations/stockLocationLineApi';
import { getRacks, rackReducer } from './rackSlice';
import { useCustomerLinesWithRacks, useLockers } from './useLinesWithRacks';

let mockIsFocused = true;
jest.mock('../../../core/src/screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('../stockLocations/stockLocationLineApi');

const WAREHOUSE = 1;
const WORKSHOP = 2;
const delivery = { id: 10, fromStockLocation: { id: WAREHOUSE } };
const lines = [5, 6].map((id) => ({ id, product: { id: id + 100 } }));
const searchRacks = searchStockLocationLine as jest.Mock;

async function openDelivery(ownerId = delivery.id) {
  const lineState = {
    customerDeliveryLineList: lines,
    totalNumberLines: 2,
    listOwners: { customerDeliveryLineList: ownerId },
  };
  const store = configureStore({
    reducer: {
      rack: rackReducer,
      auth: () => ({}),
      customerDeliveryLine: (
        state: object = lineState,
        action: { type: string; lines?: object[] },
      ) => (action.lines ? { ...state, customerDeliveryLineList: action.lines } : state),
    },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const screen = await renderHook(() => useCustomerLinesWithRacks(delivery), { wrapper });
  return {
    store,
    lockers: () => screen.result.current.customerDeliveryLineList.map(({ locker }) => locker),
    total: () => screen.result.current.totalNumberLines,
    turnTo: async (isFocused: boolean) => {
      mockIsFocused = isFocused;
      await screen.rerender(undefined);
    },
  };
}

beforeEach(() => {
  mockIsFocused = true;
  searchRacks.mockReset().mockImplementation(async ({ stockId, productId }) => ({
    data: { status: 0, data: [{ id: 1, rack: `${stockId}/${productId}` }] },
  }));
});

test('lines show where their product lies, and nothing while another move holds the racks', async () => {
  const { store, lockers, turnTo } = await openDelivery();
  expect(lockers()).toEqual(['1/105', '1/106']);

  await turnTo(false);
  const elsewhere = [{ id: 7, product: { id: 107 } }];
  await act(async () => {
    await store.dispatch(getRacks({ stockId: WORKSHOP, LineList: elsewhere }));
  });
  expect(lockers()).toEqual(['', '']);

  await turnTo(true);
  expect(lockers()).toEqual(['1/105', '1/106']);
});

test('a locker that was changed is read anew', async () => {
  const { store, lockers } = await openDelivery();
  searchRacks.mockResolvedValue({ data: { data: [{ id: 1, rack: 'new' }] } });
  await act(async () => {
    store.dispatch({ type: updateProductLocker.fulfilled.type, meta: {} });
  });
  expect(lockers()).toEqual(['new', 'new']);
});

test('lines that are read again bring their lockers anew, one that is saved among them does not', async () => {
  const { store, lockers } = await openDelivery();
  const fill = (rows: object[]) =>
    act(async () => void store.dispatch({ type: 'fill', lines: rows }));
  await fill([{ ...lines[1] }, lines[0]]);
  expect(searchRacks).toHaveBeenCalledTimes(2);
  searchRacks.mockResolvedValue({ data: { data: [{ id: 1, rack: 'new' }] } });
  await fill(lines.map((line) => ({ ...line })));
  expect(lockers()).toEqual(['new', 'new']);
});

test.each([
  ['its own lines only', 107, [107], ['1/105', '1/106', 'new']],
  ['a line of the first one that has the same product', 105, [105], ['new', '1/106', 'new']],
])('a further page asks for the lockers of %s', async (_, productId, asked, expected) => {
  const { store, lockers } = await openDelivery();
  searchRacks.mockClear();
  searchRacks.mockResolvedValue({ data: { data: [{ id: 1, rack: 'new' }] } });
  const newLine = { id: 7, product: { id: productId } };
  await act(async () => void store.dispatch({ type: 'fill', lines: [...lines, newLine] }));
  expect(searchRacks.mock.calls).toEqual(
    asked.map((id) => [{ stockId: WAREHOUSE, productId: id }]),
  );
  expect(lockers()).toEqual(expected);
});

test('a further page that comes before the lockers of the first one asks for those again', async () => {
  const { store, lockers } = await openDelivery();
  const replies: ((reply: object) => void)[] = [];
  searchRacks.mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
  const firstPage = lines.map((line) => ({ ...line }));
  await act(async () => void store.dispatch({ type: 'fill', lines: firstPage }));
  const newLine = { id: 7, product: { id: 107 } };
  await act(async () => void store.dispatch({ type: 'fill', lines: [...firstPage, newLine] }));
  await act(async () => {
    for (const reply of replies) reply({ data: { data: [{ id: 1, rack: 'new' }] } });
  });
  expect(lockers()).toEqual(['new', 'new', 'new']);
});

test('a line that has got another product no longer shows the locker of the one before', async () => {
  const { store, lockers } = await openDelivery();
  searchRacks.mockRejectedValue(new Error('offline'));
  const changed = { ...lines[0], product: { id: 107 } };
  await act(async () => void store.dispatch({ type: 'fill', lines: [changed, lines[1]] }));
  expect(lockers()).toEqual(['', '1/106']);
});

test('nothing is asked for a line without a product', async () => {
  const store = configureStore({ reducer: { rack: rackReducer } });
  await store.dispatch(getRacks({ stockId: WAREHOUSE, LineList: [{ id: 8 }, lines[0]] }));
  expect(searchRacks).toHaveBeenCalledTimes(1);
  expect(store.getState().rack.racksList).toMatchObject([[], [{ rack: '1/105' }]]);
});

test('the lines of another delivery are neither shown nor counted', async () => {
  const { lockers, total } = await openDelivery(delivery.id + 1);
  expect(lockers()).toEqual([]);
  expect(total()).toBeNull();
  expect(searchRacks).not.toHaveBeenCalled();
});

test('racks asked for last win, whichever come first', async () => {
  const replies: ((reply: object) => void)[] = [];
  searchRacks.mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
  const store = configureStore({ reducer: { rack: rackReducer } });
  store.dispatch(getRacks({ stockId: WAREHOUSE, LineList: [lines[0]] }));
  store.dispatch(getRacks({ stockId: WAREHOUSE, LineList: [lines[1]] }));
  replies[1]({ data: { data: [{ id: 2, rack: 'new' }] } });
  await act(async () => replies[0]({ data: { data: [{ id: 1, rack: 'old' }] } }));

  expect(store.getState().rack).toMatchObject({
    loadingRacks: false,
    racksOwner: { productIds: [106] },
    racksList: [[{ rack: 'new' }]],
  });
});

const furtherLine = { id: 7, product: lines[1].product };

test.each([
  ['the product in view', furtherLine, [106]],
  ['all of them', undefined, [105, 106]],
])('on another occasion the lockers of %s are asked for again', async (_, lineInView, asked) => {
  const allLines = [...lines, furtherLine];
  const store = configureStore({ reducer: { rack: rackReducer } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { rerender } = await renderHook(
    (occasion: number) => useLockers(allLines, WAREHOUSE, occasion, lineInView),
    { initialProps: 0, wrapper },
  );
  searchRacks.mockClear();
  await rerender(1);
  expect(searchRacks.mock.calls.map(([{ productId }]) => productId)).toEqual(asked);
});
