/*
 * Builds the sample stock moves and their lines when the module loads. Compact rows for
 * deliveries, and calls for arrivals and internal moves, are first brought into one common shape,
 * then expanded into full records with ids in order of creation. Dates are offsets from today, so
 * the data stays current. A separate function produces any number of further deliveries by the
 * same path, and the finished lists are finally passed on to build the orders that belong to them.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { partnerNames } from '../base/partners.ts';
import { productNamed, stockedProducts } from '../base/products.ts';
import { models } from './models.ts';
import { orders } from './orders.ts';
import { amountInWarehouse, locations, trackingNumberNamed } from './warehouse.ts';

const draft = 1;
const planned = 2;
const realized = 3;
const canceled = 4;
const [internal, outgoing, incoming] = [1, 2, 3];

/** Product, wanted quantity, and the tracking number where it is chosen already. */
type LineRow = [code: string, qty: number, trackingNumber?: string];

/**
 * A delivery in its shortest form; numbers, partner, addresses and availability are derived from
 * it and from its position in the list.
 */
type DeliveryRow = {
  /**
   * Must match an entry of partnerNames exactly: the partner id is the position found there plus
   * one, and an unknown name would give 0.
   */
  client: string;
  status: number;
  /** Days from today: the planned day, or the day it left. */
  day: number;
  lines: LineRow[];
  comments?: string;
};

/**
 * The position of a row fixes its id and its numbers, so the first is move 1, DEL00101 with origin
 * SO0041. Inserting a row in the middle renumbers those after it, and even one added at the end
 * shifts the ids of the arrivals and internal moves. Realized rows have negative days because they
 * have already left.
 */
