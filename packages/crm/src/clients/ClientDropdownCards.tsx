import { type AdditionalDropdown, PartnerDropdownCards } from '../partners/PartnerDropdownCards';
import type { PartnerRecord } from '../partners/PartnerRecord';

type ClientDropdownCardsProps = {
  client: PartnerRecord;
  /** Cards of other modules, after those of the CRM. */
  additionalDropdowns?: AdditionalDropdown[];
};

export const ClientDropdownCards = ({ client, additionalDropdowns }: ClientDropdownCardsProps) => (
  <PartnerDropdownCards
    partner={client}
    networkData={{ company: client.simpleFullName }}
    additionalDropdowns={additionalDropdowns}
  />
);
