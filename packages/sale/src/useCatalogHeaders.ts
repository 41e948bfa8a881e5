import { useRecordHeader, useSelector } from '@yav/core';
import { MODEL } from './models/MODEL';

function useProductDetailsActions() {
  useRecordHeader('sale_product_details', {
    model: MODEL.Product,
    modelId: useSelector(({ sale_product }) => sale_product.product?.id),
  });
}

function useCartLineDetailsActions() {
  useRecordHeader('sale_cartLine_details', {
    model: MODEL.CartLine,
    modelId: useSelector(({ sale_cartLine }) => sale_cartLine.cartLine?.id),
  });
}

/** The header tools of products and of the cart's lines. */
export function useCatalogHeaders() {
  useProductDetailsActions();
  useCartLineDetailsActions();
}
