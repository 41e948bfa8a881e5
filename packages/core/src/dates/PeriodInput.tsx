import { Label } from '@yav/ui';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { DateInput, type DateInputProps } from './DateInput';

const MS_PER_HOUR = 3_600_000;

type SideConfig = {
  date?: Date | null;
  onDateChange: (date: Date | null) => void;
  readonly?: boolean;
  required?: boolean;
};

type PeriodInputProps = {
  startDateConfig: SideConfig;
  endDateConfig: SideConfig;
  showTitle?: boolean;
  horizontal?: boolean;
  /** Keeps the end this far from the start. */
  defaultIntervalHours?: number | null;
  style?: StyleProp<ViewStyle>;
};

const shift = (date: Date, milliseconds: number) => new Date(date.getTime() + milliseconds);

const isLaterDay = (date: Date, other: Date) =>
  new Date(date).setHours(0, 0, 0, 0) > new Date(other).setHours(0, 0, 0, 0);

function useFollowedDate(date: Date | null = null) {
  const [held, setHeld] = useState(date);
  const time = date?.getTime();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same moment in a new record is no news.
  useEffect(() => setHeld(date), [time]);
  return [held, setHeld] as const;
}

function usePeriod({ startDateConfig, endDateConfig, defaultIntervalHours }: PeriodInputProps) {
  const [start, setStart] = useFollowedDate(startDateConfig.date);
  const [end, setEnd] = useFollowedDate(endDateConfig.date);
  const [interval, setInterval] = useState((defaultIntervalHours ?? 0) * MS_PER_HOUR);

  const reportStart = (date: Date | null) => {
    setStart(date);
    startDateConfig.onDateChange(date);
  };
  const reportEnd = (date: Date | null) => {
    setEnd(date);
    endDateConfig.onDateChange(date);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the period fills it up.
  useEffect(() => {
    if (interval === 0) return;
    if (start && !end) reportEnd(shift(start, interval));
    if (end && !start) reportStart(shift(end, -interval));
  }, [start, end, interval]);

  const changeStart = (date: Date | null) => {
    reportStart(date);
    if (interval !== 0) reportEnd(date && shift(date, interval));
  };
  const changeEnd = (date: Date | null) => {
    if (interval !== 0 && date && start && date.getTime() !== start.getTime()) {
      setInterval(date.getTime() - start.getTime());
    }
    reportEnd(date);
  };

  return { start, end, changeStart, changeEnd };
}

export function PeriodInput(props: PeriodInputProps) {
  const { startDateConfig, endDateConfig, showTitle = true, horizontal = true, style } = props;
  const I18n = useTranslator();
  const { start, end, changeStart, changeEnd } = usePeriod(props);

  const input = (titleKey: TextKey, config: SideConfig, side: Partial<DateInputProps>) => (
    <DateInput
      title={showTitle ? I18n.t(titleKey) : undefined}
      mode="date"
      nullable
      popup={horizontal}
      readonly={config.readonly}
      required={config.required}
      onDateChange={config.onDateChange}
      style={{ width: horizontal ? '48%' : '100%' }}
      {...side}
    />
  );

  return (
    <View style={[styles.container, style]}>
      {start && end && isLaterDay(start, end) && (
        <Label type="error" message={I18n.t('Base_PeriodError')} />
      )}
      <View style={horizontal && styles.row}>
        {input('Base_StartDate', startDateConfig, {
          defaultDate: start,
          onDateChange: changeStart,
        })}
        {input('Base_EndDate', endDateConfig, { defaultDate: end, onDateChange: changeEnd })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
