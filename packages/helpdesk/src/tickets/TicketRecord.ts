import type { ServerRecord } from '@yav/core';

export type TicketRecord = {
  id: number;
  version?: number;
  ticketSeq?: string;
  subject?: string | null;
  fullName?: string;
  /** Percent. */
  progressSelect?: number | null;
  /** Seconds. */
  duration?: number | null;
  deadlineDateT?: string | null;
  startDateT?: string | null;
  endDateT?: string | null;
  responsibleUser?: ServerRecord | null;
  assignedToUser?: ServerRecord | null;
  ticketStatus?: ServerRecord | null;
  ticketType?: ServerRecord | null;
  prioritySelect?: number | null;
  /** HTML. */
  description?: string | null;
  project?: ServerRecord | null;
  customerPartner?: ServerRecord | null;
  contactPartner?: ServerRecord | null;
  /** The first one is the timer of the stopwatch. */
  timerList?: { id: number }[] | null;
};
