/*
 * Declares the user area as a module: its menu entry, its two screens, texts, reducers and models,
 * and the hook for request headers. The screens are given as functions around import(), so their
 * code is not loaded along with this declaration. registerServerModules is handed over as the
 * module's register function, through which further modules can join the app.
 */
import type { Module } from '../modules/Module';
import { lazyScreen } from '../screens/lazyScreen';
import type { StatesOf } from '../store/StoreState';
import { companyReducer } from './companySlice';
import { configReducer } from './configSlice';
import { localizationReducer } from './localizationSlice';
import { registerServerModules } from './registerServerModules';
import { useAuthHeaders } from './useAuthHeaders';
import { auth_modelAPI } from './userAreaModels';
import { userAreaTranslations } from './userAreaTranslations';
import { userReducer } from './userSlice';

/**
 * The keys become the names of the state's branches: selectors such as `state.user.user` and
 * `state.localization.localizationList` depend on them.
 */
const authReducers = {
  company: companyReducer,
  config: configReducer,
  localization: localizationReducer,
  user: userReducer,
};

/**
 * Merges the branches above into the StoreState interface, so selectors anywhere are typed. Since
 * the types are derived from authReducers, a reducer added there needs no second entry here.
 */
declare module '../store/StoreState' {
  interface StoreState extends StatesOf<typeof authReducers> {}
}

/** The core's own module: the logged user, the settings, and what the server adds to the app. */
export const authModule: Module = {
  name: 'Auth',
  title: 'User_User',
  subtitle: 'User_User',
  icon: 'person-fill',
  menus: {
    auth_menu_user: {
      title: 'User_UserProfile',
      icon: 'person-fill',
      screen: 'UserScreen',
      isDefault: true,
    },
  },
  screens: {
    UserScreen: {
      title: 'User_UserProfile',
      component: lazyScreen(() => import('./UserScreen'), 'UserScreen'),
      actionID: 'auth_user_profile',
    },
    SettingsScreen: {
      title: 'User_Settings',
      component: lazyScreen(() => import('./SettingsScreen'), 'SettingsScreen'),
    },
  },
  translations: userAreaTranslations,
  reducers: authReducers,
  models: {
    objectFields: auth_modelAPI,
    headerRegisters: useAuthHeaders,
  },
  requiredConfig: ['AppBase', 'AppMobileSettings'],
  moduleRegister: registerServerModules,
};
