import { useSelector } from '@yav/core';
import { ReportingType } from '../models/ReportingType';
import type { ProjectRecord } from '../projects/ProjectRecord';

export type ReportingConfiguration = {
  showActivities: boolean;
  showIndicators: boolean;
  noReporting: boolean;
};

/** What the company has this project report: only business projects have figures. */
export function useReportingConfiguration(
  project?: Pick<ProjectRecord, 'isBusinessProject'> | null,
): ReportingConfiguration {
  const types = useSelector(({ appConfig }) => appConfig.mobileSettings?.reportingTypesToDisplay);
  const shows = (type: string) => types?.includes(type) === true;
  const showActivities = shows(ReportingType.activities);
  const showIndicators = shows(ReportingType.indicators) && project?.isBusinessProject === true;
  return { showActivities, showIndicators, noReporting: !showActivities && !showIndicators };
}
