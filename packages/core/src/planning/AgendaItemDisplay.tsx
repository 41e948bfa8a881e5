import { HorizontalRule, Text } from '@yav/ui';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { isStartOfMonth } from './agendaDates';
import type { AgendaDayItem } from './agendaItems';

type AgendaItemDisplayProps = {
  isFirst: boolean;
  agendaItem: AgendaDayItem;
  renderComponent?: (item: AgendaDayItem) => ReactElement | null;
};

export function AgendaItemDisplay({
  isFirst,
  agendaItem,
  renderComponent,
}: AgendaItemDisplayProps) {
  const { id, date, startHour, endHour, isFullDayEvent } = agendaItem;
  const opensMonth = isStartOfMonth(date);

  return (
    <View style={opensMonth && styles.spaceAbove}>
      {isFirst && !opensMonth && <HorizontalRule style={styles.rule} />}
      <View style={styles.row}>
        {!isFullDayEvent && (
          <View style={styles.hours}>
            <Text fontSize={13}>{startHour}</Text>
            <Text fontSize={13}>{endHour}</Text>
          </View>
        )}
        <View style={styles.content}>{renderComponent?.(agendaItem) ?? <Text>{id}</Text>}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  spaceAbove: { marginTop: 16 },
  rule: { width: '20%', marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 4 },
  hours: { width: 48 },
  content: { flex: 1 },
});
