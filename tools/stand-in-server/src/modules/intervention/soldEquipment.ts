import type { Database } from '../../database/Database.ts';
import type { Route } from '../../http/routes.ts';
import { day } from '../../suite/dates.ts';
import { stockMoveServices } from '../stock/stockMoves.ts';
import { equipmentNumber, families } from './equipment.ts';
import { models } from './models.ts';

const path = '/ws/yav/stock-move/realize/:id';
const realize = stockMoveServices.find((service) => service.path === path);
const bicycles = 1;
const outgoing = 2;

/** Bicycles with a number of their own join the client's equipment. */
function addToPark(database: Database, id: string): void {
  const move = database.get(models.StockMove, id);
  if (move.typeSelect !== outgoing) return;
  const entity = { model: models.StockMove, record: move };
  for (const { record: line } of database.related(entity, 'stockMoveLineList')) {
    const { product, trackingNumber, realQty: quantity } = line;
    const { productCategory, name } = database.get(models.Product, product);
    if (productCategory !== bicycles || !trackingNumber || quantity <= 0) continue;
    const equipment = database.insert(models.Equipment, {
      name,
      partner: move.partner,
      typeSelect: 'equipment',
      equipmentFamily: families.bicycle,
      inService: true,
      commissioningDate: day(0),
      customerWarrantyOnPartEndDate: day(730),
    });
    equipment.sequence = equipmentNumber(equipment.id);
    equipment.fullName = `${equipment.sequence} - ${name}`;
    database.insert(models.EquipmentLine, {
      equipment: equipment.id,
      product,
      trackingNumber,
      quantity,
    });
  }
}

/** The stock's own service; what was delivered is then cared for by the technicians. */
export const soldEquipmentServices: Route[] = [
  {
    method: 'PUT',
    path,
    handle: (call) => {
      const reply = realize?.handle(call);
      addToPark(call.database, call.params.id);
      return reply;
    },
  },
];
