import { FoldedCards, ShownRecordsView, useReferredRecords } from '@yav/core';
import { DropdownEventView } from '../events/DropdownEventView';
import type { EventRecord } from '../events/EventRecord';
import { eventReducer } from '../events/eventSlice';
import { DropdownContactView } from '../partners/DropdownContactView';
import { DropdownGeneralView } from '../partners/DropdownGeneralView';
import type { LeadRecord } from './LeadRecord';

function LeadEvents({ eventList }: Pick<LeadRecord, 'eventList'>) {
  const source = useReferredRecords<EventRecord>(eventReducer.places.listEventById, eventList);
  return (
    <ShownRecordsView source={source}>
      {(events) => <DropdownEventView eventList={events} />}
    </ShownRecordsView>
  );
}

export const LeadDropdownCards = ({ lead }: { lead: LeadRecord }) => (
  <FoldedCards
    cards={[
      [
        'Crm_Contact',
        <DropdownContactView
          key="contact"
          address={lead.primaryAddress}
          fixedPhone={lead.fixedPhone}
          mobilePhone={lead.mobilePhone}
          emailAddress={lead.emailAddress?.address}
          webSite={lead.webSite}
        />,
      ],
      [
        'Crm_GeneralInformation',
        <DropdownGeneralView
          key="general"
          assignedUser={lead.user?.fullName}
          category={lead.type?.name}
          industrySector={lead.industrySector?.name}
        />,
      ],
      ['Crm_Events', <LeadEvents key="events" eventList={lead.eventList} />],
    ]}
  />
);
