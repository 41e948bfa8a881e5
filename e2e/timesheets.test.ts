import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import {
  app,
  button,
  logIn,
  openAppForEachTest,
  openMenu,
  press,
  seen,
  stored,
} from './support/app.ts';
import { DAY_EDGES } from './support/dayEdges.ts';

const TIMER = 'com.zolvec.apps.hr.db.TSTimer';
const LINE = 'com.zolvec.apps.hr.db.TimesheetLine';
const SHEET = 'com.zolvec.apps.hr.db.Timesheet';
const TOM = 3;
const VALIDATED = 3;
const [, RUNNING, PAUSED, STOPPED] = [1, 2, 3, 4];
const HR = 'Human ressources';

const field = (name: string) =>
  app.page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const choose = async (name: string, text: string, option: RegExp) => {
  await field(name).last().fill(text);
  await app.page.getByText(option).filter({ visible: true }).last().click();
};
const newest = async (model: string) => (await app.control.records(model)).at(-1)!;

describe('with one timer at a time', () => {
  openAppForEachTest(async () => {
    const { control } = app;
    await control.changeRecord('com.zolvec.studio.db.AppTimesheet', 1, {
      isMultipleTimerEnabled: false,
    });
    const own = (await control.records(TIMER)).find(({ employee }) => employee === TOM);
    await control.changeRecord(TIMER, own!.id, { statusSelect: STOPPED });
    await logIn({ username: 'tom' });
  });

  test('an hour goes from the timer to the validated timesheet', async () => {
    const { page, control } = app;
    await openMenu(HR, 'Timesheets');
    await openMenu(HR, 'Active timer');
    await choose('Project', 'fleet', /City fleet/);
    await press('Start');
    await seen('In progress');
    const { id } = await newest(TIMER);
    await stored(async () => (await control.record(TIMER, id)).statusSelect, RUNNING);

    await field('Comments').fill('In the lift');
    await press('Pause');
    await seen('Paused');
    await stored(async () => (await control.record(TIMER, id)).statusSelect, PAUSED);
    assert.equal(await field('Comments').inputValue(), 'In the lift');
    await press('Save');
    await page.getByText(/successfully updated/).waitFor();
    await press('Start');
    await seen('In progress');
    await press('Finish');

    await seen('Select timers');
    await page.getByText('Timesheet to link').locator('..').getByRole('button').click();
    await page
      .getByText(/^\d\d\/\d\d\/\d{4} - /)
      .last()
      .click();
    await press('Confirm');
    await seen('Status');
    const declared = await newest(LINE);
    assert.equal(declared.timer, id);
    assert.equal(declared.comments, 'In the lift');

    await page.getByText('Velocité Atelier').filter({ visible: true }).first().click();
    await press('Add');
    await field('Duration (hours)').fill('1.5');
    await press('Save');
    await seen('1.50 h');
    await press('Send');
    await seen('Waiting validation');

    for (const name of ['Back', 'Back']) await press(name);
    // The declaration has opened the timesheets a second time, with the same header.
    await openMenu(HR, 'Timesheets');
    await press('Create timesheet');
    await press('Cancel');

    for (const name of ['Menu', 'User']) await press(name);
    await press('Log out');
    await press('Create a session');
    await logIn({ session: 'Manager' });
    await openMenu(HR, 'Timesheets');
    await press('To validate 5');
    await field('Employee').fill('Tom');
    await page.getByText('Marie Dupont').waitFor({ state: 'detached' });
    await button('Validate').first().click();
    await button('Validate').nth(1).waitFor({ state: 'detached' });
    const [sheet] = (await control.records(SHEET)).filter(({ id }) => id === declared.timesheet);
    assert.equal(sheet.statusSelect, VALIDATED);
  });
});

for (const { place, zone, moment, today } of DAY_EDGES) {
  describe(place, () => {
    openAppForEachTest(
      async () => {
        await app.page.clock.install({ time: moment });
        await logIn();
        await openMenu(HR, 'Timesheets');
      },
      { timezoneId: zone },
    );

    test("timesheets and their lines bear the phone's day", async () => {
      await press('Create timesheet');
      await button('__/__/____').first().click();
      await button('Confirm').last().click();
      await button('Clear').waitFor({ state: 'detached' });
      await press('Confirm');
      await seen('Draft');
      await press('Add');
      await field('Duration (hours)').fill('1');
      await press('Save');
      await seen('1.00 h');
      assert.equal((await newest(SHEET)).fromDate, today);
      assert.equal((await newest(LINE)).date, today);
    });
  });
}
