import { lazyScreen, type ModuleScreens, type ServerRecord } from '@yav/core';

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

export const ProjectScreen = lazyScreen(() => import('./projects/ProjectScreen'), 'ProjectScreen');
export const BuisnessProjectScreen = lazyScreen(
  () => import('./projects/BuisnessProjectScreen'),
  'BuisnessProjectScreen',
);
export const ActiveProjectScreen = lazyScreen(
  () => import('./projectDetails/ActiveProjectScreen'),
  'ActiveProjectScreen',
);
export const ProjectDetailsScreen = lazyScreen(
  () => import('./projectDetails/ProjectDetailsScreen'),
  'ProjectDetailsScreen',
);
export const TaskDetailsScreen = lazyScreen(
  () => import('./taskDetails/TaskDetailsScreen'),
  'TaskDetailsScreen',
);
export const TaskFormScreen = lazyScreen(
  () => import('./taskForm/TaskFormScreen'),
  'TaskFormScreen',
);
export const TaskListScreen = lazyScreen(() => import('./tasks/TaskListScreen'), 'TaskListScreen');

const options = { shadedHeader: false };

export const ProjectScreens: ModuleScreens = {
  BuisnessProjectScreen: {
    title: 'Project_BuisnessProjects',
    component: BuisnessProjectScreen,
    options,
  },
  ActiveProjectScreen: { title: 'Project_ActiveProject', component: ActiveProjectScreen, options },
  ProjectScreen: { title: 'Project_Projects', component: ProjectScreen, options },
  ProjectDetailsScreen: {
    title: 'Project_Projects',
    component: ProjectDetailsScreen,
    actionID: 'project_project_details',
    options,
  },
  TaskListScreen: { title: 'Project_Tasks', component: TaskListScreen, options },
  TaskDetailsScreen: {
    title: 'Project_Task',
    component: TaskDetailsScreen,
    actionID: 'project_projectTask_details',
    options,
  },
  TaskFormScreen: { title: 'Project_Task', component: TaskFormScreen },
};
