import { ScrollList, type ScrollListProps } from '@yav/ui';
import { useCallback } from 'react';
import { useTranslator } from '../translations/useTranslator';
import { type SearchBarProps, SearchViewBar } from './SearchViewBar';
import { type SearchHeaderProps, SearchViewHeader } from './SearchViewHeader';
import { type SliceFunction, useListRequests } from './useListRequests';

/** What every search view takes from its slice and its screen. */
export type SearchViewProps<T> = SearchBarProps<T> &
  SearchHeaderProps & {
    moreLoading?: boolean;
    isListEnd?: boolean;
    sliceFunction: SliceFunction;
    /** The screen's filters. Another record reloads the list: build one for each change only. */
    sliceFunctionData?: object;
  };

export type SearchListViewProps<T> = SearchViewProps<T> &
  Pick<ScrollListProps<T>, 'actionList' | 'verticalActions'> & {
    renderListItem: ScrollListProps<T>['renderItem'];
  };

export function useSearchView<T>({ sliceFunction, sliceFunctionData }: SearchViewProps<T>) {
  const getFilters = useCallback(() => sliceFunctionData, [sliceFunctionData]);
  return useListRequests({ sliceFunction, getFilters });
}

/** The body of a list screen: search and filters above a paged list. */
export function SearchListView<T extends object>({
  renderListItem,
  actionList,
  verticalActions,
  ...props
}: SearchListViewProps<T>) {
  const { t } = useTranslator();
  const { fetchSearch, fetchPage, hasFailed } = useSearchView(props);

  return (
    <>
      <SearchViewHeader
        {...props}
        searchBar={<SearchViewBar<T> {...props} fetchData={fetchSearch} />}
      />
      <ScrollList<T>
        data={props.list}
        loadingList={props.loading}
        moreLoading={props.moreLoading}
        isListEnd={props.isListEnd}
        hasFailed={hasFailed}
        renderItem={renderListItem}
        fetchData={fetchPage}
        actionList={actionList}
        verticalActions={verticalActions}
        translator={t}
      />
    </>
  );
}
