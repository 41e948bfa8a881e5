/*
 * Offers a single button for tickets without a timer: start for a new one, resolve for one in
 * progress.
 */
import { SaveButton, useTranslator } from '@yav/core';
import type { TicketRecord } from '../tickets/TicketRecord';
import { changeTicketStatus } from './changeTicketStatus';
import { TicketType } from './TicketType';
import { useTicketRules } from './useTicketRules';

const { start, stop } = TicketType.stopWatchStatus;

/** The next step of a ticket without a clock. */
export function TicketStatusButton({ ticket }: { ticket: TicketRecord }) {
  const { t } = useTranslator();
  const { readonly, isNew, isInProgress } = useTicketRules(ticket);
  // In any other status, or without the right to write, there is no next step here. After this
  // line a ticket that is not new must be in progress.
  if (readonly || !(isNew || isInProgress)) return null;
  return isNew ? (
    <SaveButton
      title={t('Helpdesk_Start')}
      iconName="play-fill"
      write={() => changeTicketStatus(ticket, start)}
    />
  ) : (
    <SaveButton
      title={t('Helpdesk_Resolve')}
      iconName="check-lg"
      write={() => changeTicketStatus(ticket, stop)}
    />
  );
}
