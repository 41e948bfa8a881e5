import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { SupplierArrivalLineDetailScreen } from './SupplierArrivalLineDetailScreen';

const PLANNED = 2;
const arrival = { id: 1, version: 1, statusSelect: PLANNED, partner: { id: 9 } };
const product = { id: 7, name: 'Oil', trackingNumberConfiguration: { id: 1 } };
const number = { id: 40, $version: 3, trackingNumberSeq: 'LOT-7', origin: 'Lyon' };

type Answers = Record<string, (request: { body: any }) => unknown>;

async function openLine(line: object, answers: Answers = {}, code = 'admin') {
  const app = await renderInApp(
    <SupplierArrivalLineDetailScreen
      route={{ params: { supplierArrival: arrival, supplierArrivalLineId: 5 } }}
    />,
    {
      modules: [StockModule],
      state: { user: { user: { id: 1, code } } },
      server: {
        'POST StockMoveLine/5/fetch': () => ({
          status: 0,
          data: [{ id: 5, version: 1, qty: '4.00', realQty: '0.00', product, ...line }],
        }),
        ...answers,
      },
    },
  );
  await screen.findByText('Received quantity');
  const getWrites = () =>
    app.requests.filter(({ url }) => /stock-move-line|TrackingNumber\/40/.test(url));
  return { ...app, getWrites };
}

test('a refused origin keeps the line from being saved, and is sent again with its newest version', async () => {
  let held = number;
  const { getWrites, getRoute } = await openLine(
    {},
    {
      'POST StockMoveLine/5/fetch': () => ({
        status: 0,
        data: [{ id: 5, version: 1, product, trackingNumber: held }],
      }),
      'POST TrackingNumber/40': ({ body }) =>
        body.data.version === 3 ? { status: -1, data: { message: 'Changed' } } : { status: 0 },
      'PUT stock-move-line/5': () => ({ codeStatus: 200, object: { id: 5 } }),
    },
  );
  await fireEvent.changeText(screen.getByDisplayValue('Lyon'), 'Metz');
  held = { ...number, $version: 4 };
  await userEvent.press(screen.getByText('Validate'));
  expect(getWrites()).toHaveLength(1);
  expect(screen.getByDisplayValue('Metz')).toBeTruthy();

  await userEvent.press(screen.getByText('Validate'));
  expect(getWrites().map(({ body }) => body.data ?? body)).toMatchObject([
    { version: 3, origin: 'Metz' },
    { version: 4, origin: 'Metz' },
    { version: 1 },
  ]);
  expect(getRoute()).toMatchObject({ name: 'SupplierArrivalDetailsScreen' });
});

test('what nobody has judged leaves the verdict out', async () => {
  const { getWrites } = await openLine({ conformitySelect: 0, trackingNumber: number });
  await userEvent.press(screen.getByText('Validate'));
  expect(getWrites().map(({ body }) => body)).toEqual([{ version: 1, realQty: 0 }]);
});

test('nothing is asked of a catalog without its supplier', async () => {
  const { requests } = await openLine({ product: null });
  expect(requests.filter(({ url }) => url.includes('SupplierCatalog'))).toEqual([]);
});

test('a missing tracking number is asked of those who may write the line', async () => {
  const { unmount } = await openLine({});
  expect(screen.getByPlaceholderText('Tracking number')).toBeTruthy();
  await unmount();
  await openLine({}, {}, 'marie');
  expect(screen.queryByPlaceholderText('Tracking number')).toBeNull();
});
