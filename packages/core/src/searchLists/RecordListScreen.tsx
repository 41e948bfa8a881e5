import { Screen } from '@yav/ui';
import { type ComponentType, type ReactNode, useCallback, useMemo, useState } from 'react';
import type { RecordOpening } from '../screens/ScreenParams';
import type { ChipItem } from '../selections/useTypeHelpers';
import { useTypes } from '../selections/useTypes';
import { useSelector } from '../store/useSelector';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { SearchListView } from './SearchListView';
import { SelectionChips } from './SelectionChips';
import type { SliceFunction } from './useListRequests';
import { useRecordOpening } from './useRecordOpening';

export type RecordCardProps<T> = { record: T; onOpen: (record: T) => void };

/** A field that limits the list to what belongs to the picked record. */
type FilterPicker = {
  /** The argument of the search that takes the picked record's id. */
  filter: string;
  /** Takes `defaultValue` and `onChange`, as all pickers on `StoreSearchBar` do. */
  Picker: ComponentType<any>;
  props?: object;
};

/** A list screen as a table. It must keep its identity. */
export type RecordListTable<T extends ServerRecord> = RecordOpening<T> & {
  /** Where the store keeps the list; the flags bear their usual names if left out. */
  storeKey: string;
  list: string;
  loading?: string;
  moreLoading?: string;
  isListEnd?: string;
  search: SliceFunction;
  /** Draws one record; memoised, for long lists. */
  Card: ComponentType<RecordCardProps<T>>;
  placeholder: TextKey;
  /** Without one the search takes typed text only. */
  scanKey?: string;
  displayRecord: (record: T) => string;
  pickers?: FilterPicker[];
  /** Chips for values of a selection field; their choice is the argument `statusList`. */
  statuses?: { typeKey: string; field?: string; keys: string[] };
};

type RecordListScreenProps<T extends ServerRecord> = {
  table: RecordListTable<T>;
  /** What the screen itself limits the search to; must keep its identity. */
  filters?: object;
  /** Fields of the filter area that no table entry can tell. */
  children?: ReactNode;
};

function useStatusChips({ statuses }: Pick<RecordListTable<any>, 'statuses'>) {
  const { typeKey = '', field = 'statusSelect', keys } = statuses ?? {};
  const selection = useTypes()[typeKey]?.[field];
  const [statusList, setStatusList] = useState<ChipItem[]>([]);
  const values = useMemo(() => keys?.map((key) => selection?.[key]), [keys, selection]);
  const statusFilter = useMemo(() => keys && { statusList }, [keys, statusList]);
  const chips = useMemo(
    () =>
      values && (
        <SelectionChips
          selection={selection}
          values={values}
          selectedItems={statusList}
          onChange={setStatusList}
        />
      ),
    [selection, statusList, values],
  );
  return { statusFilter, chips };
}

const NO_PICKERS: FilterPicker[] = [];

/** The records of one kind: searched, filtered and opened as the table says. */
export function RecordListScreen<T extends ServerRecord>({
  table,
  filters,
  children,
}: RecordListScreenProps<T>) {
  const { Card, pickers = NO_PICKERS, loading = 'loading' } = table;
  const { moreLoading = 'moreLoading', isListEnd = 'isListEnd' } = table;
  const { t } = useTranslator();
  const held = useSelector((state: any) => state[table.storeKey]);
  const { openRecord, openings } = useRecordOpening(table);
  const { statusFilter, chips } = useStatusChips(table);
  const [picked, setPicked] = useState<Record<string, ServerRecord | null>>({});

  const search = useMemo(() => {
    const ids = Object.entries(picked).map(([filter, record]) => [filter, record?.id]);
    return { ...filters, ...Object.fromEntries(ids), ...statusFilter };
  }, [filters, picked, statusFilter]);
  const renderCard = useCallback(
    ({ item }: { item: T }) => <Card record={item} onOpen={openRecord} />,
    [Card, openRecord],
  );

  // Pages come and go below: the fields above aren't drawn anew for them.
  const fields = useMemo(
    () => (
      <>
        {pickers.map(({ filter, Picker, props }) => (
          <Picker
            key={filter}
            {...props}
            defaultValue={picked[filter] ?? null}
            onChange={(record: ServerRecord | null) =>
              setPicked((before) => ({ ...before, [filter]: record }))
            }
          />
        ))}
        {children}
      </>
    ),
    [pickers, picked, children],
  );

  return (
    <Screen removeSpaceOnTop>
      <SearchListView<T>
        list={held[table.list]}
        loading={held[loading]}
        moreLoading={held[moreLoading]}
        isListEnd={held[isListEnd]}
        sliceFunction={table.search}
        sliceFunctionData={search}
        searchPlaceholder={t(table.placeholder)}
        scanKeySearch={table.scanKey}
        displaySearchValue={table.displayRecord}
        onChangeSearchValue={openRecord}
        searchNavigate={openings}
        expandableFilter={pickers.length > 0 || children != null}
        headerChildren={fields}
        chipComponent={chips}
        renderListItem={renderCard}
      />
    </Screen>
  );
}
