import { useState } from 'react';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import { addPickedStock, isEdited } from './addPickedStock';
import { InternalMoveCreation } from './InternalMoveCreation';
import type { InternalMoveCreationLine, PickedStock } from './InternalMoveCreationLine';

const { step: STEP } = InternalMoveCreation;

type Composition = {
  step: number;
  fromStockLocation: StockLocationRecord | null;
  toStockLocation: StockLocationRecord | null;
  lines: InternalMoveCreationLine[];
  pick: PickedStock | null;
  movedQty: number;
};

const NOTHING: Composition = {
  step: STEP.fromStockLocation,
  fromStockLocation: null,
  toStockLocation: null,
  lines: [],
  pick: null,
  movedQty: 0,
};

const NO_STOCK = 0;

const WITHOUT_PICK = { step: STEP.addLine, pick: null, movedQty: 0 };

/** An internal move that is composed on the phone, step by step. */
export function useMoveComposition() {
  const [move, setMove] = useState(NOTHING);
  const change = (changes: Partial<Composition>) =>
    setMove((before) => ({ ...before, ...changes }));

  return {
    ...move,
    isEditionMode: isEdited(move.lines, move.pick),
    setStep: (step: number) => change({ step }),
    setMovedQty: (movedQty: number) => change({ movedQty }),
    setToStockLocation: (toStockLocation: StockLocationRecord | null) =>
      change({ toStockLocation }),
    setFromStockLocation: (fromStockLocation: StockLocationRecord | null) =>
      setMove((before) => ({
        ...before,
        fromStockLocation,
        step: fromStockLocation ? STEP.addLine : STEP.fromStockLocation,
        // It stays in view, but is none of this location's stock until it is found there.
        pick: before.pick && { ...before.pick, id: NO_STOCK },
      })),
    /** Also a line, to change it. */
    pickStock: (pick: PickedStock | null) =>
      change(pick ? { pick, step: STEP.validateLine, movedQty: pick.realQty ?? 0 } : WITHOUT_PICK),
    addLine: () =>
      setMove((before) => ({
        ...before,
        ...WITHOUT_PICK,
        lines: before.pick
          ? addPickedStock(before.lines, before.pick, before.movedQty)
          : before.lines,
      })),
    /** Not with a product that still needs its quantity: it may have come with the press. */
    endLines: () =>
      setMove((before) =>
        before.step === STEP.addLine ? { ...before, step: STEP.toStockLocation } : before,
      ),
    keepLines: (ids: unknown[]) =>
      setMove((before) => {
        const lines = before.lines.filter(({ id }) => ids.includes(id));
        const isLeft = lines.length === 0 && before.step === STEP.toStockLocation;
        return { ...before, lines, step: isLeft ? STEP.addLine : before.step };
      }),
    startAgain: () => setMove(NOTHING),
  };
}
