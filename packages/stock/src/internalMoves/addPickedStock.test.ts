/*
 * Checks how addPickedStock adds, sums and replaces quantities.
 */
import { addPickedStock } from './addPickedStock';
import type { InternalMoveCreationLine } from './InternalMoveCreationLine';

const unit = { id: 1, name: 'Piece' };
const bells = { id: 8, product: { id: 3, name: 'Bell', unit }, currentQty: 40 };

test('stock that is found again adds to its line, a changed line takes what was entered', () => {
  const quantities = (lines: InternalMoveCreationLine[]) =>
    lines.map(({ id, realQty }) => [id, realQty]);

  const found = addPickedStock([], bells, 0.1);
  expect(found).toEqual([{ ...bells, unit, trackingNumber: undefined, realQty: 0.1 }]);
  // Plain addition would give 0.30000000000000004, so this also pins the decimal sum.
  const again = addPickedStock(found, bells, 0.2);
  expect(quantities(again)).toEqual([[8, 0.3]]);
  // The pick is the line itself with its realQty, so 4 replaces 0.3.
  expect(quantities(addPickedStock(again, again[0], 4))).toEqual([[8, 4]]);
  // Another id makes a second line, though the product is the same.
  expect(quantities(addPickedStock(again, { ...bells, id: 9 }, 1))).toEqual([
    [8, 0.3],
    [9, 1],
  ]);
});
