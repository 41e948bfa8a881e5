import assert from 'node:assert/strict';
import { test } from 'node:test';
import { app, button, logIn, openAppForEachTest, openMenu, press, seen } from './support/app.ts';

const LINE = 'com.zolvec.apps.quality.db.ControlEntryPlanLine';
const ENTRY = 'City bikes for La Rochelle';
const COMPLETED = 3;

openAppForEachTest(async () => {
  await logIn();
  await openMenu('Quality', 'Control entries');
  await app.page.getByText(ENTRY).click();
  await button('Mark as completed').waitFor();
});

async function openForm(method: string) {
  await press('Filling method');
  await app.page.getByRole('radio', { name: method }).click();
  await press('Confirm');
  await button('Save').waitFor();
}

async function measure(value: string) {
  const field = app.page.getByLabel('Measure', { exact: true });
  await field.click();
  await field.fill(value);
  await press('Save');
}

/** The verdict stands in a toast, which stays while the form goes on. */
const judged = (verdict: string) =>
  app.page.getByRole('alert').getByText(verdict, { exact: true }).waitFor();

test('an inspector measures by characteristic and by sample, and completes the entry', async () => {
  const { page, control } = app;
  await openForm('By characteristic');
  await seen('0/4');
  await seen('2/3');
  await press('Next');
  await press('Next');
  await seen(`${ENTRY} - 3`);
  await measure('200');
  await judged('Compliant');
  await seen('Tyre pressure, 3.5 to 4.5 bar');
  await seen('1/4');

  await press('Back');
  await page.getByText(`${ENTRY} - 2`).click();
  await seen('Brake force, 180 to 260 N');
  await press('Next');
  await seen('Tyre pressure, 3.5 to 4.5 bar');
  await measure('9');
  await judged('Not compliant');
  await seen('Torque of the stem, 5 to 7 Nm');
  await seen('2/4');

  await press('Back');
  await press('Mark as completed');
  await seen('Completed');
  assert.equal((await control.records('ControlEntry'))[0].statusSelect, COMPLETED);
  await press('Back');
  assert.match(await page.getByRole('link').first().innerText(), new RegExp(ENTRY));
});

test('a step drawn under a resting finger does not take its press', async () => {
  const { page } = app;
  await openForm('By characteristic');
  await seen('2/3');
  const next = (await button('Next').boundingBox())!;
  await page.mouse.move(next.x + next.width / 2, next.y + next.height / 2);
  await press('Next');
  await page.mouse.down();
  await seen(`${ENTRY} - 2`);
  await button('Save').and(page.locator(':enabled')).waitFor();
  await page.mouse.up();
  await seen(`${ENTRY} - 3`);
});

test('a measure that the server refuses stays where it was typed, without a verdict', async () => {
  const { page, control } = app;
  await page.getByText(`${ENTRY} - 3`).click();
  await seen('Not controlled');
  await control.addFault({ method: 'POST', end: LINE, status: 500, message: 'Locked' });
  await measure('200');
  await page.getByText(/Locked/).waitFor();
  await seen('Brake force, 180 to 260 N');
  assert.equal(await page.getByText('Conformity result').count(), 0);
  assert.match(await page.getByLabel('Measure', { exact: true }).inputValue(), /^200/);

  await press('Save');
  await judged('Compliant');
  await seen('Tyre pressure, 3.5 to 4.5 bar');
});
