/*
 * Runs the product stock screen against a simulated server and store, and checks what it shows,
 * where its tiles lead and how it handles the locker. Each test starts with openStock, which
 * renders the screen for one product with the given figures and waits for its name. Tests then
 * query or press what is on screen, and some look at the route, the requests or the store that
 * come back from it.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { fetchProductWithId } from '../products/productSlice';
import { StockModule } from '../stockModule';
import { ProductStockDetailsScreen } from './ProductStockDetailsScreen';

const WAREHOUSE = { id: 1, name: 'Warehouse' };
/**
 * The version comes back in the body of the locker update, so the two must agree.
 */
const FRAME = { id: 7, version: 2, name: 'Frame', unit: { id: 1, name: 'Piece' } };

const user = { id: 1, code: 'admin', activeCompany: { id: 3 }, workshopStockLocation: WAREHOUSE };
const appConfig = { mobileSettings: { isStockLocationManagementEnabled: true } };

type Answers = Parameters<typeof renderInApp>[1];

/**
 * The figures are merged into the stock answer, so a quantity left out is unknown rather than 0.
 * State and server entries passed in replace the defaults key by key.
 */
const openStock = async (
  figures: object,
  { state, server }: Pick<NonNullable<Answers>, 'state' | 'server'> = {},
  more?: Partial<Parameters<typeof ProductStockDetailsScreen>[0]>,
) => {
  const app = await renderInApp(
    <ProductStockDetailsScreen route={{ params: { product: FRAME } }} {...more} />,
    {
      modules: [StockModule],
      state: { user: { user }, appConfig, ...state },
      server: {
        'POST Product/7/fetch': () => ({ status: 0, data: [FRAME] }),
        'POST fetch-product-with-stock/7': () => ({
          codeStatus: 200,
          object: { id: 7, version: 2, ...figures },
        }),
        'POST StockLocationLine/search': () => ({
          status: 0,
          data: [{ id: 90, product: { id: 7 }, stockLocation: WAREHOUSE, rack: 'A1' }],
        }),
        ...server,
      },
    },
  );
  // Without this wait, the synchronous queries of the tests could run before the product has
  // loaded.
  await screen.findByText('Frame');
  return app;
};

const isTileShown = (title: string) => screen.queryByText(title) !== null;

test.each([
  { supplychain: undefined, isShown: true },
  { supplychain: { manageStockReservation: true }, isShown: true },
  { supplychain: { manageStockReservation: false }, isShown: false },
])('the allocated quantity shows unless the server reserves none: $supplychain', async (row) => {
  // The merge in openStock is shallow, so the whole appConfig is rebuilt here to keep the mobile
  // settings.
  const state = { appConfig: { ...appConfig, supplychain: row.supplychain } };
  // An allocated quantity of 0 is still a known value and gets a tile, whereas the absent future
  // quantity gets none.
  await openStock({ realQty: '12.50', allocatedQty: 0 }, { state });
  expect(isTileShown('Real quantity')).toBe(true);
  expect(isTileShown('Future quantity')).toBe(false);
  expect(isTileShown('Allocated quantity')).toBe(row.isShown);
});

// The rows cover an unknown future quantity, which still leads on, and a real quantity of '0.50',
// which has no whole unit and doesn't.
test.each([
  [{ realQty: '12.50', futureQty: '3.00' }, true],
  [{ realQty: '12.50' }, true],
  [{ realQty: '0.50', futureQty: '3.00' }, false],
  [{ realQty: '12.50', futureQty: 0 }, false],
])('%j leads to the distribution among locations: %s', async (figures, isLed) => {
  await openStock(figures);
  expect(isTileShown('See distribution by stock location')).toBe(isLed);
});

test('a tile opens the records of its own product, place and company; one of 0 opens nothing', async () => {
  const openBuilding = jest.fn();
  const { getRoute } = await openStock(
    { realQty: 4, availableStock: 0 },
    {},
    {
      addtionalIndicators: [{ titleKey: 'Stock_BuildingQty', value: 2, onPress: openBuilding }],
    },
  );
  await userEvent.press(screen.getByText('Available stock'));
  // The value is 0, so the press leaves the route as it was.
  expect(getRoute().name).toBe('TestedScreen');
  await userEvent.press(screen.getByText('Building quantity'));
  expect(openBuilding).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByText('Real quantity'));
  // Type 0 is the real quantity; company 3 and location 1 come from the user in the state.
  expect(getRoute()).toMatchObject({
    name: 'ProductStockIndicatorDetails',
    params: { type: 0, productId: 7, companyId: 3, stockLocationId: 1 },
  });
});

test('a refused locker stays open as typed, and the product of another screen never shows', async () => {
  const { requests, store } = await openStock(
    { realQty: 4 },
    { server: { 'PUT modify-locker/7': () => Promise.reject({ status: 500 }) } },
  );
  // Finding the field by its value also waits until the stored rack has been read.
  const locker = await screen.findByDisplayValue('A1');
  await userEvent.press(screen.getByLabelText('Edit'));
  await fireEvent.changeText(locker, 'F2');
  await userEvent.press(screen.getByLabelText('Confirm'));
  expect(requests.find(({ method }) => method === 'PUT')?.body).toEqual({
    stockLocationId: 1,
    newLocker: 'F2',
    version: 2,
  });
  // The refusal must not put 'A1' back over what was typed.
  expect(locker.props.value).toBe('F2');
  // Locked, it would look stored.
  expect(await screen.findByLabelText('Confirm')).toBeTruthy();

  // This asks for product 8 through the same store while the screen of product 7 is open.
  await act(async () => void (await store.dispatch(fetchProductWithId(8))));
  expect(screen.getByText('Frame')).toBeTruthy();
});
