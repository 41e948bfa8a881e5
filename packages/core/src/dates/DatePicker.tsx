import { useState } from 'react';
import { View } from 'react-native';
import type { DateMode } from './DateInputUtils';
import { MonthPicker } from './MonthPicker';
import { TimePicker } from './TimePicker';

type DatePickerProps = {
  defaultDate: Date;
  mode: DateMode;
  onDateChange: (date: Date) => void;
  pickerWidth?: number;
};

/** Picks a day, a time or both; the same on every platform, with targets for gloved fingers. */
export function DatePicker({ defaultDate, mode, onDateChange, pickerWidth }: DatePickerProps) {
  const [date, setDate] = useState(defaultDate);
  const change = (newDate: Date) => {
    setDate(newDate);
    onDateChange(newDate);
  };

  return (
    <View style={{ width: pickerWidth ?? '100%' }}>
      {mode !== 'time' && <MonthPicker date={date} onChange={change} />}
      {mode !== 'date' && <TimePicker date={date} onChange={change} />}
    </View>
  );
}
