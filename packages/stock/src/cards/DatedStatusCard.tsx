import {
  type Selection,
  StatusCard,
  type StatusCardProps,
  type TextKey,
  useDateFormat,
  useTranslator,
  useTypes,
} from '@yav/core';
import type { ObjectCardText } from '@yav/ui';
import { StyleSheet } from 'react-native';

export type DatedStatusCardProps = Pick<StatusCardProps, 'onPress' | 'style' | 'badges'> & {
  /** Whose `statusSelect` the status is a value of. */
  model: 'StockMove' | 'Inventory' | 'StockCorrection';
  status?: number;
  title?: string;
  texts?: ObjectCardText[];
  /** The one that goes with the status. */
  date?: string | null;
  /** Stands before the date of what is done. */
  doneOn?: TextKey;
};

const DATE_LABELS: Record<string, TextKey> = {
  Draft: 'Base_CreatedOn',
  Planned: 'Base_PlannedFor',
  InProgress: 'Base_StartedOn',
  Completed: 'Base_CompletedOn',
};

/** What is done stands upright, the rest in italics. */
const DONE = ['Realized', 'Completed', 'Validated'];

/** A record of the stock in a list: its status at the edge, and since when it has it. */
export function DatedStatusCard({
  model,
  status,
  title,
  texts = [],
  date,
  doneOn = 'Base_ValidatedOn',
  ...card
}: DatedStatusCardProps) {
  const { t } = useTranslator();
  const formatDay = useDateFormat();
  const selection: Selection | undefined = useTypes()[model]?.statusSelect;
  const isStatus = (name: string) => status != null && selection?.[name] === status;
  const label = DATE_LABELS[Object.keys(DATE_LABELS).find(isStatus) ?? ''] ?? doneOn;
  const dateText = date == null ? null : `${t(label)} ${formatDay(date)}`;

  return (
    <StatusCard
      {...card}
      status={{ selection, value: status }}
      upperTexts={{
        items: [
          { displayText: title, isTitle: true },
          ...texts,
          {
            displayText: dateText,
            numberOfLines: 2,
            style: DONE.some(isStatus) ? styles.plain : styles.expected,
            hideIfNull: true,
          },
        ],
      }}
    />
  );
}

const styles = StyleSheet.create({
  plain: { fontWeight: 'normal' },
  expected: { fontWeight: 'normal', fontStyle: 'italic' },
});
