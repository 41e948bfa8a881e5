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
const REALIZED = 3;

openAppForEachTest(async () => {
  await logIn();
  await openMenu('Stock', 'Customer delivery');
  await seen('DEL00102');
});

const openLine = (code: string) => app.page.getByText(`[${code}]`).click();
const lineOf = (id: number) => app.control.record(LINE, id);
const quantityField = () => app.page.getByLabel('Picked quantity');

test('a delivery is found by scan, checked, picked and realized', async () => {
  const { page, control } = app;
  await scan('DEL00101');
  await openLine('FLANEUR-M');
  await seen('No tracking number configured');
  await quantityField().fill('1');
  await scan('FLANEUR-M-002');
  await press('Add');
  await press('Validate');

  await openLine('TUB-700');
  await page.getByPlaceholder('Product').waitFor();
  await scan('BEL-BRASS');
  await seen('This is not the right product.');
  await press('Confirm');
  await scan('TUB-700');
  await quantityField().fill('18.5');
  await press('Validate');
  await press('Realize');
  await page.getByText('Stock move successfully realized.').waitFor();

  assert.equal((await control.record(MOVE, 1)).statusSelect, REALIZED);
  const picked = await Promise.all([1, 2, 3, 4].map(lineOf));
  assert.deepEqual(
    picked.map(({ realQty }) => realQty),
    [1, 18.5, 0, 0],
  );
  assert.notEqual(picked[0].trackingNumber, null);

  await openMenu('Stock', 'Product');
  await seen('Available');
  await scan('FLANEUR-M');
  await seen('Real quantity');
  await page.getByText('FLANEUR-M', { exact: true }).filter({ visible: true }).click();
  await seen('Length');
  await press('Variants');
  await Promise.all(['FLANEUR-S', 'FLANEUR-M', 'FLANEUR-L'].map(seen));
  await page.getByText(/Frame size : L/).waitFor();
});

test('a quantity stays typed until the server has taken it, once', async () => {
  const { page, control } = app;
  const update = { method: 'PUT', path: 'stock-move-line' };
  await scan('DEL00101');
  await openLine('FLANEUR-M');
  await press('Back');
  await seen('Customer delivery lines');
  // A scanned line opens without a check.
  await scan('CHN-11');
  await quantityField().fill('3');
  await control.addFault({ ...update, status: 500, message: 'The stock is locked' });
  await press('Validate');
  await page.getByText(/The stock is locked/).waitFor();
  assert.equal(await quantityField().inputValue(), '3.00');

  await control.clearRequests();
  await control.addFault({ ...update, delay: 1500 });
  await press('Validate');
  await page.getByRole('button', { name: 'Validate' }).click({ force: true });
  await seen('Customer delivery lines');
  const updates = (await control.requests()).filter(
    ({ method, path }) => method === update.method && path.includes(update.path),
  );
  assert.equal(updates.length, 1);
  assert.equal((await lineOf(4)).realQty, 3);
});

test('a quantity whose receipt got lost is kept, and can be sent again', async () => {
  const { page } = app;
  await scan('DEL00101');
  await seen('Customer delivery lines');
  await scan('CHN-11');
  await quantityField().fill('3');
  await page.route(
    '**/stock-move-line/4',
    async (route) => {
      await route.fetch();
      await route.abort('timedout');
    },
    { times: 1 },
  );
  await press('Validate');
  await page.getByText(/may have been saved/).waitFor();
  assert.equal(await quantityField().inputValue(), '3.00');

  // The server has a newer version by now: the app has read the line again.
  await quantityField().fill('2');
  await press('Validate');
  await seen('Customer delivery lines');
  const lines = await Promise.all([1, 2, 3, 4].map(lineOf));
  assert.deepEqual(
    lines.map(({ realQty }) => realQty),
    [0, 0, 0, 2],
  );
});

test('an added line is shown, and a delivery that its lines have changed can be realized', async () => {
  const { page, control } = app;
  await control.changeSettings({ lineWritesRaiseMove: true });
  await scan('DEL00103');
  await press('Add a line');
  await page.getByPlaceholder('Product').waitFor();
  await scan('BEL-BRASS');
  await quantityField().fill('2');
  await press('Add');
  await seen('2');
  await press('Realize');
  await page.getByText('Stock move successfully realized.').waitFor();

  const lines = (await control.records(LINE)).filter(({ stockMove }) => stockMove === 3);
  assert.deepEqual(
    lines.map(({ realQty, trackingNumber }) => [realQty, trackingNumber]),
    [
      [0, null],
      [2, null],
    ],
  );
});

test('a tap that closes the menu presses nothing below it', async () => {
  const { page, control } = app;
  await scan('DEL00101');
  const below = await button('Realize').boundingBox();
  assert.ok(below);
  await press('More actions');
  await seen('Print');
  await page.mouse.click(below.x + below.width / 2, below.y + below.height / 2);
  await page.getByText('Print', { exact: true }).waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
  assert.notEqual((await control.record(MOVE, 1)).statusSelect, REALIZED);
});

test('the list stands where it was left when the user comes back from another menu', async () => {
  const { page } = app;
  const top = () =>
    page.getByText('DEL00102').evaluate((row) => Math.round(row.getBoundingClientRect().top));
  const start = await top();
  await page.getByText('DEL00102').evaluate((row) => {
    for (let view = row.parentElement; view; view = view.parentElement) view.scrollTop = 60;
  });
  const left = await top();
  assert.notEqual(left, start);

  await openMenu('Helpdesk', 'My tickets');
  await seen('Ticket n° T00001');
  // Long enough for the menu that was left to rest.
  await page.waitForTimeout(1500);
  await openMenu('Stock', 'Customer delivery');
  await page.getByText('DEL00102').filter({ visible: true }).waitFor();
  assert.equal(await top(), left);
});
