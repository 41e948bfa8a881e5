import { Picker, type PickerProps } from '@yav/ui';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';

export type RecordChoiceProps = Pick<
  PickerProps,
  | 'onOpen'
  | 'title'
  | 'required'
  | 'readonly'
  | 'style'
  | 'labelField'
  | 'emptyValue'
  | 'accessibilityLabel'
  | 'hasFailed'
> & {
  defaultValue?: ServerRecord | null;
  /** Gets null where the row for no value is chosen. */
  onChange?: (record: ServerRecord) => void;
};

const ignore = () => {};

/** One of a few records that are all at hand: a status, a type. */
export function RecordChoice({
  records,
  labelField = 'name',
  emptyValue = false,
  onChange = ignore,
  ...picker
}: RecordChoiceProps & { records: ServerRecord[] | null }) {
  const { t } = useTranslator();
  return (
    <Picker
      {...picker}
      listItems={records}
      labelField={labelField}
      valueField="id"
      onValueChange={onChange}
      emptyValue={emptyValue}
      isValueItem
      isScrollViewContainer
      translator={t}
    />
  );
}
