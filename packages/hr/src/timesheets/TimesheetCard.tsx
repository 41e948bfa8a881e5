import {
  type Decimal,
  PeriodDisplay,
  StatusCard,
  useTranslator,
  useTwoDecimalFormat,
  useTypes,
} from '@yav/core';
import { TextUnit } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { getDurationUnit } from '../shared/getDurationUnit';

type TimesheetCardProps = {
  statusSelect?: number | null;
  startDate?: string | null;
  endDate?: string | null;
  /** Names. */
  company?: string | null;
  employeeName?: string | null;
  /** None while it is being asked for. */
  totalDuration?: Decimal;
  durationUnit?: string | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function TimesheetCard({
  statusSelect,
  startDate,
  endDate,
  company,
  employeeName,
  totalDuration,
  durationUnit,
  onPress,
  style,
}: TimesheetCardProps) {
  const I18n = useTranslator();
  const { Timesheet } = useTypes();
  const formatHours = useTwoDecimalFormat();
  return (
    <StatusCard
      status={{ selection: Timesheet?.statusSelect, value: statusSelect }}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { customComponent: <PeriodDisplay startDate={startDate} endDate={endDate} /> },
          { iconName: 'building-fill', displayText: company, hideIfNull: true, numberOfLines: 2 },
          { iconName: 'person-fill', displayText: employeeName, hideIfNull: true },
        ],
      }}
      badges={[
        {
          customComponent: (
            <TextUnit
              value={totalDuration == null ? null : formatHours(totalDuration)}
              unit={totalDuration == null ? null : getDurationUnit(durationUnit, I18n)}
            />
          ),
        },
      ]}
    />
  );
}
