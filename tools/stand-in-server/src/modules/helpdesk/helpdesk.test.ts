/*
 * Plays one ticket through its whole life with the stopwatch and compares ticket, timer and
 * history after the presses that matter. Each press depends on the state the one before has left,
 * so their order can't be changed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testSession } from '../crm/testSession.ts';
import { models } from './models.ts';
import { statuses } from './statuses.ts';

const { control, send, search } = testSession('marie');

/**
 * Fetches the ticket's current version before each press instead of keeping one from an earlier
 * press, and returns the status code from the body of the reply.
 */
async function press(id: number, targetStatus: string): Promise<number> {
  const { version } = await control().record('Ticket', id);
  const body = { version, targetStatus, dateTime: '2024-05-02T10:00:00.000' };
  return (await send('PUT', `ws/yav/ticket/${id}`, body)).codeStatus;
}

test('a press of the stopwatch changes ticket, timer and history together', async () => {
  const ticket = { subject: 'Flat tyre', timerList: [] };
  const { data } = await send('PUT', `ws/rest/${models.Ticket}`, { data: ticket });
  const [{ id, ticketSeq, ticketStatus }] = data;
  assert.match(ticketSeq, /^T\d{5}$/);
  assert.equal(ticketStatus.name, 'New');

  // Gives the status id, the timer's state, the number of periods and how many of them are open.
  // It needs a timer, so it can't be called before the first start.
  async function state() {
    const { timerList, ticketStatus } = (
      await send('POST', `ws/rest/${models.Ticket}/${id}/fetch`, {})
    ).data[0];
    const [timer] = (await send('POST', `ws/rest/${models.Timer}/${timerList[0].id}/fetch`, {}))
      .data;
    const periods = await search(models.TimerHistory, [['timer.id', '=', timer.id]]);
    const open = periods.filter(({ endDateT }: any) => endDateT === null);
    return [ticketStatus.id, timer.statusSelect, periods.length, open.length];
  }

  // Nothing runs on a new ticket, so there is nothing to pause.
  assert.equal(await press(id, 'pause'), 400);
  assert.equal(await press(id, 'start'), 200);
  assert.deepEqual(await state(), [statuses.inProgress, 1, 1, 1]);
  assert.equal(await press(id, 'start'), 400);
  assert.equal(await press(id, 'pause'), 200);
  // A pause closes the period but leaves the ticket in progress.
  assert.deepEqual(await state(), [statuses.inProgress, 0, 1, 0]);
  assert.equal(await press(id, 'start'), 200);
  assert.equal(await press(id, 'reset'), 200);
  // After a reset the timer is still there, with no periods.
  assert.deepEqual(await state(), [statuses.new, 0, 0, 0]);
  assert.equal(await press(id, 'start'), 200);
  assert.equal(await press(id, 'stop'), 200);
  assert.deepEqual(await state(), [statuses.resolved, 0, 1, 0]);
  assert.equal(await press(id, 'validate'), 200);
  // A closed ticket can't go back to being in progress.
  assert.equal(await press(id, 'start'), 400);
});
