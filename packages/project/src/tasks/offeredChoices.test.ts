import type { ChipItem } from '@yav/core';
import { StatusManagement } from '../models/selections';
import { getOfferedCategories, getOfferedPriorities, getOfferedStatuses } from './offeredChoices';

const items = [1, 2, 3, 4].map((id) => ({ value: id, key: id }) as ChipItem);
const ids = (offered: ChipItem[]) => offered.map(({ key }) => key);
const set = (...members: number[]) => members.map((id) => ({ id }));
const categories = [
  { id: 10, projectTaskStatusSet: set(3, 1) },
  { id: 20, projectTaskStatusSet: set(3, 4) },
];
const { NoStatusManagement, ManageByProject, ManageByCategory } = StatusManagement;

test.each([
  ['all without a project', null, [], [1, 2, 3, 4]],
  ['none where tasks have none', NoStatusManagement, [], []],
  ['those of the project', ManageByProject, [], [2]],
  ['all while no category is chosen', ManageByCategory, [], [1, 2, 3, 4]],
  ['those of the chosen categories, in their order', ManageByCategory, [20, 10], [3, 4, 1]],
])('offers the statuses: %s', (_, management, chosen, expected) => {
  const project = management && {
    id: 1,
    taskStatusManagementSelect: management,
    projectTaskStatusSet: set(2),
  };
  const offered = getOfferedStatuses(
    items,
    project || null,
    categories,
    chosen.map((key) => ({ key })),
  );
  expect(ids(offered)).toEqual(expected);
});

test('offers categories and priorities only where the project shows them', () => {
  const shown = { id: 1, isShowTaskCategory: true, projectTaskCategorySet: set(4, 2) };
  expect(ids(getOfferedCategories(items, shown))).toEqual([2, 4]);
  expect(getOfferedPriorities(items, { ...shown, projectTaskPrioritySet: set(1) })).toEqual([]);
});
