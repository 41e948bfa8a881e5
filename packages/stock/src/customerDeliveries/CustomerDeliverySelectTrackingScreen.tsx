/*
 * Has the user check the tracking number of a delivery line, as the product screen does for the
 * product. The name shown comes from the product in the params, not from the line.
 */
import type { ScreenProps } from '@yav/core';
import { MoveHeader } from '../moveLines/MoveHeader';
import { TrackingNumberCheckScreen } from '../moveLines/TrackingNumberCheckScreen';
import { customerDeliveryKind } from './customerDeliveryKind';

export const CustomerDeliverySelectTrackingScreen = ({
  route: { params },
}: ScreenProps<'CustomerDeliverySelectTrackingScreen'>) => (
  <TrackingNumberCheckScreen
    routes={customerDeliveryKind}
    params={params}
    productName={params.product.name}
    header={
      <MoveHeader
        move={params.customerDelivery}
        line={params.customerDeliveryLine}
        isStockChecked
      />
    }
  />
);
