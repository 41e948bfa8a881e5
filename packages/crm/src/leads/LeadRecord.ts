import type { ServerRecord } from '@yav/core';

export type LeadRecord = {
  id: number;
  version?: number;
  name?: string | null;
  firstName?: string | null;
  simpleFullName?: string;
  fullName?: string;
  titleSelect?: number | null;
  enterpriseName?: string | null;
  jobTitleFunction?: ServerRecord | null;
  primaryAddress?: string | null;
  /** A record of its own. */
  emailAddress?: ServerRecord | null;
  mobilePhone?: string | null;
  fixedPhone?: string | null;
  webSite?: string | null;
  isDoNotSendEmail?: boolean | null;
  isDoNotCall?: boolean | null;
  leadStatus?: ServerRecord | null;
  /** Stars, 0 to 5. */
  leadScoringSelect?: number | null;
  user?: ServerRecord | null;
  type?: ServerRecord | null;
  industrySector?: ServerRecord | null;
  /** HTML. */
  description?: string | null;
  eventList?: ServerRecord[] | null;
};
