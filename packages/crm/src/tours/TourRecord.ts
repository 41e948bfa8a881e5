import type { ServerRecord } from '@yav/core';

/** A salesperson's round of visits on one day. */
export type TourRecord = {
  id: number;
  version?: number;
  name?: string | null;
  salespersonUser?: ServerRecord | null;
  date?: string | null;
};

/** One visit. */
export type TourLineRecord = {
  id: number;
  version?: number;
  tourLineOrder?: number;
  isValidated?: boolean;
  partner?: ServerRecord | null;
  address?: ServerRecord | null;
  event?: ServerRecord | null;
};

/** Names the visit to which an event is to be attached. */
export type TourlineData = {
  tourLineId: number;
  tourLineVersion?: number;
  tourId: number;
};
