import { SaveButton, usePermitted, useTranslator, useTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { InventoryLineRecord, InventoryRecord } from './InventoryRecord';
import { createNewInventoryLine, updateInventoryLine } from './inventoryLineSlice';

type InventoryLineButtonsProps = {
  inventory: InventoryRecord;
  /** Absent while the line is being created. */
  inventoryLine?: InventoryLineRecord;
  /** Of the line that is being created. */
  productId?: number;
  trackingNumber?: { id: number } | null;
  rack: string;
  realQty: number;
  description: string | null;
  visible?: boolean;
};

export function InventoryLineButtons({
  inventory,
  inventoryLine,
  productId,
  trackingNumber,
  rack,
  realQty,
  description,
  visible = true,
}: InventoryLineButtonsProps) {
  const { t } = useTranslator();
  const { InProgress, Validated } = useTypes().Inventory?.statusSelect ?? {};
  const { canCreate, readonly } = usePermitted({ modelName: MODEL.InventoryLine });
  const { id: inventoryId, version: inventoryVersion, statusSelect = 0 } = inventory;
  const isAllowed = inventoryLine ? !readonly && statusSelect !== Validated : canCreate;
  if (!visible || !isAllowed) return null;

  const create = () =>
    createNewInventoryLine({
      inventoryId,
      inventoryVersion,
      productId,
      trackingNumberId: trackingNumber?.id,
      rack: rack || null,
      realQty,
    });
  const update = ({ id: inventoryLineId, version }: InventoryLineRecord) =>
    updateInventoryLine({ inventoryLineId, version, realQty, description, inventoryId });
  const updateTitle = statusSelect <= InProgress ? 'Base_Save' : 'Base_Check';
  return (
    <SaveButton
      title={t(inventoryLine ? updateTitle : 'Base_Add')}
      write={() => (inventoryLine ? update(inventoryLine) : create())}
      leave={(navigation) => navigation.pop()}
    />
  );
}
