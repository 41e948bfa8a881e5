import {
  RecordScreen,
  type ScreenProps,
  ScreenTabs,
  useStoredRecord,
  useTranslator,
  useWholeList,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { projectReducer } from '../projects/projectSlice';
import { ReportingView } from '../reporting/ReportingView';
import { useReportingConfiguration } from '../reporting/useReportingConfiguration';
import { TaskView } from '../tasks/TaskView';
import { TimeView } from '../timeLog/TimeView';
import { useIsTimeLogged } from '../timeLog/useIsTimeLogged';
import { GeneralInformationView } from './GeneralInformationView';
import { ProjectHeader } from './ProjectHeader';
import { SubProjectView } from './SubProjectView';

const { project: projectPlace, projectStatusList } = projectReducer.places;

type ProjectDetailsScreenProps = Partial<ScreenProps<'ProjectDetailsScreen'>> & {
  /** In place of a route, within another screen. */
  projectId?: number;
};

export function ProjectDetailsScreen({
  route,
  projectId = route?.params.projectId,
}: ProjectDetailsScreenProps) {
  const { t } = useTranslator();
  const colors = useThemeColor();
  useWholeList(projectStatusList);
  const source = useStoredRecord<ProjectRecord>(projectPlace, projectId);
  const { noReporting } = useReportingConfiguration(source.record);
  const isTimeLogged = useIsTimeLogged(source.record);

  return (
    <RecordScreen
      source={source}
      header={(project) => <ProjectHeader project={project} />}
      hasOwnHeader
      hasOwnScroll
    >
      {(project) => (
        <ScreenTabs
          items={[
            {
              iconName: 'house',
              color: colors.secondaryColor_dark,
              title: t('Project_DetailsView'),
              viewComponent: <GeneralInformationView project={project} source={source} />,
            },
            {
              iconName: 'card-list',
              color: colors.plannedColor,
              title: t('Project_TasksView'),
              viewComponent: <TaskView project={project} />,
            },
            {
              iconName: 'diagram-3-fill',
              color: colors.infoColor,
              title: t('Project_TreeStructureView'),
              viewComponent: <SubProjectView project={project} />,
              hidden: !project.isShowPhasesElements && !project.parentProject,
            },
            {
              iconName: 'activity',
              color: colors.progressColor,
              title: t('Project_ReportingView'),
              viewComponent: <ReportingView project={project} />,
              hidden: noReporting,
            },
            {
              iconName: 'clock-history',
              color: colors.primaryColor,
              title: t('Project_TimeLogView'),
              viewComponent: (
                <TimeView project={project} headerComponent={<ProjectHeader project={project} />} />
              ),
              hidden: !isTimeLogged,
            },
          ]}
        />
      )}
    </RecordScreen>
  );
}
