import {
  type ScreenName,
  uncheckedScreen,
  useDispatch,
  useNavigation,
  useSelector,
  useTranslator,
} from '@yav/core';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { isLineIncomplete } from './isLineIncomplete';
import type { MoveKind } from './MoveKind';
import { SearchLineContainer } from './SearchLineContainer';
import type { StockMoveRecord } from './StockMoveRecord';
import { useIsLineAdditionAllowed } from './useIsLineAdditionAllowed';
import { useLineOpening } from './useLineOpening';
import { useLinesWithRacks } from './useLinesWithRacks';

/** The lines of the open move: the next one to work on, and a search that opens the scanned one. */
export function MoveLinePreview({ kind }: { kind: MoveKind }) {
  const { itemName, fetchLines, lineListScreen, lineCreationScreen, Row } = kind;
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const move: StockMoveRecord = useSelector((state: any) => state[itemName][itemName]);
  const { lines, totalNumberLines } = useLinesWithRacks(move, kind.linePlace);
  const { openLine, openFoundLine } = useLineOpening(kind, move);
  const isAdditionAllowed = useIsLineAdditionAllowed(move, kind.additionSetting);

  // A move read anew brings its lines anew.
  const searchLines = useCallback(
    ({ page = 0, searchValue }: { page?: number; searchValue?: string | null }) =>
      dispatch(fetchLines({ [`${itemName}Id`]: move.id, searchValue, page })),
    [dispatch, fetchLines, itemName, move],
  );
  const openScreen = (name: ScreenName) =>
    navigation.navigate(uncheckedScreen(name), { [itemName]: move });

  return (
    <SearchLineContainer
      title={t(kind.linesTitle)}
      numberOfItems={totalNumberLines}
      showAction={lineCreationScreen != null && isAdditionAllowed}
      onAction={() => lineCreationScreen && openScreen(lineCreationScreen)}
      objectList={lines}
      handleSelect={openFoundLine}
      handleSearch={searchLines}
      scanKey={kind.previewScanKey}
      filterLine={isLineIncomplete}
      renderItem={(line) => <Row move={move} line={line} onOpen={openLine} style={styles.line} />}
      onViewPress={() => openScreen(lineListScreen)}
    />
  );
}

const styles = StyleSheet.create({ line: { marginHorizontal: 0, marginVertical: 8 } });
