import { RecordSummary, useSelector, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { useShowsCompany } from '../projects/useShowsCompany';

export function ProjectHeader({ project }: { project: ProjectRecord }) {
  const { t } = useTranslator();
  const { infoColor } = useThemeColor();
  const showsCompany = useShowsCompany();
  const statuses = useSelector((state) => state.project_project.projectStatusList);
  return (
    <RecordSummary
      title={project.name}
      texts={[
        showsCompany ? { iconName: 'building-fill', title: project.company?.name } : null,
        { iconName: 'pin-angle-fill', title: project.assignedTo?.fullName },
        { iconName: 'diagram-3-fill', title: project.parentProject?.fullName },
      ]}
      badges={[
        { record: project.projectStatus, among: statuses },
        { title: project.isBusinessProject ? t('Project_Business') : null, color: infoColor },
      ]}
    />
  );
}
