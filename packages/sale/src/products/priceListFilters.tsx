import {
  type FilterFieldProps,
  formatDate,
  type ListFilter,
  PeriodInput,
  useTranslator,
} from '@yav/core';
import { ChipSelect, type ChipSelectItem, useThemeColor } from '@yav/ui';

type Period = { from: Date | null; to: Date | null };

const PeriodField = ({ value, onChange }: FilterFieldProps<Period>) => (
  <PeriodInput
    showTitle={false}
    startDateConfig={{ date: value.from, onDateChange: (from) => onChange({ ...value, from }) }}
    endDateConfig={{ date: value.to, onDateChange: (to) => onChange({ ...value, to }) }}
  />
);

/** The day that the phone's calendar shows. */
const getDay = (date: Date | null) => date && formatDate(date, 'YYYY-MM-DD');

/** When price lists apply: from today on, unless the user says otherwise. */
export const periodFilter: ListFilter<Period> = {
  argument: 'period',
  Field: PeriodField,
  start: () => ({ from: new Date(), to: null }),
  getArguments: ({ from, to }) => ({ fromDate: getDay(from), toDate: getDay(to) }),
};

function ActivityField({ onChange }: FilterFieldProps<ChipSelectItem[]>) {
  const { t } = useTranslator();
  const { successColor, warningColor } = useThemeColor();
  return (
    <ChipSelect
      mode="switch"
      selectionItems={[
        { key: true, title: t('Sale_Active'), color: successColor },
        { key: false, title: t('Sale_Unactive'), color: warningColor },
      ]}
      onChangeValue={onChange}
    />
  );
}

export const activityFilter: ListFilter<ChipSelectItem[]> = {
  argument: 'isActive',
  Field: ActivityField,
  spot: 'chips',
  start: [],
  getArguments: ([chip]) => ({ isActive: chip?.key }),
};
