/*
 * Puts the expense, distance, timer and timesheet services to the test through the sessions of two
 * users. A test calls a service as a client would and then reads the stored records through
 * control(), so that totals and links are checked as well as replies. Many calls carry the version
 * of a record, and much of the order in the tests comes from keeping that version current. Several
 * ids, such as product 6005 and task 2, come from the sample data.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { day } from '../../suite/dates.ts';
import { testSession } from '../crm/testSession.ts';
import { models } from './models.ts';

/**
 * The demo user is employee 1, an HR manager; tom is not, which the test on decisions depends on.
 */
const alice = testSession('demo');
const tom = testSession('tom');

const today = day(0);

/**
 * Worth 100 * 2 * 0.54 = 108 with the car. The distance is given, so the cities do not affect the
 * amount.
 */
const trip = {
  expenseLineType: 'kilometric',
  expenseDate: today,
  kilometricAllowParamId: 1,
  kilometricTypeSelect: 2,
  distance: 100,
  fromCity: 'Nantes',
  toCity: 'Rennes',
};

test('an expense adds up its lines, and is locked once it is sent', async () => {
  const { send, control } = alice;
  const total = async (id: number) => (await control().record('Expense', id)).inTaxTotal;
  const { expenseLineId } = (await send('POST', 'ws/yav/expense-line/', trip)).object;
  const { expenseId, version } = (await send('POST', 'ws/yav/expense/quick-create')).object;

  // Sent twice on purpose: the first call makes the version outdated, so the second gets 409.
  const addition = { version, expenseLineIdList: [expenseLineId] };
  const added = await send('PUT', `ws/yav/expense/add-line/${expenseId}`, addition);
  assert.equal(await total(expenseId), 108);
  assert.equal(
    (await send('PUT', `ws/yav/expense/add-line/${expenseId}`, addition)).codeStatus,
    409,
  );

  // Read only now, because joining the expense has written to the line.
  const line = await control().record('ExpenseLine', expenseLineId);
  const meal = { expenseLineType: 'general', expenseDate: today, expenseProductId: 6005 };
  // The amount comes as text, and the null expenseId must leave the line in its expense.
  const update = { ...meal, totalAmount: '20.5', version: line.version, expenseId: null };
  const path = `ws/yav/expense-line/update/${expenseLineId}`;
  assert.equal((await send('PUT', path, update)).codeStatus, 200);
  assert.equal(await total(expenseId), 20.5);
  // The trip has become a meal, so the line must have moved from one list of the expense to the
  // other.
  const ofExpense = (field: string) =>
    alice.search(models.ExpenseLine, [
      ['expense.id', '=', expenseId],
      [field, 'notNull'],
    ]);
  assert.equal((await ofExpense('generalExpense')).length, 1);
  assert.equal((await ofExpense('kilometricExpense')).length, 0);

  // This version dates from before the line was updated. It must still be accepted, so a refreshed
  // total may not make the expense's version outdated.
  const toSend = { version: added.object.version };
  assert.equal((await send('PUT', `ws/yav/expense/send/${expenseId}`, toSend)).codeStatus, 200);
  // The update raised the line's version by one. With the right version the call can fail only
  // because the expense is sent, hence 400 and not 409.
  const late = { ...update, version: line.version + 1 };
  assert.equal((await send('PUT', path, late)).codeStatus, 400);
  assert.equal(
    (await send('DELETE', `ws/rest/${models.ExpenseLine}/${expenseLineId}`)).codeStatus,
    400,
  );
});

test('only managers decide on an expense', async () => {
  // Picks an expense that is waiting, so its status allows a refusal and only the missing right
  // stands in the way.
  const [{ id, version }] = await tom.search(models.Expense, [
    ['employee.user.id', '=', 4],
    ['statusSelect', '=', 2],
  ]);
  const body = { version, groundForRefusal: 'No receipt' };
  assert.equal((await tom.send('PUT', `ws/yav/expense/refuse/${id}`, body)).codeStatus, 403);
  const { expenseId, version: newest } = (await alice.send('POST', 'ws/yav/expense/quick-create'))
    .object;
  // Here the right is there but the status is not: a new expense is a draft, and only a waiting
  // one can be validated.
  const path = `ws/yav/expense/validate/${expenseId}`;
  assert.equal((await alice.send('PUT', path, { version: newest })).codeStatus, 400);
});

