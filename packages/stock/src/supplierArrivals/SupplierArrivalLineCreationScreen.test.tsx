import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { SupplierArrivalLineCreationScreen } from './SupplierArrivalLineCreationScreen';

const arrival = { id: 1, version: 4, statusSelect: 2, toStockLocation: { id: 1, name: 'Hall' } };
const unit = { id: 3, name: 'Piece' };
const products = [
  { id: 7, name: 'Chain', unit },
  { id: 8, name: 'Bell', unit },
];
const shelf = { id: 12, name: 'Shelf 12' };

async function open(isManageStockLocationOnStockMoveLine: boolean) {
  const { store, requests } = await renderInApp(
    <SupplierArrivalLineCreationScreen route={{ params: { supplierArrival: arrival } }} />,
    {
      modules: [StockModule],
      state: { appConfig: { stock: { isManageStockLocationOnStockMoveLine } } },
      server: {
        'POST Product/search': ({ body }) =>
          found(...products.filter(({ name }) => JSON.stringify(body).includes(`"${name}"`))),
        'POST StockLocation/search': () => found(shelf),
      },
    },
  );
  const dispatch = (type: string, payload: string) =>
    act(async () => {
      store.dispatch({ type, payload, meta: {} });
    });
  return {
    scan: (code: string) => dispatch('scanner/scanValue', code),
    arm: (scanKey: string) => dispatch('scanner/enableScan', scanKey),
    getLine: () => requests.find(({ url }) => url.endsWith('add-line/1'))?.body,
  };
}

test('after the product, a scan tells the place where it goes', async () => {
  const { scan, getLine } = await open(true);
  await scan('Chain');
  await screen.findByText('Received quantity');
  await scan('SHELF-12');
  await waitFor(() => expect(screen.getByDisplayValue('Shelf 12')).toBeTruthy());

  await userEvent.press(screen.getByText('Add'));
  expect(getLine()).toMatchObject({ productId: 7, unitId: 3, toStockLocationId: 12 });
});

test.each([
  ['that was chosen for the first', true, 'SHELF-12', 12],
  ['of the arrival, where no line has its own', false, null, 1],
])(
  'another product, scanned over the first, keeps the destination %s',
  async (_, isShown, place, toStockLocationId) => {
    const { scan, arm, getLine } = await open(isShown);
    await scan('Chain');
    await screen.findByText('Received quantity');
    if (place) {
      await scan(place);
      await screen.findByDisplayValue('Shelf 12');
    }
    await arm('product-tracking-number_supplier-arrival-line-creation');
    await scan('Bell');
    await screen.findByDisplayValue('Bell');

    await userEvent.press(screen.getByText('Add'));
    expect(getLine()).toMatchObject({ productId: 8, toStockLocationId });
  },
);
