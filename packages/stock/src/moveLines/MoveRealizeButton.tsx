/*
 * Offers to realize a stock move, if the user may write stock moves and its status allows it.
 * After the write, it leaves for the first screen of the stack.
 */
import { SaveButton, type StoreAction, usePermitted, useTranslator, useTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { StockMoveRecord } from './StockMoveRecord';

type MoveRealizeButtonProps = {
  move: StockMoveRecord;
  /** The store action of this kind of move. */
  realize: (move: { stockMoveId: number; version?: number }) => StoreAction;
  /** Only a planned move can be realized; else any that isn't. */
  isPlannedOnly?: boolean;
};

export function MoveRealizeButton({
  move: { id: stockMoveId, version, statusSelect },
  realize,
  isPlannedOnly = false,
}: MoveRealizeButtonProps) {
  const { t } = useTranslator();
  // Without the server's types both are undefined; the fallback keeps the destructuring from
  // throwing.
  const { Planned, Realized } = useTypes().StockMove?.statusSelect ?? {};
  const { readonly } = usePermitted({ modelName: MODEL.StockMove });

  // By default, a move that isn't planned yet is offered too.
  const isOffered = isPlannedOnly ? statusSelect === Planned : statusSelect !== Realized;
  if (readonly || !isOffered) return null;
  return (
    <SaveButton
      title={t('Base_Realize')}
      write={() => realize({ stockMoveId, version })}
      leave={(navigation) => navigation.popToTop()}
    />
  );
}
