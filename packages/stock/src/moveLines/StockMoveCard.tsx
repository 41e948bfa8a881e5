import { formatDate, StatusCard, type TextKey, useTranslator, useTypes } from '@yav/core';
import type { ObjectCardText } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export type StockMoveCardProps = {
  reference?: string;
  status?: number;
  availability?: number | null;
  /** The one that goes with the status. */
  date?: string | null;
  origin?: string | null;
  /** What this kind of move shows under its reference. */
  texts: ObjectCardText[];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

function useDateText(status?: number, date?: string | null) {
  const { t } = useTranslator();
  const { Draft, Planned } = useTypes().StockMove?.statusSelect ?? {};
  if (date == null) return null;
  const labels = new Map<number | undefined, TextKey>([
    [Draft, 'Base_CreatedOn'],
    [Planned, 'Base_PlannedFor'],
  ]);
  const label = labels.get(status) ?? 'Base_ValidatedOn';
  return `${t(label)} ${formatDate(date, t('Base_DateFormat'))}`;
}

/** A stock move in a list. */
export function StockMoveCard({
  reference,
  status,
  availability,
  date,
  origin,
  texts,
  onPress,
  style,
}: StockMoveCardProps) {
  const { StockMove } = useTypes();
  const { statusSelect, availableStatusSelect } = StockMove ?? {};
  const dateText = useDateText(status, date);
  const dateStyle = status === statusSelect?.Realized ? styles.plain : styles.expected;

  return (
    <StatusCard
      status={{ selection: statusSelect, value: status }}
      badges={[{ selection: availableStatusSelect, value: availability }]}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: reference, isTitle: true },
          ...texts,
          { displayText: origin, iconName: 'tag-fill', style: styles.plain, hideIfNull: true },
          { displayText: dateText, numberOfLines: 2, style: dateStyle, hideIfNull: true },
        ],
      }}
    />
  );
}

const styles = StyleSheet.create({
  plain: { fontWeight: 'normal' },
  expected: { fontWeight: 'normal', fontStyle: 'italic' },
});
