import { useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Chip } from '../buttons/Chip';
import type { Color } from '../theme/Color';

const MAX_FITTED_CHIPS = 4;
const SIDE_MARGIN = 16;
/** Of the text of a chip, on average. */
const CHARACTER_WIDTH = 7.5;
const CHIP_EDGES = 8;

export type ChipSelectItem = {
  /** Any value, also false or 0. */
  key: unknown;
  title: string;
  color?: Color | null;
  isActive?: boolean;
};

type ChipSelectProps<T extends ChipSelectItem> = {
  selectionItems: T[];
  /** "switch": one chip or none; "multi": any number. */
  mode?: 'switch' | 'multi';
  /** The chips show the `isActive` of their entries instead of a choice of their own. */
  isRefresh?: boolean;
  onChangeValue?: (selection: T[]) => void;
  width?: number;
  marginHorizontal?: number;
  readonly?: boolean;
  chipNumberOfLines?: number;
  style?: StyleProp<ViewStyle>;
};

const getActiveItems = <T extends ChipSelectItem>(items: T[]) =>
  items.filter(({ isActive }) => isActive === true);

/** An "m" takes nearly the room of two letters. */
const countLetters = (word: string) => word.length + 0.75 * word.replace(/[^mw]/gi, '').length;

const getWordWidth = (items: ChipSelectItem[]) =>
  Math.max(...items.flatMap(({ title }) => `${title}`.split(/\s/)).map(countLetters)) *
  CHARACTER_WIDTH;

export function ChipSelect<T extends ChipSelectItem>({
  selectionItems = [],
  mode,
  isRefresh = false,
  onChangeValue,
  width,
  marginHorizontal = 2,
  readonly = false,
  chipNumberOfLines,
  style,
}: ChipSelectProps<T>) {
  const window = useWindowDimensions();
  const [ownSelection, setOwnSelection] = useState(() => getActiveItems(selectionItems));
  const followsItems = isRefresh && selectionItems.every((item) => 'isActive' in item);
  const selection = followsItems ? getActiveItems(selectionItems) : ownSelection;

  const nbChips = selectionItems.length;
  if (nbChips < 2 || (mode !== 'switch' && mode !== 'multi')) {
    return null;
  }

  const chipIsSelected = ({ key }: T) => selection.some((chosen) => chosen.key === key);
  const getNextSelection = (item: T) => {
    if (chipIsSelected(item)) {
      return mode === 'switch' ? [] : selection.filter(({ key }) => key !== item.key);
    }
    if (mode === 'switch') {
      return [item];
    }
    // Everything chosen filters nothing: the same as no choice, which the chips then show.
    return selection.length + 1 === nbChips ? [] : [...selection, item];
  };
  const updateChip = (item: T) => {
    const nextSelection = getNextSelection(item);
    setOwnSelection(nextSelection);
    onChangeValue?.(nextSelection);
  };

  const fittedWidth = (window.width - 2 * SIDE_MARGIN - 2 * marginHorizontal * nbChips) / nbChips;
  // Chips that would have to break a word are as wide as they need, and the line scrolls.
  const isFitted =
    nbChips <= MAX_FITTED_CHIPS &&
    getWordWidth(selectionItems) * window.fontScale + CHIP_EDGES <= fittedWidth;
  const chipWidth = width ?? (isFitted ? fittedWidth : 'auto');

  return (
    <View style={[styles.container, style]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {selectionItems.map((item) => (
          <Chip
            key={String(item.key)}
            title={item.title}
            selected={chipIsSelected(item)}
            selectedColor={item.color}
            onPress={() => updateChip(item)}
            readonly={readonly}
            width={chipWidth}
            marginHorizontal={marginHorizontal}
            numberOfLines={chipNumberOfLines}
            style={isFitted && styles.fitted}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // A long word needs the room at the sides.
  fitted: { paddingHorizontal: 2 },
  container: { flexDirection: 'row', justifyContent: 'center', marginHorizontal: SIDE_MARGIN },
});
