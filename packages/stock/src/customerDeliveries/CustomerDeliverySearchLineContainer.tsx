import { MoveLinePreview } from '../moveLines/MoveLinePreview';
import { customerDeliveryKind } from './customerDeliveryKind';

export const CustomerDeliverySearchLineContainer = () => (
  <MoveLinePreview kind={customerDeliveryKind} />
);
