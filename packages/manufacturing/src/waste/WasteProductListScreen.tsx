import {
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  RecordScreen,
  type ScreenProps,
  useNavigation,
  usePermitted,
} from '@yav/core';
import { memo, useMemo, useState } from 'react';
import { MODEL } from '../models/MODEL';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { OrderBand } from '../orders/OrderBand';
import { useOpenOrder } from '../orders/useOpenOrder';
import type { ProdProductRecord } from '../products/prodProductSlice';
import { DeclareWasteButton } from './DeclareWasteButton';
import { useIsOpenForWaste } from './useIsOpenForWaste';
import { WasteProductCard } from './WasteProductCard';
import { wasteProductReducer } from './wasteProductSlice';

const WasteProductRow = memo(({ record, onOpen }: RecordCardProps<ProdProductRecord>) => (
  <WasteProductCard
    productName={record.product?.fullName ?? record.product?.name}
    wasteQty={record.qty}
    unitName={record.unit?.name}
    onPress={() => onOpen(record)}
  />
));

const WASTE_PRODUCTS: RecordListTable<ProdProductRecord, ManufOrderRecord> = {
  place: wasteProductReducer.places.wasteProductList,
  Card: WasteProductRow,
  placeholder: 'Manufacturing_Product',
  scanKey: 'product_manufacturing-order-waste-product-list',
  displayRecord: ({ product }) => product?.fullName,
  useOpening: ({ id: manufOrderId }) => {
    const { navigate } = useNavigation();
    return useMemo(
      () => ({
        openRecord: ({ id: wasteProductId }: ProdProductRecord) =>
          navigate('WasteProductDetailsScreen', { manufOrderId, wasteProductId }),
      }),
      [navigate, manufOrderId],
    );
  },
};

function OpenList({ order, isOpen }: { order: ManufOrderRecord; isOpen: boolean }) {
  const { navigate } = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.ProdProduct });
  const addProduct = () => navigate('WasteProductSelectProductScreen', { manufOrder: order });
  return (
    <RecordList
      table={WASTE_PRODUCTS}
      owner={order}
      header={
        <OrderBand
          order={order}
          title="Manufacturing_WasteDeclaration"
          onAdd={canCreate && isOpen ? addProduct : undefined}
        />
      }
    />
  );
}

/** What was spoilt while an order was made, until it is declared. */
export function WasteProductListScreen({
  route: { params },
}: ScreenProps<'WasteProductListScreen'>) {
  const source = useOpenOrder(params.manufOrder.id);
  // After a declaration only an order that was read since tells whether there may be another.
  const [declaredFor, setDeclaredFor] = useState<ManufOrderRecord>();
  const isOpen =
    useIsOpenForWaste(source.record ?? params.manufOrder) && source.record !== declaredFor;
  return (
    <RecordScreen
      source={source}
      hasOwnScroll
      fixedItems={(order) => (
        <DeclareWasteButton
          order={order}
          isOffered={isOpen}
          onDeclare={() => setDeclaredFor(order)}
        />
      )}
    >
      {(order) => <OpenList order={order} isOpen={isOpen} />}
    </RecordScreen>
  );
}
