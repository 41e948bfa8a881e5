import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { uncheckedScreen } from '../screens/ScreenParams';
import { getEqualityCriteria } from '../server/getEqualityCriteria';
import { createRecordFetch } from '../store/createRecordFetch';
import { createRecordSearch } from '../store/createRecordSearch';
import { createServerSlice } from '../store/createServerSlice';
import { renderInApp } from '../testing/renderInApp';
import { found } from '../testing/serveRequests';
import { uncheckedText as text } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { createRecordPicker } from './createRecordPicker';
import { RecordListScreen } from './RecordListScreen';

// The rows without a viewport: the test itself reaches their end.
jest.mock('../../../ui/src/platform/VirtualList', () => {
  const { View } = jest.requireActual('react-native');
  const shown: any = {};
  const VirtualList = (props: any) => {
    shown.props = props;
    return <View>{props.footer}</View>;
  };
  return { VirtualList, shown };
});
const view = () => jest.requireMock('../../../ui/src/platform/VirtualList').shown.props;

const orders = { model: 'db.Order', fieldKey: 'order', action: text('read') };
type OfName = { name?: string };
const searchOrders = createRecordSearch<ServerRecord, OfName>('order/search', {
  ...orders,
  getCriteria: ({ name }) => getEqualityCriteria({ name }),
});
const fetchOrder = createRecordFetch('order/fetch', { ...orders, idName: 'orderId' });
const orderReducer = createServerSlice('order', {
  lists: { orderList: { action: searchOrders } },
  records: { order: { action: fetchOrder, shownIn: 'orderList', comesFirst: true } },
});
const place = orderReducer.places.orderList;
const display = ({ name }: ServerRecord) => name;
const TABLE = {
  place,
  Card: ({ record }: { record: ServerRecord }) => <Text>{record.name}</Text>,
  placeholder: text('Reference'),
  displayRecord: display,
  screen: uncheckedScreen('OrderScreen'),
  param: 'orderId',
};
const OrderPicker = createRecordPicker<ServerRecord, OfName>({
  place,
  display,
  title: text('Order'),
  useSearch: ({ name }) => ({ name }),
});
const OTHER = uncheckedScreen('OtherScreen');
const OtherScreen = () => <OrderPicker name="late 34" />;
const modules = [
  {
    name: 'orders',
    reducers: { order: orderReducer },
    models: { searchFields: { order: ['name'] } },
    screens: { [OTHER]: { title: text('Others'), component: OtherScreen } },
  },
];

/** Orders of which a search finds those that are open, and contain its text. */
const createOrders = () =>
  Array.from({ length: 35 }, (_, index) => ({
    id: index + 1,
    version: 0,
    name: index >= 20 ? `late ${index}` : `${index}`,
    isOpen: true,
  }));

type App = Awaited<ReturnType<typeof showPages>>;

/** Shows two pages of the orders. */
async function showPages(element: React.JSX.Element) {
  const all = createOrders();
  let isOffline = false;
  let awaited: Promise<void> | undefined;
  const app = await renderInApp(element, {
    modules,
    server: {
      'POST db.Order/search': async ({ body }) => {
        await awaited;
        if (isOffline) throw new Error('Network');
        const [wanted] = JSON.stringify(body).match(/late[ \d]*/) ?? [''];
        const rows = all.filter(({ name, isOpen }) => isOpen && name.includes(wanted));
        return { status: 0, data: rows.slice(body.offset, body.offset + body.limit) };
      },
      'POST db.Order/': ({ url }) => found(all[Number(url.match(/(\d+).fetch/)?.[1]) - 1]),
    },
  });
  if (element !== LIST) await fireEvent.press(screen.getByLabelText('Search'));
  await waitFor(() => expect(view().data).toHaveLength(10));
  await reachEnd();
  await waitFor(() => expect(view().data).toHaveLength(20));
  return {
    ...app,
    all,
    setOffline: (isLost: boolean) => {
      isOffline = isLost;
    },
    /** Answers come once the function that it gives is called. */
    holdAnswers: () => {
      let answer = () => {};
      awaited = new Promise((resolve) => {
        answer = resolve;
      });
      return () => act(async () => answer());
    },
  };
}

