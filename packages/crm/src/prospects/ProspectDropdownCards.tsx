import { PartnerDropdownCards } from '../partners/PartnerDropdownCards';
import type { PartnerRecord } from '../partners/PartnerRecord';

export const ProspectDropdownCards = ({ prospect }: { prospect: PartnerRecord }) => (
  <PartnerDropdownCards partner={prospect} />
);
