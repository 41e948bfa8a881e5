import type { ScreenProps } from '@yav/core';
import { InventoryDescription } from './InventoryDescription';
import { InventoryDetails } from './InventoryDetails';

export const InventoryPlannedDetailsScreen = ({
  route,
}: ScreenProps<'InventoryPlannedDetailsScreen'>) => (
  <InventoryDetails inventoryId={route.params.inventoryId}>
    {(inventory) => <InventoryDescription inventory={inventory} />}
  </InventoryDetails>
);
