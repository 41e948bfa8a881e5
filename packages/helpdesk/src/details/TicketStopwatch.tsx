/*
 * Joins the ticket's rules and its clock into the controls below the ticket. With timers on, the
 * server's stopwatch is shown, or a retry if the clock was never read; with timers off, a plain
 * status button takes its place. Every press goes through changeTicketStatus.
 */
import { FailedRead, SaveButton, ServerStopwatch, StopwatchType, useTranslator } from '@yav/core';
import type { TicketRecord } from '../tickets/TicketRecord';
import { changeTicketStatus } from './changeTicketStatus';
import { TicketStatusButton } from './TicketStatusButton';
import { TicketType } from './TicketType';
import { useTicketRules } from './useTicketRules';
import { useTicketTimer } from './useTicketTimer';

const { Ready, InProgress, Paused, Finished } = StopwatchType.status;
const { start, pause, stop, reset, validate } = TicketType.stopWatchStatus;
/**
 * Maps the stopwatch's buttons to what the server is asked for; cancel is a reset there.
 */
const TARGETS = { play: start, pause, stop, cancel: reset };
/** By the status of the timer. */
const RUNNING = [Paused, InProgress];

/** Drives a ticket through its statuses: with its clock where the server keeps one. */
export function TicketStopwatch({ ticket }: { ticket: TicketRecord }) {
  const { t } = useTranslator();
  const rules = useTicketRules(ticket);
  // The default of -1 finds nothing in RUNNING, so a clock without a status gives an undefined
  // state rather than a wrong one.
  const { timerStatus = -1, isReading, isUnknown, readAgain, getTime } = useTicketTimer(ticket);
  const isDone = rules.isResolved || rules.isClosed;

  // The ticket's status decides first, and the timer only counts in progress: 0 gives Paused, 1
  // gives InProgress. A status outside the configured ones gives undefined.
  const getStatus = () => {
    if (rules.isNew) return Ready;
    if (rules.isInProgress) return RUNNING[timerStatus];
    return isDone ? Finished : undefined;
  };
  const status = getStatus();

  // Closing is offered apart from the clock, so a resolved ticket can still be closed although its
  // stopwatch is disabled.
  return (
    <>
      {!rules.isTimed && <TicketStatusButton ticket={ticket} />}
      {rules.isTimed && isUnknown && <FailedRead onRetry={readAgain} />}
      {rules.isTimed && !isUnknown && (
        <ServerStopwatch
          timerFormat={t('Stopwatch_TimerFormat')}
          status={status}
          getTime={getTime}
          isReading={isReading}
          targets={TARGETS}
          write={(target) => changeTicketStatus(ticket, target)}
          disable={rules.readonly || isDone}
          disableStop={status === Paused}
        />
      )}
      {!rules.readonly && !rules.isClosed && !rules.isNew && (
        <SaveButton
          title={t('Helpdesk_Close')}
          iconName="power"
          write={() => changeTicketStatus(ticket, validate)}
        />
      )}
    </>
  );
}
