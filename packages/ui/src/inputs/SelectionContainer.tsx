import { useDeferredValue, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useRevealed } from '../config/RevealContext';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';
import { getField } from '../utils/lists';
import type { Translator } from '../utils/texts';
import { getNoDataText } from '../utils/texts';
import { SelectionRow } from './SelectionRow';
import { takesDropdownRoom } from './takesDropdownRoom';

const ROW_HEIGHT = 40;
const MAX_ROWS = 5;
// What shows at once when the list opens; the rest of a long one is drawn right after.
const FIRST_DRAWN_ROWS = 15;

type SelectionContainerProps<Item> = {
  objectList?: Item[] | null;
  displayValue: (item: Item) => string;
  /** Gets nothing for the empty row. */
  handleSelect: (item?: Item) => void;
  handleMoreResult?: () => void;
  keyField?: string;
  isPicker?: boolean;
  emptyValue?: boolean;
  selectedItem?: (Item | null | undefined)[];
  readonly?: boolean;
  /** The items couldn't be read: that there are none isn't known. */
  hasFailed?: boolean;
  translator?: Translator;
  title?: string;
  style?: StyleProp<ViewStyle>;
};

export const SelectionContainer = <Item extends object>({
  objectList,
  displayValue,
  handleSelect,
  handleMoreResult,
  keyField = 'id',
  isPicker = false,
  emptyValue = false,
  selectedItem = [],
  readonly = false,
  hasFailed = false,
  translator,
  title,
  style,
}: SelectionContainerProps<Item>) => {
  const colors = useThemeColor();
  const revealed = useRevealed();
  const items = objectList ?? [];
  const isLong = items.length > MAX_ROWS;

  // Stays up while the list is open, so that the way to the full search doesn't come and go.
  const [hasMoreResults, setHasMoreResults] = useState(false);
  if (isLong && hasMoreResults === isPicker) setHasMoreResults(!isPicker);

  const visibleRows = isLong ? (isPicker ? MAX_ROWS : MAX_ROWS - 1) : Math.max(items.length, 1);
  const drawnRows = useDeferredValue(
    isPicker ? items.length : visibleRows,
    Math.min(items.length, FIRST_DRAWN_ROWS),
  );

  const separator = { borderBottomColor: colors.secondaryColor.background };
  const extraHeight = emptyValue || hasMoreResults ? ROW_HEIGHT + 5 : 5;
  const boxStyle = [
    getCommonStyles(colors).filter,
    styles.box,
    {
      height: visibleRows * ROW_HEIGHT + extraHeight,
      borderColor: colors.secondaryColor.background,
    },
    style,
  ];

  if (items.length === 0) {
    const text = hasFailed
      ? (translator?.('Base_LoadFailed') ?? 'This could not be loaded.')
      : getNoDataText(title, translator);
    return (
      <View {...revealed} style={[boxStyle, styles.noData]}>
        <Text style={styles.centered}>{text}</Text>
      </View>
    );
  }

  const isChosen = (item: Item) =>
    selectedItem.some(
      (chosen) => chosen != null && getField(chosen, keyField) === getField(item, keyField),
    );

  return (
    <View {...revealed} style={boxStyle}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always">
        {isPicker && emptyValue ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="-"
            disabled={readonly}
            onPress={() => handleSelect()}
            style={[styles.row, styles.separated, separator]}
          />
        ) : null}
        {items.slice(0, isPicker ? drawnRows : visibleRows).map((item, index, drawn) => (
          <SelectionRow
            key={String(getField(item, keyField) ?? index)}
            text={displayValue(item)}
            color={getField(item, 'color') as Color | null | undefined}
            isChosen={isPicker ? isChosen(item) : undefined}
            readonly={readonly}
            onPress={() => handleSelect(item)}
            style={[
              styles.row,
              (isPicker ? index < items.length - 1 : index < drawn.length - 1) && [
                styles.separated,
                separator,
              ],
            ]}
          />
        ))}
        {hasMoreResults ? (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => handleMoreResult?.()}
            style={[
              styles.row,
              styles.moreResults,
              { borderTopColor: colors.secondaryColor.background },
            ]}
          >
            <Text writingType="title" fontSize={16} style={styles.centered}>
              {translator?.('Base_MoreResults') ?? 'More results...'}
            </Text>
          </TouchableOpacity>
        ) : null}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    ...(takesDropdownRoom
      ? { marginTop: 2 }
      : ({ position: 'absolute', zIndex: 51, top: '94%' } as const)),
    width: '100%',
    borderWidth: 1,
    overflow: 'hidden',
  },
  noData: { alignItems: 'center', justifyContent: 'center' },
  centered: { textAlign: 'center' },
  // The line is part of the height, so that five rows fill the box without scrolling.
  row: { height: ROW_HEIGHT },
  separated: { borderBottomWidth: 1 },
  moreResults: { justifyContent: 'center', borderTopWidth: 1 },
});
