import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { InterventionRecord } from './interventions/InterventionRecord';

declare module '@yav/core' {
  interface ScreenParams {
    ActiveInterventionScreen: undefined;
    DayInterventionsScreen: undefined;
    PlannedInterventionsScreen: undefined;
    InterventionsHistoryScreen: undefined;
    InterventionDetailsScreen: { interventionId: number };
    /** Without an id it creates a note. */
    InterventionNoteFormScreen: { noteId?: number; intervention: InterventionRecord };
    InterventionQuestionFormScreen: {
      questionId: number;
      /** The range that the list behind the form shows. */
      rangeId?: number | null;
      intervention: InterventionRecord;
    };
  }
}

export const ActiveInterventionScreen = lazyScreen(
  () => import('./interventions/ActiveInterventionScreen'),
  'ActiveInterventionScreen',
);
export const DayInterventionsScreen = lazyScreen(
  () => import('./interventions/DayInterventionsScreen'),
  'DayInterventionsScreen',
);
export const PlannedInterventionsScreen = lazyScreen(
  () => import('./interventions/PlannedInterventionsScreen'),
  'PlannedInterventionsScreen',
);
export const InterventionsHistoryScreen = lazyScreen(
  () => import('./interventions/InterventionsHistoryScreen'),
  'InterventionsHistoryScreen',
);
export const InterventionDetailsScreen = lazyScreen(
  () => import('./details/InterventionDetailsScreen'),
  'InterventionDetailsScreen',
);
export const InterventionNoteFormScreen = lazyScreen(
  () => import('./notes/InterventionNoteFormScreen'),
  'InterventionNoteFormScreen',
);
export const InterventionQuestionFormScreen = lazyScreen(
  () => import('./survey/InterventionQuestionFormScreen'),
  'InterventionQuestionFormScreen',
);

const options = { shadedHeader: false };

export const InterventionScreens: ModuleScreens = {
  ActiveInterventionScreen: {
    title: 'Intervention_Intervention',
    component: ActiveInterventionScreen,
    actionID: 'intervention_active_intervention',
    options,
    isUsableOnShortcut: true,
  },
  DayInterventionsScreen: {
    title: 'Intervention_Interventions',
    component: DayInterventionsScreen,
    options,
    isUsableOnShortcut: true,
  },
  PlannedInterventionsScreen: {
    title: 'Intervention_Interventions',
    component: PlannedInterventionsScreen,
    options,
    isUsableOnShortcut: true,
  },
  InterventionsHistoryScreen: {
    title: 'Intervention_Interventions',
    component: InterventionsHistoryScreen,
    options,
    isUsableOnShortcut: true,
  },
  InterventionDetailsScreen: {
    title: 'Intervention_Intervention',
    component: InterventionDetailsScreen,
    actionID: 'intervention_intervention_details',
    options,
  },
  InterventionNoteFormScreen: {
    title: 'Intervention_Note',
    component: InterventionNoteFormScreen,
    options,
  },
  InterventionQuestionFormScreen: {
    title: 'Intervention_Survey',
    component: InterventionQuestionFormScreen,
    options,
  },
};
