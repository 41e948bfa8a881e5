/*
 * Builds the sample quotations and works out the derived fields of orders and their lines. On
 * load, the compact rows become order and line records linked by position, and the lines of the
 * stock's orders and of the quotations are totalled per order. Later, orderDetails looks up these
 * totals and the client's rows, while lineDetails prices a single line from the catalog. The
 * totals use lineDetails too, so an order agrees with its lines.
 */
import { day } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { partners as basePartners } from '../base/partners.ts';
import { partners as crmPartners, partnerDetails } from '../crm/partners.ts';
import { stockMoves } from '../stock/moves.ts';
import { lineAmounts, orderAmounts } from './amounts.ts';
import { models } from './models.ts';
import { productById, productWithCode } from './products.ts';

/**
 * The numbers must match the labels of statusSelect in definitions.ts; their order matters too,
 * since orderDetails compares with >=.
 */
const [draft, finalized, confirmed, completed] = [1, 2, 3, 4];
/**
 * Only standard lines carry a product; titles and the two ends of a pack have a text instead.
 */
const [standard, title, startOfPack, endOfPack] = [0, 1, 2, 3];
/**
 * Orders and lines are both counted from here, each within its own model. The thirteen quotations
 * get 4001 to 4013.
 */
const firstQuotation = 4001;
export const salesTeam = 4001;

/**
 * The short form is a product line; the object form is copied into the record as it stands.
 */
type LineRow =
  | [code: string, qty: number]
  | { typeSelect: number; productName: string; [field: string]: unknown };

type QuotationRow = {
  client: number;
  status: number;
  /**
   * An offset for day(), negative for the past.
   */
  day: number;
  lines: LineRow[];
  /**
   * Further order fields, spread last, so they win over the ones built from the row.
   */
  more?: Record<string, unknown>;
};

const quotationRows: QuotationRow[] = [
  {
    client: 1,
    status: finalized,
    day: -2,
    more: {
      opportunity: 1,
      externalReference: 'CL-2207',
      description: '<p>Delivery in <b>two parts</b>, half of it in March.</p>',
      internalNote: '<p>Claire wants the same colours as last year.</p>',
    },
    lines: [
      { typeSelect: title, productName: 'Touring bikes', description: '<p>Ready to ride.</p>' },
      ['RANDO-M', 6],
      ['RANDO-L', 4],
      { typeSelect: startOfPack, productName: 'Luggage' },
      ['BAG-REAR', 20],
      ['BTL-600', 10],
      {
        typeSelect: endOfPack,
        productName: 'Luggage',
        isShowTotal: true,
        exTaxTotal: 1660,
        inTaxTotal: 1992,
      },
    ],
  },
  {
    client: 3,
    status: finalized,
    day: -5,
    more: { opportunity: 4, lastReminderDate: day(-1), lastReminderComments: 'Answer next week.' },
    lines: [
      ['FRM-ATELIER-BLUE-54', 8],
      ['FRM-ATELIER-RAW-58', 6],
      ['FRK-STEEL', 14],
    ],
  },
  { client: 8, status: finalized, day: -6, more: { opportunity: 10 }, lines: [['FLANEUR-M', 11]] },
  {
    client: 4,
    status: draft,
    day: 0,
    more: { opportunity: 5 },
    lines: [
      ['FLANEUR-S', 8],
      ['FLANEUR-M', 12],
      ['FLANEUR-L', 10],
    ],
  },
  {
    client: 5,
    status: draft,
    day: -1,
    more: { opportunity: 7, orderBeingEdited: true },
    lines: [
      ['PORTEUR', 7],
      ['LOK-U', 7],
    ],
  },
  {
    client: 2,
    status: draft,
    day: -3,
    lines: [
      ['PETIT-TOUR', 12],
      ['HEL-LUMEN-S', 12],
    ],
  },
  {
    client: 6,
    status: draft,
    day: -9,
    more: { oneoffSale: true },
    lines: [
      ['SRV-CHECK', 3],
      ['SRV-TRUE', 5],
    ],
  },
  { client: 3003, status: draft, day: -10, more: { opportunity: 13 }, lines: [['RANDO-M', 40]] },
  {
    client: 7,
    status: draft,
    day: -12,
    more: { saleOrderTypeSelect: 2 },
    lines: [['SRV-CHECK', 12]],
  },
  { client: 1, status: draft, day: -18, lines: [['BRK-PADS', 60]] },
  { client: 2, status: draft, day: -25, lines: [['OIL-CHAIN', 12]] },
  { client: 4, status: draft, day: -33, lines: [['TAP-CORK', 30]] },
  {
    client: 3,
    status: finalized,
    day: 0,
    more: { description: '<p>One more touring bike, and wheels for the next repairs.</p>' },
    lines: [
      ['RANDO-M', 1],
      // One more than there are in the stock.
      ['WHL-FRONT-700', 4],
    ],
  },
];

/** The references of the orders in the stock end before these. */
export const orderReference = (id: number): string => `SO${String(id).padStart(4, '0')}`;

