import type { ChipItem, ServerRecord } from '@yav/core';
import { StatusManagement } from '../models/selections';
import type { ProjectRecord } from '../projects/ProjectRecord';

type Project = ProjectRecord | null | undefined;
type References = { id: number }[] | null | undefined;

/** Those of the items that the set names, in their order. */
const filterAvailableSet = (items: ChipItem[], set: References) => {
  const ids = new Set<unknown>(set?.map(({ id }) => id));
  return items.filter(({ value }) => ids.has(value));
};

/** The categories by which the tasks of a project can be told apart; without a project all. */
export function getOfferedCategories(items: ChipItem[], project: Project) {
  if (!project) return items;
  return project.isShowTaskCategory
    ? filterAvailableSet(items, project.projectTaskCategorySet)
    : [];
}

export function getOfferedPriorities(items: ChipItem[], project: Project) {
  if (!project) return items;
  return project.isShowPriority ? filterAvailableSet(items, project.projectTaskPrioritySet) : [];
}

/** `chosen`: the categories that the list is narrowed to; their statuses come in their order. */
export function getOfferedStatuses(
  items: ChipItem[],
  project: Project,
  categories: ServerRecord[],
  chosen: { key: unknown }[],
) {
  switch (project?.taskStatusManagementSelect) {
    case StatusManagement.NoStatusManagement:
      return [];
    case StatusManagement.ManageByProject:
      return filterAvailableSet(items, project.projectTaskStatusSet);
    case StatusManagement.ManageByCategory: {
      if (chosen.length === 0) return items;
      const offered = chosen.flatMap(({ key }) =>
        filterAvailableSet(items, categories.find(({ id }) => id === key)?.projectTaskStatusSet),
      );
      return [...new Set(offered)];
    }
    default:
      return items;
  }
}
