import type { RecordListTable, ScreenName, TextKey } from '@yav/core';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';
import type { LineRoutes } from './useLineOpening';

/**
 * What tells one kind of stock move from another on the screens of its lines. `itemName` also names
 * the store's slice and field of the open move.
 */
export type MoveKind = LineRoutes & {
  lines: RecordListTable<StockMoveLineRecord, StockMoveRecord>;
  linesTitle: TextKey;
  lineListScreen: ScreenName;
  /** For moves that take further lines: where, and the mobile setting that can forbid it. */
  lineCreationScreen?: ScreenName;
  additionSetting?: string;
  previewScanKey: string;
};
