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
import { ProductCard } from './ProductCard';
import { ProductCategorySearchBar } from './ProductCategorySearchBar';
import { productReducer } from './productSlice';
import type { SaleProductRecord } from './SaleProductRecord';
import { useProductSearch } from './useProductSearch';

const ProductRow = memo(({ record: product, onOpen }: RecordCardProps<SaleProductRecord>) => (
  <ProductCard
    picture={product.picture}
    name={product.name}
    code={product.code}
    productFamily={product.productFamily?.name}
    productCategory={product.productCategory?.name}
    description={product.description}
    isConfigurator={product.configurator != null}
    unit={product.saleCurrency?.symbol}
    salePrice={product.salePrice}
    onPress={() => onOpen(product)}
  />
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
  Card: ProductRow,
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
