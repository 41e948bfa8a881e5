import type { ScreenName, TextKey } from '@yav/core';
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';
import type { LineRoutes } from './useLineOpening';
import type { LinePlace } from './useLinesWithRacks';

export type MoveLineRowProps = {
  move: StockMoveRecord;
  line: StockMoveLineRecord;
  onOpen: (line: StockMoveLineRecord) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * What tells one kind of stock move from another on the screens of its lines. `itemName` also names
 * the store's slice and field of the open move and, with "Id", the argument that reads its lines.
 */
export type MoveKind = LineRoutes & {
  linePlace: LinePlace;
  loadingLines: string;
  fetchLines: (argument: any) => any;
  linesTitle: TextKey;
  lineListScreen: ScreenName;
  /** For moves that take further lines: where, and the mobile setting that can forbid it. */
  lineCreationScreen?: ScreenName;
  additionSetting?: string;
  previewScanKey: string;
  listScanKey: string;
  /** Draws one line; memoised. */
  Row: ComponentType<MoveLineRowProps>;
};
