import {
  RecordScreen,
  type ScreenProps,
  useAwaitedRecord,
  useEnteredValue,
  usePermitted,
  useSelector,
  useStoredRecord,
  useTranslator,
  useTypes,
} from '@yav/core';
import { EditableInput } from '@yav/ui';
import { DescriptionCard } from '../cards/DescriptionCard';
import { MODEL } from '../models/MODEL';
import { LineProductCard } from '../products/LineProductCard';
import { useProductFromId } from '../products/useProductFromId';
import { Inventory } from './Inventory';
import { InventoryBand } from './InventoryHeader';
import { InventoryLineButtons } from './InventoryLineButtons';
import { InventoryLineQuantityCard } from './InventoryLineQuantityCard';
import { InventoryLineTrackingNumberSelect } from './InventoryLineTrackingNumberSelect';
import type { InventoryLineRecord } from './InventoryRecord';
import { inventoryLineReducer } from './inventoryLineSlice';
import { useNewestInventory } from './useNewestInventory';

/** Counts a line or, without the id of one, a product that the inventory doesn't know of yet. */
export function InventoryLineDetailsScreen({
  route: { params },
}: ScreenProps<'InventoryLineDetailsScreen'>) {
  const { t } = useTranslator();
  const { Completed } = useTypes().Inventory?.statusSelect ?? {};
  const { readonly } = usePermitted({ modelName: MODEL.InventoryLine });
  const inventory = useNewestInventory(params.inventory);
  const isInventoryRead = useSelector((state) => state.inventory.loading);
  const { statusSelect = 0 } = inventory;

  const lineSource = useStoredRecord<InventoryLineRecord>(
    inventoryLineReducer.places.inventoryLine,
    params.inventoryLineId,
  );
  const { record: line } = lineSource;
  const isNew = params.inventoryLineId == null;
  useAwaitedRecord(isNew);
  const productSource = useProductFromId(line?.product?.id ?? params.productId);
  const { record: product } = productSource;
  // A new line is sent with the version of the inventory, which the line before may have raised.
  const newLineSource = { ...productSource, isReading: productSource.isReading || isInventoryRead };

  const trackingNumber = line?.trackingNumber ?? params.trackingNumber;
  const isTrackingNumberNeeded = Inventory.isTrackingNumberSelectVisible(
    statusSelect,
    line?.product ?? product,
    trackingNumber,
  );
  const entryId = line?.id ?? `${params.productId}/${trackingNumber?.id}`;
  const [realQty, setRealQty] = useEnteredValue(entryId, Number(line?.realQty ?? 0));
  const [description, setDescription] = useEnteredValue(entryId, line?.description ?? null);
  const [rack, setRack] = useEnteredValue(entryId, '');

  return (
    <RecordScreen<object>
      source={isNew ? newLineSource : lineSource}
      header={() => <InventoryBand inventory={inventory} />}
      fixedItems={() => (
        <InventoryLineButtons
          inventory={inventory}
          inventoryLine={line}
          productId={params.productId}
          trackingNumber={trackingNumber}
          rack={rack}
          realQty={realQty}
          description={description}
          visible={!isTrackingNumberNeeded}
        />
      )}
    >
      {() => (
        <>
          <LineProductCard
            product={product}
            name={line?.product?.name}
            trackingNumber={trackingNumber}
            locker={line?.rack}
          />
          {line && (
            <InventoryLineTrackingNumberSelect
              product={line.product}
              inventoryLine={line}
              visible={!readonly && isTrackingNumberNeeded}
            />
          )}
          <InventoryLineQuantityCard
            inventory={inventory}
            inventoryLine={line}
            realQty={realQty}
            setRealQty={setRealQty}
            readonly={readonly}
          />
          {line ? (
            <DescriptionCard
              key={line.id}
              description={description}
              isEditable={!readonly && statusSelect < Completed}
              onTyping={setDescription}
            />
          ) : (
            <EditableInput
              placeholder={t('Stock_Locker')}
              defaultValue={rack}
              onChange={setRack}
              onValidate={setRack}
            />
          )}
        </>
      )}
    </RecordScreen>
  );
}
