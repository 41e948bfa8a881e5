import {
  getOwnedList,
  type ScreenProps,
  useDispatch,
  useReadFailure,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Screen, ScrollList } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { ProductVariantCard } from './ProductVariantCard';
import { fetchProductVariants } from './productVariantSlice';
import type { StockProductRecord } from './StockProductRecord';
import { useProductOpening } from './useProductOpening';

export function ProductListVariantScreen({
  route: { params },
}: ScreenProps<'ProductListVariantScreen'>) {
  const { product, companyID, stockLocationId } = params;
  const productVariantParentId = product.parentProduct?.id;
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const variants = useSelector((state) => state.productVariant);
  const { openRecord } = useProductOpening();

  const { hasFailed, follow } = useReadFailure();
  const fetchPage = useCallback(
    (page: number) => {
      if (productVariantParentId == null) return;
      follow(dispatch(fetchProductVariants({ productVariantParentId, page })));
    },
    [dispatch, follow, productVariantParentId],
  );
  const availabiltyData = useMemo(
    () => ({ stockLocationId, companyId: companyID }),
    [stockLocationId, companyID],
  );
  const renderVariant = useCallback(
    ({ item: variant }: { item: StockProductRecord }) => (
      <ProductVariantCard
        name={variant.name}
        code={variant.code}
        productId={variant.id}
        productVersion={variant.version}
        availabiltyData={availabiltyData}
        picture={variant.picture}
        onPress={() => openRecord(variant)}
      />
    ),
    [availabiltyData, openRecord],
  );

  return (
    <Screen removeSpaceOnTop>
      <ScrollList<StockProductRecord>
        data={getOwnedList(variants, 'productListVariables', productVariantParentId)}
        loadingList={variants.loadingProductList}
        moreLoading={variants.moreLoading}
        isListEnd={variants.isListEnd || productVariantParentId == null}
        hasFailed={hasFailed}
        renderItem={renderVariant}
        fetchData={fetchPage}
        translator={t}
      />
    </Screen>
  );
}
