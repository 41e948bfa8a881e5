/*
 * Binds the shared line preview to the delivery kind and passes the other props on.
 */
import { MoveLinePreview, type OpenMoveProps } from '../moveLines/MoveLinePreview';
import { customerDeliveryKind } from './customerDeliveryKind';

export const CustomerDeliverySearchLineContainer = (props: OpenMoveProps) => (
  <MoveLinePreview kind={customerDeliveryKind} {...props} />
);
