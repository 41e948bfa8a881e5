import type { StoredRecord } from '../database/Database.ts';
import { timestamp } from '../database/Database.ts';
import { models } from '../database/models.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { changeStock, stockLine } from './stockQuantities.ts';
import { currentRecord, given, quantity, written } from './suiteReply.ts';

const draft = 1;
const validated = 2;

const held = (
  { database }: ServiceCall,
  { stockLocation, product, trackingNumber }: StoredRecord,
) => stockLine(database, { stockLocation, product, trackingNumber })?.currentQty ?? 0;

function validate(call: ServiceCall, correction: StoredRecord): void {
  const { stockLocation, product, trackingNumber, realQty } = correction;
  const difference = realQty - held(call, correction);
  changeStock(call.database, { stockLocation, product, trackingNumber }, difference);
  call.database.update(models.StockCorrection, correction.id, {
    statusSelect: validated,
    validationDateT: timestamp(),
  });
}

function create(call: ServiceCall) {
  const { database, body } = call;
  const correction = database.insert(models.StockCorrection, {
    statusSelect: draft,
    product: database.get(models.Product, body.productId).id,
    stockLocation: database.get(models.StockLocation, body.stockLocationId).id,
    stockCorrectionReason: database.get(models.StockCorrectionReason, body.reasonId).id,
    trackingNumber: body.trackingNumberId ?? null,
    realQty: quantity(body.realQty, 'realQty'),
    comments: body.comments ?? null,
  });
  database.update(models.StockCorrection, correction.id, { baseQty: held(call, correction) });
  if (body.status === validated) validate(call, correction);
  return written('Stock correction successfully created', correction);
}

/** Members that are null stay unchanged. */
function update(call: ServiceCall) {
  const { database, body, params } = call;
  const correction = currentRecord(call, models.StockCorrection, params.id);
  if (correction.statusSelect === validated) {
    throw new HttpFailure(400, 'The stock correction is validated already.');
  }
  const values = given({
    realQty: body.realQty == null ? undefined : quantity(body.realQty, 'realQty'),
    stockCorrectionReason: body.reasonId ?? undefined,
    comments: body.comments ?? undefined,
  });
  database.update(models.StockCorrection, correction.id, values);
  if (body.status === validated) validate(call, correction);
  return written('Stock correction successfully updated', correction);
}

export const stockCorrectionRoutes: Route[] = [
  { method: 'POST', path: '/ws/yav/stock-correction', handle: create },
  { method: 'PUT', path: '/ws/yav/stock-correction/:id', handle: update },
];
