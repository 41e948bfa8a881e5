import { getTypes, type ServerRecord, type TextTranslator } from '@yav/core';
import type { ThemeColors } from '@yav/ui';

type Line = Partial<ServerRecord> | null | undefined;

const status = { Done: 'done', PartiallyDone: 'partially_done', NotDone: 'not_done' } as const;

/** The server fills in the asked quantity in advance; until someone has typed one, none is done. */
const hideLineQty = (line: Line, move: Line): boolean =>
  line?.isRealQtyModifiedByUser === false &&
  move?.statusSelect <= getTypes().StockMove?.statusSelect.Planned;

export const StockMoveLine = {
  status,

  hideLineQty,

  getStockMoveLineStatus(line: Line, move: Line) {
    const doneQty = Number.parseFloat(line?.realQty);
    if (hideLineQty(line, move) || !doneQty) return status.NotDone;
    return doneQty < Number.parseFloat(line?.qty) ? status.PartiallyDone : status.Done;
  },

  /** The chips that filter a list of lines. */
  getStockMoveLineStatusItems: (I18n: Pick<TextTranslator, 't'>, Colors: ThemeColors) => [
    { title: I18n.t('Stock_NotDone'), color: Colors.secondaryColor, key: status.NotDone },
    { title: I18n.t('Stock_PartiallyDone'), color: Colors.cautionColor, key: status.PartiallyDone },
    { title: I18n.t('Stock_Done'), color: Colors.successColor, key: status.Done },
  ],
};
