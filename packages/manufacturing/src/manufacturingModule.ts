/*
 * Assembles what the manufacturing package offers the application into a single object: menus,
 * screens, translations, reducers and model descriptions. It holds no logic of its own; the core
 * receives the parts and decides when to use them.
 */
import type { Module } from '@yav/core';
import { ManufacturingScreens } from './ManufacturingScreens';
import { manufacturingReducers } from './manufacturingReducers';
import { manufacturing_modelAPI } from './models/manufacturing_modelAPI';
import { manufacturing_searchFields } from './models/manufacturing_searchFields';
import { manufacturing_sortFields } from './models/manufacturing_sortFields';
import { manufacturing_typeObjects } from './models/manufacturing_typeObjects';
import { en } from './translations/en';
import { fr } from './translations/fr';
import { useManufacturingHeaders } from './useManufacturingHeaders';

/**
 * Each menu names a key of ManufacturingScreens, and all three screens open without parameters, so
 * a menu can lead to them directly. The header hook is passed uncalled, because hooks may only run
 * while a component renders. Both translations are imported above, so their functions merely
 * return loaded texts.
 */
export const ManufacturingModule: Module = {
  name: 'app-manufacturing',
  title: 'Manufacturing_Manufacturing',
  subtitle: 'Manufacturing_Manufacturing',
  icon: 'gear-fill',
  compatibilityYAV: { moduleName: 'zolvec-production', downToVersion: '6.4.0' },
  menus: {
    manufacturing_menu_manufacturing_order: {
      title: 'Manufacturing_ManufacturingOrder',
      icon: 'journal-text',
      screen: 'ManufacturingOrderListScreen',
    },
    manufacturing_menu_operation_order: {
      title: 'Manufacturing_OperationOrder',
      icon: 'dolly-flatbed',
      screen: 'OperationOrderListScreen',
    },
    manufacturing_menu_operation_order_planning: {
      title: 'Manufacturing_PlannedOperationOrder',
      icon: 'calendar-range',
      screen: 'OperationOrderPlanningScreen',
    },
  },
  screens: ManufacturingScreens,
  translations: { en: () => en, fr: () => fr },
  reducers: manufacturingReducers,
  models: {
    objectFields: manufacturing_modelAPI,
    sortFields: manufacturing_sortFields,
    searchFields: manufacturing_searchFields,
    typeObjects: manufacturing_typeObjects,
    headerRegisters: useManufacturingHeaders,
  },
  requiredConfig: ['AppProduction'],
};
