/*
 * Tests which pages ScrollList asks for and what it shows, with each test playing the part of the
 * caller. VirtualList is replaced by a mock that draws all the rows and keeps its latest props,
 * through which the tests fire the callbacks for the end, the pull and the visible rows. The
 * `fetchData` spy loads nothing: a load begins and ends only when a test changes the props through
 * `showList`'s helpers.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from '../elements/Text';
import type { VirtualListProps } from '../platform/VirtualList';
import { ScrollList, type ScrollListProps } from './ScrollList';

// The rows without a viewport: the test itself reaches the end and pulls the rows.
jest.mock('../platform/VirtualList', () => {
  // Jest hoists the mock above the imports, so the factory has to fetch its modules itself.
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  // One spy serves the whole file, so calls from earlier tests can still be counted in it.
  const shown: { props?: unknown; scrollToTop: jest.Mock } = { scrollToTop: jest.fn() };
  const VirtualList = (props: VirtualListProps<unknown>) => {
    shown.props = props;
    useImperativeHandle(props.ref, () => ({ scrollToTop: shown.scrollToTop }), []);
    return (
      <View>
        {props.header}
        {props.data.map((item, index) => (
          <View key={index}>{props.renderItem({ item, index })}</View>
        ))}
        {props.footer}
      </View>
    );
  };
  return { VirtualList, shown };
});

type Row = { id: number };
type Props = Partial<ScrollListProps<Row>>;

const rows: Row[] = [{ id: 1 }, { id: 2 }];
const renderItem = ({ item }: { item: Row }) => <Text>{`row ${item.id}`}</Text>;
/**
 * Read afresh at each use, because every render replaces the props and their callbacks.
 */
const getRowsView = (): VirtualListProps<Row> =>
  jest.requireMock('../platform/VirtualList').shown.props;

async function showList(firstProps: Props = {}) {
  const fetchData = jest.fn();
  let props: Props = { fetchData, data: [], ...firstProps };
  await render(<ScrollList renderItem={renderItem} {...props} />);
  return {
    // Changes add up: a flag such as `loadingList` stays set until a later change takes it back.
    change: async (changes: Props) => {
      props = { ...props, ...changes };
      await screen.rerender(<ScrollList renderItem={renderItem} {...props} />);
    },
    // Counts only the spy made here; a test that swaps `fetchData` has to look at its own mock.
    askedPages: () => fetchData.mock.calls.map(([page]) => page),
    reachEnd: () => act(async () => getRowsView().onEndReached?.()),
    pullDown: () => act(async () => getRowsView().onRefresh?.()),
  };
}

