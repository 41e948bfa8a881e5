/*
 * Drives the project module through its HTTP interface in the session of one user. The first test
 * creates a task and saves it step by step, each save passing on the version that the one before
 * returned, and then reads the traces from the activity dashboard. The second compares a reported
 * figure with the sum of the stored lines.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testSession } from '../crm/testSession.ts';
import { models } from './models.ts';

const { send, search } = testSession('marie');

const path = `ws/rest/${models.ProjectTask}/`;

/**
 * Asks with tomorrow as the start date, written as month/day/year without padding, and the test
 * relies on today's entries being in the reply. The days hold groups, each an object whose first
 * value is the list wanted, so two levels are flattened.
 */
async function activities(id: number): Promise<any[]> {
  const tomorrow = new Date(Date.now() + 86_400_000);
  const startDate = `${tomorrow.getMonth() + 1}/${tomorrow.getDate()}/${tomorrow.getFullYear()}`;
  const reply = await send('POST', 'ws/action/', {
    action: 'action-project-activity-dashboard-method-previous-on-click',
    data: { context: { id, startDate } },
  });
  const [days] = reply.data[0].values.$activityList;
  const groups = Object.values(days).flat() as Array<Record<string, object[]>>;
  return groups.flatMap((group) => Object.values(group)[0]);
}

test('a task gets its number, follows its status and leaves its traces', async () => {
  const before = (await activities(1)).length;
  const data = { name: 'Cable guide', project: { id: 1 }, projectReadonly: true, progress: 0 };
  const [task] = (await send('POST', path, { data })).data;
  assert.equal(task.fullName, 'ASSIST-8 Cable guide');
  assert.equal(task.status.id, 1);

  const save = async (values: object) => (await send('POST', path, { data: values })).data[0];
  const known = { id: task.id, version: task.version };
  const reviewed = await save({ ...known, status: { id: 4 } });
  assert.equal(reviewed.progress, 80);
  // The status stays the same here, so the progress of 85 is kept and not set back to the 80 of
  // the status.
  const corrected = await save({ ...known, version: reviewed.version, progress: 85 });
  assert.equal(corrected.progress, 85);
  // This repeats the version from before two saves, so the server must refuse it.
  assert.equal((await send('POST', path, { data: { ...known, name: 'Old' } })).status, -1);

  const traces = await activities(1);
  // Creation, new status and corrected progress leave one trace each; the refused save leaves
  // none.
  assert.equal(traces.length, before + 3);
  const [status] = traces[1].activity.tracks;
  assert.deepEqual([status.oldDisplayValue, status.displayValue], ['Nouveau', 'En relecture']);
});

test('figures count what belongs to the project', async () => {
  const figures = async (id: number) =>
    (await send('GET', `ws/yav/project/reporting-values/${id}`)).object.categoryList;
  const [, time] = await figures(2);
  const lines = await search(models.TimesheetLine, [['project.id', '=', 2]]);
  // The sum starts at 0, so a project without lines would give 0.
  const hours = lines.reduce((sum, { hoursDuration }) => sum + hoursDuration, 0);
  assert.equal(time.indicatorList[1].value, hours);
  assert.equal((await send('GET', 'ws/yav/project/reporting-values/999')).codeStatus, 404);
});
