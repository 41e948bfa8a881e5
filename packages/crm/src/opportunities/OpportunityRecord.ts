import type { Decimal, ServerRecord } from '@yav/core';

export type OpportunityRecord = {
  id: number;
  version?: number;
  opportunitySeq?: string;
  name?: string | null;
  /** HTML. */
  description?: string | null;
  expectedCloseDate?: string | null;
  opportunityStatus?: ServerRecord | null;
  /** Stars, 0 to 5. */
  opportunityRating?: number | null;
  /** The client or prospect. */
  partner?: ServerRecord | null;
  contact?: ServerRecord | null;
  /** Decimals may come as text. */
  amount?: Decimal;
  recurrentAmount?: Decimal;
  currency?: ServerRecord | null;
  user?: ServerRecord | null;
};
