import assert from 'node:assert/strict';
import { test } from 'node:test';
import { app, button, logIn, openAppForEachTest, openMenu, press, seen } from './support/app.ts';

const MODEL = 'com.zolvec.apps.stock.db.StockMove';
const PLAN = "Plan d'étage (été).pdf";
const PHOTO = 'Back door [north].png';

openAppForEachTest(async () => {
  await logIn();
  await openMenu('Stock', 'Customer delivery');
  await app.page.getByText('DEL00101').click();
});

const count = (tool: string, figure: number) =>
  button(tool).getByText(String(figure), { exact: true }).waitFor();
async function chooseTool(name: string) {
  await press('More actions');
  await app.page.getByText(name, { exact: true }).click();
}

test('the files of a delivery are counted and opened, and its papers printed', async () => {
  const { page } = app;
  await count('Attached files', 2);
  await press('Attached files');
  await seen(PHOTO);
  await press('PDF');
  await page.getByText(PHOTO).waitFor({ state: 'detached' });
  const file = page.waitForEvent('download');
  await page.getByText(PLAN).click();
  assert.equal((await file).suggestedFilename(), PLAN);

  await press('Back');
  await count('Attached files', 2);
  await chooseTool('Print');
  await page.getByText('Packing list').click();
  const paper = page.waitForEvent('download');
  await press('Ok');
  assert.equal((await paper).suggestedFilename(), 'Packing list.pdf');
});

test('a comment is written, survives a refusal and is read back', async () => {
  const { page, control } = app;
  await count('Mail messages', 2);
  await press('Mail messages');
  await seen('The client asks for delivery before noon.');
  const editor = page.locator('iframe:visible').first().contentFrame().getByRole('textbox');
  await editor.fill('The gate is closed');

  await control.addFault({ path: `/ws/rest/${MODEL}/1/message`, method: 'POST', status: 500 });
  await press('Send');
  await page.getByText(/^Failed to post/).waitFor();
  assert.equal(await editor.innerText(), 'The gate is closed');

  await press('Send');
  await seen('The gate is closed');
  assert.equal((await editor.innerText()).trim(), '');

  await press('Mark all as read');
  await press('Back');
  await button('Mail messages').getByText('2').waitFor({ state: 'detached' });
});

test('custom fields are checked and saved without losing those of the web', async () => {
  const { page, control } = app;
  await control.createRecord('com.zolvec.meta.db.MetaJsonField', {
    name: 'contact',
    title: 'Contact',
    type: 'string',
    widget: 'Email',
    model: MODEL,
    modelField: 'attrs',
    isVisibleInMobileApp: true,
    sequence: 1,
    roles: [],
  });
  await chooseTool('Custom fields');
  await press('Edit');

  const contact = page.getByLabel('Contact', { exact: true });
  await contact.fill('marie');
  await seen('Contact must be a valid email');
  await contact.fill('marie@velocite.example');
  await page.getByText('Contact must be a valid email').waitFor({ state: 'detached' });
  await press('Costs');
  await page.getByLabel('Price of a parcel', { exact: true }).fill('2.5');

  await control.addFault({ end: MODEL, method: 'POST', status: 500 });
  await press('Save');
  await page.getByText('Failed to update custom fields of object').waitFor();
  assert.equal(await contact.inputValue(), 'marie@velocite.example');

  await press('Save');
  await seen('Success');
  const saved = JSON.parse((await control.record(MODEL, 1)).attrs);
  assert.deepEqual(
    [saved.dockNumber, saved.contact, saved.shippingCosts],
    ['D-7', 'marie@velocite.example', 5],
  );
});
