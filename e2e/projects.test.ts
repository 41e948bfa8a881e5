import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  app,
  button,
  choose,
  logIn,
  openAppForEachTest,
  openMenu,
  press,
  seen,
} from './support/app.ts';

const TASK = 'com.zolvec.apps.project.db.ProjectTask';
const LINE = 'com.zolvec.apps.hr.db.TimesheetLine';
const STATION = 'Install the station at the Old Port';

openAppForEachTest(() => logIn());

const open = (text: string) =>
  app.page.getByText(text, { exact: true }).filter({ visible: true }).first().click();
const back = () => press('Back');
const taskNamed = async (name: string) =>
  (await app.control.records(TASK)).find((task) => task.name === name);

/** Puts a record in the place of the one that the field shows, if any. */
async function pick(field: string, search: string, found: string) {
  const { page } = app;
  const input = page.getByPlaceholder(field, { exact: true });
  if (await input.inputValue()) {
    const around = page
      .locator('div')
      .filter({ has: input })
      .filter({ has: button('Clear') });
    await around.last().getByRole('button', { name: 'Clear' }).click();
  }
  await choose(input, search, found);
}

async function openFleet() {
  await openMenu('Project', 'Business projects');
  await press('Assigned to me');
  await open('City fleet of La Rochelle');
}

test('a project lead follows a task, logs time on it and adds one below it', async () => {
  const { page, control } = app;
  await openFleet();
  await press('Reporting');
  await seen('Late tasks');
  await press('Activities');
  await page
    .getByText(/Updated by Alice Martin/)
    .first()
    .waitFor();

  await press('Associated tasks');
  await open(STATION);
  await press('Edit');
  await pick('Status', 'Done', 'Done');
  await press('Save');
  await seen('100.00%');

  await press('Log time');
  await press('Create');
  await page.getByText(/Duration.* required/).waitFor();
  await press('Ok');
  await page.getByLabel('Duration (hours)').fill('0.5');
  const lines = (await control.records(LINE)).length;
  await press('Create');
  await page.waitForFunction(
    () =>
      document.querySelector<HTMLInputElement>('[aria-label="Duration (hours)"]')?.value === '0.00',
  );
  const written = (await control.records(LINE)).slice(lines);
  const station = await taskNamed(STATION);
  assert.deepEqual(
    written.map(({ projectTask, hoursDuration }) => [projectTask, hoursDuration]),
    [[station?.id, 0.5]],
  );

  await back();
  await press('Create new task');
  await page.getByLabel('Subject').fill('Paint the posts');
  await pick('Parent task', 'Install', STATION);
  await pick('Priority', 'High', 'High');
  await pick('Assigned to', 'Alice', 'Alice Martin');
  await press('Save');
  await button('Create new task').waitFor();
  assert.equal((await taskNamed('Paint the posts'))?.parentTask, station?.id);

  await back();
  await openMenu('Project', 'Tasks');
  await press('Assigned to me');
  await page.getByPlaceholder('Search').filter({ visible: true }).fill('Paint');
  await seen('Paint the posts');
});

test('the active project is still there, with its own tasks, after a look at another one', async () => {
  const { page } = app;
  await openMenu('Project', 'Active project');
  await press('Associated tasks');
  await seen('Choose the motor');

  await openFleet();
  await press('Associated tasks');
  await seen(STATION);
  await back();

  await app.control.addFault({ path: 'ProjectTask/search', delay: 500 });
  await openMenu('Project', 'Active project');
  await seen('Electric assist kit');
  assert.equal(await page.getByText(STATION).filter({ visible: true }).count(), 0);
  await seen('Choose the motor');
});
