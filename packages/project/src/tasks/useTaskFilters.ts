import { useSelector, useTypeHelpers, useWholeList } from '@yav/core';
import { useState } from 'react';
import type { ProjectRecord } from '../projects/ProjectRecord';
import type { Choice } from '../shared/ChoicePicker';
import { getOfferedCategories, getOfferedPriorities, getOfferedStatuses } from './offeredChoices';
import { projectTaskReducer } from './taskSlice';

const { projectCategoryList, projectPriorityList, projectTaskStatusList } =
  projectTaskReducer.places;

/** The choices that narrow a list of tasks, what they offer, and what they ask the server. */
export function useTaskFilters(project?: ProjectRecord | null) {
  const userId = useSelector(({ auth }) => auth.userId);
  const { getCustomSelectionItems } = useTypeHelpers();
  const categories = useWholeList(projectCategoryList);
  const priorities = useWholeList(projectPriorityList);
  const statuses = useWholeList(projectTaskStatusList);
  const [isAssignedToMe, setIsAssignedToMe] = useState(false);
  const [selectedStatus, setSelectedStatus] = useState<Choice[]>([]);
  const [selectedPriority, setSelectedPriority] = useState<Choice[]>([]);
  const [selectedCategory, setSelectedCategory] = useState<Choice[]>([]);

  const toItems = (records: typeof statuses) => getCustomSelectionItems(records, 'name');
  return {
    isAssignedToMe,
    setIsAssignedToMe,
    setSelectedStatus,
    setSelectedPriority,
    setSelectedCategory,
    categoryList: getOfferedCategories(toItems(categories), project),
    priorityList: getOfferedPriorities(toItems(priorities), project),
    statusList: getOfferedStatuses(toItems(statuses), project, categories, selectedCategory),
    /** For the search of tasks. */
    sliceFunctionData: {
      projectId: project?.id,
      userId: isAssignedToMe ? userId : null,
      selectedStatus,
      selectedPriority,
      selectedCategory,
    },
  };
}
