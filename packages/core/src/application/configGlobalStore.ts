import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { attachedFilesReducer } from '../attachments/attachedFilesSlice';
import { metaJsonFieldReducer } from '../customFields/metaJsonFieldSlice';
import { metafileReducer } from '../files/metafileSlice';
import { formReducer } from '../forms/formSlice';
import { mailMessagesReducer } from '../messages/mailMessagesSlice';
import { permissionReducer } from '../permissions/permissionSlice';
import { printTemplateReducer } from '../printing/printTemplateSlice';
import { cameraScannerReducer } from '../scanning/cameraScannerSlice';
import { cameraReducer } from '../scanning/cameraSlice';
import { scannerReducer } from '../scanning/scannerSlice';
import { userListReducer } from '../searchLists/userListSlice';
import { onlineReducer } from '../server/onlineSlice';
import { authReducer, logout } from '../session/authSlice';
import { appConfigReducer } from '../store/appConfigSlice';
import { endActionsWithSession } from '../store/bindToSession';
import { metaModuleReducer } from '../store/metaModuleSlice';
import type { Reducers, StatesOf, StoreReducer } from '../store/StoreState';
import { dropLateReplies } from './dropLateReplies';

const CORE_REDUCERS = {
  appConfig: appConfigReducer,
  attachedFiles: attachedFilesReducer,
  auth: authReducer,
  camera: cameraReducer,
  cameraScanner: cameraScannerReducer,
  form: formReducer,
  mailMessages: mailMessagesReducer,
  metafile: metafileReducer,
  metaJsonField: metaJsonFieldReducer,
  metaModule: metaModuleReducer,
  online: onlineReducer,
  permission: permissionReducer,
  printTemplate: printTemplateReducer,
  scanner: scannerReducer,
  userList: userListReducer,
};

declare module '../store/StoreState' {
  interface StoreState extends StatesOf<typeof CORE_REDUCERS> {}
}

/** Phones pass from hand to hand: what one user has read must not be there for the next. */
function forgetAtLogout(reducer: StoreReducer): StoreReducer {
  return (state, action) => {
    if (!logout.fulfilled.match(action)) return reducer(state, action);
    const { auth, online } = state;
    return reducer({ auth, online }, action);
  };
}

/** Of the whole store; a given reducer replaces the core's under the same key. */
export const createReducer = (reducers: Reducers) =>
  forgetAtLogout(combineReducers({ ...CORE_REDUCERS, ...reducers }));

/** Creates the app's store. */
export function configGlobalStore(
  reducers: Reducers = {},
  preloadedState?: Partial<Record<string, unknown>>,
) {
  return configureStore({
    preloadedState,
    reducer: createReducer(reducers),
    middleware: (getDefaultMiddleware) =>
      // Both checks walk the whole store at each action: seconds, with the lists of a working day.
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false })
        .prepend(endActionsWithSession)
        .concat(dropLateReplies),
  });
}
