import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { runServerCall } from '../server/handlerApiCall';
import { useAnswer } from '../server/useAnswer';
import type { ServerRecord } from '../values/records';
import { fetchJsonFieldsOfModel, fetchObject } from './customFieldApi';
import type { StudioField } from './StudioField';

export type CustomFieldSource = {
  model: string;
  modelId?: number | null;
  /** One container field of the model; all of them when there's none. */
  fieldType?: string | null;
};

type LoadedFields = { definitions: StudioField[]; record: ServerRecord | null };

/** The form says itself that it couldn't be loaded. */
const SILENTLY = { showErrorToast: false };

/** A record and the definitions of its custom fields; null when they couldn't be read. */
export function useCustomFields({ model, modelId, fieldType }: CustomFieldSource) {
  const { getState } = useStore();
  const readRecord = useCallback(
    () =>
      runServerCall({
        fetchFunction: fetchObject,
        data: { modelName: model, id: modelId },
        action: 'Base_SliceAction_FetchDataOfModel',
        responseOptions: { isArrayResponse: false },
        errorOptions: SILENTLY,
        getState,
      }),
    [model, modelId, getState],
  );
  const fetchFields = useCallback(async (): Promise<LoadedFields | null> => {
    const [fields, object] = await Promise.all([
      runServerCall({
        fetchFunction: fetchJsonFieldsOfModel,
        data: { modelName: model, type: fieldType },
        action: 'Base_SliceAction_FetchJsonFieldsOfModel',
        responseOptions: { isArrayResponse: true },
        errorOptions: SILENTLY,
        getState,
      }),
      readRecord(),
    ]);
    const isMissing = modelId != null && !object.result;
    if (fields.outcome !== 'done' || isMissing) return null;
    return { definitions: fields.result, record: object.result ?? null };
  }, [model, modelId, fieldType, getState, readRecord]);

  const { answer, isAsking, replaceAnswer, askAgain } = useAnswer(fetchFields);
  const takeSavedRecord = (record: ServerRecord) => {
    if (answer) replaceAnswer({ ...answer, record });
  };
  return { loaded: isAsking ? undefined : answer, takeSavedRecord, askAgain, readRecord };
}
