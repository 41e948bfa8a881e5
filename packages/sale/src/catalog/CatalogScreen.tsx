import {
  displayItemName,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  useDispatch,
  useNoOpening,
  useSelector,
} from '@yav/core';
import { memo, useEffect } from 'react';
import { inTurn } from '../cart/changeActiveCart';
import { fetchActiveCart } from '../cart/fetchActiveCart';
import { productReducer } from '../products/productSlice';
import type { SaleProductRecord } from '../products/SaleProductRecord';
import { useProductSearch } from '../products/useProductSearch';
import { CatalogActionCard } from './CatalogActionCard';

const CatalogRow = memo(({ record }: RecordCardProps<SaleProductRecord>) => (
  <CatalogActionCard product={record} />
));

const CATALOG: RecordListTable<SaleProductRecord> = {
  place: productReducer.places.productList,
  Card: CatalogRow,
  placeholder: 'Base_Search',
  scanKey: 'sale_catalog_scanKey',
  displayRecord: displayItemName,
  keepsFound: true,
  useOpening: useNoOpening,
};

export function CatalogScreen() {
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const isGenericProductShown = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isGenericProductShown,
  );
  useEffect(() => {
    dispatch(inTurn(fetchActiveCart({ userId }), { isRead: true }));
  }, [dispatch, userId]);

  return (
    <RecordListScreen table={CATALOG} search={{ ...useProductSearch(), isGenericProductShown }} />
  );
}
