import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { useState } from 'react';
import type { Module } from '../modules/Module';
import { uncheckedScreen } from '../screens/ScreenParams';
import { createRecordSearch } from '../store/createRecordSearch';
import { createServerSlice } from '../store/createServerSlice';
import { renderInApp } from '../testing/renderInApp';
import { uncheckedText } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { createRecordPicker } from './createRecordPicker';
import type { FilterFieldProps, ListFilter } from './ListFilter';
import {
  recordFilter,
  recordsFilter,
  rowChipsFilter,
  selectionFilter,
  switchFilter,
  toggleFilter,
} from './listFilters';
import type { RecordCardProps, RecordListTable } from './RecordList';
import { RecordListScreen } from './RecordListScreen';
import { SwitchedListScreen } from './SwitchedListScreen';

const text = uncheckedText;
const search = jest.fn((_: { name: string; isOther?: boolean }) => []);

const searchIn = (name: string) =>
  createRecordSearch(`order/${name}`, {
    model: `db.${name}`,
    fieldKey: 'order',
    action: text('search'),
    getCriteria: (asked) => search({ name, ...asked }),
  });

const orderReducer = createServerSlice('order', {
  lists: {
    orderList: { action: searchIn('Order') },
    teamList: { action: searchIn('Team') },
    lineList: { action: searchIn('Line'), owner: 'orderId' },
    clientList: { action: searchIn('Client') },
  },
  records: { typeList: { action: searchIn('Type'), empty: [] } },
});
const { places } = orderReducer;

const OrderScreen = () => <Text>the order</Text>;
const content = ['Draft', 'Open', 'Urgent', 'Closed'].map((key, value) => ({
  key,
  value,
  title: text(key),
  color: null,
}));
const modules: Module[] = [
  {
    name: 'orders',
    reducers: { order: orderReducer },
    screens: {
      [uncheckedScreen('OrderScreen')]: { title: text('Order'), component: OrderScreen },
    },
    models: { typeObjects: [{ modelName: 'db.Order', fields: { statusSelect: { content } } }] },
  },
];

const Card = ({ record, onOpen }: RecordCardProps<ServerRecord>) => (
  <Text onPress={() => onOpen(record)}>{record.name}</Text>
);
const display = ({ name }: ServerRecord) => name;
const opening = { screen: uncheckedScreen('OrderScreen'), param: 'orderId' };

const ORDERS: RecordListTable<ServerRecord> = {
  ...opening,
  place: places.orderList,
  Card,
  placeholder: text('Reference'),
  displayRecord: display,
  filters: [
    switchFilter('userId', {
      off: text('All'),
      on: text('Mine'),
      getArguments: (isOn, userId) => ({ userId: isOn ? userId : null }),
    }),
    recordFilter(
      'clientId',
      createRecordPicker({ place: places.clientList, display, title: text('Client') }),
    ),
    [
      toggleFilter('isLate'),
      recordsFilter('typeList', { place: places.typeList, title: text('Type') }),
    ],
    selectionFilter('statusList', {
      type: 'Order',
      keys: ['Open', 'Urgent', 'Closed'],
      isMulti: true,
      start: ['Urgent'],
    } as never),
  ],
};

const answer =
  (...names: string[]) =>
  () => ({
    status: 0,
    data: names.map((name, index) => ({ id: index + 1, name })),
  });
const server = {
  'POST db.Order/search': answer('SO1', 'SO2'),
  'POST db.Team/search': answer('SO3'),
  'POST db.Client/search': answer('Loire', 'Lyon'),
  'POST db.Type/search': answer('Repair', 'Sale'),
};
const lastSearch = () => search.mock.calls.findLast(([{ name }]: any) => name === 'Order')?.[0];

beforeEach(() => search.mockClear());

test('lists, filters and opens records as its table says', async () => {
  const app = await renderInApp(<RecordListScreen table={ORDERS} search={{ companyId: 3 }} />, {
    modules,
    server,
  });
  await screen.findByText('SO1');
  expect(lastSearch()).toMatchObject({
    companyId: 3,
    userId: null,
    typeList: [],
    statusList: [{ key: 2 }],
    page: 0,
  });
  expect(screen.queryByText('Draft')).toBeNull();

  await fireEvent.press(screen.getByText('Mine'));
  await fireEvent.press(screen.getByText('Open'));
  await fireEvent.changeText(screen.getByPlaceholderText('Client'), 'Lo');
  await fireEvent.press(await screen.findByText('Loire'));
  expect(lastSearch()).toMatchObject({
    userId: 1,
    clientId: 1,
    statusList: [{ key: 2 }, { key: 1 }],
  });

  await userEvent.press(screen.getByText('SO2'));
  expect(app.getRoute()).toEqual({ name: 'OrderScreen', params: { orderId: 2 } });
});

test('chips for loaded rows ask for further pages until one of them shows', async () => {
  const LINES: RecordListTable<ServerRecord> = {
    ...opening,
    place: places.lineList,
    Card,
    filters: [
      rowChipsFilter<ServerRecord>('state', {
        useItems: () => ['Done', 'Open'].map((key) => ({ key, title: key })),
        getKey: ({ name }) => name,
      }),
    ],
  };
  const pages = [Array(10).fill('Open'), Array(10).fill('Open'), ['Done']];
  const { requests } = await renderInApp(<RecordListScreen table={LINES} owner={{ id: 4 }} />, {
    modules,
    server: {
      'POST db.Line/search': ({ body }) => answer(...pages[body.offset / 10])(),
    },
  });
  expect((await screen.findAllByText('Open')).length).toBeGreaterThan(1);
  expect(search.mock.lastCall?.[0]).toMatchObject({ orderId: 4 });

  await fireEvent.press(screen.getByText('Done'));
  expect(await screen.findAllByText('Done')).toHaveLength(2);
  const lineSearches = requests.filter(({ url }) => url.includes('Line'));
  expect(lineSearches.map(({ body }) => body.offset)).toEqual([0, 10, 20]);
});

