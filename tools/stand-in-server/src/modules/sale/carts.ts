/*
 * Builds the sample carts and their lines as records, turning product codes into ids on load. Each
 * line takes its product fields from lineProduct, which gives the shape that the cart line's
 * onSave in definitions.ts works on.
 */
import type { Records } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { models } from './models.ts';
import { productById, productWithCode } from './products.ts';

type Line = [code: string, qty: number];

/** Tom and Léa have none. */
const carts: Array<{ user: number; partner: number | null; lines: Line[] }> = [
  {
    user: people.demo,
    partner: null,
    lines: [
      ['FLANEUR-M', 2],
      ['HEL-LUMEN-M', 2],
      ['LOK-U', 1],
    ],
  },
  {
    user: people.marie,
    partner: 2,
    lines: [
      ['PETIT-TOUR', 4],
      ['HEL-LUMEN-S', 4],
      ['BEL-BRASS', 12],
      ['BTL-600', 24],
      ['CAG-STEEL', 24],
      ['TUB-700', 50],
      ['CHN-11', 10],
      ['TAP-CORK', 10],
      ['BRK-PADS', 20],
      ['CBL-BRAKE', 8],
      ['LGT-FRONT', 6],
      ['LGT-REAR', 6],
    ],
  },
];

/** The variant stands as the line's product and, for the choice of another, beside it. */
export function lineProduct(product: { [field: string]: unknown }) {
  // For a product without a variant, variantProduct is null, so saving the line keeps its product.
  // The sales unit goes before the plain unit.
  return {
    product: product.id,
    variantProduct: product.productVariant ? product.id : null,
    unit: product.salesUnit ?? product.unit,
  };
}

/**
 * Lines name their cart by position plus one, so moving an entry in carts changes the cart number
 * its lines carry.
 */
export const cartRecords: Records = {
  [models.Cart]: carts.map(({ user, partner }) => ({ user, partner, company: 1 })),
  [models.CartLine]: carts.flatMap(({ lines }, cart) =>
    lines.map(([code, qty]) => ({
      cart: cart + 1,
      qty,
      ...lineProduct(productById.get(productWithCode(code)) ?? {}),
    })),
  ),
};
