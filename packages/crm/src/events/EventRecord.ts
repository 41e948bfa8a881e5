import type { ServerRecord } from '@yav/core';

export type EventRecord = {
  id: number;
  version?: number;
  subject?: string | null;
  startDateTime?: string | null;
  endDateTime?: string | null;
  allDay?: boolean | null;
  statusSelect?: number | null;
  typeSelect?: number | null;
  location?: string | null;
  description?: string | null;
  user?: ServerRecord | null;
  /** Of the calendar. */
  organizer?: ServerRecord | null;
  /** The client or prospect. */
  partner?: ServerRecord | null;
  contactPartner?: ServerRecord | null;
  eventLead?: ServerRecord | null;
};
