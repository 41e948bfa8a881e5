/*
 * Joins a searchable list of lines with chips that filter it by status. The chosen chips narrow
 * the lines in memory, while loading further lines is left to the slice function that the caller
 * passes through. A line found by search or scan goes to the caller, which decides what to do with
 * it.
 */
import { SearchListView, type ServerRecord, useTranslator } from '@yav/core';
import { ChipSelect, type ChipSelectItem } from '@yav/ui';
import { type ComponentProps, type ReactNode, useMemo, useState } from 'react';
import { displayLine } from './displayLine';

type LineListViewProps<Line extends ServerRecord> = Pick<
  ComponentProps<typeof SearchListView<Line>>,
  'loading' | 'moreLoading' | 'isListEnd' | 'sliceFunction' | 'sliceFunctionData' | 'renderListItem'
> & {
  header: ReactNode;
  lines: Line[];
  statusItems: ChipSelectItem[];
  /** Gives the key of a line's status item; must keep its identity. */
  getStatus: (line: Line) => unknown;
  scanKey: string;
  onLineFound: (line: Line | null) => void;
};

/** All lines of a move or inventory; the status chips choose among the lines loaded so far. */
export function LineListView<Line extends ServerRecord>({
  header,
  lines,
  statusItems,
  getStatus,
  scanKey,
  onLineFound,
  ...list
}: LineListViewProps<Line>) {
  const { t } = useTranslator();
  const [chosenItems, setChosenItems] = useState<ChipSelectItem[]>([]);
  // Only ever counts up, so finding the same line twice in a row still changes the value given to
  // searchNavigate.
  const [numberOfFinds, setNumberOfFinds] = useState(0);

  // No chosen chip means no filter; with several, a line needs to match just one. Keys are
  // compared strictly, so getStatus must return the same type as the items' keys.
  const shownLines = useMemo(
    () =>
      chosenItems.length === 0
        ? lines
        : lines.filter((line) => chosenItems.some(({ key }) => key === getStatus(line))),
    [lines, chosenItems, getStatus],
  );

  return (
    <SearchListView<Line>
      {...list}
      list={shownLines}
      isHideableSearch
      topFixedItems={header}
      searchPlaceholder={t('Stock_SearchLine')}
      scanKeySearch={scanKey}
      displaySearchValue={displayLine}
      searchNavigate={numberOfFinds}
      onChangeSearchValue={(line) => {
        // A cleared search reports null, which is passed on but not counted as a find.
        if (line) setNumberOfFinds((finds) => finds + 1);
        onLineFound(line);
      }}
      chipComponent={
        <ChipSelect mode="switch" selectionItems={statusItems} onChangeValue={setChosenItems} />
      }
    />
  );
}
