import { getActionApi, httpApiProvider } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const fetchIndicator = ({ projectId }: { projectId: number }) =>
  getActionApi().send({
    url: `/ws/yav/project/reporting-values/${projectId}`,
    method: 'get',
    description: 'fetch project reporting indicators',
  });

const SIGNAL = { _source: 'previousBtn', _signal: 'previousBtn' };

type MonthOfActivity = {
  projectId: number;
  /** MM/DD/YYYY, the day after the last one. */
  startDate: string;
};

/** Presses the button of the server's dashboard that goes back by a month. */
export const previousProjectActivity = ({ projectId, startDate }: MonthOfActivity) =>
  httpApiProvider.post({
    url: 'ws/action/',
    isRead: true,
    data: {
      ...SIGNAL,
      action: 'action-project-activity-dashboard-method-previous-on-click',
      model: MODEL.Project,
      data: { context: { ...SIGNAL, id: projectId, startDate } },
    },
  });
