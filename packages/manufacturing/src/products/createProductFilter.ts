import { rowTextFilter } from '@yav/core';
import { type StockProductRecord, searchProductsFilter } from '@yav/stock';
import type { ProdProductLine } from './ProdProductLine';

/** The product with the code, or the only one that the server finds by it. */
async function findByCode(code: string): Promise<StockProductRecord | null> {
  const reply = await searchProductsFilter({ searchValue: code })?.catch(() => null);
  const found: StockProductRecord[] = reply?.data?.data ?? [];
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
