import { DateInput, useTranslator } from '@yav/core';
import { StyleSheet, View } from 'react-native';

export type Period = { startDate: Date | null; endDate: Date | null };

type PeriodFieldsProps = {
  period: Period;
  onChange: (period: Period) => void;
  isEndRequired?: boolean;
  readonly?: boolean;
};

/** The first and the last day of a timesheet, side by side. */
export function PeriodFields({
  period,
  onChange,
  isEndRequired = false,
  readonly = false,
}: PeriodFieldsProps) {
  const { t } = useTranslator();
  const common = {
    mode: 'date',
    popup: true,
    nullable: true,
    readonly,
    style: styles.date,
  } as const;
  return (
    <View style={styles.row}>
      <DateInput
        {...common}
        title={t('Hr_StartDate')}
        defaultDate={period.startDate}
        required={!readonly}
        onDateChange={(startDate) => onChange({ ...period, startDate })}
      />
      <DateInput
        {...common}
        title={t('Hr_EndDate')}
        defaultDate={period.endDate}
        required={!readonly && isEndRequired}
        onDateChange={(endDate) => onChange({ ...period, endDate })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    // One title may take two lines.
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  date: { width: '48%', alignSelf: 'auto' },
});
