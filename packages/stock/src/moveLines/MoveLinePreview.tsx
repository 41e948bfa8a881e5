import {
  getSlice,
  RecordLines,
  type ScreenName,
  uncheckedScreen,
  useNavigation,
  useSelector,
} from '@yav/core';
import { isLineIncomplete } from './isLineIncomplete';
import type { MoveKind } from './MoveKind';
import type { StockMoveRecord } from './StockMoveRecord';
import { useIsLineAdditionAllowed } from './useIsLineAdditionAllowed';

export type OpenMoveProps = {
  /** The one that the store holds if absent. */
  move?: StockMoveRecord;
};

/** The lines of the open move: the next one to work on, and a search that opens the scanned one. */
export function MoveLinePreview({ kind, ...given }: OpenMoveProps & { kind: MoveKind }) {
  const { itemName, lineListScreen, lineCreationScreen } = kind;
  const { storeKey, record } = kind.move;
  const navigation = useNavigation();
  const held: StockMoveRecord = useSelector((state) => getSlice(state, storeKey)[record]);
  const move = given.move ?? held;
  const isAdditionAllowed = useIsLineAdditionAllowed(move, kind.additionSetting);
  const openScreen = (name: ScreenName) =>
    navigation.navigate(uncheckedScreen(name), { [itemName]: move });

  return (
    <RecordLines
      table={kind.lines}
      owner={move}
      title={kind.linesTitle}
      isNext={isLineIncomplete}
      scanKey={kind.previewScanKey}
      actionTitle="Stock_AddLine"
      onViewAll={() => openScreen(lineListScreen)}
      onAdd={
        lineCreationScreen && isAdditionAllowed ? () => openScreen(lineCreationScreen) : undefined
      }
    />
  );
}
