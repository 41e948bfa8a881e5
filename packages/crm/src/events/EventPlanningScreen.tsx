import {
  type AgendaDayItem,
  filterChip,
  PlanningView,
  type SelectedChip,
  useDispatch,
  useNavigation,
  useReadFailure,
  useSelector,
  useTranslator,
  useTypeHelpers,
  useTypes,
} from '@yav/core';
import { HeaderContainer, MultiValuePicker, type MultiValuePickerItem, Screen } from '@yav/ui';
import { useEffect, useMemo, useState } from 'react';
import { EventSearchBar } from './EventSearchBar';
import { fetchPlannedEvent } from './eventSlice';
import { PlanningEventCard } from './PlanningEventCard';

const NO_TYPES: SelectedChip[] = [];

/** Asks for the events around the month in front that the typed text finds. */
function usePlannedEvents() {
  const dispatch = useDispatch();
  const [date, setDate] = useState<Date>();
  const { hasFailed, follow } = useReadFailure();
  const [searchValue, setSearchValue] = useState<string | null>(null);
  useEffect(() => {
    if (date) void follow(dispatch(fetchPlannedEvent({ date, searchValue })));
  }, [dispatch, follow, date, searchValue]);
  return { hasFailed, fetchMonth: setDate, search: setSearchValue };
}

export function EventPlanningScreen() {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { typeSelect } = useTypes().Event ?? {};
  const { getItemColor, getSelectionItems } = useTypeHelpers();
  const events = useSelector((state) => state.event.eventList);
  const isLoading = useSelector((state) => state.event.loadingEventList);
  const [types, setTypes] = useState(NO_TYPES);
  const { hasFailed, fetchMonth, search } = usePlannedEvents();

  const items = useMemo(
    () =>
      filterChip(events, types, 'typeSelect').map((event) => ({
        id: event.id,
        startDate: event.startDateTime,
        endDate: event.endDateTime,
        data: {
          id: event.id,
          userId: event.user?.id,
          subject: event.subject,
          borderLeftColor: getItemColor(typeSelect, event.typeSelect)?.background,
          details: {
            partner: event.partner?.fullName,
            partnerTypeSelect: event.partner?.partnerTypeSelect,
            eventLead: event.eventLead?.fullName,
            contactPartner: event.contactPartner?.fullName,
            location: event.location,
          },
        },
      })),
    [events, types, typeSelect, getItemColor],
  );
  const renderings = useMemo(() => {
    const drawEvent = ({ data }: AgendaDayItem, details?: object) => (
      <PlanningEventCard
        subject={data?.subject}
        {...details}
        style={{ borderLeftWidth: 7, borderLeftColor: data?.borderLeftColor }}
        onPress={() => data && navigate('EventDetailsScreen', { eventId: data.id })}
      />
    );
    return {
      renderItem: (item: AgendaDayItem) => drawEvent(item, item.data?.details),
      renderFullDayItem: (item: AgendaDayItem) => drawEvent(item),
    };
  }, [navigate]);

  return (
    <Screen removeSpaceOnTop>
      <HeaderContainer
        expandableFilter={false}
        fixedItems={
          <>
            <MultiValuePicker
              title={t('Base_Status')}
              listItems={getSelectionItems(typeSelect) as MultiValuePickerItem[]}
              onValueChange={setTypes}
              translator={t}
            />
            <EventSearchBar onSearch={search} />
          </>
        }
      />
      <PlanningView
        {...renderings}
        itemList={items}
        fetchbyMonth={fetchMonth}
        loading={isLoading}
        hasFailed={hasFailed}
        manageAssignment
      />
    </Screen>
  );
}