test('rows of another record that come over those on the screen are replaced again', async () => {
  const LINES = { ...opening, place: places.lineList, Card };
  const { store } = await renderInApp(<RecordListScreen table={LINES} owner={{ id: 4 }} />, {
    modules,
    server: {
      'POST db.Line/search': ({ body }) => answer(JSON.stringify(body).includes('5') ? 'B' : 'A')(),
    },
  });
  await screen.findByText('A');
  search.mockClear();
  await act(async () => void (await store.dispatch(places.lineList.search({ orderId: 5 }))));
  expect(await screen.findByText('A')).toBeTruthy();
  expect(search.mock.calls).toMatchObject([[{ orderId: 5 }], [{ orderId: 4 }]]);
});

const PLAIN_ORDERS = { ...opening, place: places.orderList, Card };
const OtherScreen = () => <RecordListScreen table={PLAIN_ORDERS} search={{ isOther: true }} />;

test('a list keeps its rows where another one has put its own, also when it cannot be read again', async () => {
  const other = uncheckedScreen('OtherScreen');
  let answerLater: (() => Promise<object>) | null = null;
  const { navigation } = await renderInApp(<RecordListScreen table={PLAIN_ORDERS} />, {
    modules: [
      ...modules,
      { name: 'others', screens: { [other]: { title: text('Others'), component: OtherScreen } } },
    ],
    server: {
      'POST db.Order/search': () =>
        answerLater?.() ?? answer(search.mock.lastCall?.[0].isOther ? 'B' : 'A')(),
    },
  });
  await screen.findByText('A');
  await act(async () => navigation.navigate(other));
  await screen.findByText('B');
  let fail = () => {};
  answerLater = () => new Promise((_, reject) => (fail = reject));
  await act(async () => navigation.goBack());
  expect(screen.queryByText('B')).toBeNull();
  expect(screen.getByText('A')).toBeTruthy();

  await act(async () => fail());
  expect(screen.getByText('A')).toBeTruthy();
  answerLater = null;
  await fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('A')).toBeTruthy();
  expect(screen.queryByText('Try again')).toBeNull();
});

const Letter = ({ title }: { title: string }) => <Text>{`Letter ${title}`}</Text>;

function OrdersAfterWrites() {
  const [writes, setWrites] = useState(0);
  return (
    <>
      <Text onPress={() => setWrites(writes + 1)}>Split</Text>
      <RecordListScreen table={ORDERS} occasion={writes} />
    </>
  );
}

test('what happened to its rows reads a list again, for the text that is in its search', async () => {
  await renderInApp(<OrdersAfterWrites />, { modules, server });
  await fireEvent.changeText(await screen.findByPlaceholderText('Reference'), 'SO');
  await screen.findByText('SO1');
  search.mockClear();
  await fireEvent.press(screen.getByText('Split'));
  expect(search.mock.calls).toEqual([[expect.objectContaining({ searchValue: 'SO', page: 0 })]]);
});

test('rows of one group stand below its title', async () => {
  const byLetter = { getTitle: ({ name }: ServerRecord) => name[0], Header: Letter };
  const table = { ...opening, place: places.orderList, Card, groups: byLetter };
  await renderInApp(<RecordListScreen table={table} />, {
    modules,
    server: { 'POST db.Order/search': answer('A1', 'A2', 'B1') },
  });
  await screen.findByText('B1');
  expect(screen.getAllByText(/^Letter/).map(({ props }) => props.children)).toEqual([
    'Letter A',
    'Letter B',
  ]);
});

test('two lists share a screen, each with its own filters', async () => {
  const TEAM = { ...opening, place: places.teamList, Card };
  await renderInApp(
    <SwitchedListScreen
      lists={[
        { title: text('My orders'), table: ORDERS },
        { title: text('Of my team'), table: TEAM, badge: <Text>12</Text> },
      ]}
    />,
    { modules, server },
  );
  expect(await screen.findByText('SO1')).toBeTruthy();
  await fireEvent.press(screen.getByText('Of my team'));
  expect(await screen.findByText('SO3')).toBeTruthy();
  expect(screen.queryByText('SO1')).toBeNull();
  expect(screen.getByText('12')).toBeTruthy();
});

const DayText = ({ value, onChange }: FilterFieldProps<string>) => (
  <Text onPress={() => onChange('2026-01-31')}>{value}</Text>
);

test('a filter that starts with today goes over to the new day, unless another was chosen', async () => {
  let today = '2026-03-02';
  const day: ListFilter<string> = {
    argument: 'day',
    start: () => today,
    Field: DayText,
  };
  const table = { ...ORDERS, filters: [day as ListFilter] };
  const app = await renderInApp(<RecordListScreen table={table} />, { modules, server });
  const comeBackOn = async (newDay: string) => {
    today = newDay;
    await act(() => app.navigation.navigate('OrderScreen', {}));
    await screen.findByText('the order');
    await act(() => app.navigation.goBack());
    await screen.findByText('SO1');
  };

  await screen.findByText('2026-03-02');
  await comeBackOn('2026-03-03');
  expect(lastSearch()).toMatchObject({ day: '2026-03-03' });
  await fireEvent.press(screen.getByText('2026-03-03'));
  await comeBackOn('2026-03-04');
  expect(lastSearch()).toMatchObject({ day: '2026-01-31' });
});
