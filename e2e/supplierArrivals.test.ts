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

const MOVE = 'com.zolvec.apps.stock.db.StockMove';
const LINE = 'com.zolvec.apps.stock.db.StockMoveLine';
const NUMBER = 'com.zolvec.apps.stock.db.TrackingNumber';
const REALIZED = 3;
const NON_COMPLIANT = 3;

const receivedQuantity = () => app.page.getByLabel('Received quantity');

openAppForEachTest(async () => {
  await logIn();
  await openMenu('Stock', 'Supplier arrival');
  await app.page.getByPlaceholder('Ref.').fill('ARR00032');
  await seen('Supplier arrival lines');
});

test('a truck arrives: its lines are checked, judged, tracked and split, and the arrival realized', async () => {
  const { page, control } = app;
  const arrival = (await control.records(MOVE)).find(({ name }) => name === 'ARR00032');
  const getLines = async () =>
    (await control.records(LINE)).filter(({ stockMove }) => stockMove === arrival?.id);
  const [chains] = await getLines();

  await page.getByText(/\[CHN-11\]/).click();
  await page.getByPlaceholder('Product').waitFor();
  await scan('TUB-700');
  await seen('This is not the right product.');
  await press('Confirm');
  await scan('CHN-11');
  await receivedQuantity().fill('20');
  await press('Conformity');
  await seen('Compliant');
  await page.getByText('Non-compliant', { exact: true }).click();
  await control.addFault({
    method: 'PUT',
    path: 'stock-move-line',
    status: 500,
    message: 'Locked',
  });
  await press('Validate');
  await page.getByText(/Locked/).waitFor();
  await seen('Non-compliant');
  await press('Validate');

  await seen('Supplier arrival lines');
  await scan('OIL-CHAIN');
  await press('Add tracking number');
  await page.getByRole('textbox').nth(0).fill('LOT-9');
  await page.getByRole('textbox').nth(1).fill('Lyon');
  await page.getByLabel('Tracked quantity').fill('5');
  await press('Create');
  await seen('LOT-9');
  const originField = page.getByRole('textbox').first();
  assert.equal(await originField.inputValue(), 'Lyon');
  await originField.fill('Saint-Étienne');
  await receivedQuantity().fill('5');
  await press('Validate');

  await seen('Supplier arrival lines');
  await page.getByText('View all').click();
  // In a list that is searched, a split leaves search and place alone.
  await page.getByPlaceholder('Search for a line').last().fill('11');
  const oil = page.getByText('[OIL-CHAIN] Chain oil').last();
  await oil.waitFor({ state: 'detached' });
  await press('Split');
  await button('Split').waitFor({ state: 'detached' });
  assert.equal(await oil.count(), 0);
  assert.equal(
    await page
      .getByText(/\[CHN-11\]/)
      .filter({ visible: true })
      .count(),
    2,
  );
  await press('Back');
  await press('Realize');
  await page.getByText('Stock move successfully realized.').waitFor();

  assert.equal((await control.record(MOVE, chains.stockMove)).statusSelect, REALIZED);
  const [received, cassettes, oils, missing] = await getLines();
  assert.deepEqual(
    [received, cassettes, oils, missing].map(({ qty, realQty }) => [qty, realQty]),
    [
      [20, 20],
      [10, 0],
      [5, 5],
      [10, 0],
    ],
  );
  assert.equal(received.conformitySelect, NON_COMPLIANT);
  const number = await control.record(NUMBER, oils.trackingNumber);
  assert.equal(number.trackingNumberSeq, 'LOT-9');
  assert.equal(number.origin, 'Saint-Étienne');
});

test('after a wrong product was cleared, the scanner is there for the right one', async () => {
  const { page } = app;
  await page.getByText('View all').click();
  await press('Add a line');
  await page.getByPlaceholder('Product or tracking number').waitFor();
  await scan('TUB-700');
  await receivedQuantity().waitFor();
  await page.getByRole('button', { name: 'Clear' }).filter({ visible: true }).first().click();
  await receivedQuantity().waitFor({ state: 'detached' });
  await scan('CHN-11');
  await page.locator('[value*="Chain"]').filter({ visible: true }).waitFor();
});
