import { FormScreen, formatDate } from '@yav/core';
import type { ReactNode } from 'react';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { TabPage } from '../shared/TabPage';
import type { TaskRecord } from '../tasks/TaskRecord';

type TimeViewProps = {
  project: ProjectRecord | TaskRecord['project'];
  /** Without one the time may be spent on any task of the project. */
  projectTask?: TaskRecord;
  headerComponent: ReactNode;
};

/** Logs time on a project or on one of its tasks. */
export const TimeView = ({ project, projectTask, headerComponent }: TimeViewProps) => (
  <TabPage header={headerComponent}>
    <FormScreen
      formKey="project_TimesheetLine"
      floatingTools={false}
      // Left open overnight, the form goes over to the new day.
      getCreationValue={(_, { time }) => ({
        project,
        projectTask,
        isTaskLog: projectTask !== undefined,
        date: formatDate(time, 'YYYY-MM-DD'),
      })}
      actions={[]}
    />
  </TabPage>
);
