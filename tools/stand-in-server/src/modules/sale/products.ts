/*
 * Adds frames to order, their variants and services to the base catalog. The loops run on load:
 * each frame becomes a model product followed by one product and one variant record for each
 * colour and size, then come the services. addProduct numbers the products by their place in the
 * list and collects the French names along the way. The joined catalog then serves lookups by id
 * and by code.
 */
import type { Translations } from '../../database/recordReply.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { productNamed, productsByCode } from '../base/products.ts';
import { models } from './models.ts';

/**
 * The extra is added to the frame's price; without one it counts as 0.
 */
type Value = [code: string, name: string, french: string, priceExtra?: number];

const colours: Value[] = [
  ['BLUE', 'Night blue', 'Bleu nuit'],
  ['RED', 'Brick red', 'Rouge brique', 20],
  ['RAW', 'Raw steel', 'Acier brut'],
];
const sizes: Value[] = [
  ['54', '54 cm', '54 cm'],
  ['58', '58 cm', '58 cm', 15],
];

/** Frames that the client composes; both kinds come in the same colours and sizes. */
const frames = [
  {
    code: 'FRM-ATELIER',
    name: 'Frame Atelier to order',
    french: 'Cadre Atelier sur commande',
    salePrice: 520,
  },
  {
    code: 'FRM-CHEMIN',
    name: 'Gravel frame Chemin',
    french: 'Cadre gravel Chemin',
    salePrice: 610,
  },
];

const services = [
  {
    code: 'SRV-CHECK',
    name: 'Full check-up',
    french: 'Révision complète',
    salePrice: 79,
    inAti: true,
  },
  { code: 'SRV-TRUE', name: 'Wheel truing', french: 'Dévoilage de roue', salePrice: 25 },
  {
    code: 'SRV-SHIP',
    name: 'Shipping costs',
    french: "Frais d'expédition",
    salePrice: 18,
    isShippingCostsProduct: true,
  },
];

/**
 * Products and variants are numbered separately from here. The frames and their variants take the
 * product ids 4001 to 4014 and the services 4015 to 4017; the variant records take 4001 to 4012.
 */
const firstId = 4001;
const products: Row[] = [];
const variants: Row[] = [];
export const productFrench: Translations = {};

function addProduct({
  french,
  ...row
}: { code: string; name: string; french: string } & Row): number {
  // The id must be read before the push, as it depends on the length.
  const id = firstId + products.length;
  const fullName = `[${row.code}] ${row.name}`;
  // A base product serves as the template. Its own number, bar code and description are cleared,
  // then the row overrides the rest; id and fullName come last so that neither can be replaced.
  products.push({
    ...productNamed('FRM-STEEL-54'),
    serialNumber: null,
    barCode: null,
    description: null,
    sellable: true,
    ...row,
    id,
    fullName,
  });
  // Both the bare name and the one with the code in front are translated.
  Object.assign(productFrench, { [row.name]: french, [fullName]: `[${row.code}] ${french}` });
  return id;
}

for (const frame of frames) {
  // The model comes first because its variants need its id as parentProduct.
  const parentProduct = addProduct({ ...frame, isModel: true });
  for (const [colourCode, colour, frenchColour, colourExtra = 0] of colours) {
    for (const [sizeCode, size, frenchSize, sizeExtra = 0] of sizes) {
      // Read before the push below, so that the product points to the variant record made in the
      // same round.
      const productVariant = firstId + variants.length;
      const attribute = (attrName: string, attrValue: string, priceExtra: number) => ({
        attrName,
        attrValue,
        priceExtra,
        applicationPriceSelect: 0,
      });
      variants.push({
        id: productVariant,
        name: `${colour}, ${size}`,
        attributes: [
          attribute('Colour', colour, colourExtra),
          attribute('Frame size', size, sizeExtra),
        ],
      });
      // FRM-ATELIER-RED-58 costs 520 + 20 + 15 = 555.
      addProduct({
        code: `${frame.code}-${colourCode}-${sizeCode}`,
        name: `${frame.name}, ${colour}, ${size}`,
        french: `${frame.french}, ${frenchColour}, ${frenchSize}`,
        salePrice: frame.salePrice + colourExtra + sizeExtra,
        parentProduct,
        productVariant,
      });
    }
  }
}
// Services start from the frame template too, so the picture, category, type and stock handling
// that suit a frame are replaced.
for (const service of services) {
  addProduct({
    ...service,
    picture: null,
    productCategory: productNamed('PMP-FLOOR').productCategory,
    productTypeSelect: 'service',
    stockManaged: false,
  });
}
// Colour names also stand alone as attribute values. Sizes read the same in both languages and
// need no entry.
for (const [, name, french] of colours) productFrench[name] = french;

/** All that can be sold, from the stock and to order, by id. */
export const productById = new Map(
  [...productsByCode.values(), ...products].map((product) => [product.id as number, product]),
);

/**
 * Throws on an unknown code, so a typing mistake in the sample records shows on load instead of
 * leaving a line without a product.
 */
export function productWithCode(code: string): number {
  const found = [...productById.values()].find((product) => product.code === code);
  if (!found) throw new Error(`No product ${code}`);
  return found.id as number;
}

/**
 * Holds just the products added here; those of the base catalog are in productById but not in
 * these records.
 */
export const newProducts: Records = {
  [models.Product]: products,
  [models.ProductVariant]: variants,
};
