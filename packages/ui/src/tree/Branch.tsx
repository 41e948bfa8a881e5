/*
 * Draws one branch of a tree and, while it is open, the records under it. Branch compares its id
 * with the open path at its own level; SubBranchView loads the children and draws each as a leaf
 * or as a further Branch, one level deeper. The path is held above the tree and passed down whole,
 * so a press at any level replaces it through the same setter.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Label } from '../feedback/Label';
import type { RowInfo } from '../platform/VirtualList';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import { BranchCard } from './BranchCard';
import { type FetchBranchData, useBranchChildren } from './useBranchChildren';

/**
 * Children of levels 0 to 2 are each moved 15 further in, up to 45 in all; deeper ones stay at 45,
 * which leaves them room on a narrow screen.
 */
const MAX_INDENTED_LEVEL = 2;

export type TreeRecord = { id?: number | string | null };

/** How the records of a tree are drawn and loaded, the same at every level. */
export type TreeDrawing<T extends TreeRecord> = {
  branchCondition: (record: T) => boolean;
  renderBranch: (row: RowInfo<T>) => ReactElement | null;
  renderLeaf: (row: RowInfo<T>) => ReactElement | null;
  /**
   * Has to keep its identity between draws: a new function makes every open branch load again.
   */
  fetchBranchData: FetchBranchData<T>;
  onBranchFilterPress?: (record: T) => void;
  /** Help text of the filter button. */
  branchCardInfoButtonIndication?: string;
  translator?: Translator;
};

/** The ids of the open branches, one for each level from the top. */
export type OpenPath = readonly unknown[];

type TreeState<T extends TreeRecord> = TreeDrawing<T> & {
  openBranches: OpenPath;
  setOpenBranches: (openBranches: OpenPath) => void;
};

type BranchProps<T extends TreeRecord> = TreeState<T> & { branch: RowInfo<T>; level: number };

/** A record that opens in place. Of the branches of one level, only one is open. */
export function Branch<T extends TreeRecord>({ branch, level, ...tree }: BranchProps<T>) {
  const { openBranches, setOpenBranches } = tree;
  const { id } = branch.item;
  // The length is compared first because a record without an id would otherwise equal the
  // undefined found past the end of the path.
  const isOpen = level < openBranches.length && openBranches[level] === id;

  const toggle = () => {
    // Cutting the path at this level also closes everything deeper. With ['A', 'A1'] open, a press
    // on A2 at level 1 gives ['A', 'A2'], and one on A at level 0 gives [].
    const pathAbove = openBranches.slice(0, level);
    setOpenBranches(isOpen ? pathAbove : [...pathAbove, id]);
  };

  return (
    <View>
      <BranchCard
        parent={branch.item}
        isOpen={isOpen}
        onPress={toggle}
        onFilterPress={tree.onBranchFilterPress}
        infoButtonIndication={tree.branchCardInfoButtonIndication}
      >
        {tree.renderBranch(branch)}
      </BranchCard>
      {isOpen && <SubBranchView {...tree} branchId={id} level={level} />}
    </View>
  );
}

type SubBranchViewProps<T extends TreeRecord> = TreeState<T> & { branchId: T['id']; level: number };

/**
 * Mounted only while its branch is open, so closing drops the loaded children and opening again
 * fetches them anew.
 */
function SubBranchView<T extends TreeRecord>({ branchId, level, ...tree }: SubBranchViewProps<T>) {
  const Colors = useThemeColor();
  const { isLoading, hasFailed, list } = useBranchChildren(branchId, tree.fetchBranchData);

  if (isLoading) {
    return (
      <ActivityIndicator
        size="large"
        color={Colors.inverseColor.background}
        style={styles.placeholder}
      />
    );
  }
  if (hasFailed) {
    return (
      <Label
        type="error"
        message={tree.translator?.('Base_LoadFailed') ?? 'This could not be loaded.'}
        style={styles.placeholder}
      />
    );
  }
  // Has to come after the two checks above, since the list is empty while loading and after a
  // failure too.
  if (list.length === 0) {
    return (
      <Label
        type="info"
        message={tree.translator?.('Base_NoData') ?? 'No data.'}
        style={styles.placeholder}
      />
    );
  }
  // Here level is that of the opened branch, so its children are drawn at level + 1. A record
  // without an id takes its place in the list as key.
  return (
    <View style={level <= MAX_INDENTED_LEVEL && styles.indented}>
      {list.map((item, index) => (
        <View key={item.id ?? index}>
          {tree.branchCondition(item) ? (
            <Branch {...tree} branch={{ item, index }} level={level + 1} />
          ) : (
            tree.renderLeaf({ item, index })
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { width: '90%', alignSelf: 'center' },
  indented: { marginLeft: 15 },
});
