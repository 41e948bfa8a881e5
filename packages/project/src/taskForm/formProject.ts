import type { FormRuleContext } from '@yav/core';
import type { ProjectRecord } from '../projects/ProjectRecord';

/**
 * The project of the form's task, with what it says of its tasks. Another drawer entry may have put
 * its own there: then there is none until it is read again.
 */
export function getFormProject({ objectState, storeState }: FormRuleContext): ProjectRecord | null {
  const { projectForm } = storeState.project_project;
  return projectForm != null && projectForm.id === objectState.project?.id ? projectForm : null;
}

export const getStatusManagement = (context: FormRuleContext) =>
  getFormProject(context)?.taskStatusManagementSelect;
