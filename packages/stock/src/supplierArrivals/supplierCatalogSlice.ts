/*
 * Finds the entry of the supplier catalog for one supplier and one product and keeps it in the
 * store for `SupplierProductInfo`.
 */
import {
  createServerAction,
  createServerSlice,
  createStandardSearch,
  nothingToAsk,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

type SupplierCatalogRecord = {
  id: number;
  productSupplierName?: string | null;
  productSupplierCode?: string | null;
};

type CatalogSearch = { supplierId?: number; productId?: number };

/**
 * Both ids are needed: with one missing, the search would match entries of other products or
 * suppliers, so nothing is asked. The page size of 1 goes with `isArrayResponse: false` below, as
 * a single entry is wanted.
 */
export const searchSupplierProduct = ({ supplierId, productId }: CatalogSearch) =>
  supplierId == null || productId == null
    ? nothingToAsk()
    : createStandardSearch<SupplierCatalogRecord>({
        model: MODEL.SupplierCatalog,
        criteria: [
          { fieldName: 'supplierPartner.id', operator: '=', value: supplierId },
          { fieldName: 'product.id', operator: '=', value: productId },
        ],
        fieldKey: 'stock_supplierCatalog',
        numberElementsByPage: 1,
        provider: 'model',
      });

/** What the supplier calls the product. */
export const fetchProductForSupplier = createServerAction(
  'supplierCatalog/fetchProductForSupplier',
  {
    fetchFunction: searchSupplierProduct,
    action: 'Stock_SliceAction_FetchSupplierCatalogForProduct',
    responseOptions: { isArrayResponse: false },
  },
);

/**
 * The entry belongs to the pair of ids, as the same product can have another name at another
 * supplier.
 */
export const supplierCatalogReducer = createServerSlice('supplierCatalog', {
  records: {
    supplierProductInfo: {
      action: fetchProductForSupplier,
      loading: 'loadingSupplierCatalog',
      owner: ['supplierId', 'productId'],
      empty: {},
    },
  },
});
