import type { ServerRecord } from '@yav/core';

/** A client, a prospect or a contact of either: the server keeps them as one model. */
export type PartnerRecord = {
  id: number;
  version?: number;
  simpleFullName?: string | null;
  fullName?: string | null;
  name?: string | null;
  partnerSeq?: string | null;
  mainAddress?: ServerRecord | null;
  fixedPhone?: string | null;
  mobilePhone?: string | null;
  /** A record of its own. */
  emailAddress?: ServerRecord | null;
  webSite?: string | null;
  /** HTML. */
  description?: string | null;
  /** The salesperson. */
  user?: ServerRecord | null;
  /** A stored file. */
  picture?: ServerRecord | null;

  isCustomer?: boolean | null;
  isProspect?: boolean | null;
  industrySector?: ServerRecord | null;
  partnerCategory?: ServerRecord | null;
  salePartnerPriceList?: ServerRecord | null;
  contactPartnerSet?: ServerRecord[] | null;
  partnerTypeSelect?: number | null;
  partnerStatus?: ServerRecord | null;
  /** Stars, 0 to 5. */
  leadScoringSelect?: number | null;

  /** Of a contact: its client or prospect. */
  mainPartner?: ServerRecord | null;
  firstName?: string | null;
  titleSelect?: number | null;
  jobTitleFunction?: ServerRecord | null;
  language?: ServerRecord | null;
};
