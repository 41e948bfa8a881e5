import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { scanValue } from '@yav/core';
import { renderInApp } from '@yav/core/testing';
import { Screen } from '@yav/ui';
import { StockModule } from '../stockModule';
import { StockCorrectionCreationScreen } from './StockCorrectionCreationScreen';

// A handheld: the icon of a field hands it the scanner.
jest.mock('expo-device', () => ({ manufacturer: 'Zebra Technologies' }));

const SHOP = { id: 2, version: 1, name: 'Shop' };
const bell = { id: 7, version: 4, name: 'Bell', unit: { id: 1, name: 'Piece' } };
const reason = { id: 3, version: 1, name: 'Lost' };
const draft = {
  id: 5,
  version: 2,
  statusSelect: 1,
  product: { id: 7, $version: 4, fullName: 'Bell' },
  stockLocation: SHOP,
  realQty: '9.00',
  baseQty: '6.00',
  stockCorrectionReason: reason,
  comments: null,
};

const appConfig = { mobileSettings: { isStockCorrectionValidationEnabled: true } };
const found = (record: object) => () => ({ status: 0, data: [record] });
const server = {
  'POST Product/7/fetch': found(bell),
  'POST StockCorrectionReason/search': found(reason),
  'POST fetch-product-with-stock/7': () => ({ codeStatus: 200, object: { id: 7, realQty: 5 } }),
};

const getButtons = () => ['Save', 'Validate'].filter((title) => screen.queryByText(title));

const countOther = async (text: string) => {
  const field = await screen.findByLabelText('Real quantity');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, text);
  await fireEvent(field, 'blur');
};

const lamp = { id: 8, version: 1, name: 'Lamp' };
const depot = { id: 3, version: 1, name: 'Depot' };

/** A server that finds by name what is scanned. */
async function startInShop() {
  const findAmong =
    (...records: { name: string }[]) =>
    ({ body }: { body: any }) => {
      const text = JSON.stringify(body.data);
      const answers = records.filter(({ name }) => text.includes(name));
      return { status: 0, data: text.includes('like') ? answers : records };
    };
  const { store } = await renderInApp(
    <StockCorrectionCreationScreen route={{ params: { stockLocation: SHOP } }} />,
    {
      modules: [StockModule],
      server: {
        ...server,
        'POST Product/search': findAmong(bell, lamp),
        'POST StockLocation/search': findAmong(SHOP, depot),
        'POST fetch-product-with-stock/8': () => ({
          codeStatus: 200,
          object: { id: 8, realQty: 2 },
        }),
      },
    },
  );
  await screen.findByPlaceholderText('Product or tracking number');
  return (code: string) => act(async () => void store.dispatch(scanValue(code)));
}

test('a stray scan keeps what was counted; that of another product starts anew', async () => {
  const scan = await startInShop();
  await scan('Bell');
  await screen.findByDisplayValue('5.00');
  await countOther('7');

  await scan('Unknown');
  await screen.findByDisplayValue('Bell');
  await scan('Bell');
  await screen.findByDisplayValue('Bell');
  expect(screen.getByDisplayValue('7.00')).toBeTruthy();
  await scan('Lamp');
  await screen.findByDisplayValue('2.00');
});

test('the same product can be scanned at the next place, and another one after its place', async () => {
  const scan = await startInShop();
  await scan('Bell');
  await screen.findByDisplayValue('5.00');
  await userEvent.press(screen.getAllByLabelText('Search')[0]);
  await userEvent.press(await screen.findByText('Depot'));
  await screen.findByDisplayValue('Depot');
  expect(screen.queryByDisplayValue('Bell')).toBeNull();
  await scan('Bell');
  await screen.findByDisplayValue('5.00');

  await userEvent.press(screen.getAllByLabelText('Scan')[0]);
  await scan('Depot');
  await screen.findByDisplayValue('Depot');
  await scan('Lamp');
  await screen.findByDisplayValue('2.00');
  expect(screen.getByDisplayValue('Depot')).toBeTruthy();
});

