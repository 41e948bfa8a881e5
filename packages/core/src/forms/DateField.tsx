import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DateInput } from '../dates/DateInput';
import type { FormField, FormFieldType } from './FormConfig';
import { readFieldDate, writeFieldDate } from './fieldDates';

type DateFieldProps = {
  type: FormFieldType;
  value: unknown;
  onChange: (value: string | null) => void;
  title?: string;
  required: boolean;
  readonly: boolean;
  options: FormField['options'];
  style: StyleProp<ViewStyle>;
};

/** A date, a time or both, kept in the record as a text. */
export function DateField({ type, value, onChange, options, ...inputProps }: DateFieldProps) {
  const date = useMemo(() => readFieldDate(type, value), [type, value]);
  return (
    <DateInput
      {...inputProps}
      nullable
      mode={type as 'date' | 'datetime' | 'time'}
      defaultDate={date}
      onDateChange={(newDate: Date | null | undefined) => onChange(writeFieldDate(type, newDate))}
      {...options}
    />
  );
}