/**
 * Id and reference both follow the position: the third row is 4003 with the reference SO0103.
 * Inserting a row in the middle renumbers those after it, so new ones are best added at the end.
 */
const quotations = quotationRows.map(({ client, status, day: offset, more }, index) => ({
  id: firstQuotation + index,
  saleOrderSeq: orderReference(101 + index),
  clientPartner: client,
  statusSelect: status,
  company: 1,
  stockLocation: 1,
  creationDate: day(offset),
  ...more,
}));

/**
 * The index of the row gives the same order id as in quotations, so both must run over the same
 * array in the same order.
 */
const quotationLines = quotationRows.flatMap(({ lines }, order) =>
  lines.map((line) => ({
    saleOrder: firstQuotation + order,
    ...(Array.isArray(line) ? { product: productWithCode(line[0]), qty: line[1] } : line),
  })),
);

export const quotationRecords: Records = {
  [models.SaleOrder]: quotations,
  [models.SaleOrderLine]: quotationLines.map((line, index) => ({
    ...line,
    id: firstQuotation + index,
  })),
};

/** What a line costs, for those of the stock's orders and of the quotations alike. */
export function lineDetails(line: Row): Record<string, unknown> {
  // The catalog price is used without a discount; price lists have no part in these amounts.
  const product = productById.get(line.product as number);
  // Titles and pack ends have no product and add nothing to the order. The end of the pack in the
  // first quotation shows 1660, but that is the sum of its own lines, so counting it would double
  // them.
  if (!product) return { sequence: line.id };
  return {
    sequence: line.id,
    typeSelect: standard,
    productName: product.name,
    unit: product.salesUnit,
    saleSupplySelect: product.procurementMethodSelect === 'produce' ? 3 : 1,
    ...lineAmounts(product.salePrice as number, line.qty as number),
  };
}

/**
 * Both maps are filled once, on load, from the sample lines.
 */
const amountsByOrder = new Map<unknown, ReturnType<typeof orderAmounts>>();
const linesByOrder = new Map<unknown, Row[]>();
// Order ids in the stock's records must differ from those of the quotations, or their lines would
// be totalled together.
for (const line of [stockMoves, quotationRecords].flatMap((rows) => rows[models.SaleOrderLine])) {
  linesByOrder.set(line.saleOrder, [...(linesByOrder.get(line.saleOrder) ?? []), line]);
}
for (const [order, lines] of linesByOrder) {
  // The totals come from the result of lineDetails, not from the stored line, so amounts written
  // on a line are not counted here.
  amountsByOrder.set(order, orderAmounts(lines.map(lineDetails)));
}

/**
 * Both sources must have the model, since a missing list would fail at row.id. For an id found in
 * both, the CRM row wins.
 */
const rowsOf = (model: string) =>
  new Map(
    [basePartners, crmPartners].flatMap((records) => records[model]).map((row) => [row.id, row]),
  );
const partnerRows = rowsOf(models.Partner);
const addressRows = rowsOf(models.Address);

/** What an order takes over from its client. */
export function clientDetails(saleOrderSeq: unknown, partner: Row, address: Row | undefined) {
  // The first contact of the set is taken; a missing or empty set gives null.
  const [contactPartner = null] = (partner.contactPartnerSet as number[] | undefined) ?? [];
  // Each part of the address goes on its own line: 'A, B' becomes A and B with a line break
  // between them.
  const addressText = address ? String(address.fullName).replaceAll(', ', '\n') : null;
  return {
    fullName: `${saleOrderSeq} - ${partner.name}`,
    contactPartner,
    invoicedPartner: partner.id,
    deliveredPartner: partner.id,
    mainInvoicingAddressStr: addressText,
    deliveryAddressStr: addressText,
    salespersonUser: partner.user ?? null,
  };
}

export function orderDetails(order: Row): Record<string, unknown> {
  // Canada writes days as the suite does.
  const creationDate =
    order.creationDate ?? new Date(String(order.createdOn)).toLocaleDateString('en-CA');
  // An order without sample lines gets zeros in every total.
  const amounts = amountsByOrder.get(order.id) ?? orderAmounts([]);
  const status = order.statusSelect as number;
  const isDone = status === completed;
  // The client must be among the base or CRM partners, because the code below reads its fields
  // without a check.
  const partner = partnerRows.get(order.clientPartner as number) as Row;
  // The order is spread last, so stored values win over derived ones. A completed order of 1200
  // with tax counts as delivered and invoiced for 1200; a confirmed one has an order date but 0
  // invoiced. A canceled order, status 5, also has an order date, yet is not done.
  return {
    ...clientDetails(
      order.saleOrderSeq,
      { ...partner, ...partnerDetails(partner) },
      addressRows.get(partner.mainAddress as number),
    ),
    ...amounts,
    creationDate,
    orderDate: status >= confirmed ? creationDate : null,
    endOfValidityDate: day(30),
    deliveryState: isDone ? 3 : 1,
    invoicingState: isDone ? 3 : 1,
    amountInvoiced: isDone ? amounts.inTaxTotal : 0,
    ...order,
  };
}
