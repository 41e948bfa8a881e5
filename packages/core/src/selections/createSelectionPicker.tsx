import { Picker } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { findSelection } from './findSelection';
import type { SelectionName } from './SelectionTable';
import { type ChipItem, useTypeHelpers } from './useTypeHelpers';
import { useTypes } from './useTypes';

/** `keys` are the values that are offered; all if absent. */
type PickedSelection = SelectionName<'keys'> & {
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
  row,
  title = row.title,
  onChange = ignore,
  ...picker
}: SelectionPickerProps & { row: PickedSelection }) {
  const { t } = useTranslator();
  const { getSelectionItems } = useTypeHelpers();
  const { keys, hasEmptyValue } = row;
  const selection = findSelection(useTypes(), row);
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
