import { TreeView, type TreeViewProps } from '@yav/ui';
import { useCallback, useState } from 'react';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import type { SearchListViewProps } from './SearchListView';
import { SearchViewHeader } from './SearchViewHeader';
import { StoreSearchBar } from './StoreSearchBar';
import { type SliceFunction, useListRequests } from './useListRequests';

type TreeRecord = { id?: number | string | null };

type ParentSearchProps<T> = {
  /** Records that the list can be narrowed to the children of. */
  parentList?: T[] | null;
  sliceParentFunction: SliceFunction;
  sliceParentFunctionData?: object;
  displayParentSearchValue: (record: T) => string;
  searchParentPlaceholder?: TextKey;
};

export type SearchTreeViewProps<T extends TreeRecord> = Omit<
  SearchListViewProps<T>,
  'renderListItem'
> &
  ParentSearchProps<T> &
  Pick<
    TreeViewProps<T>,
    'parentFieldName' | 'branchCondition' | 'renderBranch' | 'renderLeaf' | 'fetchBranchData'
  > & {
    /** Names of the keys that tell the search action the parent, or that there is none. */
    sliceFunctionDataParentIdName: string;
    sliceFunctionDataNoParentName: string;
    isHideableParentSearch?: boolean;
  };

/** A search list of records that hold others: branches open in place, or become the filter. */
export function SearchTreeView<T extends TreeRecord>({
  parentFieldName,
  branchCondition,
  renderBranch,
  renderLeaf,
  fetchBranchData,
  actionList,
  verticalActions,
  isHideableParentSearch = true,
  headerTopChildren,
  topFixedItems,
  ...props
}: SearchTreeViewProps<T>) {
  const { sliceFunctionData, sliceFunctionDataParentIdName, sliceFunctionDataNoParentName } = props;
  const { t } = useTranslator();
  const [parent, setParent] = useState<T | null>(null);

  const getFilters = useCallback(
    (searchValue: string | null) => ({
      ...sliceFunctionData,
      [sliceFunctionDataParentIdName]: parent?.id,
      [sliceFunctionDataNoParentName]: parent == null && !searchValue,
    }),
    [sliceFunctionData, sliceFunctionDataParentIdName, sliceFunctionDataNoParentName, parent],
  );
  const { fetchSearch, fetchPage, hasFailed } = useListRequests({
    sliceFunction: props.sliceFunction,
    getFilters,
    occasion: props.occasion,
  });
  const parentBar = (
    <StoreSearchBar<T>
      objectList={props.parentList}
      defaultValue={parent}
      onChange={setParent}
      displayValue={props.displayParentSearchValue}
      placeholderKey={props.searchParentPlaceholder}
      showTitle={false}
      sliceFunction={props.sliceParentFunction}
      sliceFunctionData={props.sliceParentFunctionData}
    />
  );

  return (
    <>
      <SearchViewHeader<T>
        {...props}
        headerTopChildren={
          <>
            {headerTopChildren}
            {isHideableParentSearch && parentBar}
          </>
        }
        topFixedItems={
          <>
            {!isHideableParentSearch && parentBar}
            {topFixedItems}
          </>
        }
        fetchData={fetchSearch}
        isArmed={false}
      />
      <TreeView<T>
        data={props.list}
        loadingList={props.loading}
        moreLoading={props.moreLoading}
        isListEnd={props.isListEnd}
        hasFailed={hasFailed}
        fetchData={fetchPage}
        actionList={actionList}
        verticalActions={verticalActions}
        parentFieldName={parentFieldName}
        branchCondition={branchCondition}
        renderBranch={renderBranch}
        renderLeaf={renderLeaf}
        fetchBranchData={fetchBranchData}
        onBranchFilterPress={setParent}
        branchCardInfoButtonIndication={t('Base_Filter')}
        translator={t}
      />
    </>
  );
}
