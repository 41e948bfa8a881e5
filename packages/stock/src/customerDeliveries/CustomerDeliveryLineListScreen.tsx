import type { ScreenProps } from '@yav/core';
import { MoveLineListScreen } from '../moveLines/MoveLineListScreen';
import { customerDeliveryKind } from './customerDeliveryKind';

export const CustomerDeliveryLineListScreen = ({
  route,
}: ScreenProps<'CustomerDeliveryLineListScreen'>) => (
  <MoveLineListScreen kind={customerDeliveryKind} move={route.params.customerDelivery} />
);
