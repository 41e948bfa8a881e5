/*
 * Lists, per field key, the fields that a read of manufacturing records brings back, nested
 * records included. A field missing here is absent from the records read under that key, so a
 * screen that needs another one starts with a change here. The keys also link to other tables:
 * manufacturing_searchFields uses several of the same names.
 */
import { type ObjectFieldSchema, schemaContructor } from '@yav/core';

/**
 * These builders compose the schemas below. The first argument of subObject names a field of the
 * linked record and the second adds more: stockMove of the quantity indicator gets stockMoveSeq,
 * realDate and statusSelect.
 */
const { array, number, object, string, subObject } = schemaContructor;

/**
 * Shared by machines and work centers, so a field added here is asked for on both.
 */
const workshopPlace = object({ code: string(), name: string() });
/**
 * A plain set of fields rather than a finished schema, because it is spread into the object()
 * calls of manufacturing orders and operation orders. Planned and real times are described as
 * strings, so date arithmetic needs them parsed first.
 */
const dates = {
  plannedStartDateT: string(),
  plannedEndDateT: string(),
  realStartDateT: string(),
  realEndDateT: string(),
};

/** What the searches and fetches of each field key ask the server for. */
export const manufacturing_modelAPI: Record<string, ObjectFieldSchema> = {
  manufacturing_machine: workshopPlace,
  manufacturing_manufacturingOrder: object({
    manufOrderSeq: string(),
    statusSelect: number(),
    prioritySelect: number(),
    product: subObject('fullName'),
    qty: number(),
    unit: subObject('name'),
    clientPartner: subObject('fullName'),
    saleOrderSet: array().of(subObject('saleOrderSeq')),
    toConsumeProdProductList: array().of(subObject()),
    note: string(),
    moCommentFromSaleOrder: string(),
    moCommentFromSaleOrderLine: string(),
    parentMO: subObject('manufOrderSeq'),
    wasteProdProductList: array().of(subObject()),
    wasteStockMove: subObject('stockMoveSeq'),
    productionOrderSet: array().of(subObject('productionOrderSeq')),
    company: subObject('name'),
    ...dates,
  }),
  manufacturing_manufacturingOrderShort: object({
    manufOrderSeq: string(),
    statusSelect: number(),
  }),
  manufacturing_productionOrder: object({
    manufOrderSet: array().of(subObject('manufOrderSeq')),
  }),
  manufacturing_operationOrder: object({
    operationName: string(),
    statusSelect: number(),
    priority: number(),
    workCenter: subObject('name'),
    plannedDuration: string(),
    plannedHumanDuration: string(),
    plannedMachineDuration: string(),
    manufOrder: subObject('manufOrderSeq'),
    machine: subObject('name'),
    ...dates,
    realDuration: string(),
  }),
  manufacturing_productionFile: object({
    image: subObject('fileName'),
    description: string(),
  }),
  manufacturing_prodProduct: object({
    product: subObject('name', { picture: subObject() }),
    qty: number(),
    unit: subObject('name'),
  }),
  manufacturing_workCenter: workshopPlace,
  manufacturing_manufacturingQtyIndicator: object({
    producedManufOrder: subObject('manufOrderSeq'),
    consumedManufOrder: subObject('manufOrderSeq'),
    consumedOperationOrder: subObject(),
    stockMove: subObject('stockMoveSeq', { realDate: string(), statusSelect: number() }),
    realQty: number(),
    unit: subObject('name'),
    trackingNumber: string(),
  }),
  manufacturing_stockMoveStatus: object({
    stockMove: subObject(undefined, { statusSelect: number() }),
  }),
};
