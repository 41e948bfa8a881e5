import type { Module } from '@yav/core';
import { project_modelAPI } from './models/project_modelAPI';
import { project_searchFields } from './models/project_searchFields';
import { project_sortFields } from './models/project_sortFields';
import { project_typeObjects } from './models/project_typeObjects';
import { ProjectScreens } from './ProjectScreens';
import { project_formsRegister } from './project_formsRegister';
import { projectReducers } from './projectReducers';
import { en } from './translations/en';
import { fr } from './translations/fr';
import { useProjectHeaders } from './useProjectHeaders';

export const ProjectModule: Module = {
  name: 'app-project',
  title: 'Project_Project',
  subtitle: 'Project_Project',
  icon: 'ui-checks',
  compatibilityYAV: { moduleName: 'zolvec-project', downToVersion: '8.2.0' },
  menus: {
    project_menu_activeProject: {
      title: 'Project_ActiveProject',
      icon: 'clipboard2-check',
      screen: 'ActiveProjectScreen',
    },
    project_menu_projects: {
      title: 'Project_Projects',
      icon: 'clipboard2-data',
      screen: 'ProjectScreen',
    },
    project_menu_businessProjects: {
      title: 'Project_BuisnessProjects',
      icon: 'briefcase-fill',
      screen: 'BuisnessProjectScreen',
    },
    project_menu_tasks: { title: 'Project_Tasks', icon: 'card-list', screen: 'TaskListScreen' },
  },
  screens: ProjectScreens,
  translations: { en: () => en, fr: () => fr },
  reducers: projectReducers,
  models: {
    objectFields: project_modelAPI,
    searchFields: project_searchFields,
    sortFields: project_sortFields,
    typeObjects: project_typeObjects,
    formsRegister: project_formsRegister,
    headerRegisters: useProjectHeaders,
  },
  requiredConfig: ['AppProject'],
};
