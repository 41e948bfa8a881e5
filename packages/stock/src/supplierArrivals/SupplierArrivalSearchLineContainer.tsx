/*
 * Shows the preview of an arrival's lines, by handing `supplierArrivalKind` to `MoveLinePreview`.
 */
import { MoveLinePreview, type OpenMoveProps } from '../moveLines/MoveLinePreview';
import { supplierArrivalKind } from './supplierArrivalKind';

export const SupplierArrivalSearchLineContainer = (props: OpenMoveProps) => (
  <MoveLinePreview kind={supplierArrivalKind} {...props} />
);
