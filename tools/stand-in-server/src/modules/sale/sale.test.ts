/*
 * Drives the sale module through one shared session, sending the same requests a client would and
 * reading the results back by search. The data written by one request stays for the next, so the
 * steps inside a test depend on their order and on the record versions they pass along. The first
 * test walks a cart through quotation, confirmation and delivery; the others cover direct orders
 * and the search for product variants.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testSession } from '../crm/testSession.ts';
import { models } from './models.ts';
import { productWithCode } from './products.ts';

const session = testSession('demo');
const { send, search } = session;

const linesOf = (order: number, fields: string[]) =>
  search(models.SaleOrderLine, [['saleOrder.id', '=', order]], fields);

/**
 * Takes the last record of an unfiltered search as the newest order, so it relies on the results
 * coming in order of creation.
 */
const lastOrder = async () => (await search(models.SaleOrder, [])).at(-1);

test('a cart becomes a quotation at the prices of its customer, and then a delivery', async () => {
  const add = (version: number) =>
    send('PUT', 'ws/yav/cart/add-line/1', {
      version,
      cartId: 1,
      productId: productWithCode('FLANEUR-M'),
      qty: 1,
    });
  assert.equal((await add(1)).object.version, 2);
  // The first call raised the cart to version 2, so repeating version 1 is a conflict and must not
  // add a fourth bicycle.
  assert.equal((await add(1)).codeStatus, 409);

  const validate = (version: number) => send('PUT', 'ws/yav/cart/validate/1', { version });
  assert.equal((await validate(2)).messageStatus, 'The cart has no customer.');
  // Saving the customer raises the cart from version 2 to 3, which the next validation has to
  // name.
  await send('POST', `ws/rest/${models.Cart}`, { data: { id: 1, version: 2, partner: { id: 1 } } });
  assert.equal((await validate(3)).codeStatus, 200);
  assert.deepEqual(await search(models.CartLine, [['cart.id', '=', 1]]), []);

  const { id, statusSelect, exTaxTotal } = await lastOrder();
  const [bicycle] = await linesOf(id, ['qty', 'price', 'priceDiscounted']);
  // One bicycle joins the two already in the cart, and 890.00 less 15 % is 756.50.
  assert.deepEqual(
    [bicycle.qty, bicycle.price, bicycle.priceDiscounted],
    ['3.00', '890.00', '756.50'],
  );
  // Three bicycles with 15 % off, two helmets and a lock.
  assert.deepEqual([statusSelect, exTaxTotal], [1, (3 * 756.5 + 2 * 64 + 49).toFixed(2)]);

  const path = `ws/yav/sale-order/status/${id}`;
  // A draft cannot skip finalizing. The refused call leaves the version at 0, so the next one
  // still passes 0.
  assert.equal((await send('PUT', path, { version: 0, toStatus: 'confirm' })).codeStatus, 400);
  await send('PUT', path, { version: 0, toStatus: 'finalize' });
  await send('PUT', path, { version: 1, toStatus: 'confirm' });
  const [move] = await search(models.StockMove, [['saleOrderSet.id', '=', id]]);
  assert.equal(move.statusSelect, 2);
  assert.equal((await search(models.StockMoveLine, [['stockMove.id', '=', move.id]])).length, 3);
});

test('orders products for a customer, or nothing at all', async () => {
  const before = await lastOrder();
  const order = (saleOrderLineList: unknown[]) =>
    send('POST', 'ws/yav/sale-order', { saleOrderLineList, clientPartnerId: 5 });
  const productId = productWithCode('PORTEUR');
  assert.equal((await order([])).codeStatus, 400);
  // The second line names no existing product, and the whole request fails although the first line
  // is valid.
  assert.equal((await order([{ productId, quantity: 1 }, { productId: 0 }])).codeStatus, 404);
  assert.equal((await lastOrder()).id, before.id);
  await order([{ productId, quantity: 2 }]);
  const { inTaxTotal, clientPartner } = await lastOrder();
  assert.deepEqual([clientPartner.id, inTaxTotal], [5, '6360.00']);
});

test('finds the variant of one frame only by its parent', async () => {
  const [blue] = await search(models.ProductVariantValue, [['name', '=', 'Night blue']]);
  const [size] = await search(models.ProductVariantValue, [['name', '=', '58 cm']]);
  const values: Parameters<typeof search>[1] = [
    ['productVariant.productVariantValue1.id', '=', blue.id],
    ['productVariant.productVariantValue2.id', '=', size.id],
    ['productVariant.productVariantValue3.id', 'isNull'],
  ];
  const codes = async (...more: typeof values) =>
    (await search(models.Product, [...values, ...more], ['code'])).map(({ code }) => code);
  assert.equal((await codes()).length, 2);
  const parent = productWithCode('FRM-CHEMIN');
  // Colour and size alone match two products, so the parent has to be part of the search.
  assert.deepEqual(await codes(['parentProduct.id', '=', parent]), ['FRM-CHEMIN-BLUE-58']);
});
