import {
  type DateValue,
  formatTime,
  getFullDateItems,
  useStateLook,
  useTranslator,
  useTypes,
} from '@yav/core';
import { Badge, Card, Icon, Text, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

type EventCardProps = {
  startDate?: DateValue | null;
  endDate?: DateValue | null;
  status?: number | null;
  category?: number | null;
  eventName?: string | null;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

const [PLANNED, TASK] = [1, 3];

/** An event as a leaf of the calendar, with its status at the edge. */
export function EventCard({
  startDate,
  endDate,
  status = PLANNED,
  category = TASK,
  eventName = 'Event name',
  style,
  onPress,
}: EventCardProps) {
  const I18n = useTranslator();
  const { secondaryColor } = useThemeColor();
  const { Event } = useTypes();
  const getLook = useStateLook();
  const [now] = useState(() => new Date());
  const start = startDate ?? endDate ?? now;
  const date = getFullDateItems(start, I18n);
  const borderLeftColor = getLook({ selection: Event?.statusSelect, value: status }).color
    ?.background;

  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={0.9} onPress={onPress} style={style}>
      <Card style={[styles.card, { borderLeftColor }]}>
        <View style={styles.column}>
          <Text>{date?.day}</Text>
          <Text fontSize={25}>{date?.date}</Text>
          <Text>{date?.month}</Text>
        </View>
        <View style={styles.column}>
          <Text>{formatTime(start, I18n.t('Base_TimeFormat'))}</Text>
          <Text>{formatTime(endDate ?? start, I18n.t('Base_TimeFormat'))}</Text>
        </View>
        <View style={styles.texts}>
          <Text writingType="important">{eventName}</Text>
          <Badge {...getLook({ selection: Event?.typeSelect, value: category })} />
        </View>
        <Icon name="chevron-right" size={20} color={secondaryColor.background_light} />
      </Card>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 0,
    marginVertical: 4,
    paddingLeft: 10,
    paddingRight: 10,
    borderLeftWidth: 7,
  },
  column: { alignItems: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
});
