import { createServerAction, createServerSlice } from '@yav/core';
import type { ChartPoint } from '@yav/ui';
import { fetchIndicator } from './reportingApi';

/** Figures under a heading, or further headings. */
export type ReportCategory = {
  title?: string;
  indicatorList?: ChartPoint[];
  subCategoryList?: ReportCategory[];
};

type Report = { categoryList?: ReportCategory[] | null } | null | undefined;

export const getProjectReportingIndicator = Object.assign(
  createServerAction('project_reporting/getProjectReportingIndicator', {
    fetchFunction: fetchIndicator,
    action: 'Project_SliceAction_GetProjectReportingIndicator',
    responseOptions: { isArrayResponse: false },
  }),
  { ownerName: 'projectId' },
);

export const reportingReducer = createServerSlice('project_reporting', {
  records: {
    reportingIndicator: {
      action: getProjectReportingIndicator,
      empty: [],
      parse: (report: Report) => report?.categoryList ?? [],
    },
  },
});
