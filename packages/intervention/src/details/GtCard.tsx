import { formatDateTime, type TextKey, useTranslator } from '@yav/core';
import { Card, readDate, Text, useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';

type GtCardProps = {
  titleKey: TextKey;
  maxDate?: string | null;
  /** The hours that it took, and those that the contract allows. */
  realGt?: number | null;
  plannedGt?: number | null;
  interventionStatus?: number;
  /** The status with which the guaranteed time ends. */
  gtStatus: number;
};

const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

export function getGtColor({
  maxDate,
  realGt,
  plannedGt,
  interventionStatus = 0,
  gtStatus,
}: Omit<GtCardProps, 'titleKey'>) {
  const end = readDate(maxDate);
  if (!end) return 'secondaryColor';
  if (interventionStatus >= gtStatus) {
    const isTooLate = realGt != null && plannedGt != null && realGt > plannedGt;
    return isTooLate ? 'errorColor' : 'successColor';
  }
  const remaining = end.getTime() - Date.now();
  if (remaining < 0) return 'errorColor';
  return remaining < WEEK_MS ? 'cautionColor' : 'progressColor';
}

/** A guaranteed time: until when it counts, and at the edge how it stands. */
export function GtCard({ titleKey, ...time }: GtCardProps) {
  const { t } = useTranslator();
  const colors = useThemeColor();
  const borderLeftColor = colors[getGtColor(time)].background;
  return (
    <Card style={[styles.card, { borderLeftColor }]}>
      <Text writingType="title">{t(titleKey)}</Text>
      <Text>{formatDateTime(time.maxDate, t('Base_DateTimeFormat')) || '-'}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    marginVertical: 4,
    borderLeftWidth: 7,
  },
});
