/*
 * Previews the lines of a move, with internalMoveKind supplied to MoveLinePreview.
 */
import { MoveLinePreview, type OpenMoveProps } from '../moveLines/MoveLinePreview';
import { internalMoveKind } from './internalMoveKind';

export const InternalMoveSearchLineContainer = (props: OpenMoveProps) => (
  <MoveLinePreview kind={internalMoveKind} {...props} />
);
