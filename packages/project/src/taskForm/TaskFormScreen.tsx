/*
 * Opens the task form, for a stored task when the route has an id and otherwise for a new one.
 * FormScreen gets the place, the id and the starting values, and both actions save through the
 * same function.
 */
import { FormScreen, formatDate, type ScreenProps } from '@yav/core';
import { TaskType } from '../models/selections';
import type { TaskRecord } from '../tasks/TaskRecord';
import { projectTaskReducer, saveProjectTask } from '../tasks/taskSlice';

/**
 * Creating and updating differ only in the record: a stored one carries its id and version.
 */
const write = (projectTask: TaskRecord) => saveProjectTask({ projectTask });

export function TaskFormScreen({ route }: ScreenProps<'TaskFormScreen'>) {
  // The route may come without parameters. projectReadonly, set below for a new task, is what
  // locks the project field in taskForm.
  const { project, projecTaskId } = route.params ?? {};
  return (
    <FormScreen<TaskRecord>
      formKey="project_task"
      place={projectTaskReducer.places.projectTask}
      id={projecTaskId}
      getCreationValue={(_, { time }) => ({
        project,
        projectReadonly: true,
        taskDate: formatDate(time, 'YYYY-MM-DD'),
        progress: 0,
        typeSelect: TaskType.Task,
      })}
      // A category or a status may be asked for where there is none to choose.
      actions={[
        { key: 'update-project-task', type: 'update', needRequiredFields: false, write },
        { key: 'create-project-task', type: 'create', needRequiredFields: false, write },
      ]}
    />
  );
}
