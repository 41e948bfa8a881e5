import { FoldedCards, useRecordsOf } from '@yav/core';
import type { EventRecord } from '../events/EventRecord';
import { eventReducer } from '../events/eventSlice';
import { ShownEvents } from '../events/ShownEvents';
import { DropdownContactPartnerView } from '../partners/DropdownContactPartnerView';
import { DropdownContactView } from '../partners/DropdownContactView';
import { DropdownGeneralView } from '../partners/DropdownGeneralView';
import type { PartnerRecord } from '../partners/PartnerRecord';

type ContactProps = { contact: PartnerRecord };

const ContactEvents = ({ contact }: ContactProps) => (
  <ShownEvents source={useRecordsOf<EventRecord>(eventReducer.places.listEventContact, contact)} />
);

export const ContactDropdownCards = ({ contact }: ContactProps) => (
  <FoldedCards
    cards={[
      [
        'Crm_Contact',
        <DropdownContactView
          key="contact"
          address={contact.mainAddress?.fullName}
          fixedPhone={contact.fixedPhone}
          mobilePhone={contact.mobilePhone}
          emailAddress={contact.emailAddress?.address}
          webSite={contact.webSite}
          networkData={{
            fullName: contact.simpleFullName,
            company: contact.mainPartner?.simpleFullName,
          }}
        />,
      ],
      [
        'Crm_GeneralInformation',
        <DropdownGeneralView
          key="general"
          assignedUser={contact.user?.fullName}
          language={contact.language?.name}
        />,
      ],
      ['Crm_Events', <ContactEvents key="events" contact={contact} />],
      [
        'Crm_LinkedPartnersOfContact',
        <DropdownContactPartnerView key="partners" idContact={contact.id} occasion={contact} />,
      ],
    ]}
  />
);
