import { assignedFilter } from '../shared/assignedFilter';
import type { PartnerRecord } from './PartnerRecord';

/** What the lists of clients, prospects and contacts have in common. */
export const partnerList = {
  displayRecord: ({ simpleFullName }: PartnerRecord) => simpleFullName ?? '',
  keepsFound: true,
  filters: [assignedFilter],
};
