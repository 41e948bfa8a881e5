import { storage } from './storage';

export const useStorage = () => storage;
