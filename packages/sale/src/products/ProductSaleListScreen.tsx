import {
  displayItemName,
  type FilterFieldProps,
  type ListFilter,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  SelectionChips,
  useSelector,
  useTypes,
} from '@yav/core';
import { memo } from 'react';
import { ProductCategorySearchBar } from './ProductCategorySearchBar';
import { ProductRow } from './ProductRow';
import { productReducer } from './productSlice';
import type { SaleProductRecord } from './SaleProductRecord';
import { useProductSearch } from './useProductSearch';

const Card = memo(({ record: product, onOpen }: RecordCardProps<SaleProductRecord>) => (
  <ProductRow product={product} onPress={() => onOpen(product)} />
));

type Types = Parameters<typeof SelectionChips>[0]['selectedItems'];

/** Only the types that the server's settings show can be chosen. */
function TypeChips({ value, onChange }: FilterFieldProps<Types>) {
  const { SaleProduct } = useTypes();
  const values = useSelector(({ appConfig }) => appConfig.mobileSettings?.productTypesToDisplay);
  return (
    <SelectionChips
      selection={SaleProduct?.productTypeSelect}
      values={values ?? undefined}
      selectedItems={value}
      onChange={onChange}
    />
  );
}

const typeFilter: ListFilter<Types> = {
  argument: 'productTypeSelect',
  Field: TypeChips,
  spot: 'chips',
  start: [],
  // Without a choice, what the screen itself asks for holds.
  getArguments: (types) => (types.length === 0 ? {} : { productTypeSelect: types }),
};

const categoryFilter: ListFilter = {
  ...recordFilter('productCategory', ProductCategorySearchBar),
  getArguments: (productCategory) => ({ productCategory }),
};

const PRODUCTS: RecordListTable<SaleProductRecord> = {
  place: productReducer.places.productList,
  Card,
  screen: 'ProductSaleDetailsScreen',
  param: 'productId',
  placeholder: 'Base_Search',
  displayRecord: displayItemName,
  keepsFound: true,
  filters: [categoryFilter, typeFilter],
};

export const ProductSaleListScreen = () => (
  <RecordListScreen table={PRODUCTS} search={useProductSearch()} />
);
