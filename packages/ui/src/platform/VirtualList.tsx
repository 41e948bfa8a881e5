import {
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react';
import {
  FlatList,
  type ListViewToken,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useStableCallback } from '../utils/useStableCallback';

export type RowInfo<T> = { item: T; index: number };
export type VirtualListHandle = { scrollToTop: () => void };

export type VirtualListProps<T> = {
  ref?: Ref<VirtualListHandle>;
  data: readonly T[];
  renderItem: (row: RowInfo<T>) => ReactElement | null;
  header?: ReactElement<any> | null;
  footer?: ReactElement<any> | null;
  horizontal?: boolean;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onEndReached?: () => void;
  /** Pull-to-refresh; left out, the rows can't be pulled. */
  onRefresh?: () => void;
  onScrollOffset?: (offset: number) => void;
  onVisibleRowsChange?: (rows: RowInfo<T>[]) => void;
};

// Screens of rows kept around the visible one: with more, cheap phones drop frames while scrolling.
const KEPT_SCREENS = 7;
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

type RowProps = {
  item: unknown;
  index: number;
  renderItem: (row: RowInfo<any>) => ReactElement | null;
};

const Row = memo(({ item, index, renderItem }: RowProps) => renderItem({ item, index }));

function VirtualListView<T>({
  ref,
  data,
  renderItem,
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
    () => ({ scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }) }),
    [],
  );

  const keys = useMemo(() => getRowKeys(data), [data]);
  const getKey = useCallback((_: T, index: number) => keys[index] ?? `row-${index}`, [keys]);
  const drawRow = useCallback(
    ({ item, index }: RowInfo<T>) => <Row item={item} index={index} renderItem={renderItem} />,
    [renderItem],
  );
  const handleScroll = useStableCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onScrollOffset?.(nativeEvent.contentOffset.y),
  );
  // The list refuses another function once it is shown.
  const handleVisibleRows = useStableCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) =>
      onVisibleRowsChange?.(viewableItems.map(({ item, index }) => ({ item, index: index ?? 0 }))),
  );

  return (
    <FlatList
      ref={list}
      style={style}
      data={data as T[]}
      keyExtractor={getKey}
      renderItem={drawRow}
      ListHeaderComponent={header ?? undefined}
      ListFooterComponent={footer ?? undefined}
      horizontal={horizontal}
      scrollEnabled={scrollEnabled}
      windowSize={KEPT_SCREENS}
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
  );
}

export const VirtualList = memo(VirtualListView) as typeof VirtualListView;
