import { customField, type FormConfig } from '@yav/core';
import { DurationInput } from '@yav/ui';
import { ProductSearchBar } from '../imputation/ProductSearchBar';
import { ProjectSearchBar } from '../imputation/ProjectSearchBar';
import { ProjectTaskSearchBar } from '../imputation/ProjectTaskSearchBar';
import { hideProjectField, isShown } from '../imputation/shownFields';
import { MODEL } from '../models/MODEL';
import { TimerStopwatch } from './TimerStopwatch';

export const timerForm: FormConfig = {
  modelName: MODEL.Timer,
  fields: {
    startDateTime: { titleKey: 'Hr_Date', type: 'datetime', widget: 'date', required: true },
    project: {
      titleKey: 'Hr_Project',
      ...customField(ProjectSearchBar),
      options: { manageTimeSpent: true },
      hideIf: hideProjectField('project'),
    },
    projectTask: {
      titleKey: 'Hr_ProjectTask',
      ...customField(ProjectTaskSearchBar),
      options: { isAssignedToRequired: true },
      hideIf: hideProjectField('projectTask'),
      dependsOn: { project: () => null },
    },
    product: {
      titleKey: 'Hr_Product',
      ...customField(ProductSearchBar),
      required: true,
      hideIf: ({ storeState }) => !isShown(storeState, 'product'),
      dependsOn: { projectTask: ({ newValue: task }) => task?.product ?? null },
    },
    updatedDuration: { titleKey: 'Hr_UpdatedDuration', ...customField(DurationInput, 'string') },
    comments: {
      titleKey: 'Hr_Comments',
      type: 'string',
      options: { multiline: true, adjustHeightWithLines: true },
    },
    stopwatch: customField(TimerStopwatch),
  },
};
