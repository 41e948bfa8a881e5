import { FoldedCards } from '@yav/core';
import { DropdownContactView } from '@yav/crm';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { DropdownGeneralView } from './DropdownGeneralView';

export const DropdownCards = ({ intervention }: { intervention: InterventionRecord }) => (
  <FoldedCards
    cards={[
      [
        'Crm_Contact',
        <DropdownContactView
          key="contact"
          address={intervention.address?.fullName}
          fixedPhone={intervention.contact?.fixedPhone}
          mobilePhone={intervention.contact?.mobilePhone}
          emailAddress={intervention.contact?.emailAddress?.address}
        />,
      ],
      [
        'Crm_GeneralInformation',
        <DropdownGeneralView
          key="general"
          assignedToName={intervention.assignedTo?.fullName}
          interventionTypeName={intervention.interventionType?.name}
          description={intervention.description}
          onCallManagement={intervention.customerRequest?.onCallManagement}
        />,
      ],
    ]}
  />
);
