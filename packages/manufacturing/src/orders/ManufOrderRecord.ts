import type { Decimal, ServerRecord } from '@yav/core';

/** When an order or one of its operations is to be worked on, and was. */
export type WorkDates = {
  plannedStartDateT?: string | null;
  plannedEndDateT?: string | null;
  realStartDateT?: string | null;
  realEndDateT?: string | null;
};

/** A manufacturing order with the fields of the list `manufacturing_manufacturingOrder`. */
export type ManufOrderRecord = WorkDates & {
  id: number;
  version?: number;
  manufOrderSeq?: string;
  statusSelect?: number;
  prioritySelect?: number | null;
  /** Only the order's own fetch gives its code and picture. */
  product?: ServerRecord | null;
  qty?: Decimal;
  unit?: ServerRecord | null;
  clientPartner?: ServerRecord | null;
  saleOrderSet?: ServerRecord[] | null;
  productionOrderSet?: ServerRecord[] | null;
  /** The order that needs what this one makes. */
  parentMO?: ServerRecord | null;
  company?: ServerRecord | null;
  /** The notes are HTML. */
  note?: string | null;
  moCommentFromSaleOrder?: string | null;
  moCommentFromSaleOrderLine?: string | null;
  wasteProdProductList?: ServerRecord[] | null;
  /** There once the waste is declared. */
  wasteStockMove?: ServerRecord | null;
};