test('a new count starts with the stock of its own location, and stays as typed', async () => {
  const elsewhere = JSON.stringify([7, undefined, 1]);
  const { requests } = await renderInApp(
    <StockCorrectionCreationScreen route={{ params: { stockLocation: SHOP, product: bell } }} />,
    {
      modules: [StockModule],
      state: {
        appConfig,
        productIndicators: {
          productIndicators: { id: 7, realQty: 80 },
          listOwners: { productIndicators: elsewhere },
        },
      },
      server: { ...server, 'POST stock-correction/': () => Promise.reject({ status: 500 }) },
    },
  );
  await screen.findByDisplayValue('5.00');
  expect(getButtons()).toEqual([]);
  await userEvent.press(screen.getByLabelText('Reason'));
  await userEvent.press(await screen.findByText('Lost'));
  expect(getButtons()).toEqual(['Save', 'Validate']);

  await countOther('4');
  await userEvent.press(screen.getByText('Validate'));
  expect(requests.find(({ url }) => url.endsWith('stock-correction/'))?.body).toEqual({
    productId: 7,
    stockLocationId: 2,
    reasonId: 3,
    trackingNumberId: null,
    status: 2,
    realQty: 4,
  });
  expect(screen.getByLabelText('Real quantity').props.value).toBe('4.00');
});

const frame = { ...bell, trackingNumberConfiguration: { id: 1 } };
const number = { id: 4, trackingNumberSeq: 'F-4', product: frame };

test.each([
  ['its own', [{ id: 1, currentQty: '1.00' }], '1.00 Piece', '1.00', false],
  ['unknown, where it has none', [], 'Unknown', '', true],
])(
  "of a tracking number the recorded stock is %s, not the product's",
  async (_, lines, recorded, count, isHeldBack) => {
    await renderInApp(
      <StockCorrectionCreationScreen
        route={{ params: { stockLocation: SHOP, product: frame, trackingNumber: number } }}
      />,
      {
        modules: [StockModule],
        state: { appConfig },
        server: { ...server, 'POST StockLocationLine/search': () => ({ status: 0, data: lines }) },
      },
    );
    expect(await screen.findByText(`Recorded quantity : ${recorded}`)).toBeTruthy();
    expect(screen.getByLabelText('Real quantity').props.value).toBe(count);
    await userEvent.press(screen.getByLabelText('Reason'));
    await userEvent.press(await screen.findByText('Lost'));
    expect(screen.getByRole('button', { name: 'Validate' }).props.accessibilityState.disabled).toBe(
      isHeldBack,
    );
  },
);

async function openCorrection(correction: object, answers: object = {}) {
  const app = await renderInApp(<Screen />, {
    modules: [StockModule],
    state: { appConfig },
    server: { ...server, 'POST StockCorrection/5/fetch': found(correction), ...answers },
  });
  await act(async () =>
    app.navigation.navigate('StockCorrectionDetailsScreen', { stockCorrectionId: 5 }),
  );
  await screen.findByText('Bell');
  const getSent = () => app.requests.find(({ method }) => method === 'PUT')?.body;
  return { getSent };
}

test('a draft can be validated untouched, or saved once it is changed', async () => {
  const { getSent } = await openCorrection(draft);
  expect(getButtons()).toEqual(['Validate']);
  await userEvent.press(screen.getByText('Validate'));
  expect(getSent()).toEqual({
    version: 2,
    realQty: null,
    status: 2,
    reasonId: null,
    comments: null,
  });
});

test('what was changed of a draft is sent', async () => {
  const { getSent } = await openCorrection(draft);
  const field = screen.getByLabelText('Real quantity');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, '8');
  // Before the field is left: a button that comes then would move the other from under the finger.
  expect(getButtons()).toEqual(['Save', 'Validate']);
  await fireEvent(field, 'blur');
  await userEvent.press(screen.getByText('Save'));
  expect(getSent()).toEqual({ version: 2, realQty: 8, status: 1, reasonId: 3, comments: null });
});

test('a validated correction is only shown, with what the database held then', async () => {
  await openCorrection({ ...draft, statusSelect: 2 });
  expect(await screen.findByText('Recorded quantity : 6.00 Piece')).toBeTruthy();
  expect(getButtons()).toEqual([]);
});

test('stock that is still being read is no stock of 0', async () => {
  await openCorrection(draft, { 'POST fetch-product-with-stock/7': () => new Promise(() => {}) });
  expect(screen.getByText('Recorded quantity : -')).toBeTruthy();
});
