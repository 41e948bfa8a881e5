/*
 * Builds the product catalogue and its files from two compact tables while the module loads.
 * Families give a model product followed by one product for each form, then the singles follow,
 * and each takes the next free id in productRecords. Everything below the two loops, such as the
 * map by code, the stocked products, the French texts, pictures and barcodes, is derived from that
 * finished list, so it must stay after them. Ids link the tables: categories by position, units by
 * their number in company.ts, files by a fixed offset from the product.
 */
import type { Records } from '../../suite/ServerModule.ts';
import { productTexts } from './french.ts';
import { models } from './models.ts';

/**
 * The order of the keys sets the category ids: bicycle is 1, tyre 4, workshop 9. A new kind
 * belongs at the end, or the categories after it are renumbered. The names are also keys in
 * french.ts.
 */
const categories = {
  bicycle: 'Bicycles',
  frame: 'Frames and forks',
  wheel: 'Wheels',
  tyre: 'Tyres and tubes',
  drivetrain: 'Drivetrain',
  brake: 'Brakes',
  saddle: 'Saddles and bars',
  accessory: 'Accessories',
  workshop: 'Workshop',
} as const;

export type ProductKind = keyof typeof categories;

/**
 * Turns a kind into its category id by position plus one, and back again for the drawings.
 */
const kinds = Object.keys(categories) as ProductKind[];

type ProductRow = {
  code: string;
  name: string;
  kind: ProductKind;
  price: number;
  /** Each piece or lot has a number of its own. */
  tracked?: true;
  /**
   * Id of a unit in company.ts, such as 3 for a box of 50; without it the product counts in
   * pieces, unit 1.
   */
  unit?: number;
  /**
   * Net mass in kilograms, as product() always sets unit 7 for it; the gross mass adds a tenth.
   */
  mass?: number;
  /**
   * Record fields that replace the defaults of product().
   */
  more?: Record<string, unknown>;
};

/** Products that come in several forms: each form is a product of its own. */
const families: Array<ProductRow & { attribute: string; forms: Array<[string, string, number?]> }> =
  [
    {
      code: 'FLANEUR',
      name: 'City bike Flâneur',
      kind: 'bicycle',
      price: 890,
      tracked: true,
      mass: 14.2,
      attribute: 'Frame size',
      forms: [
        ['S', 'Small, 48 cm'],
        ['M', 'Medium, 52 cm'],
        ['L', 'Large, 56 cm', 20],
      ],
    },
    {
      code: 'RANDO',
      name: 'Touring bike Randonneur',
      kind: 'bicycle',
      price: 1450,
      tracked: true,
      mass: 12.6,
      attribute: 'Frame size',
      forms: [
        ['S', 'Small, 50 cm'],
        ['M', 'Medium, 54 cm'],
        ['L', 'Large, 58 cm', 25],
      ],
    },
    {
      code: 'TYR-TERROIR',
      name: 'Tyre Terroir 700',
      kind: 'tyre',
      price: 38,
      mass: 0.38,
      attribute: 'Width',
      forms: [
        ['28', '28 mm'],
        ['32', '32 mm', 1.5],
        ['38', '38 mm', 3],
      ],
    },
    {
      code: 'HEL-LUMEN',
      name: 'Helmet Lumen',
      kind: 'accessory',
      price: 64,
      mass: 0.29,
      attribute: 'Size',
      forms: [
        ['S', 'Small, 52 to 55 cm'],
        ['M', 'Medium, 55 to 59 cm'],
        ['L', 'Large, 59 to 62 cm'],
      ],
    },
  ];

/**
 * Products without variants. The four families take ids 1 to 16, a model and three forms each, so
 * PORTEUR is 17. Ids follow the order, so a row put in between shifts the later products, with
 * their pictures and barcodes.
 */
