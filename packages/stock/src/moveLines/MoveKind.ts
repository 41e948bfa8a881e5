import type { RecordListTable, RecordPlace, ScreenName, TextKey } from '@yav/core';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';
import type { LineRoutes } from './useLineOpening';

/** What tells one kind of stock move from another on its screens and those of its lines. */
export type MoveKind = LineRoutes & {
  /** Where the store keeps the open move, and the open line. */
  move: RecordPlace<StockMoveRecord | null>;
  line: RecordPlace<StockMoveLineRecord>;
  detailsScreen: ScreenName;
  lines: RecordListTable<StockMoveLineRecord, StockMoveRecord>;
  linesTitle: TextKey;
  lineListScreen: ScreenName;
  /** For moves that take further lines: where, and the mobile setting that can forbid it. */
  lineCreationScreen?: ScreenName;
  additionSetting?: string;
  previewScanKey: string;
  /** The goods come from the stock: the server tells what it can't serve of a line. */
  isStockChecked: boolean;
  /** A missing tracking number is asked for whatever the status; else of planned moves only. */
  isTrackedAnytime?: boolean;
};
