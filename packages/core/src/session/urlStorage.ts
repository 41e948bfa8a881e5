import { storage } from '../storage/storage';

export const URL_STORAGE_KEY = 'LastConnectionUrl';

/** The server address of the last successful login. */
export const getStorageUrl = (): string | undefined => storage.getItem(URL_STORAGE_KEY);

export const saveUrlInStorage = (url: string) => storage.setItem(URL_STORAGE_KEY, url);
