import type { Module } from '@yav/core';
import { stock_modelAPI } from './models/stock_modelAPI';
import { stock_searchFields } from './models/stock_searchFields';
import { stock_sortFields } from './models/stock_sortFields';
import { stock_typeObjects } from './models/stock_typeObjects';
import { en } from './translations/en';
import { fr } from './translations/fr';

export const StockModule: Module = {
  name: 'app-stock',
  title: 'Stock',
  subtitle: 'Stock',
  icon: 'boxes',
  compatibilityYAV: { moduleName: 'zolvec-stock', downToVersion: '7.1.0' },
  menus: {},
  screens: {},
  translations: { en, fr },
  reducers: {},
  models: {
    objectFields: { ...stock_modelAPI },
    sortFields: { ...stock_sortFields },
    searchFields: { ...stock_searchFields },
    typeObjects: stock_typeObjects,
  },
  requiredConfig: ['AppStock', 'AppSupplychain'],
};
