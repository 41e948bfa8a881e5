/*
 * Sums up a task at the top of its screens: name, assignee, parent, status, priority and progress.
 */
import { RecordSummary, useSelector } from '@yav/core';
import { ProgressBar } from '@yav/ui';
import type { TaskRecord } from '../tasks/TaskRecord';

export function TaskDetailsHeader({ task }: { task: TaskRecord }) {
  // The lists are only read from the store here. TaskDetailsScreen asks for them, so another
  // screen that uses this header has to do so too.
  const { projectTaskStatusList, projectPriorityList } = useSelector(
    (state) => state.project_projectTask,
  );
  return (
    <RecordSummary
      title={task.name}
      texts={[
        { iconName: 'pin-angle-fill', title: task.assignedTo?.fullName },
        { iconName: 'diagram-3-fill', title: task.parentTask?.fullName },
      ]}
      badges={[
        { record: task.status, among: projectTaskStatusList },
        { record: task.priority, among: projectPriorityList },
      ]}
    >
      <ProgressBar value={task.progress ?? 0} height={20} />
    </RecordSummary>
  );
}
