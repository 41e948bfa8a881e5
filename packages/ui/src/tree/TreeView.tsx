/*
 * Puts a tree into a paged list: the top records are the list's rows, and a branch draws its
 * children inside its own row. The path of open branches is kept here, above all rows, so that
 * opening one closes another. A press in a Branch sets the path, which makes a new renderRow and
 * so brings the new path to the rows.
 */
import { useCallback } from 'react';
import { ScrollList, type ScrollListProps } from '../lists/ScrollList';
import type { RowInfo } from '../platform/VirtualList';
import { useFollowingState, useStableCallback, useSteadyItems } from '../utils/hooks';
import { Branch, type OpenPath, type TreeDrawing, type TreeRecord } from './Branch';

/**
 * The tree sets renderItem itself, so callers give renderBranch and renderLeaf instead.
 */
export type TreeViewProps<T extends TreeRecord> = TreeDrawing<T> &
  Omit<ScrollListProps<T>, 'renderItem' | 'horizontal' | 'onViewableItemsChanged'> & {
    /** The field that holds a record's parent. Branches open by their place, without it. */
    parentFieldName?: string;
  };

/** A paged list of records of which some are branches that show their children in place. */
export function TreeView<T extends TreeRecord>({
  data,
  branchCondition,
  renderBranch,
  renderLeaf,
  fetchBranchData,
  onBranchFilterPress,
  branchCardInfoButtonIndication,
  translator,
  parentFieldName: _,
  ...listProps
}: TreeViewProps<T>) {
  const rows = useSteadyItems(data);
  // The path starts empty, with no branch open, and is tied to the same rows that the list gets.
  const [openBranches, setOpenBranches] = useFollowingState<OpenPath>([rows], () => []);
  const changeOpenBranches = useStableCallback(setOpenBranches);

  // Every value used inside has to be among the dependencies, or rows would go on drawing with an
  // old path or old callbacks.
  const renderRow = useCallback(
    (row: RowInfo<T>) =>
      branchCondition(row.item) ? (
        <Branch
          branch={row}
          level={0}
          openBranches={openBranches}
          setOpenBranches={changeOpenBranches}
          branchCondition={branchCondition}
          renderBranch={renderBranch}
          renderLeaf={renderLeaf}
          fetchBranchData={fetchBranchData}
          onBranchFilterPress={onBranchFilterPress}
          branchCardInfoButtonIndication={branchCardInfoButtonIndication}
          translator={translator}
        />
      ) : (
        renderLeaf(row)
      ),
    [
      openBranches,
      changeOpenBranches,
      branchCondition,
      renderBranch,
      renderLeaf,
      fetchBranchData,
      onBranchFilterPress,
      branchCardInfoButtonIndication,
      translator,
    ],
  );

  // The translator was taken out of the props for the branches, so it has to be passed on by name.
  // The tree's own data and renderItem come after the spread and win.
  return <ScrollList {...listProps} data={rows} renderItem={renderRow} translator={translator} />;
}
