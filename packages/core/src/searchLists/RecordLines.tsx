import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIsFocused } from '../screens/useIsFocused';
import { RereadRows } from '../server/RereadRows';
import { useDispatch } from '../store/useDispatch';
import { useStoredList } from '../store/useStoredList';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { getShownLine } from './getShownLine';
import { LinesCard, type LinesCardProps } from './LinesCard';
import type { RecordListTable } from './RecordList';
import { useListOpening } from './useListOpening';
import { useRereads } from './useRereads';

type RecordLinesProps<T extends ServerRecord, Owner> = {
  /** The one of the screen that shows all lines. */
  table: RecordListTable<T, Owner>;
  owner: Owner;
  title: TextKey;
  /** The card shows the first line for which this holds, else the first one. */
  isNext?: (line: T) => boolean;
  onViewAll: () => void;
  /** Lines can be added if it is there. */
  onAdd?: () => void;
} & Pick<LinesCardProps<T>, 'scanKey' | 'actionTitle'>;

const keepRows = <T,>(rows: T[]) => rows;
const displayNothing = () => '';

/** As it was when the screen was last in front. */
function useValueInFront<T>(value: T): T {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState(value);
  if (isFocused && shown !== value) setShown(value);
  return isFocused ? value : shown;
}

/** The lines of a record on its details: the next one, their number, and a search that opens. */
export function RecordLines<T extends ServerRecord, Owner extends ServerRecord>({
  table,
  owner,
  title,
  isNext = () => true,
  onViewAll,
  onAdd,
  ...card
}: RecordLinesProps<T, Owner>) {
  const { place, Card, placeholder = 'Base_Search', useRows = keepRows } = table;
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { rows, total, isLoading, failedPart, answered } = useStoredList(place, owner.id);
  const { rereads } = useRereads(answered);
  // A line stands first once it is saved, until all are read again: the card would go to it and back.
  const sortedRows = useMemo(() => [...rows].sort((one, other) => one.id - other.id), [rows]);
  const lines = useRows(sortedRows, owner, rereads, getShownLine(sortedRows, isNext));
  const { openRecord, openFound } = useListOpening(table, owner);

  // A record read anew brings its lines anew; not below the list of them all, which has a search and
  // a place of its own.
  const readOwner = useValueInFront(owner);
  const searchedText = useRef<string | null>(null);
  const searchLines = useCallback(
    ({ page = 0, searchValue = null }: { page?: number; searchValue?: string | null }) => {
      searchedText.current = searchValue;
      return dispatch(
        place.search({
          [(place.owner as string | undefined) ?? 'id']: readOwner.id,
          searchValue,
          page,
        }),
      );
    },
    [dispatch, place, readOwner],
  );

  return (
    <LinesCard<T>
      {...card}
      title={t(title)}
      // Before the first answer nobody knows how many there are.
      numberOfItems={isLoading && rows.length === 0 ? undefined : total}
      showAction={onAdd !== undefined}
      onAction={onAdd}
      objectList={lines}
      loadingList={isLoading}
      handleSelect={openFound}
      handleSearch={searchLines}
      displayLine={table.displayRecord ?? displayNothing}
      searchPlaceholder={placeholder}
      filterLine={isNext}
      renderItem={(line) => (
        // What a card notes of its line isn't true of the next one.
        <RereadRows key={line.id} rereads={rereads}>
          <Card record={line} owner={owner} onOpen={openRecord} style={styles.line} />
        </RereadRows>
      )}
      onRetry={
        failedPart && !isLoading
          ? () => searchLines({ searchValue: searchedText.current })
          : undefined
      }
      onViewPress={onViewAll}
    />
  );
}

const styles = StyleSheet.create({ line: { marginHorizontal: 0, marginVertical: 8 } });
