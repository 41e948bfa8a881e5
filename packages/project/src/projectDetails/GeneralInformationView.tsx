import { type StoredRecord, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { DatesDisplay } from '../projects/DatesDisplay';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { TabPage } from '../shared/TabPage';
import { PartnerActionCard } from './PartnerActionCard';
import { ProjectDropdownCards } from './ProjectDropdownCards';
import { ProjectHeader } from './ProjectHeader';
import { ProjectSiteTags } from './ProjectSiteTags';

type GeneralInformationViewProps = {
  project: ProjectRecord;
  source: StoredRecord<ProjectRecord>;
};

export function GeneralInformationView({ project, source }: GeneralInformationViewProps) {
  const { t } = useTranslator();
  return (
    <TabPage header={<ProjectHeader project={project} />} source={source}>
      <View style={styles.facts}>
        <DatesDisplay fromDate={project.fromDate} toDate={project.toDate} />
        <ProjectSiteTags siteSet={project.siteSet} />
      </View>
      <NotesCard title={t('Base_Description')} data={project.description} />
      <PartnerActionCard partner={project.clientPartner} />
      <PartnerActionCard partner={project.contactPartner} isContact />
      <ProjectDropdownCards project={project} />
    </TabPage>
  );
}

const styles = StyleSheet.create({ facts: { width: '90%', alignSelf: 'center', gap: 8 } });
