import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  app,
  button,
  logIn,
  openAppForEachTest,
  openMenu,
  press,
  pullOutDrawer,
  scan,
  seen,
  stored,
} from './support/app.ts';

const ORDER = 'com.zolvec.apps.production.db.ManufOrder';
const OPERATION = 'com.zolvec.apps.production.db.OperationOrder';
const LINE = 'com.zolvec.apps.stock.db.StockMoveLine';
const [IN_PROGRESS, STAND_BY, FINISHED] = [4, 5, 6];
const [WHEELS, BICYCLES] = [1, 2];
const TRUING = 2;

openAppForEachTest(logIn);

/** A card that tells all of this. */
const card = (...texts: (string | RegExp)[]) =>
  texts.reduce(
    (links, hasText) => links.filter({ hasText }),
    app.page.getByRole('link').filter({ visible: true }),
  );
const linesOf = async (orderId: number) =>
  (await app.control.records(LINE)).filter(
    ({ consumedManufOrder }) => consumedManufOrder === orderId,
  );
const addOne = () => press('+');

async function addProduct(code: string) {
  await press('Add');
  // The field of the list takes scans until then.
  await button('Add').waitFor({ state: 'hidden' });
  await app.page.getByPlaceholder('Product').filter({ visible: true }).waitFor();
  await scan(code);
}

test('an operator finds his operation, times it, and books what it takes, makes and spoils', async () => {
  const { page, control } = app;
  await openMenu('Manufacturing', 'Planned operations');
  await card('MO00101', 'Tension and true').first().click();
  await press('More actions');
  await page.getByText('Production File').click();
  await page.getByText(/^DESCRIPTION$/).waitFor();
  await press('Back');

  await press('Start');
  await press('Pause');
  await seen('Paused');
  await press('Start');
  await seen('In progress');
  await press('Finish');
  await seen('Finished');
  await stored(async () => (await control.record(OPERATION, TRUING)).statusSelect, FINISHED);

  await press('Back');
  await press('Menu');
  await press('Manufacturing order');
  await seen('MO00104');
  await scan('MO00101');
  await page.getByText('Consumed products').click();
  const spokes = card('Spokes 272 mm');
  await button('Increment quantity').nth(1).click({ clickCount: 3 });
  await spokes.getByText('+ 3').waitFor();
  await spokes.getByText('3.00 Box of 50').waitFor();

  await addProduct('GRS-100');
  await page.getByPlaceholder('Tracking number').waitFor();
  await scan('GRS-100-002');
  await addOne();
  await press('Save');
  await card('GRS-100-002').waitFor();
  const grease = (await linesOf(WHEELS)).at(-1);
  assert.equal(Number(grease?.realQty), 1);
  assert.notEqual(grease?.trackingNumber, null);

  await press('Back');
  await page.getByText('Finished products').click();
  await card('Rear wheel 700C').click();
  await addOne();
  await press('Save');
  await card('Produced quantity', '1.00 Piece').waitFor();

  await press('Waste declaration');
  await addProduct('RIM-700');
  await addOne();
  await press('Save');
  await card('RIM-700', '1.00 Piece').waitFor();
  await press('Declare');
  await press('Confirm');
  await page.getByText(/declared in stock move WST/).waitFor();
  await button('Declare').waitFor({ state: 'detached' });
  assert.notEqual((await control.record(ORDER, WHEELS)).wasteStockMove, null);

  await press('Back');
  await card('Rear wheel 700C').click();
  await page.getByText('WHL-REAR-700', { exact: true }).filter({ visible: true }).click();
  await card('Consumed M.O. quantity').waitFor();
  await card('Building quantity').click();
  await seen('MO00101');
});

test('of two orders open in two menus, each button means the one on the screen', async () => {
  const { page, control } = app;
  await openMenu('Manufacturing', 'Manufacturing order');
  await seen('MO00104');
  await scan('MO00101');
  await button('Finish').waitFor();

  await pullOutDrawer();
  await press('Stock');
  await seen('Warehouse figures');
  await press('Menu');
  await press('Product');
  await page.getByPlaceholder('Product').filter({ visible: true }).waitFor();
  await scan('FLANEUR-M');
  await card('Building quantity').click();
  await press('Navigate to manufacturing order');
  await seen('MO00102');
  await button('Finish').last().waitFor();

  await pullOutDrawer();
  await press('Manufacturing');
  await press('Manufacturing order');
  await seen('MO00101');
  await button('Pause').filter({ visible: true }).click();
  await button('Continue').waitFor();
  const statusOf = async (id: number) => (await control.record(ORDER, id)).statusSelect;
  assert.deepEqual([await statusOf(WHEELS), await statusOf(BICYCLES)], [STAND_BY, IN_PROGRESS]);
});
