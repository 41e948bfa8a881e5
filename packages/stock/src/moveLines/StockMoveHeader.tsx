import { useDateFormat, useTypeHelpers, useTypes } from '@yav/core';
import { Badge, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { MissingQuantityBadge } from './MissingQuantityBadge';
import { useStockLinesCheckQty } from './useStockLinesCheckQty';

type StockMoveHeaderProps = {
  reference?: string;
  /** On line screens: the line's own reference. */
  lineRef?: string;
  status?: number;
  /** The one that goes with the status. */
  date?: string | null;
  availability?: number | null;
  /** On line screens: has the server check the line's quantity. */
  stockMoveLineId?: number;
};

/** The band at the top of the screens of a stock move and of its lines. */
export function StockMoveHeader({
  reference,
  lineRef,
  status,
  date,
  availability,
  stockMoveLineId,
}: StockMoveHeaderProps) {
  const formatDay = useDateFormat();
  const { StockMove } = useTypes();
  const { getItemColor, getItemTitle } = useTypeHelpers();
  const check = useStockLinesCheckQty(stockMoveLineId);

  const { statusSelect, availableStatusSelect } = StockMove ?? {};
  const statusTitle = getItemTitle(statusSelect, status);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {lineRef != null && <Text writingType="title">{lineRef}</Text>}
        {reference != null && (
          <Text
            writingType={lineRef == null ? 'title' : undefined}
            fontSize={lineRef == null ? 16 : 14}
          >
            {reference}
          </Text>
        )}
        {date != null && <Text fontSize={14}>{formatDay(date)}</Text>}
      </View>
      <View style={styles.badges}>
        {statusTitle && (
          <Badge title={statusTitle} color={getItemColor(statusSelect, status) ?? undefined} />
        )}
        <View style={styles.checks}>
          <MissingQuantityBadge check={check} />
          {availability != null && availability > 0 && (
            <Badge
              title={check?.availability || getItemTitle(availableStatusSelect, availability)}
              numberOfLines={2}
              color={getItemColor(availableStatusSelect, availability) ?? undefined}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 4,
  },
  texts: { flex: 1 },
  // What the server says of the stock may be long: the reference keeps its room.
  badges: { maxWidth: '55%', alignItems: 'flex-end', gap: 4 },
  checks: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 },
});
