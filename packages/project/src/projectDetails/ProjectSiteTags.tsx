import { useSelector, useTranslator } from '@yav/core';
import { TagList } from '@yav/ui';
import type { ProjectRecord } from '../projects/ProjectRecord';

export function ProjectSiteTags({ siteSet }: Pick<ProjectRecord, 'siteSet'>) {
  const { t } = useTranslator();
  const hasSites = useSelector(
    ({ appConfig }) => appConfig.base?.enableSiteManagementForProject === true,
  );
  if (!hasSites) return null;
  return (
    <TagList
      title={t('Project_Sites')}
      tags={siteSet?.map(({ fullName }) => ({ title: fullName }))}
    />
  );
}
