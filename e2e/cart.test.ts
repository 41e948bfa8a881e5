import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  app,
  button,
  logIn,
  openAppForEachTest,
  openMenu,
  press,
  scan,
  seen,
} from './support/app.ts';

const CART_LINE = 'com.zolvec.apps.sale.db.CartLine';
const SALE_ORDER = 'com.zolvec.apps.sale.db.SaleOrder';
const SALE_ORDER_LINE = 'com.zolvec.apps.sale.db.SaleOrderLine';
/** The variant that the visitor wants. */
const BLUE_FRAME = /FRM-CHEMIN-BLUE-58/;

openAppForEachTest(() => logIn());

/** The field chooses the only one of that name by itself. */
const nameCustomer = (name: string) =>
  app.page.getByPlaceholder('Customer').filter({ visible: true }).last().fill(name);
const lastQuotation = async () => (await app.control.records(SALE_ORDER)).at(-1)!;

test('a visitor of the fair gets his frame, from its label to the quotation', async () => {
  const { page, control } = app;
  await openMenu('Sales', 'Catalog');
  await seen('BAG-REAR');
  await scan('FRM-CHEMIN');
  await page.getByText('BAG-REAR').waitFor({ state: 'detached' });
  await press('Add one');
  await page.getByRole('radio', { name: 'Night blue' }).click();
  await page.getByRole('radio', { name: '58 cm' }).click();
  await press('Ok');
  await seen('Product successfully added to the cart.');

  await openMenu('Sales', 'Active Cart');
  await page.getByText(BLUE_FRAME).waitFor();
  await button('See actions').last().click();
  for (const _tap of [1, 2, 3]) await press('Add one');
  await seen('4.00 Piece');

  // The taps are still on their way.
  await press('Create the sale order');
  await nameCustomer('Brighton Cycle Hire');
  await button('Confirm').last().click();
  await seen('Sale quotation successfully created.');
  await page.getByText(BLUE_FRAME).waitFor({ state: 'detached' });
  const { id, saleOrderSeq } = await lastQuotation();
  const lines = await control.records(SALE_ORDER_LINE);
  const quantities = lines.filter(({ saleOrder }) => saleOrder === id).map(({ qty }) => qty);
  assert.deepEqual(quantities, [2, 2, 1, 4]);

  await openMenu('Sales', 'Sale quotations');
  await page.getByText(saleOrderSeq).first().waitFor();
});

test('what is typed for a new line outlives a refusal, and is added once', async () => {
  const { page, control } = app;
  const addition = { method: 'PUT', path: 'cart/add-line' };
  await control.addFault({ path: '/ws/', delay: 400, times: null });
  await openMenu('Sales', 'Active Cart');
  await press('Add product');
  await page.getByPlaceholder('Product', { exact: true }).fill('CHN-11');
  await page.getByLabel('Quantity').fill('7');

  await control.clearFaults();
  await control.addFault({ ...addition, status: 500, message: 'The shop is closed' });
  await press('Validate');
  await page.getByText(/The shop is closed/).waitFor();
  assert.equal(await page.getByLabel('Quantity').inputValue(), '7.00');

  await control.addFault({ ...addition, delay: 400 });
  await button('Validate').dblclick();
  await button('Create the sale order').waitFor();
  await seen('CHN-11');
  const lines = await control.records(CART_LINE);
  assert.deepEqual(lines.filter(({ cart, qty }) => cart === 1 && qty === 7).length, 1);
});

test('a logout sends what was tapped; what still waits then never goes out as the next user', async () => {
  const { page, control } = app;
  const logOutAndIn = async () => {
    await press('Menu');
    await press('User');
    await press('Log out');
    await page.getByText('Atelier', { exact: true }).click();
    await page.getByPlaceholder('Password').fill('demo');
    await press('Login');
    await openMenu('Sales', 'Active Cart');
  };
  await openMenu('Sales', 'Active Cart');
  await button('See actions').first().click();
  for (const _tap of [1, 2, 3]) await press('Add one');
  await logOutAndIn();
  assert.equal((await control.record(CART_LINE, 1)).qty, 5);
  await seen('5.00 Piece');

  const countAdditions = async () =>
    (await control.requests()).filter(({ path }) => path.includes('cart/add-line')).length;
  await openMenu('Sales', 'Catalog');
  await control.addFault({ path: 'cart/add-line', silent: true });
  for (const card of [1, 2, 3]) await button('Add one').nth(card).click();
  await logOutAndIn();
  await seen('5.00 Piece');
  assert.equal(await countAdditions(), 1);
});
