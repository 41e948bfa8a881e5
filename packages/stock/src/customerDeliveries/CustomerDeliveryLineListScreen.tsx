/*
 * Lists the lines of the delivery given in the route params, using the line table of the delivery
 * kind with that delivery as owner.
 */
import { RecordListScreen, type ScreenProps } from '@yav/core';
import { MoveHeader } from '../moveLines/MoveHeader';
import { customerDeliveryKind } from './customerDeliveryKind';

export const CustomerDeliveryLineListScreen = ({
  route: { params },
}: ScreenProps<'CustomerDeliveryLineListScreen'>) => (
  <RecordListScreen
    table={customerDeliveryKind.lines}
    owner={params.customerDelivery}
    header={<MoveHeader move={params.customerDelivery} />}
  />
);
