import { customField, type FormConfig } from '@yav/core';
import { ManufOrderSearchBar } from '../imputation/ManufOrderSearchBar';
import { OperationOrderSearchBar } from '../imputation/OperationOrderSearchBar';
import { ProductSearchBar } from '../imputation/ProductSearchBar';
import { ProjectSearchBar } from '../imputation/ProjectSearchBar';
import { ProjectTaskSearchBar } from '../imputation/ProjectTaskSearchBar';
import { hideOrderField, hideProjectField, isShown } from '../imputation/shownFields';
import { MODEL } from '../models/MODEL';

const hideTask = hideProjectField('projectTask');

/** The form of a line; the project module logs time with the fields of it that it can use. */
export const timesheetLineForm = {
  modelName: MODEL.TimesheetLine,
  fields: {
    project: {
      titleKey: 'Hr_Project',
      ...customField(ProjectSearchBar),
      options: { manageTimeSpent: true },
      hideIf: hideProjectField('project'),
    },
    projectTask: {
      titleKey: 'Hr_ProjectTask',
      ...customField(ProjectTaskSearchBar),
      hideIf: (context) => context.objectState.project == null || hideTask(context),
      dependsOn: { project: () => null },
    },
    manufOrder: {
      titleKey: 'Hr_ManufOrder',
      ...customField(ManufOrderSearchBar),
      hideIf: hideOrderField('manufOrder'),
    },
    operationOrder: {
      titleKey: 'Hr_OperationOrder',
      ...customField(OperationOrderSearchBar),
      hideIf: hideOrderField('operationOrder'),
      dependsOn: { manufOrder: () => null },
    },
    product: {
      titleKey: 'Hr_Product',
      ...customField(ProductSearchBar),
      hideIf: ({ storeState }) =>
        !isShown(storeState, 'product') || storeState.appConfig.timesheet?.enableActivity !== true,
      dependsOn: { projectTask: ({ newValue: task }) => task?.product ?? null },
    },
    toInvoice: {
      titleKey: 'Hr_ToInvoice',
      type: 'boolean',
      hideIf: ({ storeState: { appConfig } }) =>
        appConfig.mobileSettings?.isTimesheetProjectInvoicingEnabled !== true,
    },
    date: {
      titleKey: 'Hr_Date',
      type: 'date',
      required: true,
      readonlyIf: ({ storeState: { appConfig } }) =>
        appConfig.mobileSettings?.isEditionOfDateAllowed !== true,
    },
    hoursDuration: {
      titleKey: 'Hr_Duration',
      type: 'number',
      widget: 'increment',
      options: { minValue: 0, scale: 2 },
      required: true,
    },
    comments: {
      titleKey: 'Hr_Comments',
      type: 'string',
      options: { multiline: true, adjustHeightWithLines: true },
    },
  },
} satisfies FormConfig;
