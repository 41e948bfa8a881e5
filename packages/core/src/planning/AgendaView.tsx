import { Icon } from '@yav/ui';
import { type ReactElement, useCallback, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { toDate } from '../values/calendar';
import { addDays, getDayKey, startOfMonth } from './agendaDates';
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
  /** Nothing is known yet of the days after it. */
  lastDay: Date;
  loading: boolean;
  onRefresh: () => void;
};

const isMonthTitle = ({ height }: AgendaEntry) => height === undefined;

// It names the month that begins the day after.
const withTitleLast = (entries: AgendaEntry[]) => [
  ...entries.filter((entry) => !isMonthTitle(entry)),
  ...entries.filter(isMonthTitle),
];

/**
 * The selected day and what comes after it, as far as that is known. Days without a record take no
 * room, but for the selected one.
 */
function getRows(schedule: AgendaSchedule, selectedKey: string, lastKey: string): DayRow[] {
  const isShown = (key: string) =>
    key === selectedKey || (key > selectedKey && key <= lastKey && schedule[key].length > 0);
  return Object.keys(schedule)
    .filter(isShown)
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
  day: { flexDirection: 'row', minHeight: 56, paddingRight: 8 },
  dayColumn: { width: 64, alignItems: 'center', paddingTop: 4 },
  entries: { flex: 1 },
});
