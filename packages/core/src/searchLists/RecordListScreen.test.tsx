import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { Provider } from 'react-redux';
import { uncheckedScreen } from '../screens/ScreenParams';
import { initSelections } from '../selections/selectionProvider';
import { uncheckedText } from '../translations/TextTable';
import { type RecordCardProps, RecordListScreen, type RecordListTable } from './RecordListScreen';

const mockNavigate = jest.fn();
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => true }));
jest.mock('../screens/useNavigation', () => {
  const navigation = { navigate: (...target: unknown[]) => mockNavigate(...target) };
  return { useNavigation: () => navigation };
});

type Order = { id: number; name: string };

const CLIENT = { id: 7 };
const search = jest.fn((_argument: object) => ({ type: 'search', meta: { outcome: 'done' } }));

const ORDERS: RecordListTable<Order> = {
  storeKey: 'order',
  list: 'orderList',
  search,
  screen: uncheckedScreen('OrderScreen'),
  param: 'orderId',
  Card: ({ record, onOpen }: RecordCardProps<Order>) => (
    <Text onPress={() => onOpen(record)}>{record.name}</Text>
  ),
  placeholder: uncheckedText('Reference'),
  displayRecord: ({ name }) => name,
  pickers: [
    {
      filter: 'clientId',
      Picker: ({ onChange }) => <Text onPress={() => onChange(CLIENT)}>Client</Text>,
    },
  ],
  statuses: { typeKey: 'Order', keys: ['Open', 'Closed'] },
};

test('lists, filters and opens records as its table says', async () => {
  const content = ['Draft', 'Open', 'Closed'].map((key, value) => ({
    key,
    value,
    title: uncheckedText(key),
    color: null,
  }));
  initSelections([{ modelName: 'db.Order', fields: { statusSelect: { content } } }]);
  const store = configureStore({
    reducer: { order: () => ({ orderList: [{ id: 4, name: 'SO4' }], isListEnd: true }) },
  });
  await render(
    <Provider store={store}>
      <RecordListScreen table={ORDERS} />
    </Provider>,
  );
  expect(screen.queryByText('Draft')).toBeNull();

  await fireEvent.press(screen.getByText('Client'));
  await fireEvent.press(screen.getByText('Open'));
  expect(search.mock.lastCall?.[0]).toMatchObject({
    clientId: 7,
    statusList: [{ key: 1 }],
    page: 0,
  });

  await fireEvent.press(screen.getByText('SO4'));
  expect(mockNavigate).toHaveBeenCalledWith('OrderScreen', { orderId: 4 });
});
