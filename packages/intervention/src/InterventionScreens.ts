import type { ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ActiveInterventionScreen: undefined;
    DayInterventionsScreen: undefined;
    PlannedInterventionsScreen: undefined;
    InterventionsHistoryScreen: undefined;
    InterventionDetailsScreen: { interventionId: number };
    /** Without an id it creates a note. */
    InterventionNoteFormScreen: { noteId?: number };
    InterventionQuestionFormScreen: { questionId: number; rangeId?: number | null };
  }
}

export const InterventionScreens: ModuleScreens = {};
