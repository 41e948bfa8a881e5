import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { memo, useCallback, useState } from 'react';
import { useRefreshAction } from '../header/useRefreshAction';
import type { Module } from '../modules/Module';
import { uncheckedScreen } from '../screens/ScreenParams';
import { useAnswer } from '../server/useAnswer';
import { createRecordSearch } from '../store/createRecordSearch';
import { createServerSlice } from '../store/createServerSlice';
import { found, renderInApp } from '../testing';
import { uncheckedText } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import type { RecordCardProps, RecordListTable } from './RecordList';
import { RecordListScreen } from './RecordListScreen';

const text = uncheckedText;
const stockReducer = createServerSlice('stock', {
  lists: {
    productList: {
      action: createRecordSearch('stock/search', {
        model: 'db.Product',
        fieldKey: 'product',
        action: text('search'),
      }),
    },
  },
});

const countStock = jest.fn(async (_: string) => 0);

beforeEach(() => countStock.mockReset().mockResolvedValue(0));

const Card = memo(({ record, onOpen }: RecordCardProps<ServerRecord>) => {
  const ask = useCallback(() => countStock(record.name), [record]);
  const { answer } = useAnswer(ask, { keepsEarlier: true });
  return <Text onPress={() => onOpen(record)}>{`${record.name}: ${answer}`}</Text>;
});

const PRODUCTS: RecordListTable<ServerRecord> = {
  place: stockReducer.places.productList,
  Card,
  placeholder: text('Product'),
  screen: uncheckedScreen('ProductScreen'),
  param: 'id',
};
function ProductListScreen() {
  const [owner, setOwner] = useState({});
  useRefreshAction('products', text('Refresh'), () => setOwner({}), { showInHeader: true });
  return <RecordListScreen table={PRODUCTS} occasion={owner} />;
}

const LIST = uncheckedScreen('ProductListScreen');
const modules: Module[] = [
  {
    name: 'stock',
    reducers: { stock: stockReducer },
    screens: {
      [LIST]: { title: text('Products'), component: ProductListScreen, actionID: 'products' },
      [PRODUCTS.screen as string]: { title: text('Product'), component: () => <Text>one</Text> },
    },
  },
];

type App = Awaited<ReturnType<typeof renderInApp>>;
const rest = () => act(() => new Promise((done) => setTimeout(done, 500)));

test.each<[string, (app: App) => Promise<unknown>]>([
  [
    'pulled down',
    () => fireEvent(screen.container.queryAll(({ props }) => props.onRefresh)[0], 'refresh'),
  ],
  ['refreshed by its header', () => fireEvent.press(screen.getByLabelText('Refresh'))],
  [
    'come back to',
    async ({ navigation }) => {
      await fireEvent.press(screen.getByText('Bell: 0'));
      await screen.findByText('one');
      await act(async () => navigation.goBack());
    },
  ],
])('a list that is %s asks once for what hangs on each row, changed or not', async (_, reread) => {
  const products = ['Bell', 'Fork'].map((name, id) => ({ id, name }));
  const app = await renderInApp(<Text>menu</Text>, {
    modules,
    hasHeaders: true,
    server: { 'POST db.Product/search': () => found(...products) },
  });
  const openList = () => act(async () => app.navigation.navigate(LIST));
  await openList();
  await screen.findByText('Bell: 0');
  await act(async () => app.navigation.goBack());

  countStock.mockClear();
  await openList();
  await rest();
  // Its rows were held: they have asked before they were read.
  expect(countStock.mock.calls).toEqual([['Bell'], ['Fork']]);

  countStock.mockClear().mockResolvedValue(5);
  products[1] = { id: 1, name: 'New fork' };
  await reread(app);
  await rest();
  expect(screen.getAllByText(/: 5/)).toHaveLength(2);
  expect(countStock.mock.calls.flat().sort()).toEqual(['Bell', 'New fork']);

  countStock.mockClear();
  await fireEvent.changeText(screen.getByPlaceholderText('Product'), 'B');
  await rest();
  expect(countStock).not.toHaveBeenCalled();
});

test('what could not be read along with the rows is asked again by their "Try again"', async () => {
  let isOffline = false;
  const search = () =>
    isOffline ? Promise.reject({ status: 502 }) : found({ id: 0, name: 'Bell' });
  const { navigation } = await renderInApp(<Text>menu</Text>, {
    modules,
    server: { 'POST db.Product/search': search },
  });
  const openList = () => act(async () => navigation.navigate(LIST));
  await openList();
  await screen.findByText('Bell: 0');
  await act(async () => navigation.goBack());

  isOffline = true;
  countStock.mockRejectedValue(new Error('offline'));
  await openList();
  await screen.findByText('Bell: undefined');
  const retry = await screen.findByText('Try again');

  isOffline = false;
  countStock.mockResolvedValue(5);
  await fireEvent.press(retry);
  await screen.findByText('Bell: 5');
});