test('a distance lies between known cities, and is missing as an error between others', async () => {
  const ask = (fromCity: string, toCity: string) =>
    alice.send('POST', 'ws/yav/kilometric/distance', { fromCity, toCity });
  // Lower case, a missing accent and a missing hyphen must not matter. The estimate is about 620
  // km, well above the bound.
  assert.ok((await ask('nantes', 'Saint Etienne')).object.distance > 400);
  assert.equal((await ask('Nantes', 'Nowhere')).codeStatus, 500);
});

test('a timer counts its runs, and becomes a line that the totals know', async () => {
  const { send, control } = alice;
  // The 3600 seconds sent here do not show in duration, which counts the runs. With the 1800 set
  // further down they make the 1.5 hours of the timesheet.
  const body = { startDateTime: `${today}T09:00:00.000`, projectTaskId: 2, duration: 3600 };
  const { timerId } = (await send('POST', 'ws/yav/timesheet/timer/', body)).object;
  // Reads the version afresh for each press, so a refusal is due to the status and not to an old
  // version.
  const press = async (toStatus: string) => {
    const { version } = await control().record('TSTimer', timerId);
    const path = `ws/yav/timesheet/timer/status/${timerId}`;
    return (await send('PUT', path, { version, toStatus })).codeStatus;
  };
  // A timer that has not started cannot be paused, and one that was stopped cannot start again.
  assert.equal(await press('pause'), 400);
  assert.equal(await press('start'), 200);
  // Moves the start half an hour back instead of waiting, so stopping must count about 1800
  // seconds.
  const timerStartDateT = new Date(Date.now() - 1_800_000).toISOString();
  await control().changeRecord('TSTimer', timerId, { timerStartDateT });
  assert.equal(await press('stop'), 200);
  assert.equal(await press('start'), 400);
  const { duration } = await control().record('TSTimer', timerId);
  // A busy machine takes a moment between the calls.
  assert.ok(duration >= 1800 && duration < 1860);
  // Sets an exact duration, as a few extra seconds could upset the sums compared below.
  await control().changeRecord('TSTimer', timerId, { duration: 1800 });

  // The task may have hours already, so the test compares the growth and not the sum itself.
  const { spentTime } = await control().record('ProjectTask', 2);
  const period = { fromDate: `${today}T12:00:00.000Z`, toDate: null, timerIdList: [timerId] };
  const { timesheetId } = (await send('POST', 'ws/yav/timesheet', period)).object;
  const sheet = await control().record('Timesheet', timesheetId);
  assert.deepEqual([sheet.fromDate, sheet.periodTotal], [today, 1.5]);
  assert.equal((await control().record('ProjectTask', 2)).spentTime, spentTime + 1.5);
  const free = [['timesheetLine.timesheet', 'isNull'] as [string, string]];
  // Asked before and after the timesheet is deleted: the deletion must release the timer and take
  // its hours off the task.
  const isFree = async () =>
    (await alice.search(models.TSTimer, free)).some(({ id }) => id === timerId);
  assert.equal(await isFree(), false);
  await send('DELETE', `ws/rest/${models.Timesheet}/${timesheetId}`);
  assert.equal(await isFree(), true);
  assert.equal((await control().record('ProjectTask', 2)).spentTime, spentTime);
});

test('time logged on a project finds its timesheet, also where projects are missing', async () => {
  const { send, control } = alice;
  const line = { projectId: 1, projectTaskId: 2, date: today, duration: 0.5 };
  const created = await send('POST', 'ws/yav/business/timesheet-line', line);
  // The reply names the line, and the timesheet it was put on is found through it.
  const { timesheet } = await control().record('TimesheetLine', created.object.timesheetLineId);
  const { fromDate, toDate, employee } = await control().record('Timesheet', timesheet);
  // Dates written as YYYY-MM-DD sort as text, so plain comparison tells whether today lies in the
  // period, both ends included.
  assert.ok(employee === 1 && fromDate <= today && today <= toDate);

  const { id } = (await control().records(models.MetaModule)).find(
    ({ name }: any) => name === 'zolvec-project',
  ) as any;
  // Without the project module its own path must be gone, while the plain path still takes the
  // very same line.
  await control().changeRecord(models.MetaModule, id, { installed: false });
  // Uses fetch because the status of the HTTP response is checked here, not the codeStatus in a
  // reply.
  const missing = await alice.fetch('ws/yav/business/timesheet-line', {
    method: 'POST',
    body: JSON.stringify(line),
  });
  assert.equal(missing.status, 404);
  assert.equal((await send('POST', 'ws/yav/timesheet-line', line)).codeStatus, 200);
});
