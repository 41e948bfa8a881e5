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

/** The lines of the open move: the next one to work on, and a search that opens the scanned one. */
export function MoveLinePreview({ kind }: { kind: MoveKind }) {
  const { itemName, lineListScreen, lineCreationScreen } = kind;
  const navigation = useNavigation();
  const move: StockMoveRecord = useSelector((state) => getSlice(state, itemName)[itemName]);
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
