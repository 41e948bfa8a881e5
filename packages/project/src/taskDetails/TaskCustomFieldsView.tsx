/*
 * Shows the custom fields of a task in up to three sections, as its project chooses. The sections
 * share one refreshKey, so a save in one of them, or a refresh of the page, makes all the visible
 * ones read their values again.
 */
import type { TextKey } from '@yav/core';
import { useState } from 'react';
import { TabPage } from '../shared/TabPage';
import type { TaskRecord } from '../tasks/TaskRecord';
import { CustomSection } from './CustomSection';
import { TaskDetailsHeader } from './TaskDetailsHeader';

/** Named by the project, in its list of what its tasks show. */
const SECTIONS: [name: string, titleKey: TextKey, fieldType: string][] = [
  ['app', 'Project_ProjectAppCustomField', 'appJson'],
  ['project', 'Project_ProjectCustomField', 'projectJson'],
  ['category', 'Project_CategoryCustomField', 'categoryJson'],
];

export function TaskCustomFieldsView({ task }: { task: TaskRecord }) {
  const [refreshKey, setRefreshKey] = useState(0);
  const refresh = () => setRefreshKey((key) => key + 1);
  // The project holds the names as one comma-separated string: 'app,category' shows the first and
  // third section. Names must match exactly, without spaces. With no project or no string, nothing
  // is shown.
  const shownNames: string[] = task.project?.customFieldManagementSelect?.split(',') ?? [];
  return (
    <TabPage header={<TaskDetailsHeader task={task} />} source={{ isReading: false, refresh }}>
      {SECTIONS.map(([name, titleKey, fieldType]) => (
        <CustomSection
          key={name}
          titleKey={titleKey}
          fieldType={fieldType}
          visible={shownNames.includes(name)}
          modelId={task.id}
          refreshKey={refreshKey}
          onRefresh={refresh}
        />
      ))}
    </TabPage>
  );
}
