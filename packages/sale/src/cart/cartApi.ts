import { type Decimal, getActionApi, removeRecord, sendInTurn, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { CartLineRecord } from './CartRecord';
import { fetchActiveCart } from './fetchActiveCart';

/** What is absent stays as it is. */
export type CartUpdate = {
  cartId: number;
  cartVersion?: number;
  companyId?: number;
  partnerId?: number;
};

export type NewCartLine = {
  cartId: number;
  cartVersion?: number;
  productId: number;
  qty: number;
};

type CartLineUpdate = {
  cartLine: CartLineRecord;
  qty?: Decimal;
  /** Another variant; the line keeps its own without one. */
  variantProduct?: { id: number };
};

type CartVersion = { id: number; version?: number };

/** Told like an answer of the server. */
export const NO_ACTIVE_CART = { response: { status: 404, statusText: 'No active cart found' } };

export const updateCart = ({ cartId, cartVersion, companyId, partnerId }: CartUpdate) =>
  writeRecord({
    model: MODEL.Cart,
    data: {
      id: cartId,
      version: cartVersion,
      ...(companyId != null && { company: { id: companyId } }),
      ...(partnerId != null && { partner: { id: partnerId } }),
    },
    description: 'Update Cart',
  });

export const validateCart = ({ id, version }: CartVersion) =>
  getActionApi().send({
    url: `/ws/yav/cart/validate/${id}`,
    method: 'put',
    body: { version },
    description: 'Validate Cart',
  });

export const emptyCart = ({ id, version }: CartVersion) =>
  getActionApi().send({
    url: `/ws/yav/cart/empty/${id}`,
    method: 'put',
    body: { version },
    description: 'Empty Cart',
  });

export const addCartLine = ({ cartId, cartVersion, productId, qty }: NewCartLine) =>
  getActionApi().send({
    url: `/ws/yav/cart/add-line/${cartId}`,
    method: 'put',
    body: { version: cartVersion, cartId, productId, qty },
    description: 'Add Product to Cart Line',
    matchers: {
      modelName: MODEL.CartLine,
      // The line has none yet.
      id: Date.now(),
      fields: { cartId: 'cart.id', productId: 'product.id', qty: 'qty' },
    },
  });

export const addProductToActiveCart = ({
  userId,
  productId,
  qty,
}: {
  userId?: number | null;
  productId: number;
  qty: number;
}) =>
  sendInTurn(
    () => fetchActiveCart.request({ userId }),
    ({ data }) => {
      const cart = data?.data?.[0];
      if (!cart) throw NO_ACTIVE_CART;
      return addCartLine({ cartId: cart.id, cartVersion: cart.version, productId, qty });
    },
  );

export const updateCartLine = ({ cartLine, qty, variantProduct }: CartLineUpdate) =>
  writeRecord({
    model: MODEL.CartLine,
    data: { ...cartLine, qty, variantProduct },
    description: 'Update Cart Line',
  });

export const deleteCartLine = ({ cartLineId }: { cartLineId: number }) =>
  removeRecord({ model: MODEL.CartLine, id: cartLineId, description: 'Delete Cart Line' });
