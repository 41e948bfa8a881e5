/*
 * Draws a flat list with a header above each group and a bar under it, without regrouping the
 * data. `renderRow` compares a row with the one before it and adds separators only at the edges of
 * a group. Meanwhile the visible rows that ScrollList reports move `firstVisibleIndex`, from which
 * the sticky header is drawn. The data must come ordered by group, or a group gets a new header
 * each time it resumes.
 */
import { cloneElement, type ReactElement, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RowInfo } from '../platform/VirtualList';
import { BottomSeparator, type GroupBottomSeparator } from './BottomSeparator';
import { ScrollList, type ScrollListProps } from './ScrollList';
import { type GroupTopSeparator, TopSeparator } from './TopSeparator';

type Nothing = null | undefined;

type GroupByScrollListProps<T> = Omit<ScrollListProps<T>, 'onViewableItemsChanged'> & {
  /** True when `row` starts a new group after the row `previous`. */
  separatorCondition: (previous: T, row: T) => boolean;
  /**
   * Null or undefined leaves the separator out; the fields of a record become props of the
   * separator element.
   */
  fetchTopIndicator?: (row: T) => GroupTopSeparator | Record<string, unknown> | Nothing;
  fetchBottomIndicator?: (row: T) => GroupBottomSeparator | Record<string, unknown> | Nothing;
  /** Elements drawn in place of the kit's separators, with the fields of the separator's record. */
  customTopSeparator?: ReactElement<object>;
  customBottomSeparator?: ReactElement<object>;
  /** Keeps the header of the group at the top in sight, above the rows. */
  displayStickyIndicator?: boolean;
};

function drawSeparator(
  separator: object | Nothing,
  element: ReactElement<object>,
  ownProps?: { isFirstItem: boolean },
) {
  // The record's fields replace props that the element already has, and `ownProps` wins over both.
  return separator == null ? null : cloneElement(element, { ...separator, ...ownProps });
}

/**
 * Created once, so that the defaults keep their identity and don't renew `renderRow` at each
 * render.
 */
const topSeparator = <TopSeparator />;
const bottomSeparator = <BottomSeparator />;

export function GroupByScrollList<T>({
  data: givenData,
  renderItem,
  separatorCondition,
  fetchTopIndicator,
  fetchBottomIndicator,
  customTopSeparator = topSeparator,
  customBottomSeparator = bottomSeparator,
  displayStickyIndicator = true,
  ...listProps
}: GroupByScrollListProps<T>) {
  const data = Array.isArray(givenData) ? givenData : undefined;
  const [firstVisibleIndex, setFirstVisibleIndex] = useState(0);
  // The index can outlive its data: 40 in a list that shrank to 10 rows falls back to the first
  // row until the next report.
  const firstVisibleRow = data?.[firstVisibleIndex] ?? data?.[0];

  const handleVisibleRows = useCallback((rows: RowInfo<T>[]) => {
    // An empty report keeps the last index, so the sticky header stays as it was.
    if (rows.length > 0) {
      setFirstVisibleIndex(rows[0].index);
    }
  }, []);

  const renderRow = useCallback(
    ({ item, index }: RowInfo<T>) => {
      const row = renderItem({ item, index });
      const previous = data?.[index - 1];
      const isFirst = index === 0;
      const isLast = index === (data?.length ?? 0) - 1;
      // The first row has no previous one; `isFirst` stands first so that the condition is never
      // called with undefined for it.
      const startsGroup = isFirst || separatorCondition(previous as T, item);
      if (!startsGroup && !isLast) {
        return row;
      }
      // The sticky header already speaks for the first group. With it, rows A, A, B give: row 0
      // without a header, row 1 bare, row 2 with the bar of A and the header of B above it and the
      // bar of B below.
      const hasOwnHeader = startsGroup && !(isFirst && displayStickyIndicator);
      return (
        <View>
          {startsGroup &&
            !isFirst &&
            drawSeparator(fetchBottomIndicator?.(previous as T), customBottomSeparator)}
          {hasOwnHeader &&
            drawSeparator(fetchTopIndicator?.(item), customTopSeparator, { isFirstItem: isFirst })}
          {row}
          {isLast && drawSeparator(fetchBottomIndicator?.(item), customBottomSeparator)}
        </View>
      );
    },
    [
      data,
      renderItem,
      separatorCondition,
      fetchTopIndicator,
      fetchBottomIndicator,
      customTopSeparator,
      customBottomSeparator,
      displayStickyIndicator,
    ],
  );

  return (
    <View style={styles.container}>
      {displayStickyIndicator &&
        firstVisibleRow != null &&
        drawSeparator(fetchTopIndicator?.(firstVisibleRow), customTopSeparator)}
      <ScrollList
        {...listProps}
        data={data}
        renderItem={renderRow}
        onViewableItemsChanged={handleVisibleRows}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
});
