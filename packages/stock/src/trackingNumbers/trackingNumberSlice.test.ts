/*
 * Tests the tracking number requests and their two slices against a real store, with the core's
 * apis replaced by scripted answers. A test calls `serve` first, then dispatches or calls an api,
 * and at last checks the recorded requests or the state. The order of the replies matters, because
 * they are handed out in the order in which the requests come.
 */
import { configureStore } from '@reduxjs/toolkit';
import { type ActionRequest, registerActionApi, registerModelApi } from '@yav/core';
import { MODEL } from '../models/MODEL';
import {
  productTrackingNumberReducer,
  searchProductTrackingNumber,
} from './productTrackingNumberSlice';
import { updateTrackingNumberApi } from './trackingNumberApi';
import { trackingNumberReducer, updateSupplierTrackingNumber } from './trackingNumberSlice';

/**
 * A new store for each test that needs one, so that no state passes from one test to another.
 */
const createStore = () =>
  configureStore({
    reducer: {
      trackingNumber: trackingNumberReducer,
      productTrackingNumber: productTrackingNumberReducer,
    },
  });

/** Answers requests in order; a text refuses. */
function serve(...replies: (object | string)[]) {
  const requests: any[] = [];
  const answer = async (request: any) => {
    requests.push(request);
    // Once the replies are used up, `shift` gives undefined and the request succeeds without data.
    const reply = replies.shift();
    if (typeof reply === 'string')
      throw { response: { status: 500, data: { messageStatus: reply } } };
    return { status: 200, data: reply };
  };
  // Both apis share one `answer`, so actions, searches and fetches draw on the same replies and
  // are recorded in one sequence.
  registerActionApi({ send: answer } as any);
  registerModelApi({ search: answer, fetch: answer } as any);
  // Still empty at this point: the array fills as requests are made, and the tests read it
  // afterwards.
  return requests;
}

const newNumber = {
  qty: 4,
  product: { id: 2 },
  trackingNumberSeq: 'LOT-7',
  stockMoveLineId: 11,
  stockMoveLineVersion: 3,
};

describe('creating a tracking number for a line', () => {
  it('ends once the line holds the number', async () => {
    const store = createStore();
    // Three replies for three requests: the creation, the write to the line, and the reading of
    // the line.
    const requests = serve({ data: [{ id: 40, trackingNumberSeq: 'LOT-7' }] }, {}, {});
    const { payload } = await store.dispatch(updateSupplierTrackingNumber(newNumber));

    expect(requests[1].url).toBe(`/ws/rest/${MODEL.StockMoveLine}/11`);
    // The reply also held `trackingNumberSeq`, but the line is sent just the id of its new number.
    expect(requests[1].body).toEqual({ data: { id: 11, version: 3, trackingNumber: { id: 40 } } });
    // The line has a newer version now, which its next write needs.
    expect(requests[2]).toMatchObject({ modelName: MODEL.StockMoveLine, id: 11 });
    expect(payload).toMatchObject({ id: 40 });
    expect(store.getState().trackingNumber).toMatchObject({
      loading: false,
      createdTrackingNumber: { id: 40 },
    });
  });

  it('leaves the line alone when the number was refused', async () => {
    const store = createStore();
    // The text makes the creation throw a 500, so there is no record to set on the line.
    const requests = serve('Duplicate');
    await store.dispatch(updateSupplierTrackingNumber(newNumber));
    expect(requests.filter(({ url }) => url.includes('StockMoveLine'))).toEqual([]);
    expect(store.getState().trackingNumber.createdTrackingNumber).toBeNull();
  });
});

test('a tracking number read inside a line is updated with its own version', async () => {
  const requests: ActionRequest[] = serve({}, {});
  // The id shows up in neither expected body, because it goes into the address.
  await updateTrackingNumberApi({ id: 4, $version: 2, trackingNumberSeq: 'A', origin: 'Lyon' });
  await updateTrackingNumberApi({ id: 4, version: 5, trackingNumberSeq: 'A', origin: 'Lyon' });
  expect(requests.map(({ body }) => body)).toEqual([
    { data: { trackingNumberSeq: 'A', origin: 'Lyon', version: 2 } },
    { data: { trackingNumberSeq: 'A', origin: 'Lyon', version: 5 } },
  ]);
});

test('products come before tracking numbers, and a failed search adds nothing', async () => {
  const store = createStore();
  const search = async () => {
    await store.dispatch(searchProductTrackingNumber({ searchValue: 'A', page: 0 }));
    return store.getState().productTrackingNumber.productTrackingNumberList;
  };
  // One search takes two replies, the first for the products and the second for the tracking
  // numbers.
  serve({ data: [{ id: 1 }] }, { data: [{ id: 2, trackingNumberSeq: 'A' }] });
  expect(await search()).toEqual([{ id: 1 }, { id: 2, trackingNumberSeq: 'A' }]);
  // The same store is used again, so this also shows that a new result replaces the earlier list
  // instead of adding to it.
  serve('Broken', { data: [{ id: 2 }] });
  expect(await search()).toEqual([{ id: 2 }]);
});
