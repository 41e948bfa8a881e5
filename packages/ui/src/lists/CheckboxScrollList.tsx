/*
 * Puts a checkbox before each row of a ScrollList, and one above them that ticks or clears all
 * rows. The checked records are the one state: the ids taken from them decide which rows look
 * ticked, and both kinds of checkbox go through `changeChecked`, which stores the new selection
 * and reports it. Paging props pass through to ScrollList untouched.
 */
import { memo, type ReactElement, useCallback, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Checkbox } from '../inputs/Checkbox';
import type { RowInfo } from '../platform/VirtualList';
import { useThemeColor } from '../theme/useThemeColor';
import { useFollowingState, useStableCallback, useSteadyItems } from '../utils/hooks';
import { type PagedListProps, ScrollList } from './ScrollList';

/**
 * Records are told apart by id alone. Rows without one would share `undefined`, and so be ticked
 * and unticked together.
 */
type Identified = { id?: unknown };

type CheckboxScrollListProps<T extends Identified> = PagedListProps<T> & {
  /**
   * Receives the whole new selection, not just the row that changed.
   */
  onCheckedChange: (checkedItems: T[]) => void;
  defaultCheckedItems?: T[] | null;
  styleRender?: StyleProp<ViewStyle>;
  styleTopCheckbox?: StyleProp<ViewStyle>;
  styleCheckbox?: StyleProp<ViewStyle>;
  styleScrollList?: StyleProp<ViewStyle>;
};

type CheckableRowProps<T> = {
  item: T;
  index: number;
  isChecked: boolean;
  renderItem: (row: RowInfo<T>) => ReactElement | null;
  onToggle: (item: T, isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  styleCheckbox?: StyleProp<ViewStyle>;
};

function CheckableRowView<T>({
  item,
  index,
  isChecked,
  renderItem,
  onToggle,
  style,
  styleCheckbox,
}: CheckableRowProps<T>) {
  const Colors = useThemeColor();
  return (
    <View style={[styles.row, style]}>
      <Checkbox
        isDefaultChecked={isChecked}
        onChange={(checked) => onToggle(item, checked)}
        iconColor={Colors.secondaryColor_dark.background}
        style={[styles.checkbox, styleCheckbox]}
      />
      <View style={styles.content}>{renderItem({ item, index })}</View>
    </View>
  );
}

/**
 * A tick gives `renderRow` a new identity, so the rows are run through again; memo then skips
 * those whose own props are the same. The cast gives back the type parameter that memo loses.
 */
const CheckableRow = memo(CheckableRowView) as typeof CheckableRowView;

export function CheckboxScrollList<T extends Identified>({
  data,
  renderItem,
  onCheckedChange,
  defaultCheckedItems,
  isListEnd = true,
  disabledRefresh = true,
  translator,
  styleRender,
  styleTopCheckbox,
  styleCheckbox,
  styleScrollList,
  ...listProps
}: CheckboxScrollListProps<T>) {
  const Colors = useThemeColor();
  // Callers that build their list of checked records at each render don't undo the user's ticks.
  const defaultItems = useSteadyItems(defaultCheckedItems);
  const [checkedItems, setCheckedItems] = useFollowingState(
    [defaultItems],
    () => defaultItems ?? [],
  );
  const checkedIds = useMemo(() => new Set(checkedItems.map(({ id }) => id)), [checkedItems]);
  const nbRows = data?.length ?? 0;

  // Default items are set without passing here, so they aren't reported back to the caller.
  const changeChecked = (items: T[]) => {
    setCheckedItems(items);
    onCheckedChange(items);
  };
  // Ticked records are appended, so the selection follows the order of ticking: row 3 and then row
  // 1 gives [3, 1]. Unticking compares ids, which still works when a reload has replaced the
  // record with a new object.
  const handleToggle = useStableCallback((item: T, isChecked: boolean) =>
    changeChecked(
      isChecked ? [...checkedItems, item] : checkedItems.filter(({ id }) => id !== item.id),
    ),
  );
  const renderRow = useCallback(
    ({ item, index }: RowInfo<T>) => (
      <CheckableRow
        item={item}
        index={index}
        isChecked={checkedIds.has(item.id)}
        renderItem={renderItem}
        onToggle={handleToggle}
        style={styleRender}
        styleCheckbox={styleCheckbox}
      />
    ),
    [checkedIds, renderItem, handleToggle, styleRender, styleCheckbox],
  );

  // With 5 rows, 2 checked records show a partial tick above and 5 a full one. Ticking the top box
  // takes a copy of the rows loaded so far; rows of a later page come in unticked and turn it
  // partial again.
  return (
    <View style={styles.container}>
      <Checkbox
        title={translator?.('Base_SelectAll') ?? 'Select all'}
        isDefaultChecked={checkedItems.length === nbRows}
        isDefaultPartialChecked={checkedItems.length > 0 && checkedItems.length < nbRows}
        onChange={(isChecked) => changeChecked(isChecked ? [...(data ?? [])] : [])}
        // Pressed before the rows are there, it would choose none of them.
        disabled={nbRows === 0}
        iconColor={Colors.secondaryColor_dark.background}
        style={[styles.topCheckbox, styleTopCheckbox]}
        styleTxt={styles.topTitle}
      />
      <ScrollList
        {...listProps}
        data={data}
        renderItem={renderRow}
        isListEnd={isListEnd}
        disabledRefresh={disabledRefresh}
        translator={translator}
        style={[styles.list, styleScrollList]}
        styleFooter={styles.footer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  topCheckbox: { width: '100%', paddingLeft: 12 },
  topTitle: { fontWeight: 'normal' },
  list: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40, marginTop: 5, paddingLeft: 12 },
  checkbox: { marginRight: 5 },
  content: { flex: 1 },
  footer: { marginTop: 5 },
});
