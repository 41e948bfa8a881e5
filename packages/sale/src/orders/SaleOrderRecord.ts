import type { Decimal, ServerRecord } from '@yav/core';

type Named = { id: number; name?: string | null } | null;
type FullNamed = { id: number; fullName?: string | null } | null;

export type SalePartner = {
  id: number;
  fullName?: string | null;
  simpleFullName?: string | null;
  name?: string | null;
  partnerSeq?: string | null;
  picture?: ServerRecord | null;
  jobTitleFunction?: Named;
  mainAddress?: FullNamed;
  fixedPhone?: string | null;
  mobilePhone?: string | null;
};

/** A quotation or an order: the status tells. Amounts are in its currency. */
export type SaleOrderRecord = {
  id: number;
  version?: number;
  statusSelect?: number | null;
  saleOrderSeq?: string | null;
  orderBeingEdited?: boolean | null;
  /** The customer's own reference. */
  externalReference?: string | null;
  priceList?: { id: number; title?: string | null } | null;
  clientPartner?: SalePartner | null;
  contactPartner?: SalePartner | null;
  company?: Named;
  tradingName?: Named;
  orderDate?: string | null;
  exTaxTotal?: Decimal;
  taxTotal?: Decimal;
  inTaxTotal?: Decimal;
  amountInvoiced?: Decimal;
  advanceTotal?: Decimal;
  currency?: { id: number; symbol?: string | null } | null;
  deliveryState?: number | null;
  invoicingState?: number | null;
  oneoffSale?: boolean | null;
  saleOrderTypeSelect?: number | null;
  /** The prices hold all taxes. */
  inAti?: boolean | null;
  /** HTML. */
  description?: string | null;
  /** HTML. */
  internalNote?: string | null;
  stockLocation?: Named;
  fiscalPosition?: Named;
  invoicedPartner?: FullNamed;
  mainInvoicingAddressStr?: string | null;
  deliveredPartner?: FullNamed;
  deliveryAddressStr?: string | null;
  accountedRevenue?: Decimal;
  totalCostPrice?: Decimal;
  totalGrossMargin?: Decimal;
  /** Percent. */
  marginRate?: Decimal;
  /** Percent. */
  markup?: Decimal;
  opportunity?: ServerRecord | null;
  salespersonUser?: FullNamed;
  team?: Named;
  creationDate?: string | null;
  expectedRealisationDate?: string | null;
  endOfValidityDate?: string | null;
  lastReminderDate?: string | null;
  lastReminderComments?: string | null;
};
