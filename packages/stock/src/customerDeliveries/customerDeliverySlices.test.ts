import { configureStore } from '@reduxjs/toolkit';
import { registerActionApi, registerModelApi } from '@yav/core';
import { MODEL } from '../models/MODEL';
import {
  addTrackingNumberToCustomerDeliveryLine,
  customerDeliveryLineReducer,
  fetchCustomerDeliveryLines,
  updateCustomerDeliveryLine,
} from './customerDeliveryLineSlice';

const createStore = () =>
  configureStore({ reducer: { customerDeliveryLine: customerDeliveryLineReducer } });

/**
 * Differs on purpose from what the tests send (version 7, quantity 3), so a match proves that the
 * state came from the fetch.
 */
const newestLine = { id: 5, version: 8, realQty: '3.00' };
const send = jest.fn();
const fetchRecord = jest.fn(async () => ({ data: { data: [newestLine] } }));

beforeEach(() => {
  // The reset also drops an answer that a test set for itself, such as the refusal.
  send.mockReset().mockResolvedValue({ data: { object: { id: 5 } } });
  fetchRecord.mockClear();
  const search = async () => ({ data: { data: [4, 5, 6].map((id) => ({ id })), total: 3 } });
  registerActionApi({ send } as any);
  registerModelApi({ search, fetch: fetchRecord } as any);
});

test('a saved line comes first in the list, with its new values', async () => {
  const store = createStore();
  await store.dispatch(fetchCustomerDeliveryLines({ customerDeliveryId: 1 }));
  await store.dispatch(updateCustomerDeliveryLine({ stockMoveLineId: 5, version: 7, realQty: 3 }));
  // Gives promise callbacks that are still pending a turn before the state is read.
  await new Promise(process.nextTick);

  const { customerDeliveryLineList, customerDeliveryLine } = store.getState().customerDeliveryLine;
  expect(customerDeliveryLineList).toEqual([newestLine, { id: 4 }, { id: 6 }]);
  expect(customerDeliveryLine).toEqual(newestLine);
});

test.each([
  ['set', {}],
  ['refused', { status: -1, data: { title: 'Error', message: 'Changed by somebody else' } }],
])('a line is read anew after its tracking number was %s', async (_, data) => {
  // A refusal arrives as a resolved response with status -1, not as a rejected promise.
  send.mockResolvedValue({ data });
  const store = createStore();
  await store.dispatch(
    addTrackingNumberToCustomerDeliveryLine({
      stockMoveLineId: 5,
      stockMoveLineVersion: 7,
      trackingNumber: { id: 40 },
    }),
  );
  expect(fetchRecord).toHaveBeenCalledWith(
    expect.objectContaining({ modelName: MODEL.StockMoveLine, id: 5 }),
  );
  expect(store.getState().customerDeliveryLine.customerDeliveryLine).toEqual(newestLine);
});
