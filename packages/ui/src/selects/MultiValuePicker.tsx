import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import { MultiValuePickerButton } from '../inputs/MultiValuePickerButton';
import { SelectionContainer } from '../inputs/SelectionContainer';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';
import type { Translator } from '../utils/texts';
import { checkNullString } from '../utils/texts';
import { useDropdown } from './useDropdown';

export type MultiValuePickerItem = {
  /** Any value, also false or 0. */
  key: unknown;
  title: string;
  color: Color | null;
};

export type MultiValuePickerProps<T extends MultiValuePickerItem> = {
  title?: string;
  placeholder?: string;
  onValueChange: (chosenItems: T[]) => void;
  /** Read once, when the field is created. */
  defaultItems?: T[] | null;
  listItems?: T[] | null;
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
  readonly = false,
  required = false,
  translator,
  style,
  pickerStyle,
  styleTxt,
}: MultiValuePickerProps<T>) {
  const Colors = useThemeColor();
  const { wrapperRef, isOpen, setIsOpen, raisedStyle } = useDropdown();
  const [chosenItems, setChosenItems] = useState<T[]>(defaultItems ?? []);
  const isError = required && chosenItems.length === 0;

  const toggleItem = (item?: T) => {
    if (item == null) {
      return;
    }
    const otherItems = chosenItems.filter(({ key }) => key !== item.key);
    const nextItems = otherItems.length < chosenItems.length ? otherItems : [...chosenItems, item];
    setChosenItems(nextItems);
    onValueChange(nextItems);
  };

  return (
    <View ref={wrapperRef} collapsable={false} style={[styles.container, raisedStyle, style]}>
      {!checkNullString(title) && <Text style={[styles.title, styleTxt]}>{title}</Text>}
      <MultiValuePickerButton
        listItem={chosenItems}
        placeholder={placeholder}
        title={checkNullString(title) ? placeholder : title}
        readonly={readonly}
        onPress={() => setIsOpen(!isOpen)}
        onPressItem={toggleItem}
        style={[
          styles.field,
          { borderColor: (isError ? Colors.errorColor : Colors.secondaryColor).background },
          isOpen && getCommonStyles(Colors, isError).inputFocused,
          pickerStyle,
        ]}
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
          title={title}
          translator={translator}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginVertical: 4 },
  title: { marginLeft: 8, marginBottom: 4 },
  field: { width: '100%', borderWidth: 1 },
});
