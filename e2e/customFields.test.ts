import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { logIn } from './support/logIn.ts';
import { type App, openApp } from './support/openApp.ts';

const MODEL = 'com.zolvec.apps.stock.db.StockMove';

let app: App;
beforeEach(async () => {
  app = await openApp();
});
afterEach(() => app.close());

const press = (name: string) => app.page.getByRole('button', { name, exact: true }).click();
const readCustomValues = async () => JSON.parse((await app.control.record(MODEL, 1)).attrs);

test('custom fields are edited on the phone without losing those of the web', async () => {
  const { page, control } = app;
  // The tool is offered only while the phone reaches the internet.
  await page.route(
    (address) => address.hostname !== 'localhost' && address.hostname !== '127.0.0.1',
    (route) => route.fulfill({ status: 204, headers: { 'Access-Control-Allow-Origin': '*' } }),
  );
  await logIn(app);
  await press('Menu');
  await page.getByText('Customer delivery', { exact: true }).click();
  await page.getByText('DEL00101').click();
  await press('three-dots-vertical');
  await page.getByText('Custom fields', { exact: true }).click();

  const remark = page.getByLabel('Remark', { exact: true });
  await press('pencil-fill');
  await remark.fill('Ring twice');
  await press('Costs');
  const price = page.getByLabel('Price of a parcel', { exact: true });
  await price.fill('2.5');

  await control.addFault({ path: `/ws/rest/${MODEL}`, method: 'POST', status: 500 });
  await press('Save');
  await page.getByText('Failed to update custom fields of object').waitFor();
  assert.equal(await remark.inputValue(), 'Ring twice');

  await press('Save');
  await page.getByText('Success', { exact: true }).waitFor();
  const { dockNumber, remark: savedRemark, shippingCosts } = await readCustomValues();
  assert.deepEqual([dockNumber, savedRemark, shippingCosts], ['D-7', 'Ring twice', 5]);
});
