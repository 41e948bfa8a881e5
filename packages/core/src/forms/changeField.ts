import type { StoreState } from '../store/StoreState';
import type { Dispatch } from '../store/useDispatch';
import type { FormConfig } from './FormConfig';
import { getFields } from './formLayout';
import type { RecordData } from './formRecordApi';

type FieldChange = {
  config: FormConfig | null;
  record: RecordData | null;
  fieldKey: string;
  newValue: unknown;
  getState: () => StoreState;
  dispatch: Dispatch;
};

/**
 * The record with a field's new value and those of the fields that depend directly on it. An emptied
 * field holds null: one that is undefined would not be sent, and the server would keep its old value.
 */
export function changeField({
  config,
  record,
  fieldKey,
  newValue,
  getState,
  dispatch,
}: FieldChange): RecordData {
  // A field that was never filled may have no value at all.
  if (record && Object.is(record[fieldKey] ?? null, newValue ?? null)) return record;

  const oldValue = record?.[fieldKey];
  const changed: RecordData = { ...record, [fieldKey]: newValue ?? null };
  for (const { key, dependsOn } of getFields(config)) {
    const rule = dependsOn?.[fieldKey];
    // Each rule sees what the ones before it wrote, in the record and in the store.
    if (rule) {
      changed[key] =
        rule({ newValue, oldValue, storeState: getState(), objectState: changed, dispatch }) ??
        null;
    }
  }
  return changed;
}
