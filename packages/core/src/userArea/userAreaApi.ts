/*
 * Holds the requests of the user area: reads of the user, companies and localizations, and writes
 * of the user and the navigation. Each fieldKey names an entry of auth_modelAPI.
 */
import { httpApiProvider } from '../server/HttpApiProvider';
import { createStandardFetch, createStandardSearch } from '../server/RequestBuilder';
import type { ServerRecord } from '../values/records';
import { navigationInformations } from './navigationInformations';

export const USER_MODEL = 'com.zolvec.auth.db.User';

export const getLoggedUser = (id: number) =>
  createStandardFetch({ model: USER_MODEL, fieldKey: 'auth_user', id });

/**
 * The record is wrapped in a data field of its own, so the body reads { data: { id, version, ... }
 * }.
 */
export const postUser = (data: ServerRecord) =>
  httpApiProvider.post({ url: `/ws/rest/${USER_MODEL}`, data: { data } });

export const searchCompany = () =>
  createStandardSearch({
    model: 'com.zolvec.apps.base.db.Company',
    fieldKey: 'auth_company',
    page: 0,
    numberElementsByPage: null,
  });

export const searchLocalization = () =>
  createStandardSearch({
    model: 'com.zolvec.apps.base.db.Localization',
    fieldKey: 'auth_localization',
    page: 0,
  });

/**
 * The lists are collected at the moment of the call, so menus and screens must have been
 * registered before.
 */
export const postNavigation = () =>
  httpApiProvider.post({
    url: '/ws/yav/mobilesettings/navigation',
    data: navigationInformations.getInformations(),
  });
