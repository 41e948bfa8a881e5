import {
  FailedRead,
  isEmpty,
  RecordScreen,
  type ScreenProps,
  useContextRegister,
  useDispatch,
  useReadFailure,
  useReadInFront,
  useSelector,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { Label } from '@yav/ui';
import { useCallback, useMemo, useState } from 'react';
import { MODEL } from '../models/MODEL';
import { CompanyPicker } from '../shared/CompanyPicker';
import { ProductDescription } from './ProductDescription';
import { ProductDropdownCard } from './ProductDropdownCard';
import { ProductFloatingButton } from './ProductFloatingButton';
import { ProductHeader } from './ProductHeader';
import { fetchProductCompanyConfig, productReducer } from './productSlice';
import type { SaleProductRecord } from './SaleProductRecord';

/** Reads what the company has set for the product, also when another product was open meanwhile. */
function useCompanyConfig(productId: number, companyId?: number) {
  const dispatch = useDispatch();
  const { hasFailed, follow } = useReadFailure();
  const read = useCallback(
    () => follow(dispatch(fetchProductCompanyConfig({ companyId, productId }))),
    [dispatch, follow, companyId, productId],
  );
  useReadInFront(read);

  const isAbsent = useSelector(
    ({ sale_product }) =>
      !sale_product.loadingProductCompany && isEmpty(sale_product.productCompany),
  );
  return { read, hasFailed, isMissing: companyId != null && !hasFailed && isAbsent };
}

export function ProductSaleDetailsScreen({
  route: {
    params: { productId },
  },
}: ScreenProps<'ProductSaleDetailsScreen'>) {
  const { t } = useTranslator();
  const activeCompany = useSelector(({ user }) => user.user.activeCompany);
  const [company, setCompany] = useState(activeCompany);
  const source = useStoredRecord<SaleProductRecord>(productReducer.places.product, productId);
  const { read, hasFailed, isMissing } = useCompanyConfig(productId, company?.id);
  useContextRegister(
    useMemo(() => ({ models: [{ model: MODEL.Product, id: productId }] }), [productId]),
  );
  const refresh = () => {
    source.refresh();
    void read();
  };

  return (
    <RecordScreen
      source={{ ...source, refresh }}
      header={(product) => <ProductHeader product={product} />}
      floatingItems={(product) => <ProductFloatingButton product={product} />}
    >
      {(product) => (
        <>
          <Label type="info" visible={isMissing} message={t('Sale_NoConfigPerCompany')} />
          <CompanyPicker company={company} setCompany={setCompany} />
          {hasFailed && <FailedRead onRetry={read} />}
          <ProductDescription product={product} />
          <ProductDropdownCard product={product} />
        </>
      )}
    </RecordScreen>
  );
}
