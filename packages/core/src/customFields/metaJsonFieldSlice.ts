/*
 * Connects the requests for custom fields to the store. Each action names its server function, the
 * label of the call and the shape of the answer; the slice at the end assigns the actions to three
 * records, each with its own loading flag and empty value. The component that dispatches an action
 * thus needs no reducer code of its own.
 */
import { createServerAction } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import type { ServerRecord } from '../values/records';
import type { WrittenCustomFields } from './customFieldApi';
import * as customFieldApi from './customFieldApi';

type OfModel = { modelName?: string | null };

const LIST = { isArrayResponse: true };
const ONE_RECORD = { isArrayResponse: false };

export const fetchJsonFieldsOfModel = createServerAction<OfModel & { type?: string | null }>(
  'metaJsonField/fetchJsonFieldsOfModel',
  {
    fetchFunction: customFieldApi.fetchJsonFieldsOfModel,
    action: 'Base_SliceAction_FetchJsonFieldsOfModel',
    responseOptions: LIST,
  },
);

export const fetchObjectModelTypes = createServerAction<OfModel>(
  'metaJsonField/fetchObjectModelTypes',
  {
    fetchFunction: customFieldApi.fetchObjectModelTypes,
    action: 'Base_SliceAction_FetchObjectModelTypes',
    responseOptions: LIST,
  },
);

export const fetchObject = createServerAction<OfModel & { id?: number | null }>(
  'metaJsonField/fetchObject',
  {
    fetchFunction: customFieldApi.fetchObject,
    action: 'Base_SliceAction_FetchDataOfModel',
    responseOptions: ONE_RECORD,
  },
);

export const updateJsonFieldsObject = createServerAction<
  WrittenCustomFields & { showToast?: boolean },
  ServerRecord | null | undefined
>('metaJsonField/updateJsonFieldsObject', {
  fetchFunction: customFieldApi.updateJsonFieldsObject,
  action: 'Base_SliceAction_UpdateJsonFieldsObject',
  isWrite: true,
  // A function, because showToast comes with the data of each call, while the other actions have
  // fixed options.
  responseOptions: ({ showToast }) => ({ ...ONE_RECORD, showToast }),
});

/**
 * The name is all that is kept of a container field; a null answer becomes an empty list.
 */
type Named = { name: string };

/** Names of the container fields of the model last asked. */
const getNames = (fields: Named[] | null) => (fields ?? []).map(({ name }) => name);

/**
 * Reading and saving both fill 'object', so the answer to a save takes the place of what was read
 * before, under the same loading flag.
 */
export const metaJsonFieldReducer = createServerSlice('metaJsonField', {
  records: {
    fields: { action: fetchJsonFieldsOfModel, loading: 'loadingFields', empty: [] },
    modelTypes: {
      action: fetchObjectModelTypes,
      loading: 'loadingModelTypes',
      empty: [],
      parse: getNames,
      owner: 'modelName',
    },
    object: {
      action: [fetchObject, updateJsonFieldsObject],
      loading: 'loadingObject',
      empty: {},
    },
  },
});