const deliveries: DeliveryRow[] = [
  {
    client: 'Cycles Loire',
    status: planned,
    day: 0,
    comments: 'Leave the parcels at the back door.',
    lines: [
      ['FLANEUR-M', 1],
      ['TUB-700', 20],
      ['BEL-BRASS', 6],
      ['CHN-11', 4],
    ],
  },
  {
    client: 'Bristol Bicycle Works',
    status: planned,
    day: 0,
    lines: [
      ['TUB-700', 30],
      ['TYR-TERROIR-32', 12],
    ],
  },
  { client: 'Le Vélo Vert', status: planned, day: 0, lines: [['SAD-LEATHER', 2]] },
  {
    client: 'Radhaus Freiburg',
    status: planned,
    day: 1,
    lines: [
      ['RANDO-L', 2],
      ['BAG-REAR', 4],
      ['MUD-SET', 2],
    ],
  },
  {
    client: 'Ville de La Rochelle',
    status: planned,
    day: 1,
    comments: 'Ask for Mr Renaud.',
    lines: [
      ['PORTEUR', 3],
      ['LOK-U', 3],
      ['HEL-LUMEN-M', 6],
      ['HEL-LUMEN-L', 2],
    ],
  },
  {
    client: 'Atelier du Guidon',
    status: planned,
    day: 1,
    lines: [
      ['HBR-RANDO', 5],
      ['TAP-CORK', 10],
    ],
  },
  {
    client: 'Pedal & Co',
    status: planned,
    day: 2,
    lines: [
      ['BRK-PADS', 40],
      ['BRK-ROTOR-160', 10],
      ['CBL-BRAKE', 15],
    ],
  },
  {
    client: 'Cycles Loire',
    status: planned,
    day: 2,
    lines: [
      ['WHL-FRONT-700', 2],
      ['WHL-REAR-700', 2],
      ['SPK-272', 3],
    ],
  },
  {
    client: 'Le Vélo Vert',
    status: planned,
    day: 3,
    lines: [
      ['PETIT-TOUR', 2, 'PETIT-TOUR-001'],
      ['HEL-LUMEN-S', 2],
    ],
  },
  {
    client: 'Bristol Bicycle Works',
    status: planned,
    day: 3,
    lines: [
      ['CRK-46-30', 4],
      ['BBK-BSA', 4],
      ['CAS-11-34', 4],
      ['DER-REAR', 4],
      ['CHN-11', 4],
      ['PED-FLAT', 4],
      ['CBL-BRAKE', 4],
      ['TAP-CORK', 4],
      ['SPT-272', 4],
      ['SAD-SPORT', 4],
      ['TUB-700', 8],
      ['TYR-TERROIR-38', 8],
    ],
  },
  {
    client: 'Radhaus Freiburg',
    status: planned,
    day: 5,
    lines: [
      ['OIL-CHAIN', 6],
      ['GRS-100', 10],
    ],
  },
  {
    client: 'Atelier du Guidon',
    status: planned,
    day: 6,
    lines: [
      ['LGT-FRONT', 8],
      ['LGT-REAR', 8],
    ],
  },
  {
    client: 'Pedal & Co',
    status: planned,
    day: 8,
    lines: [
      ['FRM-STEEL-54', 1],
      ['FRK-STEEL', 1],
    ],
  },
  {
    client: 'Ville de La Rochelle',
    status: planned,
    day: 12,
    lines: [
      ['FLANEUR-S', 4],
      ['FLANEUR-M', 6],
      ['FLANEUR-L', 4],
    ],
  },
  {
    client: 'Cycles Loire',
    status: realized,
    day: -1,
    lines: [
      ['RIM-700', 6],
      ['SPK-272', 4],
    ],
  },
  {
    client: 'Le Vélo Vert',
    status: realized,
    day: -1,
    lines: [
      ['BTL-600', 24],
      ['CAG-STEEL', 12],
    ],
  },
  {
    client: 'Bristol Bicycle Works',
    status: realized,
    day: -2,
    lines: [['RANDO-M', 1, 'RANDO-M-002']],
  },
  { client: 'Radhaus Freiburg', status: realized, day: -3, lines: [['BEL-BRASS', 30]] },
  {
    client: 'Ville de La Rochelle',
    status: realized,
    day: -4,
    lines: [
      ['LOK-U', 10],
      ['LGT-REAR', 10],
    ],
  },
  {
    client: 'Atelier du Guidon',
    status: realized,
    day: -6,
    lines: [
      ['SAD-LEATHER', 3],
      ['TAP-CORK', 6],
    ],
  },
  { client: 'Pedal & Co', status: realized, day: -7, lines: [['CHN-11', 20]] },
  {
    client: 'Cycles Loire',
    status: realized,
    day: -9,
    lines: [
      ['TUB-700', 50],
      ['RIM-TAPE', 20],
    ],
  },
  { client: 'Bristol Bicycle Works', status: realized, day: -12, lines: [['MUD-SET', 4]] },
  { client: 'Le Vélo Vert', status: realized, day: -15, lines: [['PMP-FLOOR', 2]] },
  {
    client: 'Radhaus Freiburg',
    status: realized,
    day: -21,
    lines: [
      ['BAG-REAR', 6],
      ['BTL-600', 6],
    ],
  },
  {
    client: 'Pedal & Co',
    status: realized,
    day: -30,
    lines: [
      ['BRK-DISC', 8],
      ['BRK-ROTOR-160', 8],
    ],
  },
  { client: 'Atelier du Guidon', status: draft, day: 10, lines: [['SPT-272', 5]] },
  { client: 'Cycles Loire', status: draft, day: 14, lines: [['FLANEUR-L', 1]] },
  { client: 'Ville de La Rochelle', status: draft, day: 20, lines: [['HEL-LUMEN-M', 40]] },
  { client: 'Radhaus Freiburg', status: canceled, day: -5, lines: [['E-ASSIST', 1]] },
  { client: 'Le Vélo Vert', status: canceled, day: -8, lines: [['SAD-SPORT', 2]] },
  { client: 'Pedal & Co', status: canceled, day: 4, lines: [['PORTEUR', 1]] },
];

/**
 * Both lists start empty and are filled by addMove while the module loads; ids depend on their
 * current length.
 */
const moves: Array<{ id: number; [field: string]: unknown }> = [];
const lines: Array<{ id: number; [field: string]: unknown }> = [];

/**
 * The common shape of deliveries, arrivals and internal moves. Fields that only some kinds have,
 * and the type itself, travel in the last member and are copied into the record unchanged.
 */
type Move = {
  seq: string;
  status: number;
  day: number;
  from: number;
  to: number;
  lines: LineRow[];
  more: Record<string, unknown>;
};

const [available, partly, missing] = [1, 2, 3];

/**
 * Looks at the product's whole amount in the warehouse: 30 wanted with 30 there is available, with
 * 29 it is missing. A chosen tracking number plays no part.
 */
const lineAvailability = ([code, qty]: LineRow): number =>
  amountInWarehouse(productNamed(code).id) >= qty ? available : missing;

/**
 * Availability matters only before the goods leave, so draft, realized and canceled moves get
 * null. For a planned move with three lines, three served gives 1, one or two give 2, and none
 * gives 3.
 */
