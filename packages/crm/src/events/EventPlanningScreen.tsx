import {
  type AgendaDayItem,
  areObjectsEquals,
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
import { useCallback, useMemo, useState } from 'react';
import type { EventRecord } from './EventRecord';
import { EventSearchBar } from './EventSearchBar';
import { fetchPlannedEvent } from './eventSlice';
import { PlanningEventCard } from './PlanningEventCard';

const NO_TYPES: SelectedChip[] = [];

/** All that a card of the planning tells: whatever is read there can be searched for. */
const getText = ({ subject, location, partner, contactPartner, eventLead }: EventRecord) =>
  [subject, location, partner?.fullName, contactPartner?.fullName, eventLead?.fullName].join(' ');

/** The events around the month in front; those there are narrowed by the typed text. */
function usePlannedEvents() {
  const dispatch = useDispatch();
  const allEvents = useSelector(({ event }) => event.eventList);
  const { hasFailed, follow } = useReadFailure();
  const [text, setText] = useState<string | null>(null);
  const fetchMonth = useCallback(
    (date: Date) => void follow(dispatch(fetchPlannedEvent({ date }))),
    [dispatch, follow],
  );
  const events = useMemo(
    () => (text ? allEvents.filter((event) => areObjectsEquals(getText(event), text)) : allEvents),
    [allEvents, text],
  );
  return { events, hasFailed, fetchMonth, search: setText };
}

export function EventPlanningScreen() {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { typeSelect } = useTypes().Event ?? {};
  const { getItemColor, getSelectionItems } = useTypeHelpers();
  const isLoading = useSelector((state) => state.event.loadingEventList);
  const [types, setTypes] = useState(NO_TYPES);
  const { events, hasFailed, fetchMonth, search } = usePlannedEvents();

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
