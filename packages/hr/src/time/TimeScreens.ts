import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { TimesheetLine } from '../timesheetLines/TimesheetLine';

type TimerParams = {
  /** A new timer is wanted. */
  isCreation?: boolean;
  idTimerToUpdate?: number;
};

declare module '@yav/core' {
  interface ScreenParams {
    ActiveTimerFormScreen: TimerParams;
    TimerFormScreen: TimerParams;
    TimerListScreen: undefined;
    TimesheetListScreen: undefined;
    TimesheetDetailsScreen: {
      timesheetId: number;
      /** The user has just created the timesheet. */
      isManualCreation?: boolean;
    };
    /** Without a line it creates one. */
    TimesheetLineFormScreen: { timesheetId: number; timesheetLine?: TimesheetLine };
  }
}

export const TimesheetLineFormScreen = lazyScreen(
  () => import('../timesheetLines/TimesheetLineFormScreen'),
  'TimesheetLineFormScreen',
);

export const TimeScreens: ModuleScreens = {
  TimesheetLineFormScreen: {
    title: 'Hr_TimesheetLine',
    component: TimesheetLineFormScreen,
    actionID: 'hr_timesheetLine_details',
  },
};
