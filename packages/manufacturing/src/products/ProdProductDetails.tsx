/*
 * Shows one product of an order and saves its quantity, either for an existing line or for a
 * product about to be added. The presence of a line decides which: with it the save updates the
 * stock move line, without it the save creates a product from the given record and tracking
 * number. The quantity is local state, shared by the card that edits it and the button that sends
 * it. Both writes take the version of the order that RecordScreen holds, not one from the route.
 */
import {
  RecordScreen,
  uncheckedScreen,
  useEnteredValue,
  usePermitted,
  useQuantityFormat,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { LineProductCard, type StockProductRecord, type TrackingNumberRecord } from '@yav/stock';
import { QuantityCard, Text } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { OrderBand } from '../orders/OrderBand';
import { useOpenOrder } from '../orders/useOpenOrder';
import { ConsumedProductTrackingNumberSelect } from './ConsumedProductTrackingNumberSelect';
import { ProdProductFixedItems } from './ProdProductFixedItems';
import type { ProdProductLine } from './ProdProductLine';
import type { ProductKind } from './ProductKind';
import { addProdProductToManufOrder, updateProdProductOfManufOrder } from './prodProductSlice';
import { useIsInProgress } from './useIsInProgress';
import { useNewestLine } from './useNewestLine';

/**
 * The selection screens pass these on while there is no line yet; on saving, their ids go into the
 * create action.
 */
export type NewLine = {
  product?: StockProductRecord;
  /** Of a tracked product. */
  trackingNumber?: TrackingNumberRecord;
};

type ContentProps = {
  kind: ProductKind;
  order: ManufOrderRecord;
  /** Absent while a product is being added. */
  line?: ProdProductLine;
  product?: StockProductRecord;
  trackingNumber?: TrackingNumberRecord | null;
  /**
   * Held by ProdProductDetails, because the save button outside this content sends it too.
   */
  quantity: number;
  setQuantity: (quantity: number) => void;
};

/**
 * The picker for a tracking number shows up only on a consumed line whose product is tracked and
 * which has no number yet, and only if the user may write.
 */
function DetailsContent({
  kind,
  order,
  line,
  product,
  trackingNumber,
  quantity,
  setQuantity,
}: ContentProps) {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  const { readonly } = usePermitted({ modelName: MODEL.ProdProduct });
  const isOpen = useIsInProgress(order);
  // A product that hasn't been read yet counts as untracked, so neither a number nor the picker
  // appears before its record is there.
  const isTracked = product?.trackingNumberConfiguration != null;
  // A line names its unit in unitName, a product in name. A line without a unit doesn't fall back
  // on that of the product.
  const unit = line ? line.unit?.unitName : product?.unit?.name;
  return (
    <>
      {/* It has its place before the product is read: the buttons below don't move. */}
      <LineProductCard
        product={product}
        name={line?.productName}
        trackingNumber={isTracked ? trackingNumber : null}
      />
      {kind.type === 'consumed' && line && (
        <ConsumedProductTrackingNumberSelect
          product={product}
          stockMoveLineId={line.stockMoveLineId}
          stockMoveLineVersion={line.stockMoveLineVersion}
          manufOrderId={order.id}
          manufOrderVersion={order.version}
          visible={!readonly && isTracked && !trackingNumber}
        />
      )}
      <QuantityCard
        labelQty={t(kind.quantityTitle)}
        defaultValue={quantity}
        onValueChange={setQuantity}
        editable={!readonly && isOpen}
        isBigButton
        translator={t}
      >
        <Text fontSize={16}>
          {`${t('Manufacturing_PlannedQty')}: ${formatQuantity(line?.plannedQty)} ${unit ?? ''}`}
        </Text>
      </QuantityCard>
    </>
  );
}

type ProdProductDetailsProps = NewLine & {
  kind: ProductKind;
  manufOrderId: number;
  /** Absent while a product is being added. */
  line?: ProdProductLine;
};

/** How much of a product an order has taken or made. */
export function ProdProductDetails({
  kind,
  manufOrderId,
  line: givenLine,
  product: newProduct,
  trackingNumber: newNumber,
}: ProdProductDetailsProps) {
  const order = useOpenOrder(manufOrderId);
  const line = useNewestLine(kind, givenLine, manufOrderId);
  const lineProduct = useStoredRecord<StockProductRecord>(kind.product, line?.productId);
  // The product from the route counts only while there is no line; with one, the record read by
  // the line's productId is shown, and it may still be absent.
  const product = line ? lineProduct.record : newProduct;
  // A newly chosen number comes first. Otherwise only a consumed line shows the number it holds; a
  // produced one gives null here.
  const trackingNumber = newNumber ?? (kind.type === 'consumed' ? line?.trackingNumber : null);
  // The entry belongs to the line or, without one, to the new product. It starts with the line's
  // real quantity, or with 0 if there is none.
  const [quantity, setQuantity] = useEnteredValue(
    line?.id ?? newProduct?.id,
    Number(line?.realQty ?? 0),
  );
  // A hook has to run on each render, so an object with just the id takes the order's place until
  // the record is read.
  const isOpen = useIsInProgress(order.record ?? { id: manufOrderId });
  // Takes the place of the order's own refresh in the source below, so that the line's product is
  // read again along with the order.
  const refresh = () => {
    order.refresh();
    lineProduct.refresh();
  };

  return (
    <RecordScreen
      source={{ ...order, refresh }}
      header={(shown) => <OrderBand order={shown} />}
      fixedItems={(held) => (
        <ProdProductFixedItems
          show={isOpen}
          prodProduct={line}
          onPressUpdate={({ stockMoveLineId, stockMoveLineVersion }) =>
            updateProdProductOfManufOrder({
              type: kind.type,
              stockMoveLineId,
              stockMoveLineVersion,
              prodProductQty: quantity,
              manufOrderId,
              manufOrderVersion: held.version,
            })
          }
          onPressCreate={() =>
            addProdProductToManufOrder({
              productType: kind.type,
              productId: newProduct?.id,
              trackingNumberId: newNumber?.id,
              qty: quantity,
              manufOrderId,
              manufOrderVersion: held.version,
            })
          }
          leave={({ navigate }) =>
            navigate(uncheckedScreen(kind.screens.list), { manufOrder: held })
          }
        />
      )}
    >
      {(held) => (
        <DetailsContent
          kind={kind}
          order={held}
          line={line}
          product={product}
          trackingNumber={trackingNumber}
          quantity={quantity}
          setQuantity={setQuantity}
        />
      )}
    </RecordScreen>
  );
}
