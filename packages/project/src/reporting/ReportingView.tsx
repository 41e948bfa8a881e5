import { useTranslator } from '@yav/core';
import { ToggleSwitch } from '@yav/ui';
import { useState } from 'react';
import { ProjectHeader } from '../projectDetails/ProjectHeader';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { TabPage } from '../shared/TabPage';
import { ActivityListView } from './ActivityListView';
import { ReportingDetailsView } from './ReportingDetailsView';
import { useReportingConfiguration } from './useReportingConfiguration';

/** The figures of a project, or what has happened in it. */
export function ReportingView({ project }: { project: ProjectRecord }) {
  const { t } = useTranslator();
  const { showActivities, showIndicators, noReporting } = useReportingConfiguration(project);
  const [prefersActivities, setPrefersActivities] = useState(false);
  if (noReporting) return null;

  const isHistory = showActivities && (prefersActivities || !showIndicators);
  const header = (
    <>
      <ProjectHeader project={project} />
      {showActivities && showIndicators && (
        <ToggleSwitch
          leftTitle={t('Project_Reporting')}
          rightTitle={t('Project_Activities')}
          defaultActiveSide={isHistory ? 'right' : 'left'}
          onSwitch={() => setPrefersActivities(!prefersActivities)}
        />
      )}
    </>
  );
  return (
    <TabPage header={header}>
      {isHistory ? (
        <ActivityListView key={project.id} project={project} />
      ) : (
        <ReportingDetailsView project={project} />
      )}
    </TabPage>
  );
}
