/*
 * Tells the suite how the manufacturing records hang together: which fields point to other models,
 * which of them are lists, and which numbers stand for which titles. Each entry is keyed by a full
 * model name from models.ts. The rows built in orders.ts and processes.ts hold plain ids in these
 * fields, so a reference there has to agree with the relation declared here.
 */
import { inverse, many, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { models } from './models.ts';
import { statusTitles } from './statuses.ts';

/**
 * The second argument of inverse names the field that points back, and it must be a one relation
 * of the other model: operationOrderList rests on manufOrder in OperationOrder. That is why the
 * seeded orders carry no list of their operations. A selection pairs the stored number with an
 * English title, and french.ts uses such titles as keys, so the two change together. Machine and
 * WorkCenter refer to nothing and stay empty.
 */
export const definitions: Record<string, Model> = {
  [models.StockMoveLine]: {
    relations: {
      consumedManufOrder: one(models.ManufOrder),
      consumedOperationOrder: one(models.OperationOrder),
      producedManufOrder: one(models.ManufOrder),
    },
  },
  [models.ManufOrder]: {
    relations: {
      clientPartner: one(models.Partner),
      company: one(models.Company),
      operationOrderList: inverse(models.OperationOrder, 'manufOrder'),
      parentMO: one(models.ManufOrder),
      product: one(models.Product),
      productionOrderSet: many(models.ProductionOrder),
      saleOrderSet: many(models.SaleOrder),
      toConsumeProdProductList: many(models.ProdProduct),
      unit: one(models.Unit),
      wasteProdProductList: many(models.ProdProduct),
      wasteStockMove: one(models.StockMove),
      workshopStockLocation: one(models.StockLocation),
    },
    names: ['manufOrderSeq'],
    decimals: { qty: 2 },
    selections: {
      statusSelect: statusTitles,
      typeSelect: [
        [1, 'Production'],
        [2, 'Permanent'],
        [3, 'Maintenance'],
      ],
      prioritySelect: [
        [1, 'Low'],
        [2, 'Normal'],
        [3, 'High'],
        [4, 'Urgent'],
      ],
    },
    printing: ['Manufacturing order'],
  },
  [models.OperationOrder]: {
    relations: {
      machine: one(models.Machine),
      manufOrder: one(models.ManufOrder),
      operationOrderDurationList: inverse(models.OperationOrderDuration, 'operationOrder'),
      prodProcessLine: one(models.ProdProcessLine),
      workCenter: one(models.WorkCenter),
    },
    names: ['operationName'],
    selections: { statusSelect: statusTitles },
  },
  [models.OperationOrderDuration]: {
    relations: { operationOrder: one(models.OperationOrder), startedBy: one(models.User) },
  },
  [models.ProdProcessLine]: {
    relations: {
      objectDescriptionList: inverse(models.ObjectDescription, 'prodProcessLine'),
      workCenter: one(models.WorkCenter),
    },
  },
  [models.ObjectDescription]: {
    relations: { image: one(models.MetaFile), prodProcessLine: one(models.ProdProcessLine) },
  },
  [models.ProdProduct]: {
    relations: { product: one(models.Product), unit: one(models.Unit) },
    decimals: { qty: 2 },
  },
  [models.ProductionOrder]: {
    relations: { manufOrderSet: many(models.ManufOrder) },
    names: ['productionOrderSeq'],
  },
  [models.Machine]: {},
  [models.WorkCenter]: {},
};
