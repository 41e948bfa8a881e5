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

export const TimesheetListScreen = lazyScreen(
  () => import('../timesheets/TimesheetListScreen'),
  'TimesheetListScreen',
);
export const TimesheetDetailsScreen = lazyScreen(
  () => import('../timesheets/TimesheetDetailsScreen'),
  'TimesheetDetailsScreen',
);

export const TimerListScreen = lazyScreen(
  () => import('../timers/TimerListScreen'),
  'TimerListScreen',
);
export const TimerFormScreen = lazyScreen(
  () => import('../timers/TimerFormScreen'),
  'TimerFormScreen',
);

export const TimeScreens: ModuleScreens = {
  TimerListScreen: {
    title: 'Hr_Timers',
    component: TimerListScreen,
    actionID: 'hr_timers_list',
    isUsableOnShortcut: true,
  },
  TimesheetListScreen: {
    title: 'Hr_Timesheets',
    component: TimesheetListScreen,
    actionID: 'hr_timesheets_list',
    options: { shadedHeader: false },
    isUsableOnShortcut: true,
  },
  TimesheetDetailsScreen: {
    title: 'Hr_Timesheets',
    component: TimesheetDetailsScreen,
    actionID: 'hr_timesheet_details',
    options: { shadedHeader: false },
  },
  TimesheetLineFormScreen: {
    title: 'Hr_TimesheetLine',
    component: TimesheetLineFormScreen,
    actionID: 'hr_timesheetLine_details',
  },
  ActiveTimerFormScreen: {
    title: 'Hr_ActiveTimer',
    component: TimerFormScreen,
    actionID: 'hr_active_timer',
    isUsableOnShortcut: true,
  },
  TimerFormScreen: {
    title: 'Hr_Timer',
    component: TimerFormScreen,
    actionID: 'hr_timer_details',
    isUsableOnShortcut: true,
  },
};
