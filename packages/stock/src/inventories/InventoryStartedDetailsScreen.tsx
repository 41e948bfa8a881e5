import type { ScreenProps } from '@yav/core';
import { InventoryDetails } from './InventoryDetails';
import { InventorySearchLineContainer } from './InventorySearchLineContainer';

export const InventoryStartedDetailsScreen = ({
  route,
}: ScreenProps<'InventoryStartedDetailsScreen'>) => (
  <InventoryDetails inventoryId={route.params.inventoryId}>
    {(inventory) => <InventorySearchLineContainer inventory={inventory} />}
  </InventoryDetails>
);
