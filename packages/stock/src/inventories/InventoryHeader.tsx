import { RecordSummary, useDateFormat, useTypes } from '@yav/core';
import type { ReactNode } from 'react';
import type { InventoryRecord } from './InventoryRecord';

type InventoryHeaderProps = {
  reference?: string;
  status?: number;
  date?: string | null;
  stockLocation?: string;
  children?: ReactNode;
};

/** The band at the top of the screens of an inventory and of its lines. */
export function InventoryHeader({
  reference,
  status,
  date,
  stockLocation,
  children,
}: InventoryHeaderProps) {
  const formatDay = useDateFormat();
  const { Inventory } = useTypes();
  return (
    <RecordSummary
      title={reference}
      texts={[formatDay(date), stockLocation ? { iconName: 'house', title: stockLocation } : null]}
      badges={[{ selection: Inventory?.statusSelect, value: status }]}
    >
      {children}
    </RecordSummary>
  );
}

/** The same for a record. Until it is started, the planned start matters. */
export function InventoryBand({
  inventory,
  children,
}: {
  inventory: InventoryRecord;
  children?: ReactNode;
}) {
  const { Inventory } = useTypes();
  const { inventorySeq, statusSelect, plannedStartDateT, plannedEndDateT } = inventory;
  const isPlanned = statusSelect === Inventory?.statusSelect.Planned;
  return (
    <InventoryHeader
      reference={inventorySeq}
      status={statusSelect}
      date={isPlanned ? plannedStartDateT : plannedEndDateT}
      stockLocation={inventory.stockLocation?.name}
    >
      {children}
    </InventoryHeader>
  );
}
