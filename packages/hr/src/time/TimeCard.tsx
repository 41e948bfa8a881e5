import {
  DateDisplay,
  type Decimal,
  StatusCard,
  useTranslator,
  useTwoDecimalFormat,
  useTypes,
} from '@yav/core';
import { TextUnit } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type TimeMode, TimeType } from '../models/TimeType';
import { getDurationUnit } from '../shared/getDurationUnit';

export type TimeCardProps = {
  /** Whose statuses give the border its colour. */
  mode: TimeMode;
  statusSelect?: number | null;
  /** Names. */
  project?: string | null;
  task?: string | null;
  manufOrder?: string | null;
  operation?: string | null;
  comments?: string | null;
  date?: string | null;
  duration?: Decimal;
  durationUnit?: string | null;
  isBorderColor?: boolean;
  /** Says only what the time was for. */
  isSmallCard?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Time that was spent: on what, when and how long. */
export function TimeCard({
  mode,
  statusSelect,
  project,
  task,
  manufOrder,
  operation,
  comments,
  date,
  duration,
  durationUnit,
  isBorderColor = true,
  isSmallCard = false,
  style,
}: TimeCardProps) {
  const I18n = useTranslator();
  const { Timer, Timesheet } = useTypes();
  const formatHours = useTwoDecimalFormat();
  const selection = (mode === TimeType.mode.Timer ? Timer : Timesheet)?.statusSelect;
  const shownDate = { customComponent: <DateDisplay date={date} size={isSmallCard ? 14 : 16} /> };
  return (
    <StatusCard
      status={{ selection, value: statusSelect }}
      touchable={false}
      showArrow={false}
      style={[
        isSmallCard ? styles.smallCard : styles.card,
        !isBorderColor && styles.borderless,
        style,
      ]}
      upperTexts={{
        items: [
          { displayText: project ?? manufOrder ?? '-', isTitle: true },
          // Beside the duration there is no room for it.
          ...(isSmallCard ? [shownDate] : []),
          {
            displayText: task ?? operation ?? '-',
            numberOfLines: 2,
            hideIf: isSmallCard,
            style: styles.italic,
          },
          {
            displayText: comments,
            numberOfLines: 2,
            hideIf: isSmallCard,
            hideIfNull: true,
            style: styles.italic,
          },
        ],
      }}
      badges={[
        ...(isSmallCard ? [] : [shownDate]),
        {
          customComponent: (
            <TextUnit
              value={formatHours(duration)}
              unit={getDurationUnit(durationUnit, I18n)}
              fontSize={isSmallCard ? 18 : undefined}
              style={styles.duration}
            />
          ),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 100 },
  smallCard: { marginHorizontal: 4, paddingLeft: 10, paddingRight: 10 },
  borderless: { borderLeftWidth: 0 },
  italic: { fontStyle: 'italic' },
  duration: { textAlign: 'right' },
});
