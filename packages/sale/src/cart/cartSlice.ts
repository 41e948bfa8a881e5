import { createServerAction, createServerSlice } from '@yav/core';
import * as cartApi from './cartApi';
import { fetchActiveCart, readCartAgain } from './fetchActiveCart';

const told = { showToast: true };

export const updateCart = createServerAction('sale_cart/updateCart', {
  fetchFunction: cartApi.updateCart,
  action: 'Sale_SliceAction_UpdateCart',
  isWrite: true,
  readAfter: readCartAgain,
});

export const validateCart = createServerAction('sale_cart/validateCart', {
  fetchFunction: cartApi.validateCart,
  action: 'Sale_SliceAction_ValidateCart',
  responseOptions: told,
  readAfter: readCartAgain,
});

export const emptyCart = createServerAction('sale_cart/emptyCart', {
  fetchFunction: cartApi.emptyCart,
  action: 'Sale_SliceAction_EmptyCart',
  responseOptions: told,
  readAfter: readCartAgain,
});

export const addProductToActiveCart = createServerAction('sale_cart/addProductToActiveCart', {
  fetchFunction: cartApi.addProductToActiveCart,
  action: 'Sale_SliceAction_AddProductToActiveCart',
  responseOptions: told,
  readAfter: readCartAgain,
});

export const cartReducer = createServerSlice('sale_cart', {
  records: { activeCart: { action: fetchActiveCart } },
});
