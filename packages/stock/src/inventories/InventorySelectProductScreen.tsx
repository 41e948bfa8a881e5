import type { ScreenProps } from '@yav/core';
import { ProductCheckScreen } from '../moveLines/ProductCheckScreen';
import { InventoryBand } from './InventoryHeader';
import { INVENTORY_ROUTES } from './inventoryLineTable';

export const InventorySelectProductScreen = ({
  route: { params },
}: ScreenProps<'InventorySelectProductScreen'>) => (
  <ProductCheckScreen
    routes={INVENTORY_ROUTES}
    params={params}
    header={<InventoryBand inventory={params.inventory} />}
  />
);