function availabilityOf({ status, lines: rows }: Move): number | null {
  if (status !== planned) return null;
  const served = rows.filter((row) => lineAvailability(row) === available).length;
  if (served === rows.length) return available;
  return served > 0 ? partly : missing;
}

/** Among them a value that only the web client shows. */
const customValues = JSON.stringify({
  carrier: 'courier',
  parcels: 2,
  forwarder: { id: 2, fullName: 'P0002 - Le Vélo Vert' },
  formerForwarders: [{ id: 3 }, { id: 4 }],
  dockNumber: 'D-7',
});

function stockMove(move: Move, id: number) {
  const isDone = move.status === realized;
  // Creation lies four days before the move or before today, whichever is earlier: a move planned
  // in 5 days was created 4 days ago, and one from 3 days ago was created 7 days ago. An outgoing
  // move refers to a sale order with its own id. The extra fields are spread last, so they win
  // over the defaults above them.
  return {
    id,
    stockMoveSeq: move.seq,
    name: move.seq,
    statusSelect: move.status,
    availableStatusSelect: availabilityOf(move),
    fromStockLocation: move.from,
    toStockLocation: move.to,
    company: 1,
    isReversion: false,
    isIspmRequired: false,
    origin: null,
    note: null,
    createdOn: moment(Math.min(move.day, 0) - 4),
    estimatedDate: day(move.day),
    realDate: isDone ? day(move.day) : null,
    attrs: id === 1 ? customValues : null,
    saleOrderSet: move.more.typeSelect === outgoing ? [id] : [],
    ...move.more,
  };
}

function stockMoveLine(move: Move, stockMoveId: number, [code, qty, number]: LineRow, id: number) {
  const product = productNamed(code);
  // The real quantity equals the wanted one once the move is realized and is 0 before that. Lines
  // of outgoing moves refer to a sale order line with the same id, so the numbering of the two
  // must stay parallel.
  return {
    id,
    stockMove: stockMoveId,
    name: `${move.seq}-${id}`,
    product: product.id,
    productName: product.name,
    unit: product.unit,
    qty,
    realQty: move.status === realized ? qty : 0,
    reservedQty: 0,
    qtyInvoiced: 0,
    isRealQtyModifiedByUser: false,
    trackingNumber: number ? trackingNumberNamed(number) : null,
    fromStockLocation: move.from,
    toStockLocation: move.to,
    availableStatusSelect: move.status === planned ? lineAvailability([code, qty]) : null,
    conformitySelect: 0,
    locker: null,
    saleOrderLine: move.more.typeSelect === outgoing ? id : null,
  };
}

/**
 * Goods go from the warehouse to the clients' location. Delivery and order numbers both count on
 * from the index, at fixed distances: index 3 gives DEL00104 and SO0044. The first and then every
 * seventh delivery carries a delivery condition.
 */
function delivery(
  { client, status, day: offset, lines: rows, comments }: DeliveryRow,
  index: number,
): Move {
  // Partner ids follow the order of partnerNames, starting at 1. The same number is used for the
  // address below.
  const partner = partnerNames.indexOf(client) + 1;
  return {
    seq: `DEL${String(index + 101).padStart(5, '0')}`,
    status,
    day: offset,
    from: locations.warehouse,
    to: locations.clients,
    lines: rows,
    more: {
      typeSelect: outgoing,
      partner,
      toAddress: partner,
      toAddressStr: client,
      origin: `SO${String(index + 41).padStart(4, '0')}`,
      pickingOrderComments: comments ?? null,
      deliveryCondition: index % 7 === 0 ? 'Delivered duty paid' : null,
    },
  };
}

/**
 * The counterpart of a delivery, from the suppliers' location into the warehouse. Index 1 gives
 * ARR00032, origin PO0018 and SHIP-8801. The index is passed by hand, so each arrival needs a
 * different one or its numbers repeat.
 */
function arrival(
  supplier: string,
  status: number,
  offset: number,
  index: number,
  rows: LineRow[],
): Move {
  const partner = partnerNames.indexOf(supplier) + 1;
  return {
    seq: `ARR${String(index + 31).padStart(5, '0')}`,
    status,
    day: offset,
    from: locations.suppliers,
    to: locations.warehouse,
    lines: rows,
    more: {
      typeSelect: incoming,
      partner,
      fromAddress: partner,
      fromAddressStr: supplier,
      origin: `PO${String(index + 17).padStart(4, '0')}`,
      supplierShipmentRef: `SHIP-${8800 + index}`,
    },
  };
}

