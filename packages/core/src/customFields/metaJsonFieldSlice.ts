import { createSlice } from '@reduxjs/toolkit';
import { createServerAction } from '../store/createServerAction';
import { generateRecordCases } from '../store/generateRecordCases';
import type { ServerRecord } from '../values/records';
import type { WrittenCustomFields } from './customFieldApi';
import * as customFieldApi from './customFieldApi';
import type { StudioField } from './StudioField';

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
  responseOptions: ({ showToast }) => ({ ...ONE_RECORD, showToast }),
});

export type MetaJsonFieldState = {
  fields: StudioField[];
  /** Names of the container fields of the model last asked. */
  modelTypes: string[];
  object: Partial<ServerRecord>;
};

const initialState: MetaJsonFieldState = { fields: [], modelTypes: [], object: {} };

const FIELDS = { loading: 'loadingFields', record: 'fields' };
const MODEL_TYPES = { loading: 'loadingModelTypes', record: 'modelTypes' };
const OBJECT = { loading: 'loadingObject', record: 'object' };

const getNames = (fields: { name: string }[] | null) => (fields ?? []).map(({ name }) => name);
const orNothing = (record: ServerRecord | null) => record ?? {};

const metaJsonFieldSlice = createSlice({
  name: 'metaJsonField',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    generateRecordCases(builder, fetchJsonFieldsOfModel, FIELDS, (fields) => fields ?? []);
    generateRecordCases(builder, fetchObjectModelTypes, MODEL_TYPES, getNames);
    generateRecordCases(builder, fetchObject, OBJECT, orNothing);
    generateRecordCases(builder, updateJsonFieldsObject, OBJECT, orNothing);
  },
});

export const metaJsonFieldReducer = metaJsonFieldSlice.reducer;