describe('asking for pages', () => {
  it('waits for the answer to page 0 before it looks for rows on the next pages', async () => {
    const list = await showList();
    // Neither an end reached before the load starts nor a new empty array during it counts as the
    // answer.
    await list.reachEnd();
    await list.change({ loadingList: true });
    await list.change({ data: [] });
    expect(list.askedPages()).toEqual([0]);

    // The flag going back to false marks the answer. As it holds no rows, page 1 is asked for
    // without the end being reached.
    await list.change({ loadingList: false, data: [] });
    expect(list.askedPages()).toEqual([0, 1]);
  });

  it('goes on while no row is to be shown, until rows come', async () => {
    const list = await showList();
    await list.change({ loadingList: true });
    await list.change({ loadingList: false });
    // Each load is a pair of changes. Page 1 ends without rows, which leads to page 2; that one
    // brings rows, and the asking stops.
    await list.change({ moreLoading: true });
    await list.change({ moreLoading: false });
    await list.change({ moreLoading: true });
    await list.change({ moreLoading: false, data: rows });
    expect(list.askedPages()).toEqual([0, 1, 2]);
  });

  it('does not ask without end when each render brings a new empty list', async () => {
    const list = await showList();
    await list.change({ loadingList: true });
    await list.change({ loadingList: false, data: [] });
    // A new array without a load in between is no new answer, so page 2 must not follow.
    await list.change({ data: [] });
    await list.change({ data: [] });
    expect(list.askedPages()).toEqual([0, 1]);
  });

  it('starts again at page 1 after page 0 was loaded by the caller, even during another load', async () => {
    const list = await showList({ data: rows });
    await list.reachEnd();
    await list.reachEnd();
    await list.change({ moreLoading: true });
    // The caller reloads page 0 by itself, so no request for it is counted. The next end then asks
    // for page 1 instead of 3.
    await list.change({ loadingList: true });
    await list.change({ loadingList: false, moreLoading: false });
    await list.reachEnd();
    expect(list.askedPages()).toEqual([0, 1, 2, 1]);
  });

  it('makes good for an end that was reached while page 0 was still loading', async () => {
    const list = await showList({ data: rows });
    await list.change({ loadingList: true });
    // Asks for nothing at once, but page 1 follows when the load ends, without a second end.
    await list.reachEnd();
    expect(list.askedPages()).toEqual([0]);

    await list.change({ loadingList: false, data: [...rows] });
    expect(list.askedPages()).toEqual([0, 1]);
  });

  it('asks for the next page once the last row is seen, also where the end is not reported', async () => {
    jest.useFakeTimers();
    const list = await showList({ data: rows });
    const see = async (index: number) => {
      await act(async () => getRowsView().onVisibleRowsChange?.([{ item: rows[index], index }]));
      return act(async () => jest.advanceTimersByTime(300));
    };
    await see(0);
    expect(list.askedPages()).toEqual([0]);
    await see(1);
    expect(list.askedPages()).toEqual([0, 1]);

    // The last row seen and the end reported are two signs of the same end: they must give page 2
    // once, not 2 and 3.
    getRowsView().onVisibleRowsChange?.([{ item: rows[1], index: 1 }]);
    await list.reachEnd();
    await act(async () => jest.advanceTimersByTime(300));
    expect(list.askedPages()).toEqual([0, 1, 2]);
    jest.useRealTimers();
  });

  it('asks page 0 through a new fetch operation and when the rows are pulled', async () => {
    // With `filter` the list asks for no further pages, which leaves only the requests for page 0
    // to count.
    const list = await showList({ data: rows, filter: true });
    const fetchOthers = jest.fn();
    await list.change({ fetchData: fetchOthers });
    await list.pullDown();
    // The first spy keeps its one request from mounting. The new operation gets two: one for being
    // new, one for the pull.
    expect(list.askedPages()).toEqual([0]);
    expect(fetchOthers.mock.calls).toEqual([[0], [0]]);
  });

  it.each<[string, Props]>([
    ['the list has ended', { isListEnd: true }],
    ['a page is loading', { moreLoading: true }],
    ['the rows are a filtered selection', { filter: true }],
  ])('asks no further page while %s', async (_, props) => {
    // Page 0 is asked for on mounting in each of these states; neither the end nor a list that
    // becomes empty may add a page.
    const list = await showList({ data: rows, ...props });
    await list.reachEnd();
    await list.change({ data: [] });
    expect(list.askedPages()).toEqual([0]);
  });
});

describe('what is shown', () => {
  afterEach(() => jest.useRealTimers());

  it('keeps the rows during a short load and shows a long one', async () => {
    jest.useFakeTimers();
    const list = await showList({ data: rows });
    await list.change({ loadingList: true });
    // The rows must still be there after 1400 ms and gone after 1600. They stay mounted, but the
    // query passes over them because they are hidden by `aria-hidden`.
    await act(async () => jest.advanceTimersByTime(1400));
    expect(screen.getByText('row 1')).toBeTruthy();
    await act(async () => jest.advanceTimersByTime(200));
    expect(screen.queryByText('row 1')).toBeNull();
    await list.change({ loadingList: false });
    expect(screen.getByText('row 1')).toBeTruthy();
  });

  it('starts at the top with another question, and keeps the place for the same one', async () => {
    const { scrollToTop } = jest.requireMock('../platform/VirtualList').shown;
    const list = await showList({ data: rows, question: 'steel' });
    scrollToTop.mockClear();
    await list.change({ loadingList: true });
    await list.change({ loadingList: false, data: [...rows] });
    // As `question` is given, a new `fetchData` is not another question, and the list keeps its
    // place.
    await list.change({ fetchData: jest.fn() });
    expect(scrollToTop).not.toHaveBeenCalled();
    await list.change({ question: 'wood' });
    expect(scrollToTop.mock.calls).toEqual([[{ animated: false }]]);
  });

  // The text depends on whether there are rows, and null counts as an empty list.
  it.each<[string, Props, string]>([
    ['rows', { data: rows }, 'No more items.'],
    ['an empty list', { data: [] }, 'No data.'],
    ['no list', { data: null }, 'No data.'],
  ])('ends %s with its text', async (_, props, text) => {
    await showList({ isListEnd: true, ...props });
    expect(screen.getByText(text)).toBeTruthy();
  });
});
