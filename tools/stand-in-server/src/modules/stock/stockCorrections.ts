/*
 * Offers the routes that create and update stock corrections. A correction starts as a draft that
 * notes the quantity held at that time, and the stock itself changes only when a request carries
 * the validated status. Both routes share that last step, so a correction can be validated on
 * creation or later.
 */
import { type StoredRecord, timestamp } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { createService, updateService } from '../../services/writeServices.ts';
import { models } from './models.ts';
import { changeStock, stockLine } from './stockQuantities.ts';

const draft = 1;
const validated = 2;

/** Makes the stock what the correction says, once the user validates it. */
function validate({ database, body }: ServiceCall, correction: StoredRecord): void {
  if (body.status !== validated) return;
  const { stockLocation, product, trackingNumber, realQty } = correction;
  const place = { stockLocation, product, trackingNumber };
  // changeStock takes a difference, not a total: 12 counted with 10 held gives 2, and with no
  // stock line the full 12. The held quantity is read anew because it may have changed since
  // baseQty was noted.
  changeStock(database, place, realQty - (stockLine(database, place)?.currentQty ?? 0));
  database.update(models.StockCorrection, correction.id, {
    statusSelect: validated,
    validationDateT: timestamp(),
  });
}

/**
 * Shared by both routes. Product, location and tracking number are added for creation only, so an
 * update can't move a correction elsewhere.
 */
const fields = {
  realQty: 'realQty',
  reasonId: 'stockCorrectionReason',
  comments: 'comments',
};

export const stockCorrectionServices: Route[] = [
  createService({
    model: models.StockCorrection,
    path: 'stock-correction',
    fields: {
      ...fields,
      productId: 'product',
      stockLocationId: 'stockLocation',
      trackingNumberId: 'trackingNumber',
    },
    messageStatus: 'Stock correction successfully created',
    prepare: ({ database }, values) => {
      const { stockLocation, product, trackingNumber, stockCorrectionReason } = values as {
        [field: string]: number;
      };
      // A counted quantity of 0 is valid, hence the comparison with undefined, while an id of 0
      // counts as missing.
      if (!stockLocation || !product || !stockCorrectionReason || values.realQty === undefined) {
        throw new HttpFailure(400, 'Product, location, reason and quantity are needed.');
      }
      const held = stockLine(database, { stockLocation, product, trackingNumber });
      return { statusSelect: draft, baseQty: held?.currentQty ?? 0 };
    },
    after: validate,
  }),
  updateService({
    model: models.StockCorrection,
    path: 'stock-correction/:id',
    fields,
    messageStatus: 'Stock correction successfully updated',
    prepare: (_call, { statusSelect }) => {
      if (statusSelect === validated) {
        throw new HttpFailure(400, 'The stock correction is validated already.');
      }
    },
    after: validate,
  }),
];
