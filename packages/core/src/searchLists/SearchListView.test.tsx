import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import type { ComponentProps, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { cameraScannerReducer } from '../scanning/cameraScannerSlice';
import { scannerReducer, scanValue } from '../scanning/scannerSlice';
import { SearchListView } from './SearchListView';
import { useListRequests } from './useListRequests';

let mockIsFocused = true;
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
const mockNavigation = { isFocused: () => mockIsFocused };
jest.mock('../screens/useNavigation', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../translations/useTranslator', () => {
  const translator = { t: (key: string) => key };
  return { useTranslator: () => translator };
});

type Thing = { id: number; name: string };
type Props = ComponentProps<typeof SearchListView<Thing>>;

const sent: any[] = [];
let slowAnswer: Promise<unknown> | null = null;
const sliceFunction = (data: any) => {
  sent.push(data);
  const held = slowAnswer;
  return held ? () => held : { type: 'search', meta: { outcome: 'done' } };
};
const displaySearchValue = ({ name }: Thing) => name;
const renderListItem = ({ item }: { item: Thing }) => <Text>{item.name}</Text>;
const FILTERS = { partnerId: 3, page: 5, searchValue: 'mine' };
const NO_THINGS: Thing[] = [];

function setUp() {
  const store = configureStore({
    reducer: { scanner: scannerReducer, cameraScanner: cameraScannerReducer },
  });
  const view = (props: Partial<Props> = {}) => (
    <Provider store={store}>
      <SearchListView<Thing>
        list={NO_THINGS}
        isListEnd
        sliceFunction={sliceFunction}
        sliceFunctionData={FILTERS}
        displaySearchValue={displaySearchValue}
        searchPlaceholder="Reference"
        renderListItem={renderListItem}
        {...props}
      />
    </Provider>
  );
  return { store, view };
}

const bar = () => screen.getByPlaceholderText('Reference');

