import {
  RecordChoice,
  type RecordChoiceProps,
  type ServerRecord,
  ShownRecordsView,
  type TextKey,
  useRecordsOf,
  useTranslator,
} from '@yav/core';
import type { EventRecord } from './EventRecord';
import { eventReducer } from './eventSlice';

type EventPartnerPickerProps = Omit<RecordChoiceProps, 'title'> & {
  partner?: ServerRecord | null;
  title?: TextKey;
};

/** One of a partner's events. */
export function EventPartnerPicker({
  partner,
  title = 'Crm_Event',
  ...choice
}: EventPartnerPickerProps) {
  const { t } = useTranslator();
  const source = useRecordsOf<EventRecord>(eventReducer.places.listEventPartner, partner);
  return (
    <ShownRecordsView source={source}>
      {(events) => (
        <RecordChoice {...choice} records={events} title={t(title)} labelField="subject" />
      )}
    </ShownRecordsView>
  );
}
