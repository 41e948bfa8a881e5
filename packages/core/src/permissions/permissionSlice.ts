/*
 * Keeps the model rights and field rules of one user in the store. The two fetches run
 * independently: whichever starts first for another user clears both records, and each reply then
 * fills its own. A reply counts if it was successful and belongs to the user whose rights are held
 * at that moment.
 */
import { createSlice } from '@reduxjs/toolkit';
import { createServerAction, type ServerActionMeta } from '../store/createServerAction';
import { formatMetaPermissions, formatPermissions } from './formatPermissions';
import type { FieldsPermissions, ModelsPermissions } from './Permission';
import { getAllFieldsPerms, getAllPerms } from './permissionApi';

export type PermissionState = {
  modelsPermissions: ModelsPermissions;
  fieldsPermissions: FieldsPermissions;
  /** Whose rights these are. */
  userId?: number | null;
};

type OfUser = { userId?: number | null };

/**
 * For both fetches, so that a failure shows no error toast.
 */
const SILENTLY = { showErrorToast: false };

export const fetchAllPermissions = createServerAction<OfUser>('permission/fetchAllPermissions', {
  fetchFunction: getAllPerms,
  action: 'Base_SliceAction_FetchAllPermissions',
  responseOptions: { isArrayResponse: true },
  errorOptions: SILENTLY,
});

export const fetchAllMetaPermissionRules = createServerAction<OfUser>(
  'permission/fetchAllMetaPermissionRules',
  {
    fetchFunction: getAllFieldsPerms,
    action: 'Base_SliceAction_FetchAllMetaPermissionRules',
    responseOptions: { isArrayResponse: true },
    errorOptions: SILENTLY,
  },
);

const initialState: PermissionState = { modelsPermissions: {}, fieldsPermissions: {} };

/**
 * For the same user the state stays, so the second fetch to start doesn't wipe what the first has
 * brought, and a refresh keeps the old rights until the reply. For another user both records are
 * emptied before any reply is there.
 */
const startFor = (state: PermissionState, { meta }: { meta: { arg: OfUser } }) =>
  state.userId === meta.arg.userId ? state : { ...initialState, userId: meta.arg.userId };

/** After a mere failure the rights that are held go on counting: without its rules a field is free. */
const isAnswerFor = (
  { userId }: PermissionState,
  { arg, outcome }: { arg: OfUser } & ServerActionMeta,
) => outcome === 'done' && userId === arg.userId;

const permissionSlice = createSlice({
  name: 'permission',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchAllPermissions.pending, startFor);
    builder.addCase(fetchAllMetaPermissionRules.pending, startFor);
    // A refused request also ends up here, with another outcome and a null payload, which
    // formatPermissions would turn into an empty record. A late reply is dropped too: once user 2
    // has started, the rights of user 1 no longer match.
    builder.addCase(fetchAllPermissions.fulfilled, (state, { payload, meta }) => {
      if (isAnswerFor(state, meta)) state.modelsPermissions = formatPermissions(payload);
    });
    builder.addCase(fetchAllMetaPermissionRules.fulfilled, (state, { payload, meta }) => {
      if (isAnswerFor(state, meta)) state.fieldsPermissions = formatMetaPermissions(payload);
    });
  },
});

export const permissionReducer = permissionSlice.reducer;
