import { GroupByScrollList, ScrollList, type ScrollListProps } from '@yav/ui';
import {
  type ComponentType,
  type ReactElement,
  useCallback,
  useEffect,
  useMemo,
  useRef,
} from 'react';
import { StyleSheet } from 'react-native';
import { RereadRows } from '../server/RereadRows';
import type { FailedPart } from '../store/generateInifiniteScrollCases';
import { useTranslator } from '../translations/useTranslator';
import { OutdatedRows } from './OutdatedRows';
import type { SearchBarProps } from './SearchViewBar';
import { type SearchHeaderProps, SearchViewHeader } from './SearchViewHeader';
import { type SliceFunction, useListRequests } from './useListRequests';

/** What every search view takes from its slice and its screen. */
export type SearchViewProps<T> = SearchBarProps<T> &
  SearchHeaderProps & {
    moreLoading?: boolean;
    isListEnd?: boolean;
    /** What could not be read last, as `useStoredList` tells it. */
    failedPart?: FailedPart;
    sliceFunction: SliceFunction;
    /** The screen's filters. Another record reloads the list: build one for each change only. */
    sliceFunctionData?: object;
    /** Another one reads the list again, with its search, filters and place. */
    occasion?: unknown;
    /** Coming back asks nothing: a record that was changed from here stays first. */
    keepsRows?: boolean;
    /** What chooses among the loaded rows: another choice (by identity) starts at the first row. */
    rowChoice?: unknown;
  };

export type RowGroups<T> = {
  getTitle: (row: T) => string;
  Header: ComponentType<{ title: string }>;
  /** Ends each group. */
  Footer?: ComponentType;
};

type SearchListViewProps<T> = SearchViewProps<T> &
  Pick<ScrollListProps<T>, 'actionList' | 'verticalActions' | 'emptyText' | 'disabledRefresh'> & {
    renderListItem: ScrollListProps<T>['renderItem'];
    /** Must keep its identity. */
    groups?: RowGroups<T>;
    /** The last row can be scrolled above a floating button. */
    isBelowButton?: boolean;
    /** Another number has what hangs on the rows asked again. */
    rereads?: number;
  };

type SearchedList<T> = Pick<
  ScrollListProps<T>,
  | 'data'
  | 'loadingList'
  | 'moreLoading'
  | 'isListEnd'
  | 'hasFailed'
  | 'fetchData'
  | 'question'
  | 'translator'
>;

/** A list keeps its rows, its end and its place while those of another screen lie in the store. */
function useOwnState<State>(stored: State, isReplaced: boolean): State {
  const own = useRef(stored);
  useEffect(() => {
    if (!isReplaced) own.current = stored;
  });
  return isReplaced ? own.current : stored;
}

/** The search and the filters, above a list that the caller draws from what it is handed. */
export function SearchView<T extends object>({
  renderList,
  sliceFunction,
  sliceFunctionData,
  getFilters: getOwnFilters,
  moreLoading,
  isListEnd,
  failedPart,
  rowChoice,
  occasion,
  keepsRows,
  ...header
}: SearchViewProps<T> & {
  renderList: (list: SearchedList<T>) => ReactElement;
  /** In place of `sliceFunctionData`, where the filters depend on the text. Must keep its identity. */
  getFilters?: (searchValue: string | null) => object;
  /** Hardware scans go to the search bar as soon as it shows. */
  isArmed?: boolean;
}) {
  const { t } = useTranslator();
  const getGivenFilters = useCallback(() => sliceFunctionData, [sliceFunctionData]);
  const requests = useListRequests({
    sliceFunction,
    getFilters: getOwnFilters ?? getGivenFilters,
    occasion,
    keepsRows,
  });
  const { fetchSearch, fetchPage, fetchAgain, question, isReplaced } = requests;
  const { rows, isEnd } = useOwnState({ rows: header.list, isEnd: isListEnd }, isReplaced);
  const hasRows = Boolean(rows?.length);
  // A further page may read the rows before it again: its failure is told at the foot, until the next try ends.
  const isOutdated = failedPart === 'list' && hasRows && requests.more === null;
  const isMore = requests.more === 'reading' && hasRows;
  // biome-ignore lint/correctness/useExhaustiveDependencies: both make the question.
  const wholeQuestion = useMemo(() => ({}), [question, rowChoice]);

  return (
    <>
      <SearchViewHeader<T> {...header} fetchData={fetchSearch} />
      {isOutdated && <OutdatedRows onRetry={fetchAgain} />}
      {renderList({
        data: rows,
        loadingList: header.loading && !isMore && !(requests.isReadingAgain && hasRows),
        moreLoading: moreLoading || (header.loading && isMore),
        // A write may have read the list since its page has failed.
        isListEnd: isEnd || (requests.more === 'failed' && failedPart !== undefined),
        hasFailed: failedPart !== undefined && !isOutdated,
        fetchData: fetchPage,
        question: wholeQuestion,
        translator: t,
      })}
    </>
  );
}

const NO_PROPS = {};

function GroupedList<T>({
  groups: { getTitle, Header, Footer },
  ...list
}: ScrollListProps<T> & { groups: RowGroups<T> }) {
  const separators = useMemo(
    () => ({
      separatorCondition: (previous: T, row: T) => getTitle(previous) !== getTitle(row),
      fetchTopIndicator: (row: T) => ({ title: getTitle(row) }),
      customTopSeparator: <Header title="" />,
      ...(Footer && { fetchBottomIndicator: () => NO_PROPS, customBottomSeparator: <Footer /> }),
    }),
    [getTitle, Header, Footer],
  );
  return <GroupByScrollList<T> {...list} {...separators} />;
}

/** The body of a list screen: search and filters above a paged list. */
export const SearchListView = <T extends object>({
  renderListItem,
  actionList,
  verticalActions,
  emptyText,
  disabledRefresh,
  groups,
  isBelowButton,
  rereads,
  ...props
}: SearchListViewProps<T>) => (
  <SearchView<T>
    {...props}
    renderList={(list) => {
      const rows = {
        ...list,
        renderItem: renderListItem,
        actionList,
        verticalActions,
        emptyText,
        disabledRefresh,
        styleFooter: isBelowButton && styles.belowButton,
      };
      return (
        <RereadRows rereads={rereads}>
          {groups ? <GroupedList<T> {...rows} groups={groups} /> : <ScrollList<T> {...rows} />}
        </RereadRows>
      );
    }}
  />
);

const styles = StyleSheet.create({ belowButton: { paddingBottom: 100 } });
