import { RecordScreen, useStoredRecord } from '@yav/core';
import type { ReactNode } from 'react';
import { InventoryButtons } from './InventoryButtons';
import { InventoryDetailsHeader } from './InventoryDetailsHeader';
import { InventoryLocationsMoveCard } from './InventoryLocationsMoveCard';
import type { InventoryRecord } from './InventoryRecord';
import { inventoryReducer } from './inventorySlice';

type InventoryDetailsProps = {
  inventoryId: number;
  children: (inventory: InventoryRecord) => ReactNode;
};

/** What the details of an inventory show at every status, and what `children` add. */
export function InventoryDetails({ inventoryId, children }: InventoryDetailsProps) {
  const source = useStoredRecord<InventoryRecord>(inventoryReducer.places.inventory, inventoryId);

  return (
    <RecordScreen
      source={source}
      header={(inventory) => <InventoryDetailsHeader inventory={inventory} />}
      fixedItems={(inventory) => <InventoryButtons inventory={inventory} />}
    >
      {(inventory) => (
        <>
          <InventoryLocationsMoveCard inventory={inventory} />
          {children(inventory)}
        </>
      )}
    </RecordScreen>
  );
}
