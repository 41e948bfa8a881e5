import { addDecimals } from '@yav/ui';
import type { InternalMoveCreationLine, PickedStock } from './InternalMoveCreationLine';

/** Whether the pick is a line that is being changed. */
export const isEdited = (lines: InternalMoveCreationLine[], pick: PickedStock | null): boolean =>
  pick !== null && (pick.realQty ?? 0) > 0 && lines.some(({ id }) => id === pick.id);

/** The lines with what was entered for the pick. The same stock found again adds to its line. */
export function addPickedStock(
  lines: InternalMoveCreationLine[],
  pick: PickedStock,
  quantity: number,
): InternalMoveCreationLine[] {
  const { id, product, trackingNumber, currentQty } = pick;
  if (!lines.some((line) => line.id === id)) {
    const unit = product?.unit;
    return [...lines, { id, product, trackingNumber, currentQty, unit, realQty: quantity }];
  }
  const before = isEdited(lines, pick) ? () => 0 : (line: InternalMoveCreationLine) => line.realQty;
  return lines.map((line) =>
    line.id === id ? { ...line, realQty: addDecimals(before(line), quantity) } : line,
  );
}
