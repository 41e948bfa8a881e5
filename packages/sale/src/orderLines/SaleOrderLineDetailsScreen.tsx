import {
  joinRecords,
  RecordScreen,
  type ScreenProps,
  useContextRegister,
  useNavigation,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import { useMemo } from 'react';
import { MODEL } from '../models/MODEL';
import { SaleOrderHeader } from '../orderDetails/SaleOrderHeader';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { saleOrderReducer } from '../orders/saleOrderSlice';
import { PricedProductCard } from '../products/PricedProductCard';
import { ProductRow } from '../products/ProductRow';
import { SaleOrderLineDropdownCards } from './SaleOrderLineDropdownCards';
import { SaleOrderLinePriceDetails } from './SaleOrderLinePriceDetails';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';
import { saleOrderLineReducer } from './saleOrderLineSlice';

type LineProductProps = Pick<SaleOrderLineRecord, 'product' | 'productName'>;

/** What is sold: a product, or what was written on a line without one. */
function LineProduct({ product, productName }: LineProductProps) {
  const { navigate } = useNavigation();
  if (product?.id == null) {
    if (!productName) return null;
    return <PricedProductCard name={productName} touchable={false} showArrow={false} />;
  }
  return (
    <ProductRow
      product={product}
      displayPrice={false}
      onPress={() => navigate('ProductSaleDetailsScreen', { productId: product.id })}
    />
  );
}

export function SaleOrderLineDetailsScreen({ route }: ScreenProps<'SaleOrderLineDetailsScreen'>) {
  const { t } = useTranslator();
  const { saleOrderId, saleOrderLineId } = route.params;
  const order = useStoredRecord<SaleOrderRecord>(saleOrderReducer.places.saleOrder, saleOrderId);
  const line = useStoredRecord<SaleOrderLineRecord>(
    saleOrderLineReducer.places.saleOrderLine,
    saleOrderLineId,
  );
  // Only what this route's line holds: the product would go into the cart.
  const isKnown = line.record !== undefined;
  const productId = line.record?.product?.id;
  useContextRegister(
    useMemo(
      () => ({
        models: [
          { model: MODEL.SaleOrder, id: saleOrderId },
          ...(isKnown ? [{ model: MODEL.SaleOrderLine, id: saleOrderLineId }] : []),
          ...(productId == null ? [] : [{ model: MODEL.Product, id: productId }]),
        ],
      }),
      [saleOrderId, saleOrderLineId, isKnown, productId],
    ),
  );

  return (
    <RecordScreen
      source={joinRecords(order, line)}
      header={([saleOrder]) => <SaleOrderHeader saleOrder={saleOrder} />}
    >
      {([saleOrder, saleOrderLine]) => (
        <>
          <SaleOrderLinePriceDetails saleOrder={saleOrder} saleOrderLine={saleOrderLine} />
          <LineProduct {...saleOrderLine} />
          <NotesCard title={t('Base_Description')} data={saleOrderLine.description} />
          <SaleOrderLineDropdownCards saleOrderLine={saleOrderLine} />
        </>
      )}
    </RecordScreen>
  );
}
