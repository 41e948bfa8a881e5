import { RecordListScreen, type ScreenProps } from '@yav/core';
import { InventoryBand } from './InventoryHeader';
import { INVENTORY_LINES } from './inventoryLineTable';

export const InventoryLineListScreen = ({
  route: {
    params: { inventory },
  },
}: ScreenProps<'InventoryLineListScreen'>) => (
  <RecordListScreen
    table={INVENTORY_LINES}
    owner={inventory}
    header={<InventoryBand inventory={inventory} />}
  />
);
