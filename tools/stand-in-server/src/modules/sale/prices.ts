/*
 * Holds the sample price lists and works out what a client pays. priceListFor finds the list that
 * is valid today for a partner, and pricesFor takes such a list, picks the line that fits product
 * and quantity, and lets changedPrice apply it. Without a list or a fitting line the base price
 * stands.
 */
import type { Database, Entity, StoredRecord } from '../../database/Database.ts';
import { day } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { models } from './models.ts';
import { productWithCode } from './products.ts';

const [discount, increase, replace] = [1, 2, 3];
const [inPercent, fixed] = [1, 2];
const [sale, customerContract] = [1, 3];

/**
 * The amount is a percentage or a sum of money, depending on amountType.
 */
type PriceLine = [code: string, minQty: number, type: number, amountType: number, amount: number];

type PriceListRow = {
  title: string;
  type: number;
  /**
   * The days from and to are offsets for day(); a null end leaves the list open.
   */
  from: number;
  to: number | null;
  isActive?: false;
  nonNegotiable?: true;
  lines: PriceLine[];
};

const priceLists: PriceListRow[] = [
  {
    title: 'Shops',
    type: sale,
    from: 0,
    to: 180,
    lines: [
      ['RANDO-M', 1, discount, inPercent, 15],
      ['RANDO-M', 10, discount, inPercent, 22],
      ['FLANEUR-M', 1, discount, inPercent, 15],
      ['CHN-11', 10, discount, fixed, 4],
      ['HEL-LUMEN-M', 5, discount, inPercent, 10],
    ],
  },
  {
    title: 'City of La Rochelle',
    type: customerContract,
    from: 0,
    to: null,
    nonNegotiable: true,
    lines: [
      ['PORTEUR', 1, replace, fixed, 2650],
      ['FLANEUR-M', 1, replace, fixed, 790],
    ],
  },
  {
    title: 'Summer prices',
    type: sale,
    from: 30,
    to: 90,
    isActive: false,
    lines: [
      ['RANDO-M', 1, increase, inPercent, 5],
      ['FLANEUR-M', 1, increase, fixed, 30],
    ],
  },
  {
    title: 'Last winter',
    type: sale,
    from: -200,
    to: -90,
    isActive: false,
    lines: [['RANDO-M', 1, discount, inPercent, 20]],
  },
];

/**
 * List ids are positions plus one, and the partner price lists below name them by id. Moving a
 * list would therefore give clients another one.
 */
export const priceRecords: Records = {
  [models.PriceList]: priceLists.map(
    ({ title, type, from, to, isActive, nonNegotiable }, index) => ({
      id: index + 1,
      title,
      typeSelect: type,
      applicationBeginDate: day(from),
      applicationEndDate: to === null ? null : day(to),
      isActive: isActive ?? true,
      nonNegotiable: nonNegotiable ?? false,
    }),
  ),
  [models.PriceListLine]: priceLists.flatMap(({ lines }, list) =>
    lines.map(([code, minQty, typeSelect, amountTypeSelect, amount]) => ({
      priceList: list + 1,
      product: productWithCode(code),
      minQty,
      typeSelect,
      amountTypeSelect,
      amount,
    })),
  ),
  [models.PartnerPriceList]: [
    { id: 1, label: 'Shops', priceListSet: [1, 3] },
    { id: 2, label: 'City of La Rochelle', priceListSet: [2] },
  ],
};

/** The price lists of some clients, by the client's id. */
export const priceListOf: Record<number, number> = { 1: 1, 2: 1, 3: 1, 4: 1, 5: 2, 6: 1 };

/**
 * Discount and inPercent with 15 turn 1000 into 850; discount and fixed with 4 turn 20 into 16. A
 * replacing line ignores the old price and amountTypeSelect. Types other than replace and discount
 * raise the price. The result is not rounded.
 */
function changedPrice(price: number, { typeSelect, amountTypeSelect, amount }: StoredRecord) {
  if (typeSelect === replace) return amount;
  const change = amountTypeSelect === inPercent ? (price * amount) / 100 : amount;
  return typeSelect === discount ? price - change : price + change;
}

/**
 * Both end days count as valid.
 */
const isValid = ({ isActive, applicationBeginDate: from, applicationEndDate: to }: StoredRecord) =>
  isActive && from <= day(0) && (to === null || to >= day(0));

/**
 * The first valid list in the partner's set wins. Client 1 has lists 1 and 3, and gets 1 because 3
 * is inactive.
 */
export function priceListFor(database: Database, partner: StoredRecord): StoredRecord | undefined {
  const lists = database.values(
    { model: models.Partner, record: partner },
    'salePartnerPriceList.priceListSet',
  ) as Entity[];
  return lists.map(({ record }) => record).find(isValid);
}

/** The company's own price or else the product's, and what the client's price list makes of it. */
export function pricesFor(
  database: Database,
  {
    product,
    qty,
    company,
    list,
  }: { product: StoredRecord; qty: number; company: number; list?: Row },
) {
  const own = database
    .all(models.ProductCompany)
    .find((row) => row.product === product.id && row.company === company);
  // An own price of 0 is kept, since only null or undefined falls back to the product's.
  const price: number = own?.salePrice ?? product.salePrice;
  // The highest minimum that the quantity reaches comes first: 12 of RANDO-M under 'Shops' take
  // the line from 10 on, with 22 percent off, while 6 take the one with 15. Without a list, no
  // line's priceList matches the undefined id.
  const [line] = database
    .all(models.PriceListLine)
    .filter((row) => row.priceList === list?.id && row.product === product.id && row.minQty <= qty)
    .sort((left, right) => right.minQty - left.minQty);
  return { price, priceDiscounted: line ? changedPrice(price, line) : price };
}
