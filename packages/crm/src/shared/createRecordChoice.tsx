import type { RecordPlace, ServerRecord } from '@yav/core';
import { RecordChoice, type RecordChoiceProps } from './RecordChoice';
import { useWholeList } from './useWholeList';

/** A form's field for one of the records that the place keeps as a whole. */
export const createRecordChoice =
  (place: RecordPlace<ServerRecord[]>) => (props: RecordChoiceProps) => (
    <RecordChoice {...props} records={useWholeList(place)} />
  );
