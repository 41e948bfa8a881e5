import assert from 'node:assert/strict';
import { test } from 'node:test';
import { app, logIn, openAppForEachTest, openMenu, press, scan, seen } from './support/app.ts';

const LINE = 'com.zolvec.apps.stock.db.StockMoveLine';

openAppForEachTest(async () => {
  await logIn();
  await openMenu('Stock', 'Customer delivery');
  await seen('DEL00102');
});

const quantityField = () => app.page.getByLabel('Picked quantity');
const pickedQuantity = async (line = 4) => (await app.control.record(LINE, line)).realQty;

async function typeQuantity() {
  await scan('DEL00101');
  await seen('Customer delivery lines');
  await scan('CHN-11');
  await quantityField().fill('3');
}

test('a page in place of the replies is told, and what is typed stays', async () => {
  const { page } = app;
  await typeQuantity();
  const answerWithPage = (route: any) =>
    route.fulfill({ contentType: 'text/html', body: '<!doctype html><h1>Back soon</h1>' });
  await page.route('**/ws/**', answerWithPage);
  await press('Validate');
  await page.getByText(/^Failed to .*cannot be read/).waitFor();
  assert.equal(await quantityField().inputValue(), '3.00');
  assert.notEqual(await pickedQuantity(), 3);

  await page.unroute('**/ws/**', answerWithPage);
  await press('Validate');
  await seen('Customer delivery lines');
  assert.equal(await pickedQuantity(), 3);
});

test('a session that ends during a save takes the entry with it, and says so', async () => {
  const { page, control } = app;
  await typeQuantity();
  await page.route('**/stock-move-line/4', async (route) => {
    await control.expireSessions();
    await route.continue();
  });
  await press('Validate');
  await page.getByText(/last entry was not saved/).waitFor();
  await seen('Atelier');
  assert.notEqual(await pickedQuantity(), 3);
});

test('replies that take their time overtake nobody who types', async () => {
  const { page } = app;
  await page.route('**/ws/**', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 400));
    await route.continue();
  });
  await scan('DEL00101');
  await page.getByText('[FLANEUR-M]').click();
  await seen('No tracking number configured');
  await scan('FLANEUR-M-002');
  await press('Add');
  // The line is written and read again meanwhile.
  await quantityField().focus();
  await page.keyboard.type('0.75', { delay: 150 });
  await press('Validate');

  // So are the lines of the delivery.
  await seen('Customer delivery lines');
  await scan('CHN-11');
  await quantityField().focus();
  await page.keyboard.type('3');
  await press('Validate');
  await seen('Customer delivery lines');
  assert.deepEqual([await pickedQuantity(1), await pickedQuantity(4)], [0.75, 3]);
});
