import { useQuantityFormat, useTranslator, useTypes } from '@yav/core';
import { CountedQuantityCard } from '../cards/CountedQuantityCard';
import type { InventoryLineRecord, InventoryRecord } from './InventoryRecord';

type InventoryLineQuantityCardProps = {
  inventory: InventoryRecord;
  /** Absent while the line is being created. */
  inventoryLine?: InventoryLineRecord;
  realQty: number;
  setRealQty: (quantity: number) => void;
  readonly?: boolean;
};

export function InventoryLineQuantityCard({
  inventory,
  inventoryLine,
  realQty,
  setRealQty,
  readonly = false,
}: InventoryLineQuantityCardProps) {
  const { t } = useTranslator();
  const { Inventory } = useTypes();
  const formatQuantity = useQuantityFormat();
  const isValidated = inventory.statusSelect === Inventory?.statusSelect.Validated;
  return (
    <CountedQuantityCard
      label="Stock_PhysicalQty"
      databaseText={
        inventoryLine
          ? `${formatQuantity(inventoryLine.currentQty)} ${inventoryLine.unit?.name ?? ''}`
          : t('Base_Unknown')
      }
      quantity={realQty}
      setQuantity={setRealQty}
      editable={!readonly && !isValidated}
    />
  );
}
