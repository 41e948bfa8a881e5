import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { VirtualListProps } from '../platform/VirtualList';
import { AutoCompleteSearch } from './AutoCompleteSearch';

// The rows without a viewport: the test itself reaches the end.
jest.mock('../platform/VirtualList', () => {
  const shown: { props?: unknown } = {};
  const VirtualList = (props: VirtualListProps<unknown>) => {
    shown.props = props;
    return null;
  };
  return { VirtualList, shown };
});

type Product = { id: number; name: string };
const BOLTS: Product[] = Array.from({ length: 10 }, (_, id) => ({ id, name: `Bolt ${id}` }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('goes on with the text of the field, page by page, and leaves it its own answer', async () => {
  const fetchData = jest.fn();
  await render(
    <AutoCompleteSearch<Product>
      placeholder="Product"
      displayValue={({ name }) => name}
      objectList={BOLTS}
      fetchData={fetchData}
    />,
  );
  const wait = () => act(async () => jest.advanceTimersByTime(5000));
  const takeRequests = () => {
    const requests = fetchData.mock.calls.map(([{ page, searchValue }]) => [page, searchValue]);
    fetchData.mockClear();
    return requests;
  };
  const openAll = async () => {
    await fireEvent(screen.getByPlaceholderText('Product'), 'focus');
    await fireEvent.press(screen.getByText('More results...'));
  };
  const close = () => fireEvent.press(screen.getByLabelText('Cancel'));
  await fireEvent.changeText(screen.getByPlaceholderText('Product'), 'Bolt');
  await wait();
  takeRequests();

  await openAll();
  await wait();
  expect(takeRequests()).toEqual([
    [0, 'Bolt'],
    [0, 'Bolt'],
  ]);
  await act(async () => jest.requireMock('../platform/VirtualList').shown.props.onEndReached());
  expect(takeRequests()).toEqual([[1, 'Bolt']]);
  await close();
  expect(takeRequests()).toEqual([]);

  await openAll();
  await fireEvent.changeText(screen.getAllByPlaceholderText('Product')[1], 'Nut');
  await wait();
  takeRequests();
  await close();
  expect(takeRequests()).toEqual([[0, 'Bolt']]);
});
