import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { SupplierArrivalLineCreationScreen } from './SupplierArrivalLineCreationScreen';

const arrival = { id: 1, version: 4, statusSelect: 2, toStockLocation: { id: 1, name: 'Hall' } };
const chain = { id: 7, name: 'Chain', unit: { id: 3, name: 'Piece' } };
const shelf = { id: 12, name: 'Shelf 12' };

test('after the product, a scan tells the place where it goes', async () => {
  const { store, requests } = await renderInApp(
    <SupplierArrivalLineCreationScreen route={{ params: { supplierArrival: arrival } }} />,
    {
      modules: [StockModule],
      state: { appConfig: { stock: { isManageStockLocationOnStockMoveLine: true } } },
      server: {
        'POST Product/search': () => ({ status: 0, data: [chain] }),
        'POST StockLocation/search': () => ({ status: 0, data: [shelf] }),
      },
    },
  );
  const scan = (payload: string) =>
    act(async () => {
      store.dispatch({ type: 'scanner/scanValue', payload });
    });
  await scan('CHN-11');
  await screen.findByText('Received quantity');
  await scan('SHELF-12');
  await waitFor(() => expect(screen.getByDisplayValue('Shelf 12')).toBeTruthy());

  await userEvent.press(screen.getByText('Add'));
  expect(requests.find(({ url }) => url.endsWith('add-line/1'))?.body).toMatchObject({
    productId: 7,
    unitId: 3,
    toStockLocationId: 12,
  });
});