const singles: ProductRow[] = [
  {
    code: 'PORTEUR',
    name: 'Cargo bike Porteur',
    kind: 'bicycle',
    price: 2980,
    tracked: true,
    mass: 31,
  },
  {
    code: 'PETIT-TOUR',
    name: "Children's bike Petit Tour 20",
    kind: 'bicycle',
    price: 340,
    tracked: true,
    mass: 8.4,
  },
  {
    code: 'FRM-STEEL-54',
    name: 'Steel frame 54 cm',
    kind: 'frame',
    price: 420,
    mass: 1.9,
    more: { procurementMethodSelect: 'produce' },
  },
  {
    code: 'FRM-STEEL-58',
    name: 'Steel frame 58 cm',
    kind: 'frame',
    price: 420,
    mass: 2,
    more: { procurementMethodSelect: 'produce' },
  },
  { code: 'FRK-STEEL', name: 'Steel fork 1 1/8"', kind: 'frame', price: 95, mass: 0.9 },
  {
    code: 'WHL-FRONT-700',
    name: 'Front wheel 700C, dynamo hub',
    kind: 'wheel',
    price: 145,
    mass: 1.4,
    more: { procurementMethodSelect: 'buyAndProduce' },
  },
  {
    code: 'WHL-REAR-700',
    name: 'Rear wheel 700C, 11 speeds',
    kind: 'wheel',
    price: 135,
    mass: 1.6,
    more: { procurementMethodSelect: 'buyAndProduce' },
  },
  {
    code: 'SPK-272',
    name: 'Spokes 272 mm, stainless',
    kind: 'wheel',
    price: 22,
    unit: 3,
    mass: 0.35,
  },
  { code: 'RIM-700', name: 'Rim 700C, 32 holes', kind: 'wheel', price: 48, mass: 0.52 },
  {
    code: 'TUB-700',
    name: 'Inner tube 700 x 28/38, 48 mm valve',
    kind: 'tyre',
    price: 6.5,
    mass: 0.12,
  },
  { code: 'RIM-TAPE', name: 'Rim tape 18 mm', kind: 'tyre', price: 4, unit: 4, mass: 0.02 },
  { code: 'CHN-11', name: 'Chain 11 speeds, 118 links', kind: 'drivetrain', price: 29, mass: 0.26 },
  { code: 'CAS-11-34', name: 'Cassette 11-34', kind: 'drivetrain', price: 58, mass: 0.38 },
  {
    code: 'CRK-46-30',
    name: 'Crankset 46/30, 172.5 mm',
    kind: 'drivetrain',
    price: 119,
    mass: 0.78,
  },
  {
    code: 'DER-REAR',
    name: 'Rear derailleur 11 speeds',
    kind: 'drivetrain',
    price: 72,
    mass: 0.27,
  },
  {
    code: 'PED-FLAT',
    name: 'Flat pedals Pavé',
    kind: 'drivetrain',
    price: 34,
    unit: 2,
    mass: 0.36,
  },
  {
    code: 'BBK-BSA',
    name: 'Bottom bracket, threaded 68 mm',
    kind: 'drivetrain',
    price: 26,
    mass: 0.1,
  },
  { code: 'BRK-DISC', name: 'Disc brake caliper', kind: 'brake', price: 54, mass: 0.15 },
  { code: 'BRK-PADS', name: 'Brake pads, organic', kind: 'brake', price: 12, unit: 2, mass: 0.03 },
  { code: 'BRK-ROTOR-160', name: 'Brake rotor 160 mm', kind: 'brake', price: 21, mass: 0.11 },
  { code: 'CBL-BRAKE', name: 'Brake cable set', kind: 'brake', price: 9, mass: 0.08 },
  { code: 'SAD-LEATHER', name: 'Leather saddle Promenade', kind: 'saddle', price: 98, mass: 0.53 },
  { code: 'SAD-SPORT', name: 'Saddle Sport, black', kind: 'saddle', price: 45, mass: 0.28 },
  { code: 'HBR-RANDO', name: 'Handlebar Randonneur 44 cm', kind: 'saddle', price: 52, mass: 0.3 },
  { code: 'TAP-CORK', name: 'Cork bar tape', kind: 'saddle', price: 14, unit: 2, mass: 0.09 },
  { code: 'SPT-272', name: 'Seat post 27.2 mm', kind: 'saddle', price: 31, mass: 0.27 },
  { code: 'BEL-BRASS', name: 'Brass bell', kind: 'accessory', price: 18, mass: 0.06 },
  { code: 'BTL-600', name: 'Water bottle 600 ml', kind: 'accessory', price: 8, mass: 0.08 },
  { code: 'CAG-STEEL', name: 'Bottle cage, steel', kind: 'accessory', price: 15, mass: 0.07 },
  { code: 'LGT-FRONT', name: 'Front light Phare 70 lux', kind: 'accessory', price: 59, mass: 0.11 },
  { code: 'LGT-REAR', name: 'Rear light Veilleuse', kind: 'accessory', price: 24, mass: 0.05 },
  { code: 'LOK-U', name: 'U-lock 230 mm', kind: 'accessory', price: 49, mass: 1.2 },
  { code: 'BAG-REAR', name: 'Pannier Marché, 20 l', kind: 'accessory', price: 79, mass: 0.95 },
  { code: 'MUD-SET', name: 'Mudguard set 45 mm', kind: 'accessory', price: 42, mass: 0.6 },
  {
    code: 'GRS-100',
    name: 'Bearing grease 100 g',
    kind: 'workshop',
    price: 9,
    tracked: true,
    mass: 0.11,
  },
  {
    code: 'OIL-CHAIN',
    name: 'Chain oil',
    kind: 'workshop',
    price: 11,
    tracked: true,
    unit: 5,
    mass: 0.9,
  },
  {
    code: 'PNT-BLUE',
    name: 'Frame paint, night blue',
    kind: 'workshop',
    price: 36,
    tracked: true,
    unit: 5,
    mass: 1.3,
  },
  {
    code: 'PMP-FLOOR',
    name: 'Floor pump',
    kind: 'workshop',
    price: 44,
    mass: 1.5,
    more: { isUnrenewed: true },
  },
  {
    code: 'E-ASSIST',
    name: 'Electric assist kit, prototype',
    kind: 'drivetrain',
    price: 780,
    mass: 3.8,
    more: { isPrototype: true },
  },
];

