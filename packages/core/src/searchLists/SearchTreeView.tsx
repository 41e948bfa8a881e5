import { TreeView, type TreeViewProps } from '@yav/ui';
import { useCallback, useState } from 'react';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { SearchView, type SearchViewProps } from './SearchListView';
import { StoreSearchBar } from './StoreSearchBar';
import type { SliceFunction } from './useListRequests';

type TreeRecord = { id?: number | string | null };

type ParentSearchProps<T> = {
  /** Records that the list can be narrowed to the children of; what the action finds if absent. */
  parentList?: T[] | null;
  sliceParentFunction: SliceFunction;
  sliceParentFunctionData?: object;
  displayParentSearchValue: (record: T) => string;
  searchParentPlaceholder?: TextKey;
};

type SearchTreeViewProps<T extends TreeRecord> = SearchViewProps<T> &
  ParentSearchProps<T> &
  Pick<
    TreeViewProps<T>,
    | 'parentFieldName'
    | 'branchCondition'
    | 'renderBranch'
    | 'renderLeaf'
    | 'fetchBranchData'
    | 'actionList'
    | 'verticalActions'
    | 'emptyText'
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
  emptyText,
  isHideableParentSearch = true,
  headerTopChildren,
  topFixedItems,
  parentList,
  sliceParentFunction,
  sliceParentFunctionData,
  displayParentSearchValue,
  searchParentPlaceholder,
  sliceFunctionData,
  sliceFunctionDataParentIdName,
  sliceFunctionDataNoParentName,
  ...search
}: SearchTreeViewProps<T>) {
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
  const parentBar = (
    <StoreSearchBar<T>
      objectList={parentList}
      defaultValue={parent}
      onChange={setParent}
      displayValue={displayParentSearchValue}
      placeholderKey={searchParentPlaceholder}
      showTitle={false}
      sliceFunction={sliceParentFunction}
      sliceFunctionData={sliceParentFunctionData}
    />
  );

  return (
    <SearchView<T>
      {...search}
      getFilters={getFilters}
      isArmed={false}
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
      renderList={(list) => (
        <TreeView<T>
          {...list}
          actionList={actionList}
          verticalActions={verticalActions}
          emptyText={emptyText}
          parentFieldName={parentFieldName}
          branchCondition={branchCondition}
          renderBranch={renderBranch}
          renderLeaf={renderLeaf}
          fetchBranchData={fetchBranchData}
          onBranchFilterPress={setParent}
          branchCardInfoButtonIndication={t('Base_Filter')}
        />
      )}
    />
  );
}
