/*
 * Marks planned outgoing moves and their lines as available, partly available or missing,
 * comparing each line with the current stock at its source location. The results are written
 * straight into the records, so it has to run again after stock or moves change.
 */
import type { Database } from '../../database/Database.ts';
import { models } from './models.ts';
import { stockLine } from './stockQuantities.ts';

const outgoing = 2;
const planned = 2;
const [available, partly, missing] = [1, 2, 3];

/** Tells on each delivery to come, and on its lines, whether the stock has what they ask for. */
export function updateAvailability(database: Database): void {
  for (const move of database.all(models.StockMove)) {
    if (move.typeSelect !== outgoing || move.statusSelect !== planned) continue;
    const lines = database.related({ model: models.StockMove, record: move }, 'stockMoveLineList');
    for (const { record: line } of lines) {
      const place = { stockLocation: line.fromStockLocation, product: line.product };
      // Compares with the full current quantity, without subtracting what other lines ask for.
      const quantity = stockLine(database, place)?.currentQty ?? 0;
      line.availableStatusSelect = quantity >= line.qty ? available : missing;
    }
    const served = lines.filter(({ record }) => record.availableStatusSelect === available).length;
    const some = served > 0 ? partly : missing;
    // Two of three lines served gives partly, none gives missing, and a move without lines counts
    // as available.
    move.availableStatusSelect = served === lines.length ? available : some;
  }
}
