/*
 * Has the user check the product of a delivery line before going on. The shared check screen gets
 * its route names and scan keys from the delivery kind.
 */
import type { ScreenProps } from '@yav/core';
import { MoveHeader } from '../moveLines/MoveHeader';
import { ProductCheckScreen } from '../moveLines/ProductCheckScreen';
import { customerDeliveryKind } from './customerDeliveryKind';

export const CustomerDeliverySelectProductScreen = ({
  route: { params },
}: ScreenProps<'CustomerDeliverySelectProductScreen'>) => (
  <ProductCheckScreen
    routes={customerDeliveryKind}
    params={params}
    header={
      <MoveHeader
        move={params.customerDelivery}
        line={params.customerDeliveryLine}
        isStockChecked
      />
    }
  />
);
