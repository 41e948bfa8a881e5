/*
 * Plays through the life of the first seeded order over the server's own routes: work on
 * operations, finishing with stock changes, then the declaration of waste. The three tests share
 * one session and the same order, so they build on each other and their sequence matters. Requests
 * carry the version of the record they change, which the helpers read afresh just before sending.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { productNamed } from '../base/products.ts';
import { testSession } from '../crm/testSession.ts';
import { models } from './models.ts';

const session = testSession('marie');
const { send, search } = session;

/** The wheels that are being made: one operation is finished, the next one waits. */
const order = 1;
/**
 * These ids follow from the seeds in orders.ts. The first order is a wheel with two steps, so it
 * owns operations 1 and 2, and operation 3 is the first step of the bicycle order after it.
 */
const operation = 2;
const tomsOperation = 3;

const record = (model: string, id: number) => session.control().record(model, id);

/**
 * The way is 'consumed' or 'produced' and becomes part of the path.
 */
const productsOf = async (way: string) => {
  const { version } = await record('ManufOrder', order);
  const body = { manufOrderId: order, manufOrderVersion: version };
  const reply = await send('POST', `ws/yav/manuf-order/${way}-products/fetch`, body);
  return reply.object.productList;
};

/**
 * Returns the reply without checking it, so that callers can expect refusals as well.
 */
const change = async (model: 'ManufOrder' | 'OperationOrder', id: number, status: number) => {
  const { version } = await record(model, id);
  const path = model === 'ManufOrder' ? 'manuf-order' : 'operation-order';
  return send('PUT', `ws/yav/${path}/${id}`, { version, status });
};

// Pairs the code of the reply with the status stored afterwards, which shows that a refused change
// leaves the record as it was.
test('measures the work of each operator apart', async () => {
  const statusAfter = async (id: number, status: number) => {
    const { codeStatus } = await change('OperationOrder', id, status);
    return [codeStatus, (await record('OperationOrder', id)).statusSelect];
  };
  assert.deepEqual(await statusAfter(operation, 4), [200, 4]);
  // Marie has a running period already, so a second start is refused.
  assert.deepEqual(await statusAfter(operation, 4), [400, 4]);
  assert.deepEqual(await statusAfter(operation, 5), [200, 5]);
  assert.deepEqual(await statusAfter(operation, 6), [200, 6]);
  // Tom goes on when Marie pauses.
  assert.deepEqual(await statusAfter(tomsOperation, 4), [200, 4]);
  // Her pause is accepted, yet the status stays 4, because the period that the seeds opened for
  // Tom still runs.
  assert.deepEqual(await statusAfter(tomsOperation, 5), [200, 4]);
  assert.deepEqual(await statusAfter(tomsOperation, 6), [200, 6]);
  // The seeds give Tom 35 minutes (from 95 to 60 minutes ago) and an open period of 20 minutes,
  // which makes 55. Marie's share and the time the test takes can only add to that, hence the
  // lower bound.
  assert.ok((await record('OperationOrder', tomsOperation)).realDuration >= 55 * 60);
});

test('moves exactly what was consumed and produced when an order is finished', async () => {
  const stockOf = async (code: string) => {
    const product = productNamed(code).id;
    const [line] = await search(
      models.StockLocationLine,
      [
        ['product.id', '=', product],
        ['stockLocation.id', '=', 1],
      ],
      ['currentQty'],
    );
    return Number(line.currentQty);
  };
  const codes = ['SPK-272', 'WHL-REAR-700', 'BEL-BRASS'];
  const before = await Promise.all(codes.map(stockOf));

  // Looks the line up again each time, since the update needs the current version of that line and
  // not the version of the order.
  const setQuantity = async (way: string, productId: number, prodProductQty: number) => {
    const line = (await productsOf(way)).find((row: any) => row.productId === productId);
    const { stockMoveLineId, stockMoveLineVersion: version } = line;
    const body = { version, stockMoveLineId, prodProductQty };
    await send('PUT', 'ws/yav/manuf-order/update-product-qty', body);
  };
  await setQuantity('consumed', productNamed('SPK-272').id, 3);
  await setQuantity('produced', productNamed('WHL-REAR-700').id, 2);
  const { version } = await record('ManufOrder', order);
  const body = {
    version,
    productId: productNamed('BEL-BRASS').id,
    qty: 1,
    productType: 'consumed',
  };
  const path = `ws/yav/manuf-order/${order}/add-product`;
  assert.equal((await send('POST', path, body)).object.version, version + 1);
  // The same body now holds an outdated version, so it meets a conflict and the bell is not added
  // twice.
  assert.equal((await send('POST', path, body)).codeStatus, 409);

  await change('ManufOrder', order, 6);
  const after = await Promise.all(codes.map(stockOf));
  // Only the quantities set above count, not the planned ten: 3 spokes out, 2 wheels in, 1 bell
  // out.
  assert.deepEqual(
    after.map((qty, index) => qty - before[index]),
    [-3, 2, -1],
  );
  assert.equal((await record('OperationOrder', operation)).statusSelect, 6);
});

test('declares waste once', async () => {
  const addWaste = async () => {
    const { version } = await record('ManufOrder', order);
    const body = { version, productId: productNamed('SPK-272').id, qty: 2 };
    return send('POST', `ws/yav/manuf-order/${order}/waste-product`, body);
  };
  // Goes through the general action route with the record as context, which index.ts maps to
  // declareWaste.
  const declare = async () => {
    const { id, version } = await record('ManufOrder', order);
    const action = 'com.zolvec.apps.production.web.ManufOrderController:generateWasteStockMove';
    const context = { _model: models.ManufOrder, id, version };
    return send('POST', 'ws/action/', { action, data: { context }, model: models.ManufOrder });
  };
  assert.equal((await addWaste()).codeStatus, 200);
  assert.equal((await declare()).status, 0);
  assert.equal((await declare()).status, -1);
  // Once the waste is declared, the list is closed to further products.
  assert.equal((await addWaste()).codeStatus, 400);
});
