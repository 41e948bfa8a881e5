import assert from 'node:assert/strict';
import { test } from 'node:test';
import { app, button, logIn, openAppForEachTest, openMenu, press, seen } from './support/app.ts';

const SALE_ORDER = 'com.zolvec.apps.sale.db.SaleOrder';
const FINALIZED = 2;

openAppForEachTest(async () => {
  await logIn();
});

const shown = (text: string | RegExp) => app.page.getByText(text).filter({ visible: true }).first();
const search = (field: string, text: string) =>
  app.page.getByPlaceholder(field, { exact: true }).filter({ visible: true }).fill(text);
const getWrites = async (path: string) =>
  (await app.control.requests()).filter((request) => request.path.includes(path));

test('a quotation is composed, survives a refusal, and becomes an order with its delivery', async () => {
  const { page, control } = app;
  await openMenu('Sales', 'Sale quotations');
  await press('Create a sale quotation');
  await search('Customer', 'Cycles Loire');
  await search('Product', 'Randonneur');
  await shown('Touring bike Randonneur, M').click();
  await press('+');
  await press('Add');
  await search('Product', 'Lumen');
  await shown('Helmet Lumen, S').click();
  await page.getByLabel('Quantity').fill('2');
  await button('Add').tap({ force: true });

  await control.addFault({ path: 'sale-order', status: -1, message: 'No more quotations' });
  await press('Realize');
  await shown(/No more quotations/).waitFor();
  await seen('Helmet Lumen, S');
  await control.addFault({ path: 'sale-order', delay: 500 });
  await button('Realize').dblclick();
  await seen('Success');
  const created = await getWrites('yav/sale-order');
  assert.equal(created.length, 2);
  assert.match(JSON.stringify(created[1].body), /quantity":1}.*quantity":2}/);

  const orders = await control.records(SALE_ORDER);
  const id = Math.max(...orders.map((order) => Number(order.id)));
  await control.changeRecord('SaleOrder', id, { statusSelect: FINALIZED });
  await shown(`SO${id}`).click();
  await control.addFault({ path: 'sale-order/status', delay: 500 });
  await button('Confirm').dblclick();
  await seen('Sale order');
  await seen('Not delivered');
  assert.equal((await getWrites('sale-order/status')).length, 1);

  await shown('See lines').click();
  await shown('Helmet Lumen, S').click();
  await seen('2.00 Piece');
  await press('Back');
  await press('Back');
  await press('Check customer delivery');
  await seen('Customer delivery');
});

test("a client's last orders lead to all of his", async () => {
  await openMenu('Sales', 'Clients');
  await shown('Cycles Loire').click();
  await shown('Linked quotations and orders').click();
  await seen('Last order');
  await shown('SO0041').click();
  await seen('1,492.80 €');
  await press('Back');
  await shown('View all').click();
  await seen('SO0110');
  await shown('Finalized').click();
  await shown('SO0110').waitFor({ state: 'hidden' });
});
