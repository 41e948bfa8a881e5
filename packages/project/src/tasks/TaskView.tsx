import { RecordList, useDispatch, useNavigation, useTranslator } from '@yav/core';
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
  const createTask = () => {
    // The form needn't read what is here.
    dispatch(updateProject(project));
    navigate('TaskFormScreen', { isCreation: true, project });
  };
  return (
    <RecordList
      table={TASKS}
      search={filters.sliceFunctionData}
      owner={project}
      foldedHeader={<ProjectHeader project={project} />}
      actions={[{ iconName: 'plus', title: t('Project_CreateNewTask'), onPress: createTask }]}
    >
      <TaskFilters filters={filters} project={project} />
    </RecordList>
  );
}
