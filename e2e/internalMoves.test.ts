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
const STOCK = 'com.zolvec.apps.stock.db.StockLocationLine';
const [WAREHOUSE, SHOP] = [1, 2];

openAppForEachTest(async () => {
  await logIn();
  await openMenu('Stock', 'Internal move');
  await seen('INT00012');
});

async function enterQuantity(quantity: string) {
  const field = app.page.getByLabel('Quantity', { exact: true });
  await field.fill(quantity);
  await field.blur();
}

test('goods are moved between two shelves, and the stock of both follows', async () => {
  const { page, control } = app;
  const product = (await control.records('Product')).find(({ code }) => code === 'BEL-BRASS');
  const getStock = async (location: number) => {
    const lines = await control.records(STOCK);
    const line = lines.find((row) => row.product === product?.id && row.stockLocation === location);
    return Number(line?.currentQty ?? 0);
  };
  const moves = (await control.records(MOVE)).length;
  const before = [await getStock(WAREHOUSE), await getStock(SHOP)];

  await press('New internal move');
  await seen('Original stock location');
  await scan('LOC-MAIN');
  await page.getByPlaceholder('Product').waitFor();
  await scan('BEL-BRASS');
  await page.getByLabel('Quantity', { exact: true }).waitFor();
  // After the place is chosen anew the product is still in view, and a scan of it goes on.
  await button('Clear').first().click();
  await scan('LOC-MAIN');
  await page.getByPlaceholder('Product').waitFor();
  await scan('BEL-BRASS');
  await enterQuantity('2');
  await press('Add');
  await page.getByPlaceholder('Product').fill('Bell of the moon');
  await press('Finish');
  await page.getByText(/^Product holds a text that is no record/).waitFor();
  // The same stock again adds to its line.
  await scan('BEL-BRASS');
  await enterQuantity('3');
  await press('Finish');
  await seen('Destination stock location');
  await scan('LOC-SHOP');

  await control.addFault({
    path: 'stock-move/internal',
    status: 500,
    message: 'The shop is closed',
  });
  await press('Realize');
  await page.getByText(/The shop is closed/).waitFor();
  await seen('5.00 Piece');
  await button('Realize').dblclick();
  await page.getByText('Internal move successfully created.').waitFor();
  await seen('INT00012');

  assert.equal((await control.records(MOVE)).length, moves + 1);
  assert.deepEqual(
    [await getStock(WAREHOUSE), await getStock(SHOP)],
    [before[0] - 5, before[1] + 5],
  );

  await openMenu('Stock', 'Product');
  await seen('Available');
  await scan('BEL-BRASS');
  await seen((before[0] - 5).toFixed(2));
  await press('Clear');
  await page.getByRole('textbox', { name: 'Stock location' }).fill('LOC-SHOP');
  await seen((before[1] + 5).toFixed(2));
  await page.getByRole('link', { name: /Real quantity/ }).click();
  await page.getByText(/^INT/).filter({ visible: true }).click();
  await seen('Internal move lines');
});
