import type { Module } from '@yav/core';
import { useQualityHeaders } from './details/useQualityHeaders';
import { quality_modelAPI } from './models/quality_modelAPI';
import { quality_searchFields } from './models/quality_searchFields';
import { quality_sortFields } from './models/quality_sortFields';
import { quality_typeObjects } from './models/quality_typeObjects';
import { QualityScreens } from './QualityScreens';
import { qualityReducers } from './qualityReducers';
import { en } from './translations/en';
import { fr } from './translations/fr';

export const QualityModule: Module = {
  name: 'app-quality',
  title: 'Quality_Quality',
  subtitle: 'Quality_Quality',
  icon: 'clipboard-check',
  compatibilityYAV: { moduleName: 'zolvec-quality', downToVersion: '8.0.0' },
  menus: {
    quality_menu_controlEntry: {
      title: 'Quality_ControlEntries',
      icon: 'card-checklist',
      screen: 'ControlEntryListScreen',
    },
  },
  screens: QualityScreens,
  translations: { en: () => en, fr: () => fr },
  reducers: qualityReducers,
  models: {
    objectFields: quality_modelAPI,
    sortFields: quality_sortFields,
    searchFields: quality_searchFields,
    typeObjects: quality_typeObjects,
    headerRegisters: useQualityHeaders,
  },
};
