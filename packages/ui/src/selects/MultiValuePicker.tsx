/*
 * Lets the user choose several items from a dropdown. A press on a chosen item in the field and a
 * choice in the open list run the same toggle, which adds or removes the item, keeps the new list
 * in local state and reports that whole list to the caller. Whether the list is open is held by
 * the dropdown hook, whose result also feeds the frame and the field's border.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MultiValuePickerButton } from '../inputs/MultiValuePickerButton';
import { SelectionContainer } from '../inputs/SelectionContainer';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import { checkNullString } from '../utils/texts';
import { getPickerFieldStyle, PickerFrame } from './PickerFrame';
import { useDropdown } from './useDropdown';

export type MultiValuePickerItem = {
  /** Any value, also false or 0. */
  key: unknown;
  title: string;
  color: Color | null;
};

type MultiValuePickerProps<T extends MultiValuePickerItem> = {
  title?: string;
  placeholder?: string;
  onValueChange: (chosenItems: T[]) => void;
  /** Read once, when the field is created. */
  defaultItems?: T[] | null;
  listItems?: T[] | null;
  /** The options couldn't be read: that there are none isn't known. */
  hasFailed?: boolean;
  readonly?: boolean;
  required?: boolean;
  translator?: Translator;
  style?: StyleProp<ViewStyle>;
  pickerStyle?: StyleProp<ViewStyle>;
  styleTxt?: StyleProp<TextStyle>;
};

const getTitle = ({ title }: MultiValuePickerItem) => title;

export function MultiValuePicker<T extends MultiValuePickerItem>({
  title,
  placeholder,
  onValueChange,
  defaultItems,
  listItems,
  hasFailed,
  readonly = false,
  required = false,
  translator,
  style,
  pickerStyle,
  styleTxt,
}: MultiValuePickerProps<T>) {
  const Colors = useThemeColor();
  const dropdown = useDropdown();
  const { isOpen, setIsOpen } = dropdown;
  const [chosenItems, setChosenItems] = useState<T[]>(defaultItems ?? []);
  // Depends on the chosen items alone, so a required field without defaults is marked from its
  // first render on.
  const isError = required && chosenItems.length === 0;

  const toggleItem = (item?: T) => {
    if (item == null) {
      return;
    }
    // Keys are compared strictly: 0 and '0' are two items, and an object used as key matches only
    // the same object.
    const otherItems = chosenItems.filter(({ key }) => key !== item.key);
    // If the filter took something out, the item was chosen and now goes; if not, it joins at the
    // end. With the keys 1 and 2 chosen, toggling 2 leaves [1] and toggling 3 gives [1, 2, 3].
    const nextItems = otherItems.length < chosenItems.length ? otherItems : [...chosenItems, item];
    // The dropdown isn't closed here, so that several items can be toggled in a row.
    setChosenItems(nextItems);
    onValueChange(nextItems);
  };

  return (
    <PickerFrame dropdown={dropdown} title={title} styleTxt={styleTxt} style={style}>
      <MultiValuePickerButton
        listItem={chosenItems}
        placeholder={placeholder}
        title={checkNullString(title) ? placeholder : title}
        readonly={readonly}
        onPress={() => setIsOpen(!isOpen)}
        onPressItem={toggleItem}
        style={[getPickerFieldStyle(Colors, dropdown, isError), pickerStyle]}
      />
      {isOpen && (
        <SelectionContainer
          objectList={listItems}
          keyField="key"
          displayValue={getTitle}
          handleSelect={toggleItem}
          selectedItem={chosenItems}
          isPicker
          readonly={readonly}
          hasFailed={hasFailed}
          title={title}
          translator={translator}
        />
      )}
    </PickerFrame>
  );
}
