import { handlerApiCall, rowTextFilter } from '@yav/core';
import { type StockProductRecord, searchProductsFilter } from '@yav/stock';
import type { ProdProductLine } from './ProdProductLine';

/** The product with the code, or the only one that the server finds by it. */
async function findByCode(code: string): Promise<StockProductRecord | null> {
  const found: StockProductRecord[] | null | undefined = await handlerApiCall({
    fetchFunction: searchProductsFilter,
    data: { searchValue: code },
    action: 'Stock_SliceAction_FilterProducts',
    responseOptions: { isArrayResponse: true },
    errorOptions: { showErrorToast: false },
  });
  // Not to be taken for a code that no product has.
  if (!found) throw new Error('The products could not be searched');
  return found.find((product) => product.code === code) ?? (found.length === 1 ? found[0] : null);
}

/** Finds lines by the product's name; a scan tells the product by its code, which they don't hold. */
export const createProductFilter = (scanKey: string) =>
  rowTextFilter<ProdProductLine, StockProductRecord>('product', {
    getText: ({ productName }) => productName,
    placeholder: 'Manufacturing_Product',
    scanKey,
    scanned: {
      find: findByCode,
      display: ({ name }) => name ?? '',
      isOf: ({ id }, line) => line.productId === id,
    },
  });
