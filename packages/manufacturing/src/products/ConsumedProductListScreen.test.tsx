/*
 * Runs the consumed products list against a server with one line. Most tests start with
 * `openList`, which holds quantity writes back until `answer` is called, so a test can look at the
 * time between a write and its reply. The tests cover the joining of taps, the sending of taps on
 * leaving, the product filter with scanned and typed values, and an order whose version is out of
 * date.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Toast } from '@yav/core';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '@yav/stock';
import { AppState } from 'react-native';
import { ManufacturingModule } from '../manufacturingModule';
import { ConsumedProductListScreen } from './ConsumedProductListScreen';

const IN_PROGRESS = 4;
const order = { id: 7, version: 3, manufOrderSeq: 'MO7', statusSelect: IN_PROGRESS };

/** A server with one line, which refuses old versions and answers when the test says so. */
async function openList(findProduct?: () => unknown) {
  // What the server holds. An accepted write changes both values, and the next fetch of the lines
  // reports them.
  const line = { realQty: 2, version: 1 };
  // Writes that have arrived and wait for their answer, oldest first.
  const changes: (() => void)[] = [];
  const app = await renderInApp(
    <>
      <ConsumedProductListScreen route={{ params: { manufOrder: order } }} />
      <Toast />
    </>,
    {
      modules: [StockModule, ManufacturingModule],
      server: {
        'POST Product/search':
          findProduct ??
          (({ body }) => ({
            status: 0,
            data: JSON.stringify(body).includes('SPK-1')
              ? [{ id: 1, code: 'SPK-1', name: 'Spoke 2 mm' }]
              : [{ id: 2, code: 'SPK-2', name: 'Spoke' }],
          })),
        'POST ManufOrder/7/fetch': () => ({ status: 0, data: [order] }),
        'POST consumed-products/fetch': () => ({
          codeStatus: 200,
          object: {
            productList: [
              {
                productId: 1,
                productName: 'Spoke',
                plannedQty: 9,
                realQty: line.realQty,
                stockMoveLineId: 5,
                stockMoveLineVersion: line.version,
              },
            ],
          },
        }),
        'PUT update-product-qty': ({ body }: any) =>
          new Promise((resolve, reject) => {
            // The version is compared when the answer is given, not when the write arrives, so a
            // write can become outdated while it waits.
            changes.push(() => {
              if (body.version !== line.version) return reject({ status: 409 });
              line.realQty = body.prodProductQty;
              line.version += 1;
              resolve({ codeStatus: 200 });
            });
          }),
      },
    },
  );
  await screen.findByText('Spoke');
  const tap = () => fireEvent.press(screen.getByLabelText('Increment quantity'));
  // Answers the oldest waiting write and does nothing if there is none.
  const answer = () => act(async () => changes.shift()?.());
  return { ...app, line, changes, tap, answer };
}

// The tap tests move the clock by hand. The later tests go back to real timers in their first
// line.
beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('quick taps are one change, and later ones add to what it has left', async () => {
  const { line, changes, tap, answer } = await openList();
  await tap();
  await act(() => jest.advanceTimersByTime(1_500));
  // Starts the wait afresh: 3 seconds after the first tap nothing has been sent, and 2.1 seconds
  // after this one a single write goes out.
  await tap();
  await act(() => jest.advanceTimersByTime(1_500));
  expect(changes).toHaveLength(0);
  await act(() => jest.advanceTimersByTime(600));
  expect(changes).toHaveLength(1);

  // This tap falls while the first write is unanswered, so its own write is held back even when
  // its wait is over. The badge shows all 3 pieces, since none is booked yet.
  await tap();
  await act(() => jest.advanceTimersByTime(2_100));
  expect(changes).toHaveLength(1);
  expect(screen.getByText('+ 3')).toBeTruthy();
  // The first answer turns 2 pieces into 4 and the version into 2. The later tap must build on
  // that to reach 5: from the old line it would send 3 with version 1 and be refused.
  await answer();
  await answer();
  expect(line.realQty).toBe(5);
  expect(screen.queryByText(/^\+ /)).toBeNull();
});

test.each(['closing the list', 'leaving the app'])('%s sends the taps at once', async (way) => {
  // Has to be in place before the list mounts, to catch the listeners that are added then.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { line, tap, answer, unmount } = await openList();
  await tap();
  if (way === 'closing the list') await unmount();
  else {
    // Calls the recorded listeners as if the app had gone to the background.
    await act(() => {
      for (const [, report] of listen.mock.calls) report('background');
    });
  }
  // The test hasn't moved the clock since the tap, so the write is here because leaving sent it.
  await answer();
  expect(line.realQty).toBe(3);
});

test('a scanned code finds the lines of its product, a typed text those of that name', async () => {
  jest.useRealTimers();
  const { store } = await openList();
  const scan = (code: string) =>
    act(async () => {
      store.dispatch({ type: 'scanner/scanValue', payload: code });
    });
  // This code belongs to product 2, while the only line is of product 1.
  await scan('SPK-2');
  expect(await screen.findByText('No data.')).toBeTruthy();
  await scan('SPK-1');
  expect(await screen.findByText('Spoke')).toBeTruthy();
  // After the scan the field shows the product's name, "Spoke 2 mm". The line is called just
  // "Spoke" and was found all the same, because a scan matches by product. Typed text goes by the
  // name again, and "rim" isn't in it.
  await fireEvent.changeText(screen.getByDisplayValue('Spoke 2 mm'), 'rim');
  expect(await screen.findByText('No data.')).toBeTruthy();
});

test('a code that the server could not be asked for leaves the lines as they are', async () => {
  jest.useRealTimers();
  // Only the product search fails; the lines themselves still load.
  const { store } = await openList(() => Promise.reject());
  await act(async () => {
    store.dispatch({ type: 'scanner/scanValue', payload: 'SPK-1' });
  });
  expect(await screen.findByText('This could not be loaded.')).toBeTruthy();
  // A failed search must not be taken for one that found no product, which would empty the list.
  expect(screen.getByText('Spoke')).toBeTruthy();
  expect(screen.queryByText('No data.')).toBeNull();
});

test('an order that others have changed meanwhile shows its lines, and no failure', async () => {
  jest.useRealTimers();
  // The route and the store start with version 3, but the server is at 4 and gives the lines for
  // that version alone.
  const newest = { ...order, version: 4 };
  const { requests } = await renderInApp(
    <ConsumedProductListScreen route={{ params: { manufOrder: order } }} />,
    {
      modules: [StockModule, ManufacturingModule],
      state: { manufacturingOrder: { manufOrder: order } },
      server: {
        'POST ManufOrder/7/fetch': () => ({ status: 0, data: [newest] }),
        'POST consumed-products/fetch': ({ body }) =>
          body.manufOrderVersion === newest.version
            ? { object: { productList: [{ productName: 'Spoke', stockMoveLineId: 5 }] } }
            : Promise.reject({ status: 409 }),
      },
    },
  );
  expect(await screen.findByText('Spoke')).toBeTruthy();
  // Being late with a version is no error to report, so nothing may have been sent to `TraceBack`.
  expect(requests.filter(({ url }) => url.includes('TraceBack'))).toEqual([]);
});
