import type { ServerRecord } from '@yav/core';

/** A customer or prospect, with what the sales screens tell of it. */
export type CustomerRecord = {
  id: number;
  version?: number;
  fullName?: string | null;
  name?: string | null;
  partnerSeq?: string | null;
  picture?: ServerRecord | null;
  mainAddress?: { id: number; fullName?: string | null } | null;
  mobilePhone?: string | null;
  fixedPhone?: string | null;
  emailAddress?: { id: number; address?: string | null } | null;
  /** HTML. */
  description?: string | null;
  factorizedCustomer?: boolean | null;
  hasBlockedAccount?: boolean | null;
};
