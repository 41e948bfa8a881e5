import type { ScrollListAction } from '@yav/ui';
import { type ComponentType, type ReactNode, useCallback, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { RecordOpening } from '../screens/ScreenParams';
import { getOwnerId } from '../store/getOwnedList';
import type { ListPlace } from '../store/places';
import { useStoredList } from '../store/useStoredList';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { useSameData } from '../values/useSameData';
import { type RowGroups, SearchListView } from './SearchListView';
import { type FilterRows, useListFilters } from './useListFilters';
import { useListOpening } from './useListOpening';
import { useLostRows } from './useLostRows';
import { useRereads } from './useRereads';

export type RecordCardProps<T, Owner = any> = {
  record: T;
  onOpen: (record: T) => void;
  /** The record to which the list belongs. */
  owner: Owner;
  /** Of a card that stands within another. */
  style?: StyleProp<ViewStyle>;
};

export type ListOpening<T> = {
  openRecord: (record: T) => void;
  /** For a record that was scanned, or alone answers the search; as any other if absent. */
  openFound?: (record: T) => void;
};

/** A list as a table. It must keep its identity. */
export type RecordListTable<T extends ServerRecord, Owner = any> = {
  place: ListPlace<T>;
  /** Draws one record; memoised, for long lists. */
  Card: ComponentType<RecordCardProps<T, Owner>>;
  /** Of the search bar; without one there is none. */
  placeholder?: TextKey;
  /** Without one the search takes typed text only. */
  scanKey?: string;
  displayRecord?: (record: T) => string;
  /** The search bar stands in the part that folds. */
  foldsSearch?: boolean;
  /** What a search leaves alone is shown, and opens at a tap only. */
  keepsFound?: boolean;
  /** The search is for one record only: it is empty after each opening. Else its text stays. */
  emptiesSearch?: boolean;
  /** Coming back asks nothing: a record that was changed from here stays first. */
  keepsRows?: boolean;
  filters?: FilterRows;
  /** The filters are for one look only: coming back finds what they start with. */
  forgetsFilters?: boolean;
  /**
   * Completes the rows with what other places of the store know of them. Another `occasion` says that
   * this is to be asked again, for `rowInView` alone where only one is shown.
   */
  useRows?: (rows: T[], owner: Owner, occasion?: unknown, rowInView?: T) => T[];
  /** Rows that share a title stand together below it, as the search sorts them. */
  groups?: RowGroups<T>;
  /** Says why there are no rows. */
  empty?: TextKey;
} & (RecordOpening<T> | { useOpening: (owner: Owner) => ListOpening<T> });

export type RecordListProps<T extends ServerRecord, Owner> = {
  table: RecordListTable<T, Owner>;
  /** What the screen itself gives the search, beside the choices of the filters. */
  search?: object;
  /** The record to which the list belongs. */
  owner?: Owner;
  /**
   * Another one (by identity) reads the list again, with its search, filters and place: the owner
   * as the store holds it, where its rows change by what the screen itself writes.
   */
  occasion?: unknown;
  /** Above the search bar, always there. */
  header?: ReactNode;
  /** Above the search bar, in the part that folds. */
  foldedHeader?: ReactNode;
  /** Buttons above the first record. */
  actions?: ScrollListAction[];
  /** The last record can be scrolled above a floating button. */
  isBelowButton?: boolean;
  /** Pulling the list down reads nothing. */
  disabledRefresh?: boolean;
  /** Further fields of the part that folds. */
  children?: ReactNode;
};

const NO_FILTERS: FilterRows = [];
const keepRows = <T,>(rows: T[]) => rows;

/** The records of one kind: searched, filtered and opened as the table says. */
export function RecordList<T extends ServerRecord, Owner extends ServerRecord = any>({
  table,
  search,
  owner,
  occasion,
  header,
  foldedHeader,
  actions,
  isBelowButton,
  disabledRefresh,
  children,
}: RecordListProps<T, Owner>) {
  const { place, Card, filters = NO_FILTERS, useRows = keepRows } = table;
  const { t } = useTranslator();
  const { openRecord, openFound, openings } = useListOpening(table, owner as Owner);
  const {
    search: chosen,
    chooseRows,
    rowChoice,
    fields,
  } = useListFilters<T>(filters, owner, table.forgetsFilters);
  const asked = useSameData({
    ...search,
    ...chosen,
    ...(typeof place.owner === 'string' && { [place.owner]: owner?.id }),
  });
  const ownerId = place.owner && getOwnerId(asked, place.owner);
  const { rows, isLoading, isLoadingMore, isListEnd, failedPart, isForeign, answered } =
    useStoredList(place, ownerId);
  const { rereads, refreshes } = useRereads(answered);
  const losses = useLostRows(ownerId ?? null, isForeign);
  const occasions = useMemo(() => ({ occasion, losses }), [occasion, losses]);
  // Not at each return from a row: there may be many.
  const completeRows = useRows(rows, owner as Owner, refreshes);

  const shownRows = useMemo(() => chooseRows(completeRows), [chooseRows, completeRows]);
  const renderCard = useCallback(
    ({ item }: { item: T }) => <Card record={item} owner={owner as Owner} onOpen={openRecord} />,
    [Card, owner, openRecord],
  );

  // Pages come and go below: the fields above aren't drawn anew for them.
  const above = useMemo(
    () => (
      <>
        {header}
        {fields.top}
      </>
    ),
    [header, fields],
  );
  const folded = useMemo(
    () => (
      <>
        {fields.folded}
        {children}
      </>
    ),
    [fields, children],
  );

  return (
    <SearchListView<T>
      list={shownRows}
      loading={isLoading}
      moreLoading={isLoadingMore}
      isListEnd={isListEnd}
      failedPart={failedPart}
      sliceFunction={place.search}
      sliceFunctionData={asked}
      rowChoice={rowChoice}
      rereads={rereads}
      occasion={occasions}
      keepsRows={table.keepsRows}
      hasSearch={table.placeholder !== undefined}
      isHideableSearch={table.foldsSearch}
      searchPlaceholder={table.placeholder && t(table.placeholder)}
      scanKeySearch={table.scanKey}
      displaySearchValue={table.displayRecord}
      onChangeSearchValue={table.keepsFound ? undefined : openFound}
      searchNavigate={openings}
      expandableFilter={
        table.foldsSearch || [fields.folded, children, foldedHeader].some((part) => part != null)
      }
      topFixedItems={above}
      headerTopChildren={foldedHeader}
      fixedItems={fields.fixed}
      headerChildren={folded}
      chipComponent={fields.chips}
      actionList={actions}
      groups={table.groups}
      emptyText={table.empty && t(table.empty)}
      isBelowButton={isBelowButton}
      disabledRefresh={disabledRefresh}
      renderListItem={renderCard}
    />
  );
}
