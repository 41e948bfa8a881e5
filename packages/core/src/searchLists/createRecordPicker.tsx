import type { ListPlace } from '../store/places';
import type { TextKey } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { type RecordSearchBarProps, StoreSearchBar } from './StoreSearchBar';

type PickerRow<T, Own> = {
  /** What is searched; one of several, where a property tells which. */
  place: ListPlace<T> | ((own: Own) => ListPlace<T>);
  display: (record: T) => string;
  /** The title, unless the caller gives another; the placeholder too. */
  title: TextKey;
  /** Shown as placeholder only, unless the caller wants it above the field. */
  isUntitled?: boolean;
  /** A hook: what limits the search, from the picker's own properties or from the store. */
  useSearch?: (own: Own) => object | undefined;
  /**
   * A hook: records that are at hand and offered in place of a search, if there are any; 'awaited'
   * while they are being read.
   */
  useRecords?: (own: Own) => T[] | 'awaited' | null | undefined;
};

const nothing = () => undefined;
const NO_RECORDS: [] = [];

function RecordPicker<T extends ServerRecord, Own>({
  row,
  own,
  props,
}: {
  row: PickerRow<T, Own>;
  own: Own;
  props: RecordSearchBarProps<T>;
}) {
  const { place, display, title, isUntitled, useSearch = nothing, useRecords = nothing } = row;
  const offered = typeof place === 'function' ? place(own) : place;
  const search = useSearch(own);
  const records = useRecords(own);
  const isAwaited = records === 'awaited';

  return (
    <StoreSearchBar<T>
      showTitle={!isUntitled}
      title={title}
      {...props}
      objectList={isAwaited ? NO_RECORDS : records}
      loadingList={isAwaited}
      displayValue={display}
      place={records ? undefined : offered}
      sliceFunctionData={search}
    />
  );
}

/** A field that picks a record, as a row. `Own` are the properties that only this picker has. */
export const createRecordPicker =
  <T extends ServerRecord, Own extends object = object>(row: PickerRow<T, Own>) =>
  (props: RecordSearchBarProps<T> & Own) => <RecordPicker row={row} own={props} props={props} />;
