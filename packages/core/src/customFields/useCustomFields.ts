import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { runServerCall } from '../server/handlerApiCall';
import { useAnswer } from '../server/useAnswer';
import type { ServerRecord } from '../values/records';
import { fetchObject } from './customFieldApi';
import { type FieldsOfModel, readDefinitions } from './fieldDefinitions';
import type { StudioField } from './StudioField';

/** A record's custom fields; those of no record yet are definitions alone. */
export type CustomFieldSource = FieldsOfModel & { modelId?: number | null };

type LoadedFields = { definitions: StudioField[]; record: ServerRecord | null };

/**
 * Reads a record and the definitions of its custom fields, for `OpenCustomFieldForm`. `loaded` is null
 * when they couldn't be read.
 */
export function useCustomFields({ model, modelId, fieldType = null }: CustomFieldSource) {
  const { getState } = useStore();
  const readRecord = useCallback(
    () =>
      runServerCall({
        fetchFunction: fetchObject,
        data: { modelName: model, id: modelId },
        action: 'Base_SliceAction_FetchDataOfModel',
        responseOptions: { isArrayResponse: false },
        // The form says itself that it couldn't be loaded.
        errorOptions: { showErrorToast: false },
        getState,
      }),
    [model, modelId, getState],
  );
  const fetchFields = useCallback(async (): Promise<LoadedFields> => {
    const [definitions, { result: record }] = await Promise.all([
      readDefinitions({ model, fieldType }),
      readRecord(),
    ]);
    if (!definitions || (modelId != null && !record)) throw new Error('No custom fields');
    return { definitions, record: record ?? null };
  }, [model, modelId, fieldType, readRecord]);

  const { answer, isAsking, hasFailed, replaceAnswer, askAgain } = useAnswer(fetchFields);
  const takeSavedRecord = (record: ServerRecord) => {
    if (answer) replaceAnswer({ ...answer, record });
  };
  const loaded = hasFailed ? null : answer;
  return {
    model,
    fieldType,
    loaded: isAsking ? undefined : loaded,
    takeSavedRecord,
    askAgain,
    readRecord,
  };
}

export type ReadCustomFields = ReturnType<typeof useCustomFields>;
