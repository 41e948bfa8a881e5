import {
  displayItemName,
  RecordList,
  type RecordListTable,
  useSelector,
  useTypeHelpers,
  useWholeList,
} from '@yav/core';
import { FieldRow } from '@yav/ui';
import { useState } from 'react';
import { AssignedToMeButton } from '../shared/AssignedToMeButton';
import { type Choice, ChoicePicker } from '../shared/ChoicePicker';
import type { ProjectRecord } from './ProjectRecord';
import { MyProjectRow, ProjectRow } from './ProjectRow';
import { projectReducer } from './projectSlice';

const { projectList, projectStatusList } = projectReducer.places;

const PROJECTS: RecordListTable<ProjectRecord> = {
  place: projectList,
  Card: ProjectRow,
  screen: 'ProjectDetailsScreen',
  param: 'projectId',
  placeholder: 'Base_Search',
  displayRecord: displayItemName,
  keepsFound: true,
};
const MY_PROJECTS = { ...PROJECTS, Card: MyProjectRow };

/** At first the user's own projects. */
export function ProjectListView({ businessProject = false }: { businessProject?: boolean }) {
  const userId = useSelector(({ auth }) => auth.userId);
  const { getCustomSelectionItems } = useTypeHelpers();
  const statuses = useWholeList(projectStatusList);
  const [isAssignedToMe, setIsAssignedToMe] = useState(true);
  const [statusList, setStatusList] = useState<Choice[]>([]);

  return (
    <RecordList
      table={isAssignedToMe ? MY_PROJECTS : PROJECTS}
      search={{
        isBusinessProject: businessProject,
        statusList,
        userId: isAssignedToMe ? userId : null,
      }}
    >
      <FieldRow>
        <AssignedToMeButton isActive={isAssignedToMe} onPress={setIsAssignedToMe} />
        <ChoicePicker
          placeholder="Project_Status"
          items={getCustomSelectionItems(statuses, 'name')}
          onChange={setStatusList}
        />
      </FieldRow>
    </RecordList>
  );
}
