import { FoldedCards, useReferredRecords } from '@yav/core';
import type { EventRecord } from '../events/EventRecord';
import { eventReducer } from '../events/eventSlice';
import { ShownEvents } from '../events/ShownEvents';
import { DropdownContactView } from '../partners/DropdownContactView';
import { DropdownGeneralView } from '../partners/DropdownGeneralView';
import type { LeadRecord } from './LeadRecord';

const LeadEvents = ({ eventList }: Pick<LeadRecord, 'eventList'>) => (
  <ShownEvents
    source={useReferredRecords<EventRecord>(eventReducer.places.listEventById, eventList)}
  />
);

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
