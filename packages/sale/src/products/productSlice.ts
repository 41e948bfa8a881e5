import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createProductCriteria, type ProductSearch } from './createProductCriteria';
import type {
  ProductCompanyRecord,
  SaleProductRecord,
  VariantSelection,
  VariantValue,
} from './SaleProductRecord';
import { createVariantCriteria } from './variantSlots';

type SlotNumber = 1 | 2 | 3 | 4 | 5;

/** The attributes of a product's variants, and the values to choose from. */
export type VariantConfigRecord = { id: number; name?: string | null } & {
  [Attribute in `productVariantAttr${SlotNumber}`]?: VariantValue | null;
} & { [Values in `productVariantValue${SlotNumber}Set`]?: VariantValue[] | null };

const products = { model: MODEL.Product, fieldKey: 'sale_product' };

export const searchProduct = createRecordSearch<SaleProductRecord, ProductSearch>(
  'sale_product/searchProduct',
  {
    ...products,
    getCriteria: createProductCriteria,
    action: 'Sale_SliceAction_SearchProduct',
  },
);

export const searchProductCategory = createRecordSearch('sale_product/searchProductCategory', {
  model: MODEL.ProductCategory,
  fieldKey: 'sale_productCategory',
  action: 'Sale_SliceAction_SearchProductCategory',
});

export const fetchProductById = createRecordFetch<SaleProductRecord, 'productId'>(
  'sale_product/fetchProductById',
  {
    ...products,
    idName: 'productId',
    relatedFields: { saleProductMultipleQtyList: ['name', 'multipleQty'] },
    action: 'Sale_SliceAction_FetchProductById',
  },
);

export const fetchProductCompanyConfig = createRecordSearch<
  ProductCompanyRecord,
  { companyId?: number | null; productId: number }
>('sale_product/fetchProductCompanyConfig', {
  model: MODEL.ProductCompany,
  fieldKey: 'sale_productCompany',
  sortKey: undefined,
  isFirstOnly: true,
  getCriteria: ({ companyId, productId }) =>
    companyId == null
      ? null
      : getEqualityCriteria({ 'company.id': companyId, 'product.id': productId }),
  action: 'Sale_SliceAction_FetchProductCompanyConfig',
});

export const fetchProductVariantConfig = createRecordFetch<
  VariantConfigRecord,
  'productVariantConfigId'
>('sale_product/fetchProductVariantConfig', {
  model: MODEL.ProductVariantConfig,
  fieldKey: 'sale_productVariantConfig',
  idName: 'productVariantConfigId',
  action: 'Sale_SliceAction_fetchProductVariantConfig',
});

/** Other products share colours and sizes: only the variants of the parent count. */
export const fetchMatchingProduct = createRecordSearch<
  SaleProductRecord,
  { selectedVariants: VariantSelection; parentProductId: number }
>('sale_product/fetchMatchingProduct', {
  ...products,
  isFirstOnly: true,
  owner: { parentProductId: 'parentProduct.id' },
  getCriteria: ({ selectedVariants }) => createVariantCriteria(selectedVariants),
  action: 'Sale_SliceAction_FetchMatchingProduct',
});

export const fetchVariantProduct = createRecordSearch<
  SaleProductRecord,
  { parentProductId?: number }
>('sale_product/fetchVariantProduct', {
  ...products,
  owner: { parentProductId: 'parentProduct.id' },
  action: 'Sale_SliceAction_FetchVariantProduct',
});

export const searchProductApi = searchProduct.request;
export const searchProductCategoryApi = searchProductCategory.request;
export const fetchProductByIdApi = fetchProductById.request;
export const fetchProductCompanyConfigApi = fetchProductCompanyConfig.request;
export const fetchProductVariantConfigApi = fetchProductVariantConfig.request;
export const fetchMatchingProductApi = fetchMatchingProduct.request;
export const fetchVariantProductApi = fetchVariantProduct.request;

export const productReducer = createServerSlice('sale_product', {
  lists: {
    productList: { action: searchProduct, loading: 'loadingList' },
    variantProductList: {
      action: fetchVariantProduct,
      loading: 'loadingVariantList',
      moreLoading: 'moreLoadingVariantList',
      isListEnd: 'isVariantListEnd',
    },
    productCategoryList: {
      action: searchProductCategory,
      loading: 'loadingListProductCategory',
      flags: 'ProductCategory',
    },
  },
  records: {
    product: { action: fetchProductById, loading: 'loadingProduct', shownIn: 'productList' },
    // Another company's price must not stand in until this one's arrives.
    productCompany: {
      action: fetchProductCompanyConfig,
      loading: 'loadingProductCompany',
      owner: ['companyId', 'productId'],
      failed: null,
    },
    productVariantConfig: {
      action: fetchProductVariantConfig,
      loading: 'loadingProductVariantConfig',
    },
  },
});
