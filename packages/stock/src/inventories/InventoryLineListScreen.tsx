import { RecordListScreen, type ScreenProps } from '@yav/core';
import { InventoryBand } from './InventoryHeader';
import { INVENTORY_LINES } from './inventoryLineTable';
import { useNewestInventory } from './useNewestInventory';

export function InventoryLineListScreen({ route }: ScreenProps<'InventoryLineListScreen'>) {
  const inventory = useNewestInventory(route.params.inventory);
  return (
    <RecordListScreen
      table={INVENTORY_LINES}
      owner={inventory}
      header={<InventoryBand inventory={inventory} />}
    />
  );
}
