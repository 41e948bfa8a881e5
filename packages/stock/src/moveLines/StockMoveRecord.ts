import type { ServerRecord } from '@yav/core';
import type { RelatedRecord } from '../products/StockProductRecord';

type Address = RelatedRecord & { fullName?: string };

/** A delivery, an arrival or an internal move; each kind is read with a field list of its own. */
export type StockMoveRecord = ServerRecord & {
  name?: string;
  /** The reference that users know. */
  stockMoveSeq?: string;
  statusSelect?: number;
  availableStatusSelect?: number | null;
  fromStockLocation?: RelatedRecord | null;
  toStockLocation?: RelatedRecord | null;
  toAddress?: Address | null;
  toAddressStr?: string | null;
  fromAddress?: Address | null;
  fromAddressStr?: string | null;
  partner?: RelatedRecord | null;
  company?: RelatedRecord | null;
  origin?: string | null;
  createdOn?: string | null;
  estimatedDate?: string | null;
  realDate?: string | null;
  pickingOrderComments?: string | null;
  deliveryCondition?: string | null;
  isIspmRequired?: boolean;
  note?: string | null;
  supplierShipmentRef?: string | null;
};
