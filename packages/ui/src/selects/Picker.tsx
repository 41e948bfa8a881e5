/*
 * Lets the user choose one option from a dropdown, or shows its label in an input when it is
 * read-only. The chosen option is worked out from the default value and the list, and its label
 * fills the field. A choice in the open list closes the dropdown, stores the option and reports
 * its value, the whole record or null. Opening is reported separately, before the list is drawn.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { RightIconButton } from '../buttons/RightIconButton';
import { Icon } from '../elements/Icon';
import { FormInput } from '../inputs/FormInput';
import { SelectionContainer } from '../inputs/SelectionContainer';
import { takesDropdownRoom } from '../inputs/takesDropdownRoom';
import { usePlaceholderColor } from '../theme/usePlaceholderColor';
import { useThemeColor } from '../theme/useThemeColor';
import { useFollowingState } from '../utils/hooks';
import { getField, getFromList } from '../utils/lists';
import type { Translator } from '../utils/texts';
import { checkNullString } from '../utils/texts';
import { getDropdownHeight } from './getDropdownHeight';
import { getPickerFieldStyle, PickerFrame } from './PickerFrame';
import { useDropdown } from './useDropdown';

export type PickerProps<Option extends object = object, Value = unknown> = {
  title?: string;
  placeholder?: string;
  /** Gets the value of the chosen option (or the option, with `isValueItem`), null for none. */
  onValueChange: (value: Value) => void;
  /** The user wants to see the options. */
  onOpen?: () => void;
  defaultValue?: unknown;
  listItems?: Option[] | null;
  /** The options couldn't be read: that there are none isn't known. */
  hasFailed?: boolean;
  displayValue?: (option: Option) => string;
  labelField?: string;
  valueField?: string;
  emptyValue?: boolean;
  isValueItem?: boolean;
  readonly?: boolean;
  required?: boolean;
  isScrollViewContainer?: boolean;
  translator?: Translator;
  /** Names a field that shows no title. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  pickerStyle?: StyleProp<ViewStyle>;
  styleTxt?: StyleProp<TextStyle>;
};

export function Picker<Option extends object, Value>({
  title,
  placeholder,
  onValueChange,
  onOpen,
  defaultValue = '',
  listItems,
  hasFailed,
  displayValue,
  labelField,
  valueField = '',
  emptyValue = true,
  isValueItem = false,
  readonly = false,
  required = false,
  isScrollViewContainer = false,
  translator,
  accessibilityLabel = title,
  style,
  pickerStyle,
  styleTxt,
}: PickerProps<Option, Value>) {
  const Colors = useThemeColor();
  const placeholderColor = usePlaceholderColor();
  const dropdown = useDropdown();
  const { isOpen, setIsOpen } = dropdown;
  // With `isValueItem` the default is the option itself and any falsy default counts as none;
  // otherwise the default is looked up by `valueField`. The list is among the followed values
  // because the same default can match an option in one list and none in another.
  const [chosenOption, setChosenOption] = useFollowingState<Option | null | undefined>(
    [defaultValue, isValueItem, listItems, valueField],
    () =>
      isValueItem
        ? (defaultValue as Option) || null
        : getFromList(listItems, valueField, defaultValue),
  );

  // Falls through to the fields when `displayValue` is missing or gives null, but keeps an empty
  // text from it. The list below uses this function too, so a row and the field show the same
  // label.
  const getLabel = (option?: Option | null): string => {
    if (option == null) {
      return '';
    }
    return displayValue?.(option) ?? (getField(option, labelField ?? valueField) as string);
  };
  const label = getLabel(chosenOption);

  // This return has to stay below the hooks: `readonly` may change between renders, and React
  // needs the same hooks to run each time.
  if (readonly) {
    return <FormInput title={title} defaultValue={label} readOnly style={style} />;
  }

  const handleValueChange = (option?: Option | null) => {
    setIsOpen(false);
    setChosenOption(option);
    if (option == null) {
      onValueChange(null as Value);
    } else {
      // Without `isValueItem`, an option { id: 5 } with `valueField` 'id' reports 5. With it, the
      // record that the list holds for 5 is reported, or the option as it was passed if the list
      // has none.
      const value = getField(option, valueField);
      onValueChange(
        (isValueItem ? (getFromList(listItems, valueField, value) ?? option) : value) as Value,
      );
    }
  };

  // Tests the option and not its value, so a chosen option whose value is 0 satisfies a required
  // field.
  const isError = required && chosenOption == null;
  const showsPlaceholder = checkNullString(label) && !checkNullString(placeholder);
  // Room below the field for the open list. Two options and the empty row need 3 * 40 + 5 = 125;
  // eight options are capped at five rows, which makes 6 * 40 + 5 = 245 with the empty row. The
  // caller's style comes after it and can replace this margin.
  const reservedRoom =
    isScrollViewContainer && isOpen && !takesDropdownRoom
      ? { marginBottom: getDropdownHeight(listItems, { hasExtraRow: emptyValue }) }
      : undefined;

  return (
    <PickerFrame
      dropdown={dropdown}
      title={title}
      styleTxt={styleTxt}
      style={[reservedRoom, style]}
    >
      <RightIconButton
        title={showsPlaceholder ? placeholder : label}
        accessibilityLabel={checkNullString(label) ? accessibilityLabel : undefined}
        numberOfLines={1}
        icon={<Icon name="chevron-down" color={Colors.secondaryColor_dark.background} />}
        onPress={() => {
          // `isOpen` still has its value from before the press, so `onOpen` runs when the list
          // opens and not when it closes.
          if (!isOpen) onOpen?.();
          setIsOpen(!isOpen);
        }}
        styleText={
          showsPlaceholder
            ? { color: placeholderColor, fontSize: 15 }
            : { color: Colors.text, fontSize: 16 }
        }
        style={[getPickerFieldStyle(Colors, dropdown, isError), styles.field, pickerStyle]}
      />
      {isOpen && (
        <SelectionContainer
          objectList={listItems}
          keyField={valueField}
          displayValue={getLabel}
          handleSelect={handleValueChange}
          selectedItem={[chosenOption]}
          isPicker
          emptyValue={emptyValue}
          hasFailed={hasFailed}
          title={title}
          translator={translator}
          style={pickerStyle}
        />
      )}
    </PickerFrame>
  );
}

const styles = StyleSheet.create({ field: { height: 40 } });
