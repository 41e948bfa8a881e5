import { Icon } from '@yav/ui';
import { type ReactElement, useCallback, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { toDate } from '../values/calendar';
import { addDays, getDayKey, startOfMonth } from './agendaDates';
import { type AgendaEntry, type AgendaSchedule, isMonthTitle } from './agendaItems';
import { DayDisplay } from './DayDisplay';

/** What stands on a day; the selected day has a row without an entry, too. */
type AgendaRow = { key: string; entry?: AgendaEntry; isFirst: boolean; dayTitle: string | null };

type MarkedDates = Record<string, { marked: boolean }>;

type AgendaViewProps = {
  schedule: AgendaSchedule;
  markedDates: MarkedDates;
  selectedDay: Date;
  onDayPress: (day: Date) => void;
  renderEntry: (entry: AgendaEntry, isFirst: boolean) => ReactElement | null;
  /** Nothing is known yet of the days after it. */
  lastDay: Date;
  loading: boolean;
  onRefresh: () => void;
};

// It names the month that begins the day after.
const withTitleLast = (entries: AgendaEntry[]) => [
  ...entries.filter((entry) => !isMonthTitle(entry)),
  ...entries.filter(isMonthTitle),
];

function getRowsOfDay(key: string, entries: AgendaEntry[]): AgendaRow[] {
  const isEmpty = entries.length === 0;
  const isTitleAlone = entries.length === 1 && isMonthTitle(entries[0]);
  const dayTitle = isTitleAlone ? null : (entries.at(-1)?.day ?? `${key}T00:00`);
  if (isEmpty) return [{ key, isFirst: true, dayTitle }];
  return withTitleLast(entries).map((entry, index) => ({
    key: `${key} ${entry.name}`,
    entry,
    isFirst: index === 0,
    dayTitle: index === 0 ? dayTitle : null,
  }));
}

/**
 * The selected day and what comes after it, as far as that is known. Days without a record take no
 * room, but for the selected one. A row for each record: a day may hold hundreds.
 */
function getRows(schedule: AgendaSchedule, selectedKey: string, lastKey: string): AgendaRow[] {
  return Object.keys(schedule)
    .filter((key) => key === selectedKey || (key > selectedKey && key <= lastKey))
    .filter((key) => key === selectedKey || schedule[key].length > 0)
    .sort()
    .flatMap((key) => getRowsOfDay(key, schedule[key]));
}

/** The last day before the selected one that holds a record. */
const getEarlierDay = (markedDates: MarkedDates, selectedKey: string) =>
  Object.keys(markedDates)
    .filter((key) => key < selectedKey && markedDates[key].marked)
    .sort()
    .at(-1);

/** Leads to days that the list doesn't hold. */
const MoreDays = ({
  icon,
  label,
  onPress,
}: {
  icon: string;
  label: string;
  onPress: () => void;
}) => (
  <Icon
    name={icon}
    size={28}
    touchable
    accessibilityLabel={label}
    onPress={onPress}
    style={styles.more}
  />
);

export function AgendaView({
  schedule,
  markedDates,
  selectedDay,
  onDayPress,
  renderEntry,
  lastDay,
  loading,
  onRefresh,
}: AgendaViewProps) {
  const { t } = useTranslator();
  const selectedKey = getDayKey(selectedDay);
  const lastKey = getDayKey(lastDay);
  const rows = useMemo(
    () => getRows(schedule, selectedKey, lastKey),
    [schedule, selectedKey, lastKey],
  );
  const hasLaterDays = getDayKey(addDays(lastDay, 1)) in schedule;
  const earlierDay = getEarlierDay(markedDates, selectedKey);

  const drawRow = useCallback(
    ({ item: { entry, isFirst, dayTitle } }: { item: AgendaRow }) => (
      <View style={[styles.row, dayTitle !== null && styles.firstRow]}>
        <View style={styles.dayColumn}>{dayTitle !== null && <DayDisplay date={dayTitle} />}</View>
        <View style={styles.entry}>{entry && renderEntry(entry, isFirst)}</View>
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
          <MoreDays
            icon="chevron-compact-up"
            label={t('Base_EarlierDays')}
            onPress={() => onDayPress(toDate(earlierDay))}
          />
        ) : undefined
      }
      ListFooterComponent={
        hasLaterDays ? (
          <MoreDays
            icon="chevron-compact-down"
            label={t('Base_LaterDays')}
            onPress={() => onDayPress(startOfMonth(lastDay))}
          />
        ) : undefined
      }
      refreshing={loading}
      onRefresh={onRefresh}
    />
  );
}

const styles = StyleSheet.create({
  more: { width: '100%', height: 44 },
  row: { flexDirection: 'row', paddingRight: 8 },
  firstRow: { minHeight: 56 },
  dayColumn: { width: 64, alignItems: 'center', paddingTop: 4 },
  entry: { flex: 1 },
});
