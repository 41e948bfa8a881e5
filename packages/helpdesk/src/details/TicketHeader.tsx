/*
 * Sums up a ticket at the top of its screen: number, subject, badges and progress.
 */
import { RecordSummary, useSelector, useTypes } from '@yav/core';
import { ProgressBar } from '@yav/ui';
import type { TicketRecord } from '../tickets/TicketRecord';

export function TicketHeader({ ticket }: { ticket: TicketRecord }) {
  const { Ticket } = useTypes();
  // The lists give the status and type badges the records they stand among; priority is a
  // selection from the server's types instead. Missing progress is drawn as 0 of 100.
  const { ticketStatusList, ticketTypeList } = useSelector((state) => state.ticket);
  return (
    <RecordSummary
      title={ticket.ticketSeq}
      texts={[ticket.subject]}
      badges={[
        { record: ticket.ticketStatus, among: ticketStatusList },
        { record: ticket.ticketType, among: ticketTypeList },
        { selection: Ticket?.prioritySelect, value: ticket.prioritySelect },
      ]}
    >
      <ProgressBar value={ticket.progressSelect ?? 0} total={100} height={20} />
    </RecordSummary>
  );
}
