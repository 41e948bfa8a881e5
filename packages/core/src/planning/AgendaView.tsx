import { Icon } from '@yav/ui';
import { type ReactElement, useCallback, useMemo } from 'react';
import { FlatList, type ListViewToken, StyleSheet, View } from 'react-native';
import { toDate } from '../values/calendar';
import { getDayKey } from './agendaDates';
import type { AgendaEntry, AgendaSchedule } from './agendaItems';
import { DayDisplay } from './DayDisplay';

type DayRow = { key: string; day: string; entries: AgendaEntry[] };

type MarkedDates = Record<string, { marked: boolean }>;

type AgendaViewProps = {
  schedule: AgendaSchedule;
  markedDates: MarkedDates;
  selectedDay: Date;
  onDayPress: (day: Date) => void;
  renderEntry: (entry: AgendaEntry, isFirst: boolean) => ReactElement | null;
  /** Called with the days in view; must keep its identity. */
  onDaysShown: (days: Date[]) => void;
  loading: boolean;
  onRefresh: () => void;
};

const VISIBILITY = { itemVisiblePercentThreshold: 10 };

const isMonthTitle = ({ height }: AgendaEntry) => height === undefined;

// It names the month that begins the day after.
const withTitleLast = (entries: AgendaEntry[]) => [
  ...entries.filter((entry) => !isMonthTitle(entry)),
  ...entries.filter(isMonthTitle),
];

/**
 * The selected day and what comes after it. Days without a record take no room, but for the
 * selected one.
 */
function getRows(schedule: AgendaSchedule, selectedKey: string): DayRow[] {
  return Object.keys(schedule)
    .filter((key) => key === selectedKey || (key > selectedKey && schedule[key].length > 0))
    .sort()
    .map((key) => ({
      key,
      day: schedule[key].at(-1)?.day ?? `${key}T00:00`,
      entries: withTitleLast(schedule[key]),
    }));
}

/** The last day before the selected one that holds a record. */
const getEarlierDay = (markedDates: MarkedDates, selectedKey: string) =>
  Object.keys(markedDates)
    .filter((key) => key < selectedKey && markedDates[key].marked)
    .sort()
    .at(-1);

const isMonthTitleAlone = ({ entries }: DayRow) => entries.length === 1 && isMonthTitle(entries[0]);

export function AgendaView({
  schedule,
  markedDates,
  selectedDay,
  onDayPress,
  renderEntry,
  onDaysShown,
  loading,
  onRefresh,
}: AgendaViewProps) {
  const selectedKey = getDayKey(selectedDay);
  const rows = useMemo(() => getRows(schedule, selectedKey), [schedule, selectedKey]);
  const earlierDay = getEarlierDay(markedDates, selectedKey);

  const reportDays = useCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) =>
      onDaysShown(viewableItems.map(({ item }) => toDate(item.key))),
    [onDaysShown],
  );

  const drawRow = useCallback(
    ({ item }: { item: DayRow }) => (
      <View style={styles.day}>
        <View style={styles.dayColumn}>
          {!isMonthTitleAlone(item) && <DayDisplay date={item.day} />}
        </View>
        <View style={styles.entries}>
          {item.entries.map((entry, index) => (
            <View key={entry.name}>{renderEntry(entry, index === 0)}</View>
          ))}
        </View>
      </View>
    ),
    [renderEntry],
  );

  return (
    <FlatList
      data={rows}
      renderItem={drawRow}
      ListHeaderComponent={
        earlierDay ? (
          <Icon
            name="chevron-compact-up"
            size={28}
            touchable
            accessibilityLabel="earlier days"
            onPress={() => onDayPress(toDate(earlierDay))}
            style={styles.earlier}
          />
        ) : undefined
      }
      viewabilityConfig={VISIBILITY}
      onViewableItemsChanged={reportDays}
      refreshing={loading}
      onRefresh={onRefresh}
    />
  );
}

const styles = StyleSheet.create({
  earlier: { width: '100%', height: 44 },
  day: { flexDirection: 'row', minHeight: 56, paddingRight: 8 },
  dayColumn: { width: 64, alignItems: 'center', paddingTop: 4 },
  entries: { flex: 1 },
});
