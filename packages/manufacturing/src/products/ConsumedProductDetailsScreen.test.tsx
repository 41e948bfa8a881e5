/*
 * Runs the details screen against a server whose line has a version that grows with each change.
 * The test adds a tracking number, has a first quantity refused and sends it again. It then checks
 * which versions went out, and that the typed quantity outlived the refusal.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '@yav/stock';
import { ManufacturingModule } from '../manufacturingModule';
import { ConsumedProductDetailsScreen } from './ConsumedProductDetailsScreen';

const IN_PROGRESS = 4;
const order = { id: 7, version: 3, statusSelect: IN_PROGRESS };
const opened = {
  id: 5,
  stockMoveLineId: 5,
  stockMoveLineVersion: 1,
  productId: 1,
  productName: 'Grease',
  plannedQty: 4,
  realQty: 1,
};
const number = { id: 2, trackingNumberSeq: 'G-2' };

test('a quantity goes out with the newest version, and stays typed until it is taken', async () => {
  let version = 1;
  // Refuses quantities until the test opens the lock.
  let isLocked = true;
  // Built anew for each fetch, so the screen reads the version of that moment. The tracking number
  // shows up once the version has passed 1.
  const line = () => ({
    ...opened,
    stockMoveLineVersion: version,
    trackingNumber: version > 1 ? number : null,
  });
  const { requests, getRoute } = await renderInApp(
    <ConsumedProductDetailsScreen
      route={{ params: { manufOrderId: 7, consumedProdProduct: opened } }}
    />,
    {
      modules: [StockModule, ManufacturingModule],
      server: {
        'POST ManufOrder/7/fetch': () => ({ status: 0, data: [order] }),
        'POST Product/1/fetch': () => ({
          status: 0,
          data: [{ id: 1, name: 'Grease', trackingNumberConfiguration: { id: 1 } }],
        }),
        'POST TrackingNumber/search': () => ({ status: 0, data: [number] }),
        'POST StockMoveLine/5': () => {
          // Saving the tracking number moves the line from version 1 to 2, so the version that the
          // screen was opened with is out of date before any quantity is sent.
          version += 1;
          return { status: 0, data: [{ id: 5, version, trackingNumber: number }] };
        },
        'POST consumed-products/fetch': () => ({ object: { productList: [line()] } }),
        'PUT update-product-qty': () => {
          if (!isLocked) return { codeStatus: 200 };
          // Somebody else has changed the line.
          version += 1;
          return Promise.reject({ status: 409 });
        },
      },
    },
  );
  await fireEvent.changeText(await screen.findByPlaceholderText('Tracking number'), 'G-2');
  await userEvent.press(await screen.findByText('Add'));
  await screen.findByText('G-2');

  await userEvent.press(screen.getByLabelText('+'));
  await userEvent.press(screen.getByText('Save'));
  // One press on plus makes 2 of the line's 1, and the field still shows it after the refusal.
  expect(screen.getByDisplayValue('2.00')).toBeTruthy();
  isLocked = false;
  await userEvent.press(screen.getByText('Save'));

  const sent = requests.filter(({ url }) => url.includes('update-product-qty'));
  // The same quantity goes out twice. Version 3 in the second body shows that the line was read
  // again after the refusal had moved it on.
  expect(sent.map(({ body }) => body)).toEqual([
    { version: 2, stockMoveLineId: 5, prodProductQty: 2 },
    { version: 3, stockMoveLineId: 5, prodProductQty: 2 },
  ]);
  expect(getRoute().name).toBe('ConsumedProductListScreen');
});
