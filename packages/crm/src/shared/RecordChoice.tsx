/*
 * Wraps the picker for choosing one record out of a list that the caller passes in whole, with the
 * record's id as value and its name as the default label.
 */
import { type ServerRecord, useTranslator } from '@yav/core';
import { Picker, type PickerProps } from '@yav/ui';

export type RecordChoiceProps = Pick<
  PickerProps,
  'title' | 'required' | 'readonly' | 'style' | 'labelField'
> & {
  defaultValue?: ServerRecord | null;
  onChange?: (record: ServerRecord) => void;
};

/**
 * Stands in when a form passes no `onChange`, so that the picker still gets a function.
 */
const ignore = () => {};

/** One of a few records that are all at hand: a status, a type. */
export function RecordChoice({
  records,
  labelField = 'name',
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
      emptyValue={false}
      isValueItem
      isScrollViewContainer
      translator={t}
    />
  );
}