beforeEach(() => {
  mockIsFocused = true;
  sent.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('opening, typing and filtering ask for page 0 once each', async () => {
  const { view } = setUp();
  await render(view());
  expect(sent).toEqual([{ partnerId: 3, searchValue: null, page: 0 }]);

  await fireEvent.changeText(bar(), 'AB');
  await act(async () => void jest.advanceTimersByTime(5_000));
  expect(sent.slice(1)).toEqual([{ partnerId: 3, searchValue: 'AB', page: 0 }]);

  await screen.rerender(view({ sliceFunctionData: { partnerId: 4 } }));
  expect(sent.slice(2)).toEqual([{ partnerId: 4, searchValue: 'AB', page: 0 }]);
});

test('returning to the screen asks again, with the last text', async () => {
  const { view } = setUp();
  await render(view());
  await fireEvent.changeText(bar(), 'AB');
  sent.length = 0;
  mockIsFocused = false;
  await screen.rerender(view({ isListEnd: false }));
  mockIsFocused = true;
  await screen.rerender(view());
  expect(sent).toEqual([{ partnerId: 3, searchValue: 'AB', page: 0 }]);
});

test('a list that keeps its rows asks on the return only if another search replaced them', async () => {
  const { store } = setUp();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const openList = (getFilters: () => object) =>
    renderHook(() => useListRequests({ sliceFunction, getFilters, keepsRows: true }), { wrapper });
  const mine = () => ({ partnerId: 3 });
  const { rerender } = await openList(mine);

  for (const others of [[], [{ partnerId: 4 }]]) {
    mockIsFocused = false;
    await rerender(undefined);
    mockIsFocused = true;
    for (const filters of others) await (await openList(() => filters)).unmount();
    sent.length = 0;
    await rerender(undefined);
    expect(sent).toMatchObject(others.map(mine));
  }
});

test('a return reads all rows that there were in one go, so that the list keeps its place', async () => {
  const { store } = setUp();
  const getFilters = () => FILTERS;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result, rerender } = await renderHook(
    () => useListRequests({ sliceFunction, getFilters }),
    { wrapper },
  );
  await act(() => result.current.fetchPage(1));
  const { question } = result.current;
  sent.length = 0;
  for (const isFocused of [false, true]) {
    mockIsFocused = isFocused;
    await rerender(undefined);
  }
  expect(sent).toMatchObject([{ page: 0, pages: 2 }]);
  expect(result.current).toMatchObject({ isReadingAgain: false });
  expect(result.current.question).toBe(question);

  await act(() => result.current.fetchSearch({ searchValue: 'AB' }));
  expect(sent.slice(1)).toMatchObject([{ page: 0, searchValue: 'AB' }]);
  expect(result.current.question).not.toBe(question);
});

test('rows that another screen has found never show in the place of those that are read again', async () => {
  const { store, view } = setUp();
  const shown = await render(view({ list: [{ id: 1, name: 'mine' }] }));
  mockIsFocused = false;
  await shown.rerender(view({ list: [{ id: 1, name: 'mine' }] }));

  mockIsFocused = true;
  const others = () => ({ partnerId: 4 });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const search = { sliceFunction, getFilters: others };
  await (await renderHook(() => useListRequests(search), { wrapper })).unmount();

  let answer = () => {};
  slowAnswer = new Promise((resolve) => {
    answer = () => resolve({ meta: { outcome: 'done' } });
  });
  await shown.rerender(view({ list: [{ id: 2, name: 'theirs' }] }));
  expect(shown.getByText('mine')).toBeTruthy();
  await shown.rerender(view({ list: [{ id: 3, name: 'mine anew' }] }));
  expect(shown.getByText('mine')).toBeTruthy();
  slowAnswer = null;
  await act(async () => answer());
  expect(shown.getByText('mine anew')).toBeTruthy();
});

test('the search emptied behind an opened record is asked on the return', async () => {
  const { view } = setUp();
  await render(view());
  await fireEvent.changeText(bar(), 'AB');
  sent.length = 0;
  mockIsFocused = false;
  await screen.rerender(view({ searchNavigate: 1 }));
  expect(sent).toEqual([]);
  mockIsFocused = true;
  await screen.rerender(view({ searchNavigate: 1 }));
  expect(sent).toEqual([{ partnerId: 3, searchValue: null, page: 0 }]);
});

test('a list that could not be loaded says so, and loads at a press', async () => {
  const { view } = setUp();
  await render(view({ failedPart: 'list' }));
  expect(screen.queryByText('Base_NoData')).toBeNull();
  await fireEvent.press(screen.getByText('Base_TryAgain'));
  expect(sent).toHaveLength(2);
  await screen.rerender(view());
  expect(screen.getByText('Base_NoData')).toBeTruthy();
});

test('rows that could not be read again stay, under a word of it', async () => {
  const { view } = setUp();
  await render(view({ list: [{ id: 1, name: 'A' }], failedPart: 'list' }));
  expect(screen.getByText('A')).toBeTruthy();
  expect(screen.getByText('Base_ListOutdated')).toBeTruthy();
  await fireEvent.press(screen.getByText('Base_TryAgain'));
  expect(sent).toHaveLength(2);
});

test('a scan chooses the record that alone answers it, never the one shown before', async () => {
  const onChangeSearchValue = jest.fn();
  const { store, view } = setUp();
  const props = { scanKeySearch: 'things', onChangeSearchValue };
  await render(view({ ...props, list: [{ id: 1, name: 'A' }] }));
  await act(async () => void store.dispatch(scanValue('B')));
  expect(sent.at(-1)).toMatchObject({ searchValue: 'B', page: 0 });
  expect(onChangeSearchValue).not.toHaveBeenCalled();

  const answer = { id: 2, name: 'B' };
  await screen.rerender(view({ ...props, list: [answer] }));
  expect(onChangeSearchValue).toHaveBeenCalledWith(answer);

  await screen.rerender(view({ ...props, list: [answer], searchNavigate: true }));
  expect(bar().props.value ?? '').toBe('');
});

test('a scan of the only record shown opens it, though the list stays as it is', async () => {
  const onChangeSearchValue = jest.fn();
  const { store, view } = setUp();
  const list = [{ id: 1, name: 'A' }];
  const props = { scanKeySearch: 'things', onChangeSearchValue, list };
  await render(view(props));
  await act(async () => void store.dispatch(scanValue('A')));
  await screen.rerender(view({ ...props, loading: true }));
  expect(onChangeSearchValue).not.toHaveBeenCalled();
  await screen.rerender(view(props));
  expect(onChangeSearchValue).toHaveBeenCalledWith(list[0]);
});
