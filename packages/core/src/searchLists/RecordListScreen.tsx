import { Screen } from '@yav/ui';
import type { ServerRecord } from '../values/records';
import { RecordList, type RecordListProps } from './RecordList';

/** A screen that is a `RecordList`. */
export const RecordListScreen = <T extends ServerRecord, Owner extends ServerRecord = any>(
  list: RecordListProps<T, Owner>,
) => (
  <Screen removeSpaceOnTop>
    <RecordList {...list} />
  </Screen>
);
