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
  /** Unless the caller gives another. */
  title: TextKey;
  /** A row for no value comes first, unless this is false. */
  hasEmptyValue?: boolean;
};

type SelectionPickerProps = {
  title?: TextKey;
  defaultValue?: unknown;
  onChange?: (value: ChipItem['value']) => void;
  required?: boolean;
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
};

const ignore = () => {};

function SelectionPicker({
  row: { type, field = 'statusSelect', title: usualTitle, hasEmptyValue },
  title = usualTitle,
  onChange = ignore,
  ...picker
}: SelectionPickerProps & { row: PickedSelection }) {
  const { t } = useTranslator();
  const { getSelectionItems } = useTypeHelpers();
  return (
    <Picker<ChipItem, ChipItem['value']>
      {...picker}
      title={t(title)}
      listItems={getSelectionItems(useTypes()[type]?.[field])}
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
