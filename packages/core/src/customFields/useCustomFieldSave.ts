import { useRef } from 'react';
import type { FormAction, FormActionContext } from '../forms/getActionConfig';
import { moveEdits } from '../forms/moveEdits';
import { isDone, mayBeOutdated } from '../store/createServerAction';
import type { ServerRecord } from '../values/records';
import { getFormValues, mapFormToStudioFields } from './customFieldValues';
import { updateJsonFieldsObject } from './metaJsonFieldSlice';
import type { StudioField } from './StudioField';
import type { ReadCustomFields } from './useCustomFields';

export type CustomFieldAction = Omit<FormAction, 'type'> & {
  type?: FormAction['type'];
  /** The press saves the custom fields. */
  useDefaultAction?: boolean;
  /** Tells the user of a successful save; true when absent. */
  showToast?: boolean;
  /** Called after the save: with the saved record, or with nothing when it failed. */
  postActions?: (record?: ServerRecord) => unknown;
};

type ShownFields = {
  definitions: StudioField[];
  /** What the form started with. */
  recordValues: Record<string, unknown> | null;
};

/** Gives what the press of an action does that saves the custom fields of a record. */
export function useCustomFieldSave(
  { model, fieldType, loaded, takeSavedRecord, readRecord }: ReadCustomFields,
  { definitions, recordValues }: ShownFields,
) {
  const record = loaded?.record;
  // Read after a write that failed: the record may have changed since the form was filled.
  const newestRecord = useRef<ServerRecord>(undefined);

  return async (
    { showToast = true, postActions }: CustomFieldAction,
    { objectState, dispatch }: FormActionContext,
  ) => {
    const newest = newestRecord.current?.id === record?.id ? newestRecord.current : undefined;
    const values = newest
      ? moveEdits(objectState, recordValues, getFormValues(definitions, newest, fieldType))
      : objectState;
    const base = newest ?? record;
    const completed = await dispatch(
      updateJsonFieldsObject({
        modelName: model,
        id: base?.id,
        version: base?.version,
        values: mapFormToStudioFields(definitions, values, base),
        showToast,
      }),
    );
    const savedRecord = isDone(completed) ? (completed.payload as ServerRecord) : undefined;
    newestRecord.current = mayBeOutdated(completed) ? (await readRecord()).result : undefined;
    if (savedRecord) takeSavedRecord(savedRecord);
    await postActions?.(savedRecord);
    return completed;
  };
}