/** A valid EAN-13, so that scanners and barcode images take it. */
function barcode(id: number): string {
  // Twelve digits, to which the check digit is added: id 1 gives 376004200001. An id above 99999
  // would make the number too long, since padStart doesn't cut.
  const digits = `3760042${String(id).padStart(5, '0')}`;
  // Digits at odd indexes count three times. For id 1 that is 3 + 21 + 6 + 0 + 0 + 12 + 2 + 0 + 0
  // + 0 + 0 + 3 = 47.
  const sum = [...digits].reduce(
    (total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1),
    0,
  );
  // What is missing to the next multiple of ten: 47 needs 3, so id 1 ends as 3760042000013. The
  // outer remainder turns 10 into 0 when the sum is a multiple of ten already.
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

/**
 * Makes a full record from a row, with defaults chosen by kind: a bicycle is produced and not
 * purchasable, a frame is not sellable. The spreads at the end have to stay last, as they replace
 * defaults: first the row's own fields, then those of the caller, which win over both. So a steel
 * frame turns from "buy" to "produce" by its row, and a variant gets its own price from the loop
 * below. The offsets 1000 and 200 must equal those of the picture and barcode files.
 */
function product(id: number, row: ProductRow, more: Record<string, unknown>) {
  return {
    id,
    code: row.code,
    name: row.name,
    fullName: `[${row.code}] ${row.name}`,
    serialNumber: barcode(id),
    picture: 1000 + id,
    barCode: 200 + id,
    productCategory: kinds.indexOf(row.kind) + 1,
    productFamily: row.kind === 'bicycle' ? 1 : 2,
    trackingNumberConfiguration: row.tracked ? 1 : null,
    unit: row.unit ?? 1,
    salesUnit: row.unit ?? 1,
    purchasesUnit: row.unit ?? 1,
    lengthUnit: 6,
    massUnit: 7,
    netMass: row.mass ?? 0,
    grossMass: (row.mass ?? 0) * 1.1,
    length: row.kind === 'bicycle' ? 175 : 30,
    width: row.kind === 'bicycle' ? 22 : 20,
    height: row.kind === 'bicycle' ? 105 : 10,
    salePrice: row.price,
    sellable: row.kind !== 'frame',
    purchasable: row.kind !== 'bicycle',
    procurementMethodSelect: row.kind === 'bicycle' ? 'produce' : 'buy',
    productTypeSelect: 'storable',
    stockManaged: true,
    dtype: 'Product',
    isModel: false,
    isPrototype: false,
    isUnrenewed: false,
    description: `<p>${row.name}, made or chosen by <b>Velocité Atelier</b> in Nantes.</p>`,
    parentProduct: null,
    productVariant: null,
    ...row.more,
    ...more,
  };
}

/**
 * An id is always the position plus one, so records may only be appended. Codes must be unique, as
 * the map by code keeps just the last of equal ones.
 */
const productRecords: Array<{ id: number; code: string; [field: string]: any }> = [];
/**
 * Variants have ids of their own, counted apart from the products: RANDO-S is product 6 with
 * variant 4.
 */
const variantRecords: Array<{ id: number; [field: string]: unknown }> = [];

for (const { attribute, forms, ...row } of families) {
  // Taken before the push, so it is the id that the model gets, and the forms can refer to it.
  const parentProduct = productRecords.length + 1;
  productRecords.push(product(parentProduct, row, { isModel: true }));
  // Most forms cost the same as the model, so the extra is 0 unless given.
  for (const [suffix, value, priceExtra = 0] of forms) {
    const attributes = [
      { attrName: attribute, attrValue: value, priceExtra, applicationPriceSelect: 0 },
    ];
    const productVariant = variantRecords.length + 1;
    variantRecords.push({ id: productVariant, name: `${attribute}: ${value}`, attributes });
    // The French names rely on this shape: the family's name comes first and the suffix after it.
    const form = { ...row, code: `${row.code}-${suffix}`, name: `${row.name}, ${suffix}` };
    // The extra is already part of the sale price: FLANEUR-L costs 890 + 20 = 910, and the 38 mm
    // tyre 38 + 3 = 41.
    const price = { salePrice: row.price + priceExtra };
    productRecords.push(
      product(productRecords.length + 1, form, { ...price, parentProduct, productVariant }),
    );
  }
}
for (const row of singles) productRecords.push(product(productRecords.length + 1, row, {}));

/** Products by code: the other tables name them so. */
export const productsByCode = new Map(productRecords.map((record) => [record.code, record]));

/**
 * Throws on an unknown code, so that a misspelt one in another table shows at once with its name
 * instead of going on as undefined.
 */
export function productNamed(code: string) {
  const found = productsByCode.get(code);
  if (!found) throw new Error(`No product ${code}`);
  return found;
}

/** Products that lie in the stock: all but the models of variants. */
export const stockedProducts = productRecords.filter((record) => !record.isModel);

/**
 * Models are included, so that their names have a French text as well as those of their forms.
 */
export const productFrench = productTexts(
  productRecords.map(({ name, fullName }) => ({ name, fullName })),
);

/**
 * One picture for each product, described by what to draw and not by stored content. The category
 * id minus one leads back to the kind: 4 gives "tyre".
 */
const pictures = productRecords.map(({ id, code, productCategory }) => ({
  id: 1000 + id,
  fileName: `${code}.png`,
  fileType: 'image/png',
  drawing: kinds[productCategory - 1],
  tint: id,
}));

/**
 * These share a model with the pictures, so their ids must not meet: the 55 products take 201 to
 * 255 here and 1001 to 1055 there. Product 801 would be the first to collide, with 1001.
 */
const barcodes = productRecords.map(({ id, serialNumber }) => ({
  id: 200 + id,
  fileName: `${serialNumber}.png`,
  fileType: 'image/png',
  barcode: serialNumber,
}));

/**
 * Category ids are counted here as in product(), by position in kinds. The two families are fixed:
 * 1 for bicycles, 2 for all other kinds.
 */
export const products: Records = {
  [models.MetaFile]: [...pictures, ...barcodes],
  [models.ProductCategory]: kinds.map((kind, index) => ({
    id: index + 1,
    name: categories[kind],
    code: kind,
  })),
  [models.ProductFamily]: [
    { id: 1, name: 'Finished products' },
    { id: 2, name: 'Parts' },
  ],
  [models.ProductVariant]: variantRecords,
  [models.Product]: productRecords,
};