const reachEnd = () => act(async () => view().onEndReached());
const type = (value: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Reference'), value);

const LIST = <RecordListScreen table={TABLE} />;

/** Comes back without a network from a screen that has put other rows in the list's place. */
async function comeBackOffline({ navigation, requests, setOffline }: App) {
  await act(async () => navigation.navigate(OTHER));
  await waitFor(() => expect(requests).toHaveLength(3));
  setOffline(true);
  await act(async () => navigation.goBack());
  await screen.findByText('Try again');
  setOffline(false);
}

test.each<[string, React.JSX.Element, (app: App) => Promise<unknown>]>([
  [
    'a write has read the list from its start',
    LIST,
    ({ store }) => act(async () => store.dispatch(searchOrders({}))),
  ],
  [
    'a page has failed, and a write has read the list from its start',
    LIST,
    async ({ store, setOffline }) => {
      setOffline(true);
      await reachEnd();
      await screen.findByText('Try again');
      setOffline(false);
      await act(async () => store.dispatch(searchOrders({})));
    },
  ],
  [
    'its search was emptied without a network',
    LIST,
    async ({ setOffline }) => {
      await type('late');
      await waitFor(() => expect(view().data).toHaveLength(10));
      setOffline(true);
      await type('');
      await screen.findByText('Try again');
      setOffline(false);
    },
  ],
  [
    'its user has come back without a network from a screen that has put other rows there',
    LIST,
    async (app) => {
      await comeBackOffline(app);
      await reachEnd();
      await waitFor(() => expect(view().data).toHaveLength(30));
    },
  ],
  [
    'the user has closed what it shows',
    LIST,
    async ({ all, store }) => {
      for (const order of all.slice(0, 12)) {
        Object.assign(order, { isOpen: false, version: 1 });
        await act(async () => store.dispatch(fetchOrder({ orderId: order.id })));
      }
    },
  ],
  [
    'the refresh of a pop-up has failed',
    <OrderPicker key="picker" />,
    async ({ setOffline }) => {
      setOffline(true);
      await act(async () => view().onRefresh());
      setOffline(false);
    },
  ],
])('all records can be reached, each of them once, after %s', async (_, element, change) => {
  const app = await showPages(element);
  await change(app);
  for (let pages = 0; pages < 5; pages += 1) {
    await reachEnd();
    await act(async () => new Promise((resolve) => setTimeout(resolve, 20)));
  }
  const ids = view().data.map(({ id }: ServerRecord) => id);
  expect(ids).toEqual(app.all.flatMap(({ id, isOpen }) => (isOpen ? [id] : [])));
});

test('a page that a lost reading has overtaken brings no rows of another screen', async () => {
  const app = await showPages(LIST);
  const { navigation, setOffline, holdAnswers } = app;
  await comeBackOffline(app);
  const answerPage = holdAnswers();
  await reachEnd();
  await act(async () => navigation.navigate('UserScreen'));
  const endReading = holdAnswers();
  await act(async () => navigation.goBack());
  await answerPage();
  setOffline(true);
  await endReading();
  expect(view().data).toHaveLength(20);
});

test('a further page that is tried again leaves the rows where they are', async () => {
  const { store, all, setOffline, holdAnswers } = await showPages(LIST);
  all[0].version = 1;
  await act(async () => store.dispatch(fetchOrder({ orderId: 1 })));
  setOffline(true);
  await reachEnd();
  await screen.findByText('Try again');
  expect(screen.queryByText(/out of date/)).toBeNull();

  const answer = holdAnswers();
  setOffline(false);
  await fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText(/out of date/)).toBeNull();
  await answer();
  await waitFor(() => expect(view().data).toHaveLength(30));
});

test('a pop-up asks once for what follows the rows of an emptied text, and then at "Try again"', async () => {
  const { requests, setOffline } = await showPages(<OrderPicker />);
  const typeInPopup = (value: string) =>
    fireEvent.changeText(screen.getAllByPlaceholderText('Order')[1], value);
  await typeInPopup('late');
  await waitFor(() => expect(view().data).toHaveLength(10));
  setOffline(true);
  await typeInPopup('');
  await reachEnd();
  const asked = requests.length;
  await reachEnd();
  expect(requests).toHaveLength(asked);

  setOffline(false);
  await fireEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(view().data[0].name).toBe('0'));
});
