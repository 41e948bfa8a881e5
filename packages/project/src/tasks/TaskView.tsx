import { RecordList, useDispatch, useNavigation, usePermitted, useTranslator } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { ProjectHeader } from '../projectDetails/ProjectHeader';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { updateProject } from '../projects/projectSlice';
import { TASKS } from './TASKS';
import { TaskFilters } from './TaskFilters';
import { useTaskFilters } from './useTaskFilters';

/** The tasks of a project, and a button that adds one to them. */
export function TaskView({ project }: { project: ProjectRecord }) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const filters = useTaskFilters(project);
  const { canCreate } = usePermitted({ modelName: MODEL.ProjectTask });
  const createTask = () => {
    // The form needn't read what is here.
    dispatch(updateProject(project));
    navigate('TaskFormScreen', { isCreation: true, project });
  };
  const creation = { iconName: 'plus', title: t('Project_CreateNewTask'), onPress: createTask };
  return (
    <RecordList
      table={TASKS}
      search={filters.sliceFunctionData}
      owner={project}
      foldedHeader={<ProjectHeader project={project} />}
      actions={canCreate ? [creation] : undefined}
    >
      <TaskFilters filters={filters} project={project} />
    </RecordList>
  );
}
