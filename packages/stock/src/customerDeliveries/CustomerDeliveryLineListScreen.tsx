import { MoveLineListScreen } from '../moveLines/MoveLineListScreen';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { customerDeliveryKind } from './customerDeliveryKind';

type CustomerDeliveryLineListScreenProps = {
  route: { params: { customerDelivery: StockMoveRecord } };
};

export const CustomerDeliveryLineListScreen = ({ route }: CustomerDeliveryLineListScreenProps) => (
  <MoveLineListScreen kind={customerDeliveryKind} move={route.params.customerDelivery} />
);
