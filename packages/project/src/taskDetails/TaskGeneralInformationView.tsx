/*
 * Puts together the first tab of a task: its project, the folded cards and the time spent. The
 * project card leads to the project's own screen.
 */
import { type StoredRecord, useNavigation } from '@yav/core';
import { ProjectSimpleCard } from '../projects/ProjectSimpleCard';
import { TabPage } from '../shared/TabPage';
import type { TaskRecord } from '../tasks/TaskRecord';
import { TimeSpentGridView } from '../timeLog/TimeSpentGridView';
import { ProjectTaskDropdownCards } from './ProjectTaskDropdownCards';
import { TaskDetailsHeader } from './TaskDetailsHeader';

/**
 * The task is the record to draw, while the source goes to TabPage, which needs it for reading
 * state and refresh.
 */
type TaskGeneralInformationViewProps = { task: TaskRecord; source: StoredRecord<TaskRecord> };

export function TaskGeneralInformationView({ task, source }: TaskGeneralInformationViewProps) {
  const { navigate } = useNavigation();
  // A task may have no project. The card is then left out, as it would have neither a name nor an
  // id to navigate to.
  const { project } = task;
  return (
    <TabPage header={<TaskDetailsHeader task={task} />} source={source}>
      {project && (
        <ProjectSimpleCard
          name={project.name}
          code={project.code}
          projectStatus={project.projectStatus}
          onPress={() => navigate('ProjectDetailsScreen', { projectId: project.id })}
        />
      )}
      <ProjectTaskDropdownCards task={task} />
      <TimeSpentGridView task={task} />
    </TabPage>
  );
}
