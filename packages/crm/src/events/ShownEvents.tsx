import { ShownRecordsView } from '@yav/core';
import type { ComponentProps } from 'react';
import { DropdownEventView } from './DropdownEventView';
import type { EventRecord } from './EventRecord';

type ShownEventsProps = Pick<ComponentProps<typeof ShownRecordsView<EventRecord>>, 'source'>;

/** The events of a record, once they are read. */
export const ShownEvents = ({ source }: ShownEventsProps) => (
  <ShownRecordsView source={source}>
    {(events) => <DropdownEventView eventList={events} />}
  </ShownRecordsView>
);
