import { createServerAction, createServerSlice, type ServerReply } from '@yav/core';
import type { ChartPoint } from '@yav/ui';
import { fetchIndicator } from './reportingApi';

/** Figures under a heading, or further headings. */
export type ReportCategory = {
  title?: string;
  indicatorList?: ChartPoint[];
  subCategoryList?: ReportCategory[];
};

async function fetchCategories(asked: { projectId: number }): Promise<ServerReply<ReportCategory>> {
  const reply = await fetchIndicator(asked);
  const { object, ...rest } = reply?.data ?? {};
  return { ...reply, data: { ...rest, data: object?.categoryList ?? [] } };
}

export const getProjectReportingIndicator = Object.assign(
  createServerAction('project_reporting/getProjectReportingIndicator', {
    fetchFunction: fetchCategories,
    action: 'Project_SliceAction_GetProjectReportingIndicator',
    responseOptions: { isArrayResponse: true },
  }),
  { ownerName: 'projectId' },
);

export const reportingReducer = createServerSlice('project_reporting', {
  records: { reportingIndicator: { action: getProjectReportingIndicator, empty: [] } },
});
