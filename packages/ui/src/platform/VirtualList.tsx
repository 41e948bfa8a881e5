import {
  createContext,
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useContext,
  useDeferredValue,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  FlatList,
  type ListViewToken,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { createRowSight, RowPlaceContext } from '../lists/rowSight';
import { useStableCallback } from '../utils/hooks';
import { RowCell } from './RowCell';
import { renderScroller } from './renderScroller';

export type RowInfo<T> = { item: T; index: number };
export type VirtualListHandle = { scrollToTop: (options: { animated: boolean }) => void };

export type VirtualListProps<T> = {
  ref?: Ref<VirtualListHandle>;
  data: readonly T[];
  renderItem: (row: RowInfo<T>) => ReactElement | null;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  horizontal?: boolean;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onEndReached?: () => void;
  /** Pull-to-refresh; left out, the rows can't be pulled. */
  onRefresh?: () => void;
  onScrollOffset?: (offset: number) => void;
  onVisibleRowsChange?: (rows: RowInfo<T>[]) => void;
};

// The visible screen of rows, and one on each side: with more, cheap phones drop frames while scrolling.
// That near to the end of the rows, a quick scroll draws further ones at once, without a pause.
const KEPT_SCREENS = 3;
/** About a screen of them; the others follow in smaller steps. */
const FIRST_ROWS = 5;
/** Rows drawn in one go: more of them take longer than a frame. */
const ROWS_AT_ONCE = 3;
/** Between two goes, while there are rows ahead. Each looks at the whole list, so they are few. */
const PAUSE_MS = 120;
/** In screens. Browsers would otherwise ask for the next page only at the very end of the rows. */
const END_DISTANCE = 2;
const VISIBILITY = { itemVisiblePercentThreshold: 1 };

// Pages that shift while they are read can bring a record twice: each copy needs a key of its own.
function getRowKeys(data: readonly unknown[]): string[] {
  const counts = new Map<string, number>();
  return data.map((item, index) => {
    const id = (item as { id?: unknown } | null)?.id;
    if (id == null) {
      return `row-${index}`;
    }
    const key = String(id);
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return count === 0 ? key : `${key}-copy-${count}`;
  });
}

type DrawRow = (row: RowInfo<unknown>) => ReactElement | null;

const RenderItem = createContext<DrawRow>(() => null);

const RowSight = createContext(createRowSight(FIRST_ROWS));

const Row = ({ item, index }: RowInfo<unknown>) => (
  <RowPlaceContext value={useContext(RowSight).getPlace(index)}>
    {useContext(RenderItem)({ item, index })}
  </RowPlaceContext>
);

type CellProps = ViewProps & RowInfo<unknown>;

/** The list draws all its cells anew with each page and each step: only other rows matter. */
const Cell = memo(
  ({ item: _item, ...cell }: CellProps) => <RowCell {...cell} />,
  (before, after) => before.item === after.item && before.index === after.index,
);

const drawRow = ({ item, index }: RowInfo<unknown>) => <Row item={item} index={index} />;

function VirtualListView<T>({
  ref,
  data: newestData,
  renderItem: newestRenderItem,
  header,
  footer,
  horizontal = false,
  scrollEnabled = true,
  style,
  onEndReached,
  onRefresh,
  onScrollOffset,
  onVisibleRowsChange,
}: VirtualListProps<T>) {
  const list = useRef<FlatList<T>>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollToTop: ({ animated }) => list.current?.scrollToOffset({ offset: 0, animated }),
    }),
    [],
  );

  // A new page is drawn in slices between the frames, so that scrolling doesn't stop for it.
  const drawnData = useDeferredValue(newestData);
  // The first rows are waited for: what else comes in meanwhile would put them off again and again.
  const data = drawnData.length === 0 ? newestData : drawnData;
  // Until then the rows keep what drew them: a row may look at its neighbours.
  const lastRenderItem = useDeferredValue(newestRenderItem);
  const renderItem = data === newestData ? newestRenderItem : lastRenderItem;
  const keys = useMemo(() => getRowKeys(data), [data]);
  const getKey = useCallback((_: T, index: number) => keys[index] ?? `row-${index}`, [keys]);
  const handleScroll = useStableCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onScrollOffset?.(nativeEvent.contentOffset.y),
  );
  const [sight] = useState(() => createRowSight(FIRST_ROWS));
  // The list refuses another function once it is shown.
  const handleVisibleRows = useStableCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) => {
      const rows = viewableItems.map(({ item, index }) => ({ item, index: index ?? 0 }));
      if (rows.length > 0) sight.show(rows[0].index, rows[rows.length - 1].index);
      onVisibleRowsChange?.(rows);
    },
  );

  return (
    <RowSight value={sight}>
      <RenderItem value={renderItem as DrawRow}>
        <FlatList
          ref={list}
          style={style}
          data={data as T[]}
          keyExtractor={getKey}
          renderItem={drawRow}
          CellRendererComponent={Cell}
          renderScrollComponent={renderScroller}
          ListHeaderComponent={header ?? undefined}
          ListFooterComponent={footer ?? undefined}
          horizontal={horizontal}
          scrollEnabled={scrollEnabled}
          initialNumToRender={FIRST_ROWS}
          windowSize={KEPT_SCREENS}
          maxToRenderPerBatch={ROWS_AT_ONCE}
          updateCellsBatchingPeriod={PAUSE_MS}
          keyboardShouldPersistTaps="handled"
          onEndReached={onEndReached}
          onEndReachedThreshold={END_DISTANCE}
          onRefresh={onRefresh}
          refreshing={false}
          onScroll={handleScroll}
          scrollEventThrottle={16}
          viewabilityConfig={VISIBILITY}
          onViewableItemsChanged={handleVisibleRows}
        />
      </RenderItem>
    </RowSight>
  );
}

export const VirtualList = memo(VirtualListView) as typeof VirtualListView;
