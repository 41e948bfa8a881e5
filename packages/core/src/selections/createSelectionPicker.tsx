import { Picker } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { type ChipItem, useTypeHelpers } from './useTypeHelpers';
import { useTypes } from './useTypes';

type PickedSelection = {
  /** The selection: `Ticket`, and `statusSelect` unless another field is named. */
  type: string;
  field?: string;
  /** Names of the values that are offered; all if absent. */
  keys?: readonly string[];
  /** Unless the caller gives another. */
  title?: TextKey;
  /** A row for no value comes first, unless this is false. */
  hasEmptyValue?: boolean;
};

type SelectionPickerProps = {
  title?: TextKey;
  defaultValue?: unknown;
  onChange?: (value: ChipItem['value']) => void;
  required?: boolean;
  readonly?: boolean;
  /** Names a field that shows no title. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const ignore = () => {};

function SelectionPicker({
  row: { type, field = 'statusSelect', keys, title: usualTitle, hasEmptyValue },
  title = usualTitle,
  onChange = ignore,
  ...picker
}: SelectionPickerProps & { row: PickedSelection }) {
  const { t } = useTranslator();
  const { getSelectionItems } = useTypeHelpers();
  const selection = useTypes()[type]?.[field];
  const items = getSelectionItems(selection);
  return (
    <Picker<ChipItem, ChipItem['value']>
      {...picker}
      title={title && t(title)}
      listItems={
        keys ? items.filter(({ value }) => keys.some((key) => selection?.[key] === value)) : items
      }
      labelField="title"
      valueField="value"
      onValueChange={onChange}
      emptyValue={hasEmptyValue}
      isScrollViewContainer
      translator={t}
    />
  );
}

/** A form's field for one value of a selection, as a row. */
export const createSelectionPicker = (row: PickedSelection) => (props: SelectionPickerProps) => (
  <SelectionPicker row={row} {...props} />
);
