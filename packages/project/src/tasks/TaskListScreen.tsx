import { RecordListScreen } from '@yav/core';
import { useState } from 'react';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { TASKS } from './TASKS';
import { TaskFilters } from './TaskFilters';
import { useTaskFilters } from './useTaskFilters';

export function TaskListScreen() {
  const [project, setProject] = useState<ProjectRecord | null>(null);
  const filters = useTaskFilters(project);
  return (
    <RecordListScreen table={TASKS} search={filters.sliceFunctionData} owner={project ?? undefined}>
      <TaskFilters filters={filters} project={project} setProject={setProject} />
    </RecordListScreen>
  );
}
