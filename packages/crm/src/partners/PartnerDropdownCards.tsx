import {
  FoldedCards,
  ShownRecordsView,
  type TextKey,
  useRecordsOf,
  useReferredRecords,
} from '@yav/core';
import type { ReactNode } from 'react';
import { contactReducer } from '../contacts/contactSlice';
import type { EventRecord } from '../events/EventRecord';
import { eventReducer } from '../events/eventSlice';
import { ShownEvents } from '../events/ShownEvents';
import { DropdownOpportunityView } from '../opportunities/DropdownOpportunityView';
import { DropdownContactView } from './DropdownContactView';
import { DropdownEmployeeView } from './DropdownEmployeeView';
import { DropdownGeneralView } from './DropdownGeneralView';
import type { PartnerRecord } from './PartnerRecord';
import type { NetworkData } from './SocialNetworksInfoCard';

type PartnerProps = { partner: PartnerRecord };

function PartnerEmployees({ partner }: PartnerProps) {
  const source = useReferredRecords<PartnerRecord>(
    contactReducer.places.listContactById,
    partner.contactPartnerSet,
  );
  return (
    <ShownRecordsView source={source}>
      {(contacts) => <DropdownEmployeeView contactList={contacts} />}
    </ShownRecordsView>
  );
}

const PartnerEvents = ({ partner }: PartnerProps) => (
  <ShownEvents source={useRecordsOf<EventRecord>(eventReducer.places.listEventPartner, partner)} />
);

export type AdditionalDropdown = { title: TextKey; childrenComp: ReactNode };

type PartnerDropdownCardsProps = PartnerProps & {
  networkData?: NetworkData;
  additionalDropdowns?: AdditionalDropdown[];
};

/** The further parts of a client's or prospect's details. */
export const PartnerDropdownCards = ({
  partner,
  networkData,
  additionalDropdowns = [],
}: PartnerDropdownCardsProps) => (
  <FoldedCards
    cards={[
      [
        'Crm_Contact',
        <DropdownContactView
          key="contact"
          address={partner.mainAddress?.fullName}
          fixedPhone={partner.fixedPhone}
          emailAddress={partner.emailAddress?.address}
          webSite={partner.webSite}
          networkData={networkData}
        />,
      ],
      [
        'Crm_GeneralInformation',
        <DropdownGeneralView
          key="general"
          assignedUser={partner.user?.fullName}
          category={partner.partnerCategory?.name}
          industrySector={partner.industrySector?.name}
          priceList={partner.salePartnerPriceList?.label}
        />,
      ],
      ['Crm_Employees', <PartnerEmployees key="employees" partner={partner} />],
      ['Crm_Events', <PartnerEvents key="events" partner={partner} />],
      [
        'Crm_Opportunity',
        <DropdownOpportunityView key="opportunity" partnerId={partner.id} occasion={partner} />,
      ],
      ...additionalDropdowns.map(({ title, childrenComp }): [TextKey, ReactNode] => [
        title,
        childrenComp,
      ]),
    ]}
  />
);