/**
 * Moves goods out of the warehouse within the company: an odd index goes to the workshop, an even
 * one to the shop. Index 1 is INT00012, to the workshop. It has no partner and no origin.
 */
function internalMove(status: number, offset: number, index: number, rows: LineRow[]): Move {
  return {
    seq: `INT${String(index + 11).padStart(5, '0')}`,
    status,
    day: offset,
    from: locations.warehouse,
    to: index % 2 ? locations.workshop : locations.shop,
    lines: rows,
    more: { typeSelect: internal },
  };
}

function addMove(move: Move): void {
  const id = moves.length + 1;
  moves.push(stockMove(move, id));
  // Line ids run on across moves: a first move with four lines takes 1 to 4, and the next move
  // starts at 5. The length is read again for each row, so the ids stay without gaps.
  for (const row of move.lines) lines.push(stockMoveLine(move, id, row, lines.length + 1));
}

// Deliveries come first so that their ids begin at 1 and match the sale orders they refer to. The
// custom values, given to move 1, therefore land on the first delivery.
for (const move of [
  ...deliveries.map(delivery),
  arrival('Jantes Delorme', planned, 0, 0, [['RIM-700', 40]]),
  arrival('Chaînes et Pignons', planned, 1, 1, [
    ['CHN-11', 30],
    ['CAS-11-34', 10],
    ['OIL-CHAIN', 5],
  ]),
  arrival('Cuir Vignoble', planned, 4, 2, [['SAD-LEATHER', 12]]),
  arrival('North Sea Components', realized, -3, 3, [
    ['BRK-DISC', 20],
    ['BRK-ROTOR-160', 20],
  ]),
  internalMove(draft, 1, 0, [['BEL-BRASS', 10]]),
  internalMove(planned, 0, 1, [
    ['FRM-STEEL-54', 2],
    ['FRK-STEEL', 2],
    ['GRS-100', 1],
  ]),
  internalMove(realized, -2, 2, [
    ['HEL-LUMEN-M', 4],
    ['BTL-600', 12],
  ]),
]) {
  addMove(move);
}

/** Beyond the records that the sample data of any module names by number. */
const FIRST_BULK_ID = 100_000;

/** Many more deliveries, for measuring long lists: always the same ones. */
export function bulkMoves(count: number): Records {
  // Separate lists keep the bulk records apart from the sample data, which stays as it is however
  // often this runs.
  const more: typeof moves = [];
  const moreLines: typeof lines = [];
  for (let index = 0; index < count; index += 1) {
    // Everything follows from the index instead of chance, so two runs can be compared. Index 7
    // gives 1 + 7 % 5 = 3 lines, and its last line asks for 1 + (7 + 2) % 20 = 10 pieces. The
    // remainder over the product list keeps the position inside it for any count.
    const rows: LineRow[] = Array.from({ length: 1 + (index % 5) }, (_, line) => {
      const { code } = stockedProducts[(index * 7 + line * 3) % stockedProducts.length];
      return [code, 1 + ((index + line) % 20)];
    });
    // Every fourth delivery is already realized and lies in the past, the others are planned
    // within the next 60 days: index 8 left 8 days ago, and index 61 leaves tomorrow.
    const status = index % 4 === 0 ? realized : planned;
    const offset = status === realized ? -(index % 300) : index % 60;
    // Clients rotate through the first seven partners, so each gets an equal share of the list.
    const client = partnerNames[index % 7];
    // The index continues after the sample deliveries, so delivery numbers do not repeat theirs.
    const move = delivery({ client, status, day: offset, lines: rows }, deliveries.length + index);
    const id = FIRST_BULK_ID + index;
    more.push(stockMove(move, id));
    for (const row of rows) {
      // Lines are numbered from the same high start as the moves, but with a count of their own,
      // because a move can have several.
      moreLines.push(stockMoveLine(move, id, row, FIRST_BULK_ID + moreLines.length));
    }
  }
  return { [models.StockMove]: more, [models.StockMoveLine]: moreLines };
}

/**
 * Has to stay below the loop that fills both lists, because the orders are built from the moves
 * and lines present at this point.
 */
export const stockMoves: Records = {
  [models.StockMove]: moves,
  [models.StockMoveLine]: lines,
  ...orders(moves, lines),
};
