import type { ScreenProps } from '@yav/core';
import { TrackingNumberCheckScreen } from '../moveLines/TrackingNumberCheckScreen';
import { InventoryBand } from './InventoryHeader';
import { INVENTORY_ROUTES } from './inventoryLineTable';

export const InventorySelectTrackingScreen = ({
  route: { params },
}: ScreenProps<'InventorySelectTrackingScreen'>) => (
  <TrackingNumberCheckScreen
    routes={INVENTORY_ROUTES}
    params={params}
    productName={params.product.fullName ?? params.inventoryLine?.product?.fullName}
    header={<InventoryBand inventory={params.inventory} />}
  />
);
