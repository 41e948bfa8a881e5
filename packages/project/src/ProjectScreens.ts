import type { ModuleScreens, ServerRecord } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ProjectScreen: undefined;
    BuisnessProjectScreen: undefined;
    ActiveProjectScreen: undefined;
    ProjectDetailsScreen: { projectId: number };
    TaskListScreen: undefined;
    TaskDetailsScreen: { projecTaskId: number; isTimeViewActive?: boolean };
    /** A creation is opened with the project of the new task, a change with the task's id. */
    TaskFormScreen: { isCreation?: boolean; project?: ServerRecord; projecTaskId?: number };
  }
}

export const ProjectScreens: ModuleScreens = {};
