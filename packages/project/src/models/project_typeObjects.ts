import { declareSelection, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';
import { StatusManagement, TaskType } from './selections';

export const project_typeObjects: TypeObject[] = [
  {
    modelName: MODEL.ProjectTask,
    fields: { typeSelect: declareSelection(...Object.entries(TaskType)) },
  },
  {
    modelName: MODEL.Project,
    fields: { taskStatusManagementSelect: declareSelection(...Object.entries(StatusManagement)) },
  },
];
