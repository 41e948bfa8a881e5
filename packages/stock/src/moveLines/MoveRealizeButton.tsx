import { SaveButton, type StoreAction, usePermitted, useTranslator, useTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { StockMoveRecord } from './StockMoveRecord';

type MoveRealizeButtonProps = {
  move: StockMoveRecord;
  /** The store action of this kind of move. */
  realize: (move: { stockMoveId: number; version?: number }) => StoreAction;
};

export function MoveRealizeButton({
  move: { id: stockMoveId, version, statusSelect },
  realize,
}: MoveRealizeButtonProps) {
  const { t } = useTranslator();
  const { StockMove } = useTypes();
  const { readonly } = usePermitted({ modelName: MODEL.StockMove });

  if (readonly || statusSelect === StockMove?.statusSelect.Realized) return null;
  return (
    <SaveButton
      title={t('Base_Realize')}
      write={() => realize({ stockMoveId, version })}
      leave={(navigation) => navigation.popToTop()}
    />
  );
}
