/*
 * Turns a scroll list into a radio group: a row gets a mark beside its content, and a press
 * selects it. The selection is kept as the key of a record, not as the record, so it still matches
 * when the same data arrive as new objects. A press runs from the row to `handlePress`, which
 * tells the caller and then stores the key. The new key gives `renderRow` a new identity, and the
 * memoized rows compare their props to find out which of them must be drawn again.
 */
import { memo, type ReactElement, useCallback } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RowInfo } from '../platform/VirtualList';
import { useThemeColor } from '../theme/useThemeColor';
import { hexToRgb } from '../utils/colors';
import { useFollowingState, useStableCallback } from '../utils/hooks';
import { getField } from '../utils/lists';
import { type PagedListProps, ScrollList } from './ScrollList';

export type SingleSelectScrollListProps<T> = Pick<
  PagedListProps<T>,
  | 'data'
  | 'renderItem'
  | 'fetchData'
  | 'question'
  | 'loadingList'
  | 'moreLoading'
  | 'isListEnd'
  | 'hasFailed'
  | 'translator'
> & {
  onChange: (item: T) => void;
  /** The field that identifies a record. */
  keyField?: string;
  defaultSelected?: T | null;
  /** Diameter of the radio mark. */
  buttonSize?: number;
  rowStyle?: StyleProp<ViewStyle>;
  scrollStyle?: StyleProp<ViewStyle>;
};

type SelectableRowProps<T> = {
  item: T;
  index: number;
  isSelected: boolean;
  buttonSize: number;
  renderItem: (row: RowInfo<T>) => ReactElement | null;
  onPress: (item: T) => void;
  style?: StyleProp<ViewStyle>;
};

function SelectableRowView<T>({
  item,
  index,
  isSelected,
  buttonSize,
  renderItem,
  onPress,
  style,
}: SelectableRowProps<T>) {
  const Colors = useThemeColor();
  const shade = Colors.primaryColor.background;
  const selectedStyle = {
    backgroundColor: `rgba(${hexToRgb(shade)}, 0.4)`,
    borderColor: shade,
    borderWidth: 1,
    borderRadius: 7,
  };
  const markStyle = {
    width: buttonSize,
    height: buttonSize,
    borderRadius: buttonSize / 2,
    backgroundColor: Colors.backgroundColor,
    borderColor: isSelected ? shade : Colors.secondaryColor.background,
  };
  // With the default `buttonSize` of 20 the dot is 14 wide, which leaves a gap between it and the
  // edge of the mark.
  const dotSize = buttonSize * 0.7;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={() => onPress(item)}
      style={({ pressed }) => [
        styles.row,
        isSelected && selectedStyle,
        pressed && styles.pressed,
        style,
      ]}
    >
      <View style={[styles.mark, markStyle]}>
        {isSelected && (
          <View
            style={{
              width: dotSize,
              height: dotSize,
              borderRadius: dotSize / 2,
              backgroundColor: shade,
            }}
          />
        )}
      </View>
      <View style={styles.content}>{renderItem({ item, index })}</View>
    </Pressable>
  );
}

/**
 * `memo` loses the type parameter, so the cast gives it back. A press redraws only the rows whose
 * `isSelected` changes, as long as `renderItem`, `rowStyle` and the items keep their identity.
 */
const SelectableRow = memo(SelectableRowView) as typeof SelectableRowView;

/**
 * The list counts as complete unless told otherwise: a caller that loads pages has to pass
 * `isListEnd` as false while more remain.
 */
export function SingleSelectScrollList<T>({
  renderItem,
  onChange,
  keyField = 'id',
  defaultSelected,
  buttonSize = 20,
  rowStyle,
  scrollStyle,
  isListEnd = true,
  ...listProps
}: SingleSelectScrollListProps<T>) {
  const defaultKey = getField(defaultSelected, keyField);
  // Built on the key, so a default that comes as a new object with the same key gives the same
  // inputs here.
  const [selectedKey, setSelectedKey] = useFollowingState([defaultKey, keyField], () => defaultKey);

  // The caller hears of each press, even on the row that is selected already.
  const handlePress = useStableCallback((item: T) => {
    onChange(item);
    setSelectedKey(getField(item, keyField));
  });
  const renderRow = useCallback(
    ({ item, index }: RowInfo<T>) => {
      if (item == null) {
        return null;
      }
      // A record without a key is never marked. Without the null check, an undefined key would
      // equal an undefined `selectedKey`, and such rows would look selected before a choice was
      // made.
      const key = getField(item, keyField);
      return (
        <SelectableRow
          item={item}
          index={index}
          isSelected={key != null && key === selectedKey}
          buttonSize={buttonSize}
          renderItem={renderItem}
          onPress={handlePress}
          style={rowStyle}
        />
      );
    },
    [keyField, selectedKey, buttonSize, renderItem, handlePress, rowStyle],
  );

  return (
    <ScrollList {...listProps} renderItem={renderRow} isListEnd={isListEnd} style={scrollStyle} />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: 5,
    marginVertical: 2,
    padding: 3,
  },
  pressed: { opacity: 0.7 },
  mark: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, marginHorizontal: 5 },
  content: { flex: 1 },
});
