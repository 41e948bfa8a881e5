/*
 * Describes the fields of the task form and how they depend on each other. Much of it follows the
 * project: what is shown, what is required and which values are emptied when another one is
 * chosen. The rules find the project through getFormProject, which gives null until the store
 * holds the one that the task names, so they must make sense without it too. The dependency
 * functions return the field's new value, and two of them also dispatch.
 */
import {
  customField,
  type FormConfig,
  type FormField,
  type FormFieldDependency,
  UserSearchBar,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { StatusManagement } from '../models/selections';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { ProjectSearchBar } from '../projects/ProjectSearchBar';
import { updateProject } from '../projects/projectSlice';
import { udpateFormCategory } from '../tasks/taskSlice';
import { getFormProject, getStatusManagement } from './formProject';
import { TaskTagMultiValuePicker } from './TaskTagMultiValuePicker';
import {
  CategorySearchBar,
  ParentTaskSearchBar,
  PrioritySearchBar,
  SectionSearchBar,
  TargetVersionSearchBar,
  TaskStatusSearchBar,
} from './taskPickers';

const { NoStatusManagement, ManageByCategory } = StatusManagement;

const date = { type: 'date', options: { nullable: true } } as const;
const html = { type: 'string', widget: 'HTML' } as const;

/**
 * For what belongs to a project: a category or section of the old one may not exist in the new
 * one.
 */
const becomeEmpty = () => null;

/** Hides a field that the project's tasks don't show. */
const hideUnless =
  (flag: keyof ProjectRecord): FormField['hideIf'] =>
  (context) =>
    getFormProject(context)?.[flag] !== true;

/**
 * Hangs on the parent task, but does more than empty it: it also passes the new project to
 * updateProject. The other fields that depend on the project don't do this, so taking it off that
 * field would leave the store without the change.
 */
const changeProject: FormFieldDependency = ({ newValue: project, dispatch }) => {
  dispatch(updateProject(project));
  return null;
};

/** Each category has statuses of its own only where the project says so. */
const followCategory: FormFieldDependency = ({ newValue: category, dispatch, ...context }) => {
  // The current status has to be returned here, since the result becomes the field's value. Only
  // under management by category is it emptied, after the category has been handed to the store.
  if (getStatusManagement(context) !== ManageByCategory) return context.objectState.status;
  dispatch(udpateFormCategory(category));
  return null;
};

/**
 * A status with a default progress of 100 turns 30 into 100 if the company's setting is on. With
 * the setting off, or a status that is empty or has no number, parsing gives nothing to use and
 * the 30 stays.
 */
const followStatus: FormFieldDependency = ({ newValue: status, storeState, objectState }) => {
  const progress = Number.parseInt(status?.defaultProgress, 10);
  const isAutomatic = storeState.appConfig.project?.selectAutoProgressOnProjectTask === true;
  return isAutomatic && !Number.isNaN(progress) ? progress : objectState.progress;
};

/**
 * Fields hidden through hideUnless stay hidden until the project is there, because a missing flag
 * isn't true.
 */
export const taskForm: FormConfig = {
  modelName: MODEL.ProjectTask,
  panels: {
    contextContainer: { direction: 'row', colSpan: 12, order: 2 },
    projectContainer: { direction: 'row', colSpan: 6, parent: 'contextContainer' },
    parentContainer: { direction: 'row', colSpan: 6, parent: 'contextContainer' },
  },
  fields: {
    name: { titleKey: 'Project_Subject', type: 'string', required: true, order: 0 },
    ticketNumber: {
      titleKey: 'Project_TicketNumber',
      type: 'string',
      readonly: true,
      order: 1,
      hideIf: ({ storeState }) =>
        storeState.appConfig.project?.isEnablePerProjectTaskSequence !== true,
    },
    project: {
      titleKey: 'Project_Project',
      ...customField(ProjectSearchBar),
      options: { differentiateBusinessProjects: false },
      parentPanel: 'projectContainer',
      required: true,
      // Set by the form screen on a new task. A stored task doesn't get it there, so its project
      // can be changed.
      readonlyIf: ({ objectState }) => objectState.projectReadonly === true,
    },
    parentTask: {
      titleKey: 'Project_ParentTask',
      ...customField(ParentTaskSearchBar),
      parentPanel: 'parentContainer',
      // Locked until the project has been read, which also covers a task without one.
      readonlyIf: (context) => getFormProject(context) === null,
      dependsOn: { project: changeProject },
    },
    projectTaskCategory: {
      titleKey: 'Project_Category',
      ...customField(CategorySearchBar),
      // Where categories have the statuses, a task without a category would have none to choose
      // from.
      requiredIf: (context) => getStatusManagement(context) === ManageByCategory,
      hideIf: hideUnless('isShowTaskCategory'),
      dependsOn: { project: becomeEmpty },
    },
    status: {
      titleKey: 'Project_Status',
      ...customField(TaskStatusSearchBar),
      // While the project isn't known its management is undefined, which differs from
      // NoStatusManagement, so the status is shown and required until then.
      requiredIf: (context) => getStatusManagement(context) !== NoStatusManagement,
      hideIf: (context) => getStatusManagement(context) === NoStatusManagement,
      dependsOn: { project: becomeEmpty, projectTaskCategory: followCategory },
    },
    priority: {
      titleKey: 'Project_Priority',
      ...customField(PrioritySearchBar),
      required: true,
      hideIf: hideUnless('isShowPriority'),
      dependsOn: { project: becomeEmpty },
    },
    assignedTo: { titleKey: 'Project_AssignedTo', ...customField(UserSearchBar), required: true },
    projectTaskSection: {
      titleKey: 'Project_Section',
      ...customField(SectionSearchBar),
      hideIf: hideUnless('isShowSection'),
      dependsOn: { project: becomeEmpty },
    },
    targetVersion: {
      titleKey: 'Project_TargetVersion',
      ...customField(TargetVersionSearchBar),
      dependsOn: { project: becomeEmpty },
    },
    taskDate: { titleKey: 'Project_StartDate', ...date },
    taskEndDate: { titleKey: 'Project_DueDate', ...date },
    taskDeadline: { titleKey: 'Project_Deadline', ...date },
    tagSet: { titleKey: 'Project_Tags', ...customField(TaskTagMultiValuePicker, 'array') },
    progress: {
      titleKey: 'Project_Progress',
      type: 'number',
      widget: 'increment',
      options: { minValue: 0 },
      hideIf: hideUnless('isShowProgress'),
      dependsOn: { status: followStatus },
    },
    description: { titleKey: 'Base_Description', ...html },
    internalDescription: { titleKey: 'Project_InternalDescription', ...html },
  },
};
