import type { Database, StoredRecord } from '../../database/Database.ts';
import { models } from './models.ts';

type Place = { stockLocation: number | null; product: number; trackingNumber?: number | null };

/** The stock of a product in a location, or of one of its numbers, which has a line of its own. */
export function stockLine(database: Database, place: Place): StoredRecord | undefined {
  const { stockLocation, product, trackingNumber = null } = place;
  return database
    .all(models.StockLocationLine)
    .find(
      (line) =>
        line.product === product &&
        (trackingNumber === null
          ? line.stockLocation === stockLocation
          : line.detailsStockLocation === stockLocation && line.trackingNumber === trackingNumber),
    );
}

function changeLine(database: Database, place: Place, quantity: number): void {
  const line = stockLine(database, place);
  if (line) {
    database.update(models.StockLocationLine, line.id, {
      currentQty: line.currentQty + quantity,
      futureQty: line.futureQty + quantity,
    });
    return;
  }
  const { stockLocation, product, trackingNumber = null } = place;
  const where = trackingNumber ? { detailsStockLocation: stockLocation } : { stockLocation };
  const { unit } = database.get(models.Product, product);
  const quantities = { currentQty: quantity, futureQty: quantity, reservedQty: 0 };
  database.insert(models.StockLocationLine, {
    ...where,
    product,
    trackingNumber,
    unit,
    ...quantities,
  });
}

/** Adds to, or with a negative quantity takes from, what lies in a location of our own. */
export function changeStock(database: Database, place: Place, quantity: number): void {
  const location = database.find(models.StockLocation, place.stockLocation);
  if (location?.typeSelect !== 1 || quantity === 0) return;
  changeLine(database, { ...place, trackingNumber: null }, quantity);
  if (place.trackingNumber) changeLine(database, place, quantity);
}
