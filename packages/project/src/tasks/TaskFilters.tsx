import { FieldRow } from '@yav/ui';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { ProjectSearchBar } from '../projects/ProjectSearchBar';
import { AssignedToMeButton } from '../shared/AssignedToMeButton';
import { ChoicePicker } from '../shared/ChoicePicker';
import type { useTaskFilters } from './useTaskFilters';

type TaskFiltersProps = {
  filters: ReturnType<typeof useTaskFilters>;
  project?: ProjectRecord | null;
  /** Lets the user choose the project whose tasks are listed. */
  setProject?: (project: ProjectRecord | null) => void;
};

export const TaskFilters = ({ filters, project, setProject }: TaskFiltersProps) => (
  <>
    {setProject && (
      <ProjectSearchBar
        showTitle={false}
        differentiateBusinessProjects={false}
        defaultValue={project}
        onChange={setProject}
      />
    )}
    <FieldRow>
      <AssignedToMeButton isActive={filters.isAssignedToMe} onPress={filters.setIsAssignedToMe} />
      <ChoicePicker
        placeholder="Project_Category"
        items={filters.categoryList}
        onChange={filters.setSelectedCategory}
      />
    </FieldRow>
    <FieldRow>
      <ChoicePicker
        placeholder="Project_Status"
        items={filters.statusList}
        onChange={filters.setSelectedStatus}
      />
      <ChoicePicker
        placeholder="Project_Priority"
        items={filters.priorityList}
        onChange={filters.setSelectedPriority}
      />
    </FieldRow>
  </>
);
