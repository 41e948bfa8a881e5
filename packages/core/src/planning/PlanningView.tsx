import { SwitchCard } from '@yav/ui';
import { type ReactElement, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedRead } from '../screens/FailedReadScreen';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { AgendaItemDisplay } from './AgendaItemDisplay';
import { AgendaView } from './AgendaView';
import { addDays, getDayKey } from './agendaDates';
import {
  type AgendaDayItem,
  type AgendaEntry,
  type AgendaItem,
  createAgendaItems,
  createAgendaSchedule,
  filterMarkedDates,
  mapEntryToItem,
  type ShownDays,
  shouldRenderDetailsCard,
} from './agendaItems';
import { MonthDisplay } from './MonthDisplay';
import { NavigationButton } from './NavigationButton';
import { useMonthInFront } from './useMonthInFront';
import { useSelectedDay } from './useSelectedDay';
import { WeekStrip } from './WeekStrip';

const DAYS_PER_WEEK = 7;
const NO_ITEMS: AgendaItem[] = [];

type PlanningViewProps = {
  itemList?: AgendaItem[];
  renderItem?: (item: AgendaDayItem) => ReactElement | null;
  /** Draws a record on the days where its details are not shown. */
  renderFullDayItem?: (item: AgendaDayItem) => ReactElement | null;
  /** Called with a date of the month in front: for the records from a month before to a month after it. */
  fetchbyMonth?: (date: Date) => void;
  loading?: boolean;
  /** The last fetch has failed: an empty agenda would say that there is nothing to do. */
  hasFailed?: boolean;
  numberMonthsAroundToday?: number;
  changeWeekButton?: boolean;
  returnToDayButton?: boolean;
  /** Offers to show only the logged user's records. */
  manageAssignment?: boolean;
};

function useSchedule(
  items: AgendaItem[],
  shownDays: ShownDays,
  numberMonthsAroundToday: number,
  isMine: boolean,
) {
  const I18n = useTranslator();
  const userId = useSelector((state) => state.auth.userId);

  const dayItems = useMemo(() => {
    const shown = isMine ? items.filter(({ data }) => data?.userId === userId) : items;
    return createAgendaItems(shown, I18n, shownDays);
  }, [items, isMine, userId, I18n, shownDays]);
  const schedule = useMemo(
    () => createAgendaSchedule(dayItems, numberMonthsAroundToday),
    [dayItems, numberMonthsAroundToday],
  );
  const markedDates = useMemo(() => filterMarkedDates(schedule), [schedule]);
  const itemsById = useMemo(() => new Map(dayItems.map((item) => [item.id, item])), [dayItems]);
  return { itemsById, schedule, markedDates };
}

/** Dated records as an agenda. */
export function PlanningView({
  itemList = NO_ITEMS,
  renderItem,
  renderFullDayItem,
  fetchbyMonth,
  loading = false,
  hasFailed = false,
  numberMonthsAroundToday = 12,
  changeWeekButton = true,
  returnToDayButton = true,
  manageAssignment = false,
}: PlanningViewProps) {
  const { t } = useTranslator();
  const { selectedDay, selectDay } = useSelectedDay();
  const [isAssignedToMe, setIsAssignedToMe] = useState(true);
  const { shown, refresh } = useMonthInFront(selectedDay, fetchbyMonth);
  const { itemsById, schedule, markedDates } = useSchedule(
    itemList,
    shown,
    numberMonthsAroundToday,
    manageAssignment && isAssignedToMe,
  );

  const renderEntry = useCallback(
    (entry: AgendaEntry, isFirst: boolean) => {
      const item = mapEntryToItem(entry, itemsById);
      if (item.isNewMonth) return <MonthDisplay date={item.date} isFirst={isFirst} />;
      return (
        <AgendaItemDisplay
          isFirst={isFirst}
          agendaItem={item}
          renderComponent={shouldRenderDetailsCard(item) ? renderItem : renderFullDayItem}
        />
      );
    },
    [itemsById, renderItem, renderFullDayItem],
  );

  const moveWeeks = (weeks: number) => selectDay(addDays(selectedDay, weeks * DAYS_PER_WEEK));

  return (
    <View style={styles.container}>
      <View style={styles.header}>
        {manageAssignment && (
          <SwitchCard
            title={t('Base_AssignedToMe')}
            defaultValue={isAssignedToMe}
            onToggle={setIsAssignedToMe}
            style={styles.switch}
          />
        )}
        <View style={styles.buttons}>
          <NavigationButton
            visible={changeWeekButton}
            icon="arrow-left"
            label={t('Base_Previous')}
            onPress={() => moveWeeks(-1)}
          />
          <NavigationButton
            visible={returnToDayButton}
            icon="calendar-event"
            label={t('Base_Calendar_Today')}
            onPress={() => selectDay(new Date())}
          />
          <NavigationButton
            visible={changeWeekButton}
            icon="arrow-right"
            label={t('Base_Next')}
            onPress={() => moveWeeks(1)}
          />
        </View>
      </View>
      <WeekStrip selectedDay={selectedDay} markedDates={markedDates} onDayPress={selectDay} />
      {hasFailed && (
        <View style={styles.failure}>
          <FailedRead onRetry={refresh} />
        </View>
      )}
      <AgendaView
        // A new one for each selected day: it opens there.
        key={getDayKey(selectedDay)}
        schedule={schedule}
        markedDates={markedDates}
        selectedDay={selectedDay}
        onDayPress={selectDay}
        renderEntry={renderEntry}
        lastDay={shown.to}
        loading={loading}
        onRefresh={refresh}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  failure: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  switch: { width: '50%' },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
