import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';
import { StatusManagement, TaskType } from './selections';

export const project_typeObjects = [
  {
    modelName: MODEL.ProjectTask,
    fields: { typeSelect: declareSelection(...Object.entries(TaskType)) },
  },
  {
    modelName: MODEL.Project,
    fields: { taskStatusManagementSelect: declareSelection(...Object.entries(StatusManagement)) },
  },
] as const satisfies readonly TypeObject[];

declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof project_typeObjects> {}
}
