import {
  RecordScreen,
  type ScreenProps,
  useEnteredValue,
  usePermitted,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { LineProductCard } from '@yav/stock';
import { QuantityCard, Text } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { OrderBand } from '../orders/OrderBand';
import { useOpenOrder } from '../orders/useOpenOrder';
import { ProdProductFixedItems } from '../products/ProdProductFixedItems';
import { type ProdProductRecord, prodProductReducer } from '../products/prodProductSlice';
import { useIsOpenForWaste } from './useIsOpenForWaste';
import { addWasteProductToManufOrder, updateWasteProductOfManufOrder } from './wasteProductSlice';

/** How much of a product was spoilt. */
export function WasteProductDetailsScreen({
  route: {
    params: { manufOrderId, wasteProductId, product: newProduct },
  },
}: ScreenProps<'WasteProductDetailsScreen'>) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: MODEL.ProdProduct });
  const order = useOpenOrder(manufOrderId);
  const isOpen = useIsOpenForWaste(order.record ?? { id: manufOrderId });
  const waste = useStoredRecord<ProdProductRecord>(
    prodProductReducer.places.prodProduct,
    wasteProductId,
  );
  const product = waste.record?.product ?? newProduct;
  const unit = waste.record?.unit ?? newProduct?.unit;
  const [quantity, setQuantity] = useEnteredValue(
    wasteProductId ?? newProduct?.id,
    Number(waste.record?.qty ?? 0),
  );
  const isKnown = wasteProductId === undefined || waste.isHeld;
  const refresh = () => {
    order.refresh();
    waste.refresh();
  };

  return (
    <RecordScreen
      source={{ ...order, refresh }}
      header={(shown) => <OrderBand order={shown} />}
      fixedItems={(held) => (
        <ProdProductFixedItems
          show={isOpen && isKnown}
          disabled={wasteProductId !== undefined && waste.isReading}
          prodProduct={waste.record}
          onPressUpdate={({ id, version }) =>
            updateWasteProductOfManufOrder({
              prodProductId: id,
              prodProductVersion: version,
              qty: quantity,
            })
          }
          onPressCreate={() =>
            addWasteProductToManufOrder({
              manufOrderId,
              manufOrderVersion: held.version,
              productId: newProduct?.id,
              qty: quantity,
            })
          }
          leave={(navigation) =>
            navigation.navigate('WasteProductListScreen', { manufOrder: held })
          }
        />
      )}
    >
      {() => (
        <>
          <LineProductCard product={product} />
          <QuantityCard
            labelQty={t('Manufacturing_WasteQty')}
            defaultValue={quantity}
            onValueChange={setQuantity}
            editable={!readonly && isOpen && isKnown}
            isBigButton
            translator={t}
          >
            <Text fontSize={16}>{`${t('Stock_Unit')}: ${unit?.name ?? ''}`}</Text>
          </QuantityCard>
        </>
      )}
    </RecordScreen>
  );
}
