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

const INVENTORY = 'com.zolvec.apps.stock.db.Inventory';
const LINE = 'com.zolvec.apps.stock.db.InventoryLine';
const CORRECTION = 'com.zolvec.apps.stock.db.StockCorrection';
const STOCK = 'com.zolvec.apps.stock.db.StockLocationLine';
const VALIDATED = 5;
const SHOP = 1;

openAppForEachTest(async () => {
  await logIn();
});

const openInventory = async () => {
  await openMenu('Stock', 'Inventory');
  await app.page.getByText('INV0008').click();
};

/** Of the screen in front: those below it stay in the page. */
const field = (name: string) => app.page.getByRole('textbox', { name, exact: true });

const count = (quantity: string) => field('Physical quantity').fill(quantity);

const getCounts = async () =>
  (await app.control.records(LINE))
    .filter(({ inventory }) => inventory === SHOP)
    .map(({ realQty, rack, description }) => [realQty, rack, description ?? null]);

test('a shelf is counted and validated, then the stock of one product corrected', async () => {
  const { page, control } = app;
  await openInventory();
  await press('Start');
  await seen('Inventory lines');

  await scan('BEL-BRASS');
  await count('4');
  await control.addFault({
    path: 'inventory-line',
    method: 'PUT',
    status: 500,
    message: 'The stock is locked',
  });
  await press('Save');
  await page.getByText(/The stock is locked/).waitFor();
  assert.equal(await field('Physical quantity').inputValue(), '4.00');
  await press('Edit');
  await field('Description').fill('One is cracked');
  await press('Save');
  await seen('Inventory lines');
  await page.getByText('[TUB-700]').click();
  await count('12.5');
  await press('Save');

  await seen('Inventory lines');
  await press('Add a line');
  await field('Product').waitFor();
  await scan('CHN-11');
  await count('2');
  await press('Edit');
  await field('Locker').fill('S-09');
  await press('Add');
  await field('Product').waitFor();
  await press('Back');
  await seen('3');
  await press('Complete');
  await page.getByText(/^Completed on/).waitFor();
  await page.getByText('INV0008').click();
  await press('Validate');
  await button('Validate').waitFor({ state: 'detached' });

  assert.equal((await control.record(INVENTORY, SHOP)).statusSelect, VALIDATED);
  assert.deepEqual(await getCounts(), [
    [4, 'S-39', 'One is cracked'],
    [12.5, 'S-22', null],
    [2, 'S-09', null],
  ]);

  await openMenu('Stock', 'Stock correction');
  await press('New stock correction');
  await field('Stock location').waitFor();
  await scan('LOC-SHOP');
  await field('Product or tracking number').waitFor();
  await scan('CHN-11');
  const quantity = field('Real quantity');
  await quantity.waitFor();
  await seen('Recorded quantity : 2.00 Piece');
  await quantity.fill('1');
  await press('Reason');
  await page.getByText('Damaged').click();
  await press('Validate');
  await page.getByText('Stock correction successfully created.').waitFor();
  const correction = (await control.records(CORRECTION)).at(-1);
  assert.ok(correction);
  assert.deepEqual(
    [correction.realQty, correction.stockCorrectionReason, correction.statusSelect],
    [1, 2, 2],
  );
});

test('one piece that is told apart is corrected by its own stock', async () => {
  const { page, control } = app;
  const getStock = async () =>
    (await control.records(STOCK)).map(({ id, currentQty }) => [id, currentQty]);
  const before = await getStock();
  await openMenu('Stock', 'Stock correction');
  await press('New stock correction');
  await field('Stock location').waitFor();
  await scan('LOC-MAIN');
  await field('Product or tracking number').waitFor();
  await scan('OIL-CHAIN-001');
  await seen('Recorded quantity : 1.00 Litre');
  await press('Reason');
  await page.getByText('Found').click();
  await press('Validate');
  await page.getByText('Stock correction successfully created.').waitFor();
  assert.deepEqual(await getStock(), before);
});
