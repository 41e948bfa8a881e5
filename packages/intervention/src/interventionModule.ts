/*
 * Gathers the screens, translations, reducers, forms and model descriptions of interventions and
 * equipment into the one Module object that an application registers. Nothing is fetched here: the
 * object only holds references, and the translations are wrapped in functions that return them
 * when called. Menu entries point to screens by name, so a name used in a menu has to exist as a
 * key among the merged screens.
 */
import type { Module } from '@yav/core';
import { CustomerParkScreens } from './CustomerParkScreens';
import { equipmentForms } from './equipmentForms';
import { equipmentReducers } from './equipmentReducers';
import { InterventionScreens } from './InterventionScreens';
import { interventionForms } from './interventionForms';
import { interventionReducers } from './interventionReducers';
import { intervention_modelAPI } from './models/intervention_modelAPI';
import { intervention_searchFields } from './models/intervention_searchFields';
import { intervention_sortFields } from './models/intervention_sortFields';
import { intervention_typeObjects } from './models/intervention_typeObjects';
import { en } from './translations/en';
import { fr } from './translations/fr';
import { useInterventionHeaders } from './useInterventionHeaders';

/**
 * The keys of both form registers share one object, and on an equal key the intervention form
 * would replace the equipment form without a warning.
 */
const intervention_formsRegister = { ...equipmentForms, ...interventionForms };

/**
 * Screens and reducers are merged by spreading, so their keys must differ between the intervention
 * half and the equipment half. The reducer keys are also the names under which the selectors read
 * the store, such as state.intervention_intervention. The hook useInterventionHeaders is passed
 * uncalled, because a hook may only run while a component renders.
 */
export const InterventionModule: Module = {
  name: 'app-intervention',
  title: 'Intervention_Intervention',
  subtitle: 'Intervention_Intervention',
  icon: 'tools',
  compatibilityYAV: { moduleName: 'zolvec-intervention', downToVersion: '8.1.0' },
  menus: {
    intervention_menu_interventionSeparator: {
      title: 'Intervention_Interventions',
      separator: true,
    },
    intervention_menu_activeIntervention: {
      title: 'Intervention_ActiveIntervention',
      icon: 'calendar-check',
      screen: 'ActiveInterventionScreen',
    },
    intervention_menu_dayInterventions: {
      title: 'Intervention_DayInterventions',
      icon: 'calendar-event',
      screen: 'DayInterventionsScreen',
    },
    intervention_menu_plannedInterventions: {
      title: 'Intervention_PlannedInterventions',
      icon: 'calendar-week',
      screen: 'PlannedInterventionsScreen',
    },
    intervention_menu_interventionsHistory: {
      title: 'Intervention_InterventionsHistory',
      icon: 'clock-history',
      screen: 'InterventionsHistoryScreen',
    },
    intervention_separator_equipments: { title: 'Intervention_Equipments', separator: true },
    intervention_menu_customerPark: {
      title: 'Intervention_CustomerPark',
      icon: 'wrench',
      screen: 'CustomerParkScreen',
    },
  },
  screens: { ...InterventionScreens, ...CustomerParkScreens },
  translations: { en: () => en, fr: () => fr },
  reducers: { ...interventionReducers, ...equipmentReducers },
  models: {
    objectFields: intervention_modelAPI,
    sortFields: intervention_sortFields,
    searchFields: intervention_searchFields,
    typeObjects: intervention_typeObjects,
    formsRegister: intervention_formsRegister,
    headerRegisters: useInterventionHeaders,
  },
};
