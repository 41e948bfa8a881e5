import { RecordList, type RecordListTable, type TextKey, useTranslator } from '@yav/core';
import { Text } from '@yav/ui';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { CopiedProjectRow } from '../projects/ProjectRow';
import { projectReducer } from '../projects/projectSlice';
import { useNameCopying } from '../shared/useNameCopying';
import { ProjectHeader } from './ProjectHeader';

type Relative = ProjectRecord & { isParent?: boolean };

function Caption({ title }: { title: string }) {
  const { t } = useTranslator();
  return (
    <Text writingType="important" style={styles.caption}>
      {t(title as TextKey)}
    </Text>
  );
}

/** The parent comes first, with the open project's children below it. */
const useRelatives = (children: Relative[], { parentProject }: ProjectRecord) =>
  useMemo(
    () => (parentProject ? [{ ...parentProject, isParent: true }, ...children] : children),
    [children, parentProject],
  );

const RELATIVES: RecordListTable<Relative, ProjectRecord> = {
  place: projectReducer.places.subProjectList,
  Card: CopiedProjectRow,
  useRows: useRelatives,
  useOpening: useNameCopying,
  groups: {
    getTitle: ({ isParent }): TextKey =>
      isParent ? 'Project_ParentProject' : 'Project_ChildProjects',
    Header: Caption,
  },
  empty: 'Project_NoLinkedProjects',
};

/** The place of a project in the tree of projects. */
export const SubProjectView = ({ project }: { project: ProjectRecord }) => (
  <RecordList table={RELATIVES} owner={project} header={<ProjectHeader project={project} />} />
);

const styles = StyleSheet.create({
  caption: { width: '90%', alignSelf: 'center', marginTop: 8 },
});
