import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { CartLineRecord } from './CartRecord';
import * as cartApi from './cartApi';
import { readCartAgain } from './fetchActiveCart';

const cartLines = { model: MODEL.CartLine, fieldKey: 'sale_cartLine' };

export const searchCartLine = createRecordSearch<CartLineRecord, { cartId?: number }>(
  'sale_cartLine/searchCartLine',
  { ...cartLines, owner: { cartId: 'cart.id' }, action: 'Sale_SliceAction_SearchCartLine' },
);

export const fetchCartLineById = createRecordFetch<CartLineRecord, 'cartLineId'>(
  'sale_cartLine/fetchCartLineById',
  { ...cartLines, idName: 'cartLineId', action: 'Sale_SliceAction_FetchCartLineById' },
);

export const searchCartLineApi = searchCartLine.request;
export const fetchCartLineByIdApi = fetchCartLineById.request;

// The cart on the screen reads its lines whenever it is read itself: with the search of its user,
// and as far as he has scrolled.

export const addCartLine = createServerAction('sale_cartLine/addCartLine', {
  fetchFunction: cartApi.addCartLine,
  action: 'Sale_SliceAction_AddCartLine',
  responseOptions: { showToast: true },
  readAfter: readCartAgain,
});

export const updateCartLine = createServerAction('sale_cartLine/updateCartLine', {
  fetchFunction: cartApi.updateCartLine,
  action: 'Sale_SliceAction_UpdateCartLine',
  responseOptions: { showToast: true },
  readAfter: async ({ cartLine }, context) => {
    const [cart] = await Promise.all([
      readCartAgain(null, context),
      context.dispatch(fetchCartLineById({ cartLineId: cartLine.id })),
    ]);
    return cart;
  },
});

export const deleteCartLine = createServerAction('sale_cartLine/deleteCartLine', {
  fetchFunction: cartApi.deleteCartLine,
  action: 'Sale_SliceAction_DeleteCartLine',
  isWrite: true,
  afterSuccess: ({ cartLineId }, { dispatch }): unknown => dispatch(forgetLine(cartLineId)),
  readAfter: readCartAgain,
});

type LinesState = { carLineList: CartLineRecord[] };

export const cartLineReducer = createServerSlice('sale_cartLine', {
  lists: { carLineList: { action: searchCartLine } },
  records: {
    cartLine: {
      action: fetchCartLineById,
      loading: 'loadingCartLine',
      writes: [updateCartLine, deleteCartLine],
      shownIn: 'carLineList',
    },
  },
  actions: {
    /** A removed line leaves at once, not when the list is read again. */
    forgetLine: ({ carLineList }: LinesState, lineId: number) => ({
      carLineList: carLineList.filter(({ id }) => id !== lineId),
    }),
    /** A new line is no longer the one that was open. */
    closeLine: () => ({ cartLine: null }),
  },
});

const { forgetLine } = cartLineReducer.actions;
