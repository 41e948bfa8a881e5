import { afterFrame } from '@yav/ui';
import { useMemo, useState } from 'react';
import type { RecordOpening } from '../screens/ScreenParams';
import type { ServerRecord } from '../values/records';
import type { ListOpening, RecordListTable } from './RecordList';
import { useRecordOpening } from './useRecordOpening';

const useRouteOpening = <T extends ServerRecord>(_owner: unknown, table: unknown): ListOpening<T> =>
  useRecordOpening<T>(table as RecordOpening<T>);

/**
 * Opens records as the list's table says. `openings` counts those after which the search is emptied:
 * of what was found alone, always, so that the bar is free for the next scan.
 */
export function useListOpening<T extends ServerRecord, Owner>(
  table: RecordListTable<T, Owner>,
  owner: Owner,
) {
  const useOpening = 'useOpening' in table ? table.useOpening : useRouteOpening<T>;
  const { openRecord, openFound = openRecord } = useOpening(owner, table);
  const { emptiesSearch = false } = table;
  const [openings, setOpenings] = useState(0);

  const opening = useMemo(() => {
    const countOpening = (open: (record: T) => void, isCounted: boolean) => (record: T | null) => {
      if (!record) return;
      open(record);
      // Behind the screen that opens, which needs not wait for it.
      if (isCounted) afterFrame(() => setOpenings((count) => count + 1));
    };
    return {
      openRecord: countOpening(openRecord, emptiesSearch),
      openFound: countOpening(openFound, true),
    };
  }, [openRecord, openFound, emptiesSearch]);
  return { ...opening, openings };
}
